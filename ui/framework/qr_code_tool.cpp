/*
 * Turns a text into a bitmap with libqrencode, at once or on a detached thread. The thread works
 * on its own copies and shares only a Job with the tool: it writes the image, then sets isDone,
 * and GetQRimage reads the image only after it has seen isDone.
 */
#include "ui/framework/qr_code_tool.h"

#include <algorithm>
#include <qrencode.h>
#include <thread>

static constexpr int QuietZone = 4;  // modules that stay white around the code
static constexpr std::uint32_t White = 0xffffffff;
static constexpr std::uint32_t Black = 0xff000000;

std::shared_ptr<const Bitmap> QRCodeTool::NormalEncodeQRCode(const std::string& code, int width,
                                                             int height) {
    std::unique_ptr<QRcode, void (*)(QRcode*)> matrix(
        QRcode_encodeString(code.c_str(), 0, QR_ECLEVEL_L, QR_MODE_8, 1), QRcode_free);
    if (!matrix) return nullptr;
    const int modules = matrix->width + 2 * QuietZone;
    // Whole pixels keep all modules equally wide. A code of 21 modules has 29 with its margin; in
    // 180 by 180 each gets 6 pixels, and the 126 pixels of the code begin at 27. A size below 29
    // grows to 29.
    const int pixels = std::max(std::min(width, height) / modules, 1);  // of a module
    auto image = std::make_shared<Bitmap>();
    image->width = std::max(width, modules);
    image->height = std::max(height, modules);
    image->pixels.assign(std::size_t(image->width) * std::size_t(image->height), White);
    const int left = (image->width - matrix->width * pixels) / 2;
    const int top = (image->height - matrix->width * pixels) / 2;
    for (int y = 0; y < matrix->width * pixels; ++y)
        for (int x = 0; x < matrix->width * pixels; ++x)
            if (matrix->data[y / pixels * matrix->width + x / pixels] & 1)
                image->pixels[std::size_t((top + y) * image->width + left + x)] = Black;
    return image;
}

void QRCodeTool::EncodeQRCode(const std::string& code, float width, float height) {
    if (isEncodeing()) return;
    auto newJob = std::make_shared<Job>();
    std::thread([=] {
        try {
            newJob->image = NormalEncodeQRCode(code, int(width), int(height));
        } catch (...) {  // no memory: there is no code
        }
        // Set after a failure too, or isEncodeing would stay true and keep later codes from
        // starting.
        newJob->isDone.store(true, std::memory_order_release);
    }).detach();
    job = newJob;
}

std::shared_ptr<const Bitmap> QRCodeTool::GetQRimage() const {
    return job && job->isDone.load(std::memory_order_acquire) ? job->image : nullptr;
}
