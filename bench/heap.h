#pragma once

#include <cstdint>

// Calls of operator new since the start.
std::uint64_t HeapAllocations();
