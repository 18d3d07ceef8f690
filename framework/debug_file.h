#pragma once

#include "framework/singleton.h"

namespace Tessel {

// Where the game traces what its entities do. The traces go nowhere; the two mirrors of analytics
// events write text files.
class DebugFile : public Common::Singleton<DebugFile> {
public:
    void Init() override { isInit = true; }

    void ClearAllFiles() {}
    void WriteLast(const std::string&) {}
    template <class Key, class... Args>
    void WriteKeyFile(const Key&, std::string_view, const Args&...) {}
    template <class... Args>
    void MarkGameObject(Ref<SceneObject>, std::string_view, const Args&...) {}

    template <class... Args>
    static void GenContent(std::string& content, std::string_view format, const Args&... args) {
        content = Format(format, args...);
    }

    // Append a line with the event to the file of a platform.
    void WriteAppsGetEventFile_TA(const std::string& platformName, const std::string& eventName,
                                  const OrderedMap<std::string, FormatValue>& properties);
    void WriteAppsGetEventFile_APS(const std::string& platformName, const std::string& eventName);

    std::string debugFileDir;
    bool isInit = false;
};

}
