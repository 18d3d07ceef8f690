#pragma once

#include "game/core/game_messages.h"
#include "game/core/main_screen.h"
#include "platform/ui/canvas.h"
#include "ui/framework/ordinary_page.h"

// The main screen over the running bath centre: what the player owns and earns, the task in hand,
// offers, and the way to all other pages. It stays for the whole run, and other pages lie above it.
//
// ui_main_bath.cpp has the ways to other pages, ui_main_balances.cpp what the player owns,
// ui_main_offers.cpp the offers for videos and the buffs they brought, ui_main_task.cpp the task
// and the red points, ui_main_test_panel.cpp what only test builds have.
class UIMain_Bath : public OrdinaryPage, public MainScreen {
public:
    UIMain_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;

    // Currencies that fly into their counters. With a callback coins and diamonds of the first one
    // are added to the balance on the way; diamonds of the others have been added already.
    void OnMoneyEffect(const BigInt& coin, MoneyType money, bool isCallback) override;
    void OnDiamondEffect(const BigInt& diamond, MoneyType money, bool isCallback,
                         bool isShowBankEff) override;
    void OnDiamondEffectEx(const BigInt& coin, MoneyType money, Vector3 startWorldPos,
                           bool isCallback) override;

    void OnlyModifyMainCoinByLogic() override;
    void OnlyModifyMainDiamondByLogic() override;
    void BathLvProcess(const Game::GlobalData::BathLevel& bathLevel) override;
    void FloatRedPackage(int diamond) override;
    bool isMovingRedPackage() const override { return isMovingToPackage; }
    void ShowPickRedPackage() override;
    void HidePickRedPackage() override { btnPickRedPackage->Owner().SetActive(false); }

    // For other pages
    void ShowCashOutTips();  // a mark at the cash-out button while an offer can be paid
    void ShowCashOutTips(bool isCashOut);
    static bool CouldCashOut();
    void PlayBankAnim(bool isCashOut);  // the piggy bank hops; nothing calls it yet
    void ShowMoneyGroup(bool isShow) { RegistObject("MoneyGroup")->SetActive(isShow); }
    void SetWheelRemianNumFromLocal() { SetWheelTurns(wheelTurns - 1); }
    void SetWheelTurns(int turns);  // those left today

private:
    using Message = Tessel::MessageCenter::Message;

    // A balance, which swells while it counts to a new value.
    struct Counter {
        Ref<Text> text;
        Ref<Animator> change;  // the label with what was gained or spent
        const char* changeState = "";
        std::string (*value)() = nullptr;
        bool isCounting = false;
    };

    // An offer to watch a video. Its button comes after a while, and comes again when the page that
    // it opened has ended the offer.
    struct Offer {
        enum State : int { Show = 1, Hide = 2, Play = 3 };
        const struct OfferKind* kind = nullptr;
        Ref<SceneObject> box;
        Ref<Animator> animator;
        State state = Play;  // Play: time runs; Hide: it was taken
        int cd = 0;          // ms until it may come
        RoutineID tips = 0;
    };

    static inline const std::string buttons = "SetMainShow/UpButtonGroup/";

    bool IsForcedGuideOver() const;
    void BindLinks();
    bool IsOpen(const struct PageLink& link) const;
    void OpenPage(const PageLink& link);
    void StartGuide();
    void SetMainUIBtnActive(bool isActive);
    void OnOpenMainUIBtn(Message&) { SetMainUIBtnActive(true); }
    void RefreshParticalSystemsOrder(bool isShow) override;
    void OnBackKey();
    void OnPickRedPackage();
    Routine WaitForAvatar();
    void LoadAvatar();

    void BindBalances();
    void C2S_CashOutShow();
    void RefreshBalances();
    void RefreshBank();
    void RefreshBankTime();
    Ref<SceneObject> IconOf(MoneyType money);
    void Count(Counter& counter);
    void ShowChange(const Counter& counter, const std::string& change, bool isGain);
    void OnUpgrade(Message&);
    void OnIncomeChanged(Message&);
    void OnCoinChanged(Game::MessageCenter::BroadcastValueOfPlayerData& message);
    void OnDiamondChanged(Game::MessageCenter::BroadcastValueOfPlayerData& message);
    void OnPermanentBuff(Message&);

    void BindOffers();
    void RefreshADBtnState(int deltaTimeMS);
    void ShowOffer(Offer& offer);
    void OpenOffer(Offer& offer);
    Routine PlayTips(Offer& offer);
    void OnADPlayEnd(Tessel::MessageInt& message);
    void OnRewardADFinish(Tessel::MessageInt& message);
    void RefreshBuffs();
    void InitSpeedBuffEffect();
    void SetLootDiamondActive();
    void OnClickLootDiamondBtn();
    void SetLootDiamondRemaindTime(int deltaTimeMS);
    void SetSpinWheelADRemainTime(int deltaTimeMS);

    void BindTask();
    void RefreshTask();
    void OnRefreshTask(Message&) { RefreshTask(); }
    void PlayTaskFinishAni();
    void RefreshChest();
    void OnRefreshChestRemainNum(Message&);
    void SetWheelRemianNumFromServer();
    void ShowRedPoint(const std::string& button, bool isShown);
    void RefreshRedPoint();
    void RefreshRedPoint_PermanentBuff();
    void OnRefreshRedDotTips(Message&) { RefreshRedPoint(); }

    void BindTestPanel();
    void OnClickGM();

    Ref<SceneObject> mainUIBtnBox;
    bool isMainUIBtnActive = true;  // unless a page is in the way
    Ref<RawImage> imgWechatHead;
    RoutineID waitingForAvatar = 0;
    Ref<Button> btnPickRedPackage;
    bool isMovingToPackage = false;

    Counter coins;
    Counter diamonds;
    Ref<Text> txtBankTime;
    int shownBankSeconds = -1;
    Ref<SceneObject> tranRedPackage;
    Vector3 posRedPackage;

    std::vector<Offer> offers;
    Ref<Text> TexDbInComeRT;
    Ref<SceneObject> speedbuffBox;
    Ref<Text> TetSpeedBuff;
    Ref<SceneObject> passengersbuffBox;
    Ref<Text> TxtPassengerBuff;
    Ref<Button> BtnLootDiamond;
    Ref<Text> TxtLootDiamondRT;
    Ref<Text> TxtSpinWheelADRT;
    int spinWheelCDTime = 0;  // ms until the next turn for a video

    int celebratedTask = 0;  // the badge has told of this one
    int wheelTurns = 0;
};
