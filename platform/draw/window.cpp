#include "platform/draw/window.h"

#include "platform/app.h"
#include "platform/input.h"
#include "platform/text.h"
#include "platform/ui/controls.h"

#include <algorithm>
#include <cmath>
#include <filesystem>

namespace {

constexpr float Widest = 0.75f;       // width for a height
constexpr float Narrowest = 0.45f;    // phones are not longer
constexpr float LongestFrame = 0.1f;  // seconds; a game that was held up goes on from there
constexpr float UsualFrame = 1.0f / 60;

// As large as a phone, if the display has room.
SDL_Point FirstSize() {
    SDL_Rect room{0, 0, 720, 1280};
    SDL_GetDisplayUsableBounds(0, &room);
    int height = std::min(1280, room.h * 92 / 100);
    return {height * 720 / 1280, height};
}

// Without a display SDL draws where nobody looks; who wants that names the driver.
bool IsSeen() {
    return SDL_getenv("SDL_VIDEODRIVER") || SDL_GetCurrentVideoDriver() != std::string("offscreen");
}

// Asking a card that is not there for its name takes longer than anything else at the start.
bool HasCard() {
    if (std::filesystem::exists("/dev/nvidiactl")) return true;
    std::error_code none;
    for (const auto& entry : std::filesystem::directory_iterator("/dev/dri", none))
        if (entry.path().filename().string().starts_with("render")) return true;
    return false;
}

// Whether the processor plays the graphics card. Then it is faster to leave that out.
bool IsCardPlayed(SDL_Renderer* renderer) {
    SDL_RendererInfo info;
    SDL_GetRendererInfo(renderer, &info);
    if (std::string_view(info.name).substr(0, 6) != "opengl") return false;
    using GetString = const char* (*)(unsigned name);
    auto getString = reinterpret_cast<GetString>(SDL_GL_GetProcAddress("glGetString"));
    constexpr unsigned Renderer = 0x1f01;
    const char* name = getString ? getString(Renderer) : nullptr;
    if (!name) return false;
    std::string_view card = name;
    return card.find("llvmpipe") != card.npos || card.find("softpipe") != card.npos ||
           card.find("SWR") != card.npos;
}

SDL_Renderer* CreateRenderer(SDL_Window* window) {
    if (HasCard()) {
        SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
        if (renderer && !IsCardPlayed(renderer)) return renderer;
        SDL_DestroyRenderer(renderer);
    }
    SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    if (SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE))
        return renderer;
    // Some displays take pictures only from a card, also from a played one.
    SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "1");
    return SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
}

}

Window::Window(const std::string& title) : lastFrame(SDL_GetPerformanceCounter()) {
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) Fail("no window: {0}", SDL_GetError());
    if (!IsSeen())
        Fail("no window: there is no display. Start from a desktop session, or set DISPLAY.");
    SDL_Point size = FirstSize();
    window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x,
                              size.y, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!window) Fail("no window: {0}", SDL_GetError());
    renderer = CreateRenderer(window);
    if (!renderer) Fail("no window: {0}", SDL_GetError());
    SDL_RendererInfo info;
    SDL_GetRendererInfo(renderer, &info);
    isSoftware = info.flags & SDL_RENDERER_SOFTWARE;
    painter = std::make_unique<Painter>(renderer, true);
    FitScreen();
}

Window::~Window() {
    painter.reset();
    SDL_DestroyRenderer(renderer);
    SDL_DestroyWindow(window);
}

bool Window::Open() {
    SDL_Event event;
    while (SDL_PollEvent(&event)) Take(event);
    while (isPaused && isOpen && SDL_WaitEvent(&event)) Take(event);
    if (!isOpen || App::IsQuitting()) {
        Scenes::Quit();
        return false;
    }
    if (bool(InputField::Edited()) != bool(SDL_IsTextInputActive()))
        InputField::Edited() ? SDL_StartTextInput() : SDL_StopTextInput();

    auto seconds = [this] {
        return float(double(SDL_GetPerformanceCounter() - lastFrame) /
                     double(SDL_GetPerformanceFrequency()));
    };
    if (seconds() < ShortestFrame()) SDL_Delay(Uint32((ShortestFrame() - seconds()) * 1000));
    frameSeconds = std::min(seconds(), LongestFrame);
    lastFrame = SDL_GetPerformanceCounter();
    return true;
}

// Sixty frames a second are enough. A display that waits for its own next picture is given the one
// nearest to that.
float Window::ShortestFrame() const {
    SDL_DisplayMode display;
    bool waits = !isSoftware && isNew && SDL_GetWindowDisplayMode(window, &display) == 0 &&
                 display.refresh_rate > 0;
    return waits ? UsualFrame - 0.5f / float(display.refresh_rate) : UsualFrame;
}

