#include "platform/draw/window.h"

#include "platform/app.h"
#include "platform/input.h"
#include "platform/text.h"
#include "platform/ui/controls.h"

#include <algorithm>
#include <cmath>
#include <csignal>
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

// A graphics card, or none where the processor brings pictures to the window faster.
SDL_Renderer* FindCard(SDL_Window* window) {
    if (HasCard()) {
        SDL_Renderer* card = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
        if (card && !IsCardPlayed(card)) return card;
        SDL_DestroyRenderer(card);
    }
    SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    if (SDL_GetWindowSurface(window)) return nullptr;
    // Some displays take pictures only from a card, also from a played one.
    SDL_Renderer* card = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
    if (!card) Fail("no window: {0}", SDL_GetError());
    return card;
}

// A closed terminal ends the game as SIGTERM does, of which SDL makes an orderly end. Who starts it
// with nohup wants it to stay.
void EndWithTerminal() {
    struct sigaction closed;
    sigaction(SIGHUP, nullptr, &closed);
    if (closed.sa_handler == SIG_DFL) std::signal(SIGHUP, [](int) { std::raise(SIGTERM); });
}

constexpr SDL_Color Around{58, 42, 34, 255};  // the game

}

Window::Window(const std::string& title) : lastFrame(SDL_GetPerformanceCounter()) {
    // Whatever the environment says: a finger must not count twice.
    for (const char* copies : {SDL_HINT_TOUCH_MOUSE_EVENTS, SDL_HINT_MOUSE_TOUCH_EVENTS})
        SDL_SetHintWithPriority(copies, "0", SDL_HINT_OVERRIDE);
    // Without this folder Wayland has no display by name, and would say so on its own.
    if (!SDL_getenv("XDG_RUNTIME_DIR")) SDL_setenv("WAYLAND_DISPLAY", "/", 0);
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) Fail("no window: {0}", SDL_GetError());
    EndWithTerminal();
    if (!IsSeen())
        Fail("no window: there is no display. Start from a desktop session, or set DISPLAY.");
    SDL_Point size = FirstSize();
    window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x,
                              size.y, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!window) Fail("no window: {0}", SDL_GetError());
    card = FindCard(window);
    FitScreen();
}

Window::~Window() {
    SDL_DestroyRenderer(card);
    SDL_DestroyWindow(window);
}

bool Window::Open() {
    SDL_Event event;
    while (SDL_PollEvent(&event)) Take(event);
    constexpr int GlanceMS = 500;  // for SDL sees a signal only when it is asked
    while (isPaused && isOpen)
        if (SDL_WaitEventTimeout(&event, GlanceMS)) Take(event);
    if (!isOpen || App::IsQuitting()) {
        Scenes::Quit();
        return false;
    }
    if (bool(InputField::Edited()) != bool(SDL_IsTextInputActive()))
        InputField::Edited() ? SDL_StartTextInput() : SDL_StopTextInput();

    const float left = ShortestFrame() - Spent();  // asked once: a busy computer makes it late
    if (left > 0) SDL_Delay(Uint32(left * 1000));
    frameSeconds = std::min(Spent(), LongestFrame);
    lastFrame = SDL_GetPerformanceCounter();
    return true;
}

float Window::Spent() const {
    return float(double(SDL_GetPerformanceCounter() - lastFrame) /
                 double(SDL_GetPerformanceFrequency()));
}

// Sixty frames a second are enough. A display that waits for its own next picture is given the one
// nearest to that.
float Window::ShortestFrame() const {
    SDL_DisplayMode display;
    bool waits = card && isNew && SDL_GetWindowDisplayMode(window, &display) == 0 &&
                 display.refresh_rate > 0;
    return waits ? UsualFrame - 0.5f / float(display.refresh_rate) : UsualFrame;
}

void Window::Show() {
    isNew = false;
    isLeftOut = !isLeftOut && IsOnlyWatched();
    if (isLeftOut) return;
    const std::vector<SDL_Rect>& changes = painter.Draw(Spent());
    isNew = !changes.empty();
    if (isNew) card ? ShowByCard(changes) : ShowWithoutCard(changes);
}

// Who only watches gets every second picture, for the battery's sake: people walk a few pixels from
// one to the next.
bool Window::IsOnlyWatched() const {
    constexpr Uint64 Rest = 3000;  // ms
    return !painter.IsBehind() && !App::isFast && Input::Touches().empty() &&
           SDL_GetTicks64() - lastTouch > Rest;
}

