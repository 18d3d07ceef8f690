#pragma once

#include "platform/draw/painter.h"

#include <SDL.h>
#include <string>
#include <vector>

// The window of the game. It brings the player's hands to the game and the game to the screen:
//
//     Window window("Title");
//     while (window.Open()) {
//         Scenes::Frame(window.FrameSeconds());
//         window.Show();
//     }
//
// While nobody can see it the game is paused.
class Window {
public:
    explicit Window(const std::string& title);
    Window(const Window&) = delete;
    Window& operator=(const Window&) = delete;
    ~Window();

    // Takes in what the player did. False when the window was closed or the game wants to end; by
    // then everybody has been told.
    bool Open();
    float FrameSeconds() const { return frameSeconds; }  // since the last frame
    void Show();

private:
    void Take(const SDL_Event& event);
    void TakeWindowEvent(Uint8 event);
    void TakeKey(SDL_Keycode key);
    void TakeFinger(const SDL_TouchFingerEvent& finger, Uint32 type);
    void LoseFingers();
    void SetPaused(bool paused);
    void FitScreen();
    void DrawAll();              // in the next frame
    bool IsOnlyWatched() const;  // nobody has touched anything for a while
    void ShowByCard(const std::vector<SDL_Rect>& changes);
    void ShowWithoutCard(std::vector<SDL_Rect> changes);
    SDL_Point PixelsOfWindow() const;
    float Spent() const;  // seconds of this frame
    float ShortestFrame() const;
    Vector2 PlaceOf(int x, int y) const;  // on the screen of the game, from the mouse

    SDL_Window* window;
    SDL_Renderer* card;             // none where the processor would play it
    SDL_Texture* onCard = nullptr;  // the painter's picture there
    Painter painter{true};
    SDL_Rect area{};                    // of the game, in pixels of the window
    bool isFramed = false;              // what is around the game was drawn too
    bool isNew = false;                 // the last frame differed from the one before
    std::vector<SDL_FingerID> fingers;  // a finger keeps its place here while it is down
    bool isLeftOut = false;             // there was no new picture in the last frame
    Uint64 lastTouch = SDL_GetTicks64();
    bool isOpen = true;
    bool isPaused = false;
    Uint64 lastFrame;
    float frameSeconds = 0;
};
