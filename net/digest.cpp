/*
 * Hashes bytes through OpenSSL and spells the result as hexadecimal text, 32 digits for MD5 and 40
 * for SHA-1.
 */
#include "net/digest.h"

#include "platform/text.h"

#include <openssl/evp.h>

namespace {

std::string Digest(std::string_view data, const EVP_MD* algorithm) {
    unsigned char digest[EVP_MAX_MD_SIZE];
    unsigned int size = 0;
    if (!EVP_Digest(data.data(), data.size(), digest, &size, algorithm, nullptr))
        Fail("no digest could be made");
    std::string text;
    // The high half of each byte comes first and zeros are kept: 0x0A becomes "0a".
    for (unsigned int i = 0; i < size; ++i) {
        text += "0123456789abcdef"[digest[i] >> 4];
        text += "0123456789abcdef"[digest[i] & 15];
    }
    return text;
}

}

std::string Md5(std::string_view data) { return Digest(data, EVP_md5()); }

std::string Sha1(std::string_view data) { return Digest(data, EVP_sha1()); }