void Window::ShowByCard(const std::vector<SDL_Rect>& changes) {
    const Bitmap& picture = painter.Picture();
    for (const SDL_Rect& change : changes)
        SDL_UpdateTexture(onCard, &change, picture.At(change.x, change.y), picture.width * 4);
    SDL_SetRenderDrawColor(card, Around.r, Around.g, Around.b, Around.a);
    SDL_RenderClear(card);
    SDL_RenderCopy(card, onCard, nullptr, &area);
    SDL_RenderPresent(card);
}

// The window keeps what it showed.
void Window::ShowWithoutCard(std::vector<SDL_Rect> changes) {
    const Bitmap& picture = painter.Picture();
    SDL_Surface* surface = SDL_GetWindowSurface(window);
    if (!surface) return;  // it is closing
    if (!isFramed)
        SDL_FillRect(surface, nullptr, SDL_MapRGB(surface->format, Around.r, Around.g, Around.b));
    for (SDL_Rect& change : changes) {
        const std::uint32_t* from = picture.At(change.x, change.y);
        change.x += area.x;
        change.y += area.y;
        auto* to = static_cast<char*>(surface->pixels) + change.y * surface->pitch +
                   change.x * surface->format->BytesPerPixel;
        SDL_ConvertPixels(change.w, change.h, SDL_PIXELFORMAT_RGB888, from, picture.width * 4,
                          surface->format->format, to, surface->pitch);
    }
    if (isFramed)
        SDL_UpdateWindowSurfaceRects(window, changes.data(), int(changes.size()));
    else
        SDL_UpdateWindowSurface(window);
    isFramed = true;
}

void Window::Take(const SDL_Event& event) {
    bool isHover = event.type == SDL_MOUSEMOTION && event.motion.state == 0;
    if (event.type >= SDL_KEYDOWN && !isHover) lastTouch = SDL_GetTicks64();
    // Nobody taps what does not show yet.
    const bool isPress = event.type == SDL_MOUSEBUTTONDOWN || event.type == SDL_FINGERDOWN;
    if (isPress && painter.IsBehind()) return;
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
        case SDL_WINDOWEVENT_SIZE_CHANGED:
            LoseFingers();
            FitScreen();
            break;
        case SDL_WINDOWEVENT_EXPOSED: DrawAll(); break;
        case SDL_WINDOWEVENT_HIDDEN:
        case SDL_WINDOWEVENT_MINIMIZED: SetPaused(true); break;
        case SDL_WINDOWEVENT_SHOWN:
        case SDL_WINDOWEVENT_RESTORED: SetPaused(false); break;
        case SDL_WINDOWEVENT_FOCUS_GAINED: Scenes::Focus(true); break;
        case SDL_WINDOWEVENT_FOCUS_LOST:
            LoseFingers();
            Scenes::Focus(false);
            break;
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
        if (type != SDL_FINGERDOWN) return;  // it was lost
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

// The "up" of a finger may go to somebody else: a call, or a gesture of the desktop.
void Window::LoseFingers() {
    fingers.clear();
    Input::LoseFingers();
}

void Window::SetPaused(bool paused) {
    if (isPaused == paused) return;
    LoseFingers();
    isPaused = paused;
    Scenes::Pause(paused);
}

// The game takes as much of the window as keeps it in the proportions of a phone.
void Window::FitScreen() {
    SDL_Point size = PixelsOfWindow();
    area.w = std::min(size.x, int(std::lround(float(size.y) * Widest)));
    area.h = std::min(size.y, int(std::lround(float(size.x) / Narrowest)));
    area.x = (size.x - area.w) / 2;
    area.y = (size.y - area.h) / 2;
    Screen::SetSize(area.w, area.h);
    if (card) {
        SDL_DestroyTexture(onCard);
        onCard = SDL_CreateTexture(card, SDL_PIXELFORMAT_RGB888, SDL_TEXTUREACCESS_STREAMING,
                                   area.w, area.h);
    }
    DrawAll();
}

void Window::DrawAll() {
    isFramed = false;
    painter.Forget();
}

SDL_Point Window::PixelsOfWindow() const {
    SDL_Point size;
    if (card)
        SDL_GetRendererOutputSize(card, &size.x, &size.y);
    else
        SDL_GetWindowSizeInPixels(window, &size.x, &size.y);
    return size;
}

Vector2 Window::PlaceOf(int x, int y) const {
    int width, height;
    SDL_GetWindowSize(window, &width, &height);
    SDL_Point pixels = PixelsOfWindow();
    float right = float(x) * float(pixels.x) / float(width) - float(area.x);
    float down = float(y) * float(pixels.y) / float(height) - float(area.y);
    return {right, float(area.h) - down};
}
