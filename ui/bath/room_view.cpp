/*
 * Leads the camera to the building a page is about and back again when the last page has left.
 * Open pages form a list whose last entry decides where the camera looks; signs in the scene are
 * hidden while the list has entries. The view to return to is saved when the camera is first led
 * away and kept through further flights. Each flight takes a new number, by which late callbacks
 * recognise that they are out of date. A page that calls Show or ShowPlace must call Leave before
 * it is destroyed.
 */
#include "ui/bath/room_view.h"

#include "framework/run_coroutine.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/zrt_helper_manager.h"
#include "platform/ui/canvas.h"
#include "ui/framework/camera_math_util.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/easy_camera_zoom.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Game::ZRTHelperManager;
using Tessel::Common::RunCoroutine;

namespace {

using View = EasyCameraMove::View;

constexpr int noBuilding = -1;

// The page is not owned. Its game object is read again when a page above it leaves, so an entry
// must not outlive its page.
struct OpenPage {
    const UIPage* page;
    int building;
};

struct {
    std::vector<OpenPage> pages;
    Ref<EasyCameraMove> camera;  // none while nobody led it away; each scene has its own
    View home;
    int flights = 0;  // begun so far: the last one counts
    bool isGoingHome = false;
} state;

// The part of the screen above a page and its title, and below the balances.
Ui::Area FreeArea(float pageTop) {
    // In interface units, turned into pixels below. With 2 pixels per unit, a screen of 1080 x
    // 2400 and a page top at 1200, the area runs from (30, 1280) to (1050, 2248).
    constexpr float title = 40, balances = 76, side = 15;
    const float unit = Ui::PixelsPerUnit();
    return {{side * unit, pageTop + title * unit},
            {float(Screen::Width()) - side * unit, float(Screen::Height()) - balances * unit}};
}

// What a building covers of the screen, with its walls.
Ui::Area Covered(const Camera& camera, const SceneObject& building) {
    constexpr float wall = 1.5f;
    const BoxCollider& box = *building.GetComponent<BoxCollider>();
    const Vector3 middle = building.Position() + box.center;
    // Starts inside out, so that the first of the eight corners sets both ends.
    Ui::Area area{{1e9f, 1e9f}, {-1e9f, -1e9f}};
    for (float x : {-0.5f, 0.5f})
        for (float z : {-0.5f, 0.5f})
            for (float y : {0.0f, wall}) {
                const Vector3 corner{middle.x + x * box.size.x, y, middle.z + z * box.size.z};
                const Vector3 point = camera.WorldToScreen(corner);
                area.low = {std::min(area.low.x, point.x), std::min(area.low.y, point.y)};
                area.high = {std::max(area.high.x, point.x), std::max(area.high.y, point.y)};
            }
    return area;
}

// The building as large as it fits in there, within what the player could zoom to.
View ViewOf(EasyCameraMove& movement, const SceneObject& building, const Ui::Area& area) {
    const Camera& camera = *movement.CurrentCamera();
    const EasyCameraZoom& zoom = *movement.Owner().GetComponent<EasyCameraZoom>();
    const Ui::Area covered = Covered(camera, building);
    const Vector2 size = covered.high - covered.low, room = area.high - area.low;
    // The tighter direction decides. A building of 400 x 300 pixels in an area of 1000 x 900 may
    // grow by min(2.5, 3) = 2.5; an orthographic size of 10 then becomes 4, since a smaller size
    // shows things larger.
    const float growth = std::min(room.x / size.x, room.y / size.y);
    const Vector2 middle = (area.low + area.high) * 0.5f;
    return movement.ViewOn(
        CameraMathUtil::GetPointInPlane(camera, (covered.low + covered.high) * 0.5f),
        middle.x / float(Screen::Width()), middle.y / float(Screen::Height()),
        std::clamp(camera.orthographicSize / growth, zoom.MinZoom(), zoom.MaxZoom()));
}

void RememberHome(Ref<EasyCameraMove> camera) {
    ++state.flights;  // the one under way ends here
    state.isGoingHome = false;
    // Already led away, perhaps still flying home: the saved view stays, or a point halfway would
    // become the new home.
    if (state.camera == camera) return;
    state.camera = camera;
    state.home = camera->CurrentView();
}

bool Lead(int building, float pageTop, std::function<void()> onArrival) {
    const Ref<EasyCameraMove> camera = EasyCameraMove::GetInstance();
    const Ref<Transform> room =
        Game::BathSceneClickTagManager::GetInstance()->GetTagTrans(building);
    if (!camera || !camera->IsInitialized || !room) return false;
    RememberHome(camera);
    camera->FlyTo(ViewOf(*camera, *room, FreeArea(pageTop)), std::move(onArrival));
    return true;
}

void Lead(const OpenPage& shown) {
    Lead(shown.building, Ui::AreaOf(*shown.page->gameObject).high.y, nullptr);
}

void GoHome() {
    Game::BathSceneSign::ShowAll(true);
    if (!state.camera) return;
    state.isGoingHome = true;
    state.camera->FlyTo(state.home, [flight = ++state.flights] {
        // If this flight was number 5 and a page has led away since, the count is at least 6 and
        // the state belongs to the newer flight. Otherwise the camera is let go, so that the next
        // flight saves a fresh home.
        if (flight != state.flights) return;  // something led away meanwhile
        state.isGoingHome = false;
        state.camera = nullptr;
    });
}

}

