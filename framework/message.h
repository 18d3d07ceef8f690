#pragma once

#include "framework/object_pool.h"

#include <string>

namespace Tessel::MessageCenter {

// What goes through the message bus. Its ID finds the handlers. They must not keep it: once they
// have returned it is back in its pool.
class Message : public IObjectPoolable {
public:
    int messageID = 0;

    virtual std::string ToString() const { return "Message"; }
    void OnDeathToPool() override {}
    void OnRecovery() final {}
    virtual void Release() = 0;  // back to the pool of its class
    virtual void Discard() = 0;  // freed instead: it was not delivered
};

}
