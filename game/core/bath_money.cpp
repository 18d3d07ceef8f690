/*
 * Keeps amounts of coins and diamonds in step with the texts shown for them. For coins it works
 * both ways: after a load the text is turned into the number, and after a change the number renews
 * the stored text and the shown one.
 */
#include "game/core/bath_money.h"

#include "framework/math_f.h"
#include "framework/miner_big_int.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "platform/text.h"

namespace Game::GlobalData {

void BathCoin::StrToBigint() {
    coinDisplay = Tessel::MinerBigInt::ToDisplay(coinStr);
    coinBigInt = BigInt(coinStr, 10);
}

void BathCoin::BigIntToStr() {
    // The stored text must follow the number, as the number itself is not saved.
    coinStr = coinBigInt.get_str();
    coinDisplay = Tessel::MinerBigInt::ToDisplay(coinStr);
}

void BathCoin::SetCoin(const BigInt& coin) {
    coinBigInt = coin;
    BigIntToStr();
}

void BathDiamond::SetDiamond(int diamond) {
    diamondInt = diamond;
    IntToStr();
}

void BathDiamond::IntToStr() { diamondDisplay = std::to_string(diamondInt); }

std::string BathDiamond::IntToRMB(int diamondInt) {
    const std::string& unit = Hub().i18n->GetL10N("kx_bighongbao_company");
    return Format("{0:0.00} {1}", Tessel::Math_F::IntRoundChina45ToDouble(diamondInt, 10000, 2),
                  unit);
}

}
