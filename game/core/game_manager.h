#pragma once

#include "framework/message_receiver.h"
#include "framework/singleton.h"
#include "framework/tick_base.h"
#include "game/core/game_messages.h"
#include "platform/ordered_map.h"

#include <memory>

class UIPage;

namespace Tessel::MessageCenter {
class Message;
}

// What the game does each frame, in this order: messages, taps on the scene, modules, pages. A
// pause holds the modules and the pages.
class GameManagerTick : public Tessel::TickBase {
public:
    GameManagerTick();
    void Tick(int deltaTimeMS) override;

    std::unique_ptr<Tessel::TickBase> sceneClicked;
    OrderedMap<std::string, UIPage*> tickedPages;
};

// Runs the game from frame to frame and has its modules built whenever a scene has been loaded. It
// lives as long as the program.
class GameManager : public Tessel::Common::SingletonMono<GameManager>,
                    public Tessel::MessageReceiver {
public:
    void OnCreate() override;
    void OnStart() override;
    void OnUpdate(float seconds) override;

    void Run() { tickObj.Run(); }
    void Stop() { tickObj.Stop(); }
    void Tick(int deltaTimeMS) { tickObj.Tick(deltaTimeMS); }
    void Pause() { tickObj.Pause(); }
    void Pause(bool isPause) { tickObj.isPause = isPause; }

    void AddPageToTick(UIPage* page);  // once for each page
    void RemovePageFromTick(const std::string& pageName) { tickObj.tickedPages.Remove(pageName); }
    void RemoveAllTickPage() { tickObj.tickedPages.Clear(); }

    void LoadSceneModule();  // those of the bath centre
    void UnLoadModule();
    // Bounds the camera by the scene's markers and the services that are built.
    void InitCameraData();
    void Release();

private:
    using Message = Tessel::MessageCenter::Message;
    void Init();
    void CheckPublish() const;
    void OnLoadZooSceneFinished(Message& message);
    void OnUIMessage_AddToTick(Game::MessageCenter::UIMessage_AddToTick& message);
    void OnUIMessage_RemoveFromTick(Tessel::MessageString& message);

    static inline int moduleOrderID = 0;
    GameManagerTick tickObj;
};
