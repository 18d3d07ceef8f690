/*
 * Checks that the device's name of 32 characters outlives a settings file overwritten with plain
 * text and is stored there again.
 */
#include "platform/device.h"

#include "platform/settings.h"
#include "tests/test_folder.h"

#include <fstream>
#include <gtest/gtest.h>

TEST(Device, KeepsItsNameWhenTheSettingsAreDamaged) {
    const TestFolder folder;
    Settings::Open(folder.path);
    const std::string name = Device::UniqueID();
    EXPECT_EQ(name.size(), 32u);
    // Leaves the file before it is overwritten.
    Settings::Open("");
    std::ofstream(folder.path / "settings.db") << "no database at all, and long enough for one";
    Settings::Open(folder.path);
    EXPECT_EQ(Device::UniqueID(), name);
    EXPECT_EQ(Settings::Get("DeviceID"), name);
    Settings::Open("");
}