void Window::Show() {
    if (!isSoftware || !isFramed) {
        SDL_RenderSetViewport(renderer, nullptr);
        SDL_SetRenderDrawColor(renderer, 58, 42, 34, 255);
        SDL_RenderClear(renderer);
        SDL_RenderSetViewport(renderer, &area);
    }
    std::vector<SDL_Rect> changes = painter->Draw();
    isNew = !changes.empty();
    if (isNew && isSoftware && isFramed) {
        for (SDL_Rect& change : changes) {
            change.x += area.x;
            change.y += area.y;
        }
        SDL_RenderFlush(renderer);
        SDL_UpdateWindowSurfaceRects(window, changes.data(), int(changes.size()));
    } else if (isNew) {
        SDL_RenderPresent(renderer);
    }
    isFramed = true;
}

void Window::Take(const SDL_Event& event) {
    switch (event.type) {
        case SDL_QUIT: isOpen = false; break;
        case SDL_WINDOWEVENT: TakeWindowEvent(event.window.event); break;
        case SDL_APP_WILLENTERBACKGROUND: SetPaused(true); break;
        case SDL_APP_DIDENTERFOREGROUND: SetPaused(false); break;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT)
                Input::ReportDown(Input::Mouse, PlaceOf(event.button.x, event.button.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT)
                Input::ReportUp(Input::Mouse, PlaceOf(event.button.x, event.button.y));
            break;
        case SDL_MOUSEMOTION:
            Input::ReportMove(Input::Mouse, PlaceOf(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEWHEEL: Input::ReportWheel(event.wheel.preciseY); break;
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP: TakeFinger(event.tfinger, event.type); break;
        case SDL_KEYDOWN: TakeKey(event.key.keysym.sym); break;
        case SDL_TEXTINPUT: InputField::Type(event.text.text); break;
    }
}

void Window::TakeWindowEvent(Uint8 event) {
    switch (event) {
        case SDL_WINDOWEVENT_SIZE_CHANGED: FitScreen(); break;
        case SDL_WINDOWEVENT_EXPOSED: DrawAll(); break;
        case SDL_WINDOWEVENT_HIDDEN:
        case SDL_WINDOWEVENT_MINIMIZED: SetPaused(true); break;
        case SDL_WINDOWEVENT_SHOWN:
        case SDL_WINDOWEVENT_RESTORED: SetPaused(false); break;
        case SDL_WINDOWEVENT_FOCUS_GAINED: Scenes::Focus(true); break;
        case SDL_WINDOWEVENT_FOCUS_LOST: Scenes::Focus(false); break;
    }
}

void Window::TakeKey(SDL_Keycode key) {
    if (key == SDLK_BACKSPACE) InputField::Erase();
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) InputField::EndEdit();
    if (key == SDLK_ESCAPE || key == SDLK_AC_BACK) Input::ReportKey(Key::Escape);
}

void Window::TakeFinger(const SDL_TouchFingerEvent& finger, Uint32 type) {
    auto known = std::find(fingers.begin(), fingers.end(), finger.fingerId);
    if (known == fingers.end()) {
        known = std::find(fingers.begin(), fingers.end(), -1);
        if (known == fingers.end()) known = fingers.insert(known, -1);
    }
    int number = Input::Mouse + 1 + int(known - fingers.begin());
    int width, height;
    SDL_GetWindowSize(window, &width, &height);
    Vector2 place = PlaceOf(int(finger.x * float(width)), int(finger.y * float(height)));
    *known = type == SDL_FINGERUP ? -1 : finger.fingerId;
    if (type == SDL_FINGERDOWN) Input::ReportDown(number, place);
    if (type == SDL_FINGERMOTION) Input::ReportMove(number, place);
    if (type == SDL_FINGERUP) Input::ReportUp(number, place);
}

void Window::SetPaused(bool paused) {
    if (isPaused == paused) return;
    isPaused = paused;
    Scenes::Pause(paused);
}

// The game takes as much of the window as keeps it in the proportions of a phone.
void Window::FitScreen() {
    int width, height;
    SDL_GetRendererOutputSize(renderer, &width, &height);
    area.w = std::min(width, int(std::lround(float(height) * Widest)));
    area.h = std::min(height, int(std::lround(float(width) / Narrowest)));
    area.x = (width - area.w) / 2;
    area.y = (height - area.h) / 2;
    Screen::SetSize(area.w, area.h);
    DrawAll();
}

void Window::DrawAll() {
    isFramed = false;
    painter->Forget();
}

Vector2 Window::PlaceOf(int x, int y) const {
    int width, height, outputWidth, outputHeight;
    SDL_GetWindowSize(window, &width, &height);
    SDL_GetRendererOutputSize(renderer, &outputWidth, &outputHeight);
    float right = float(x) * float(outputWidth) / float(width) - float(area.x);
    float down = float(y) * float(outputHeight) / float(height) - float(area.y);
    return {right, float(area.h) - down};
}
