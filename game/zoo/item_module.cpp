/*
 * Turns item numbers from messages into their effects. A received item is looked up and its value
 * read; its use then decides whether its number goes into the bag or its effect comes at once.
 * Using an item takes one such number out of the bag and gives the effect then. Give changes no
 * player data itself but sends the message that fits the kind of item.
 */
#include "game/zoo/item_module.h"

#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/item.h"

#include <algorithm>
#include <charconv>

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

namespace {

// What an item holds: a number, or coins and hearts.
struct Amount {
    // Read fills only one of the two: money for coins and hearts, number for the other kinds.
    int number = 0;
    BigInt money;
};

// Answers false for an unknown kind and for a text that is no amount.
bool Read(const Config::itemCell& item, Amount& amount) {
    const std::string& text = item.itemval;
    switch (ItemType(item.itemtype)) {
        case ItemType::Coin:
        // set_str answers 0 when the whole text was a number; coins and hearts use it because they
        // may exceed an int.
        case ItemType::Heart: return amount.money.set_str(text, 10) == 0;
        case ItemType::Diamond:
        case ItemType::Buff:
        case ItemType::Star:
        case ItemType::GeniusPoint: break;
        default: return false;
    }
    const char* end = text.data() + text.size();
    const auto read = std::from_chars(text.data(), end, amount.number);
    // The whole text must be one number that fits an int: "12" and "-5" pass, while "", "12a", "
    // 12" and "99999999999" fail.
    return read.ec == std::errc() && read.ptr == end;
}

// The amount must come from Read with the same type, otherwise the field used here is still empty.
// A kind without a case sends nothing.
void Give(ItemType type, const Amount& amount) {
    switch (type) {
        case ItemType::Diamond:
            SetValueOfPlayerData::Send(ID::SetDiamondOfPlayerData, amount.number, 0, 0);
            break;
        case ItemType::Coin:
            SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, amount.money, 0);
            break;
        case ItemType::Buff: BroadcastNum::Send(ID::AddBuff, amount.number, 0, 0); break;
        case ItemType::Star:
            SetValueOfPlayerData::Send(ID::SetStarOfPlayerData, amount.number, 0, 0);
            break;
        case ItemType::Heart:
            SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0, amount.money, 0);
            break;
        case ItemType::GeniusPoint:
            // The points go in the third place, after a 0, unlike the other numbers here.
            SetDetailValueOfPlayerData::Send(ID::SetPlayerGenius, 0, amount.number, 0);
            break;
    }
}

// The bag holds item numbers, not amounts, so an item owned twice stands in it twice.
std::vector<int>& Bag() { return Hub().playerData->playerZoo.itemList; }

}

void ItemModule::Init() {
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&ItemModule::OnGetItem>(ID::GetItem, this);

    // Dormant: not used by the zoo as it is.
    bus->Regist<&ItemModule::OnUseItem>(ID::UseItem, this);
}

void ItemModule::OnGetItem(Tessel::MessageInt& message) {
    const Config::itemCell* item = Config::itemConfig::getInstace().getCell(message.val);
    Amount amount;
    // An item without a row or with an unreadable value is dropped here, before it could get into
    // the bag.
    if (!item || !Read(*item, amount)) return;
    // The value is not kept with the number; it is read from the row again when the item is used.
    if (item->use == int(ItemUse::Use_Effective)) Bag().push_back(message.val);
    if (item->use == int(ItemUse::Get_Effective)) Give(ItemType(item->itemtype), amount);
}

// Dormant: not used by the zoo as it is.

Item ItemModule::ItemCellToItem(int itemID, const Config::itemCell& row) {
    return {itemID, row.itemtype, row.use, row.itemval};
}

// Hearts and study points from the bag are lost: no such item goes into it.
void ItemModule::OnUseItem(Tessel::MessageInt& message) {
    const Config::itemCell* item = Config::itemConfig::getInstace().getCell(message.val);
    const auto place = std::find(Bag().begin(), Bag().end(), message.val);
    // The bag is searched for one entry only, so using item 7 from a bag of 7, 7 leaves one 7.
    // Items that take effect when received are turned away even if their number is in the bag.
    if (!item || item->use != int(ItemUse::Use_Effective) || place == Bag().end()) return;
    // Taken out before the effect is sent, so whoever handles that message already sees the bag
    // without the item.
    Bag().erase(place);
    Amount amount;
    if (item->itemtype <= int(ItemType::Star) && Read(*item, amount))
        Give(ItemType(item->itemtype), amount);
}

}
