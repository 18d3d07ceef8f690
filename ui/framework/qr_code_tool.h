#pragma once

#include "platform/bitmap.h"

#include <atomic>
#include <memory>
#include <string>

// Makes pictures of QR codes, at once or in the background.
class QRCodeTool {
public:
    // None when the text is too long for a code.
    static std::shared_ptr<const Bitmap> NormalEncodeQRCode(const std::string& code, int width,
                                                            int height);

    // Begins a code in the background, unless one is under way.
    void EncodeQRCode(const std::string& code, float width, float height);
    bool isEncodeing() const { return job && !job->isDone; }
    // The last code, or none.
    std::shared_ptr<const Bitmap> GetQRimage() const;

private:
    // What both threads know. It outlives a tool that goes before the worker is done.
    struct Job {
        std::shared_ptr<const Bitmap> image;
        std::atomic<bool> isDone = false;  // and the image is there to be read
    };
    std::shared_ptr<Job> job;
};
