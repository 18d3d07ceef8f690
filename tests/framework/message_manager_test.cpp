/*
 * Checks the message bus with listeners that write each call they get into one shared string, so
 * that a test can compare a whole delivery, order included, with a literal. Handlers run in Tick
 * and not while sending, so a test registers, sends, ticks and then reads the log. Reading empties
 * the log, which lets the next expectation start from nothing.
 */
#include "framework/messages.h"

#include <gtest/gtest.h>

namespace {

using Tessel::MessageInt;
using Tessel::MessageManager;
using Tessel::MessageCenter::Message;

constexpr int ID = 10001;

std::string delivered;

std::string Delivered() { return std::exchange(delivered, ""); }

// Tells which of its handlers heard what; a test may let the next call do more.
struct Listener : Tessel::MessageReceiver {
    explicit Listener(char name) : name(name) {}

    void First(Message& message) { Hear('1', message); }
    void Second(Message& message) { Hear('2', message); }

    // Writes name, handler and a space, so listener a called through First gives "a1 ". The cast
    // yields null for other message types, and then no number follows.
    void Hear(char handler, Message& message) {
        delivered += {name, handler, ' '};
        if (auto* number = dynamic_cast<MessageInt*>(&message))
            delivered += "(" + std::to_string(number->val) + ") ";
        // The hook is taken out before it runs, so it runs once, even if it throws or the listener
        // is called again in the same drain.
        if (onCall) std::exchange(onCall, nullptr)();
    }

    char name;
    std::function<void()> onCall;
};

template <auto Operation = &Listener::First>
void Listen(Listener& listener, int messageID = ID) {
    MessageManager::GetInstance()->Regist<Operation>(messageID, &listener);
}

template <auto Operation = &Listener::First>
void Leave(Listener& listener, int messageID = ID) {
    MessageManager::GetInstance()->UnRegist<Operation>(messageID, &listener);
}

std::string Deliver(int messageID = ID) {
    MessageManager::GetInstance()->Send(messageID);
    MessageManager::GetInstance()->Tick();
    return Delivered();
}

TEST(MessageManager, CallsHandlersInTheOrderOfTheirRegistration) {
    Listener a('a'), b('b');
    Listen(a);
    Listen(b);
    Listen<&Listener::Second>(a);
    Listen(a);
    EXPECT_EQ(Deliver(), "a1 b1 a2 ") << "registered twice, called once";
    Leave(a);
    Listen(a);
    EXPECT_EQ(Deliver(), "a1 b1 a2 ") << "back before the next message: in its old place";
    // This time a message passes while a is away, so its place is lost and it comes back at the
    // end.
    Leave(a);
    EXPECT_EQ(Deliver(), "b1 a2 ");
    Listen(a);
    EXPECT_EQ(Deliver(), "b1 a2 a1 ");
    Leave(a, 77);  // never registered
}

TEST(MessageManager, HandlersMayComeAndGoDuringACall) {
    Listener a('a'), b('b'), c('c');
    Listen(a);
    Listen(b);
    // While a is being called, b leaves before its turn and is skipped, and c joins at the end and
    // is still reached in the same delivery.
    a.onCall = [&] {
        Leave(b);
        Listen(c);
    };
    EXPECT_EQ(Deliver(), "a1 c1 ");
    a.onCall = [&] { Leave(a); };
    EXPECT_EQ(Deliver(), "a1 c1 ");
    EXPECT_EQ(Deliver(), "c1 ");

    // One that was met invalid and comes back in the same dispatch stays.
    Listen(a);
    // The list is c, a here. The delivery skips c, then a registers it again, and the next
    // delivery finds c in its old place.
    Leave(c);
    a.onCall = [&] { Listen(c); };
    EXPECT_EQ(Deliver(), "a1 ");
    EXPECT_EQ(Deliver(), "c1 a1 ");
}

TEST(MessageManager, HandlersGoWithTheirOwner) {
    auto gone = std::make_unique<Listener>('g');
    Listen(*gone);
    Listener copy = *gone;
    Leave(copy);  // has no part in the handlers of the original
    EXPECT_EQ(Deliver(), "g1 ");
    gone.reset();
    EXPECT_EQ(Deliver(), "");
}

TEST(MessageManager, DeliversRepliesInTheSameDrain) {
    Listener a('a');
    Listen(a);
    Listen<&Listener::Second>(a, ID + 1);
    // The reply is queued behind 2, which is already waiting, so it comes last but within the same
    // Tick.
    a.onCall = [&] { MessageInt::Send(ID + 1, 3); };
    MessageInt::Send(ID, 1);
    MessageInt::Send(ID, 2);
    EXPECT_EQ(Delivered(), "") << "nothing is delivered while sending";
    MessageManager::GetInstance()->Tick();
    EXPECT_EQ(Delivered(), "a1 (1) a1 (2) a2 (3) ");
}

TEST(MessageManager, AnErrorEndsTheDrainAndLosesOnlyItsMessage) {
    Listener a('a');
    Listen(a);
    MessageInt::Send(ID, 1);
    MessageInt::Send(ID, 2);
    a.onCall = [] { throw std::runtime_error("from a handler"); };
    EXPECT_THROW(MessageManager::GetInstance()->Tick(), std::runtime_error);
    // Neither message is back in the pool: the first went down with the error and the second still
    // waits in the queue.
    EXPECT_EQ(MessageInt::pool().GetCount(), 0);
    MessageManager::GetInstance()->Tick();
    EXPECT_EQ(Delivered(), "a1 (1) a1 (2) ");
    EXPECT_EQ(MessageInt::pool().GetCount(), 1);
}

TEST(MessageManager, ReportsAndFreesWhatNobodyEverHeard) {
    std::vector<int> reported;
    auto* bus = MessageManager::GetInstance();
    bus->SetCallbackNotFoundMessage([&](int messageID) { reported.push_back(messageID); });
    MessageInt::Send(ID, 1);
    bus->Tick();
    EXPECT_EQ(reported, std::vector{ID});
    EXPECT_EQ(MessageInt::pool().GetCount(), 0);
    Listener a('a');
    Listen(a);
    Leave(a);
    MessageInt* sent = &MessageInt::Send(ID, 1);
    bus->Tick();
    EXPECT_EQ(reported.size(), 1u);
    EXPECT_EQ(MessageInt::pool().GetCount(), 1) << "an empty list is a list";
    EXPECT_EQ(&MessageInt::Send(ID, 2), sent) << "pooled messages are used again";
    bus->Tick();
}

TEST(Messages, KeepTheirOwnIDsInThePool) {
    Listener a('a');
    Listen(a, Tessel::TesselBuildinMessage::WanderArrived);
    // The second round can reuse the message of the first, so the ID has to survive the pool while
    // entityID is set anew.
    for (int entityID : {7, 8}) {
        Tessel::WanderArrived& message = Tessel::WanderArrived::Send(entityID);
        EXPECT_EQ(message.messageID, 2);
        EXPECT_EQ(message.ToString(), "WanderArrived entityID=" + std::to_string(entityID));
        MessageManager::GetInstance()->Tick();
    }
    EXPECT_EQ(Delivered(), "a1 a1 ");
}

}