// After the flight with this number, unless another one has begun.
static Routine GoHomeWithoutPage(int flight) {
    while (ZRTHelperManager::GetInstance()->IsPageWanted()) co_await NextFrame();
    // A page that opened meanwhile is in the list and brings the camera home itself when it
    // leaves.
    if (flight == state.flights && state.pages.empty()) GoHome();
}

void RoomView::Show(const UIPage& page, int building) {
    auto shown = std::ranges::find(state.pages, &page, &OpenPage::page);
    // Repeated calls for the same building must not start the flight anew. With another building
    // the page moves to the end of the list.
    if (shown != state.pages.end() && shown->building == building) return;
    if (state.pages.empty()) Game::BathSceneSign::ShowAll(false);
    if (shown != state.pages.end()) state.pages.erase(shown);
    state.pages.push_back({&page, building});
    Lead(state.pages.back());
}

void RoomView::ShowPlace(const UIPage& page, const SceneObject& sheet, Vector3 place) {
    if (state.pages.empty()) Game::BathSceneSign::ShowAll(false);
    // A page already listed keeps its entry and its building.
    if (std::ranges::find(state.pages, &page, &OpenPage::page) == state.pages.end())
        state.pages.push_back({&page, noBuilding});
    const Ref<EasyCameraMove> camera = EasyCameraMove::GetInstance();
    if (!camera || !camera->IsInitialized) return;
    RememberHome(camera);
    const Ui::Area area = FreeArea(Ui::AreaOf(sheet).high.y);
    const Vector2 middle = (area.low + area.high) * 0.5f;
    camera->FlyTo(
        camera->ViewOn(place, middle.x / float(Screen::Width()), middle.y / float(Screen::Height()),
                       camera->Owner().GetComponent<EasyCameraZoom>()->MinZoom()),
        nullptr);
}

void RoomView::Leave(const UIPage& page) {
    // A page that was not listed, or has left before, does not move the camera.
    if (!std::erase_if(state.pages, [&](const OpenPage& shown) { return shown.page == &page; }))
        return;
    if (state.pages.empty())
        GoHome();
    else
        Lead(state.pages.back());
}

bool RoomView::IsOpen() { return !state.pages.empty() || state.isGoingHome; }

bool RoomView::GoTo(int building, std::function<void()> open) {
    // The page is not open yet, so its top cannot be measured: on a screen 2000 pixels high, 1040
    // is assumed.
    constexpr float usualTop = 0.52f;  // of the pages, as a share of the screen
    auto ask = PageMgr::Late(
        [open = std::move(open)] { ZRTHelperManager::GetInstance()->C2S_GetPlayerData(open); });
    // Lead raises the count by one through RememberHome, so the coming flight is the present count
    // plus one. It has to be worked out beforehand, as the callback is handed over with the
    // flight.
    auto arrive = [ask, flight = state.flights + 1] {
        ask();
        RunCoroutine::Run([=] { return GoHomeWithoutPage(flight); });
    };
    const bool isThere = Lead(building, usualTop * float(Screen::Height()), arrive);
    // With no camera ready or no such room there is no arrival to wait for, so the page is asked
    // for at once.
    if (!isThere) ask();
    return isThere;
}
