#pragma once

#include <gmpxx.h>

// Whole numbers of any size: coins, prices, incomes.
using BigInt = mpz_class;
