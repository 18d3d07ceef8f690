#pragma once

#include <functional>
#include <string>
#include <utility>
#include <vector>

struct HttpRequest {
    std::string url;
    std::string body;  // POST when it is set, GET otherwise
    std::vector<std::pair<std::string, std::string>> headers;
    float timeout = 60;  // seconds
    bool post = true;
};

struct HttpAnswer {
    std::string body;
    std::string error;  // "" when the server answered, whatever it said
};

// Sends requests. The answer always comes in a later frame, never inside the call. Bodies over 8 MB
// are an error, and so is any address that is not http or https.
class Http {
public:
    using OnAnswer = std::function<void(HttpAnswer answer)>;
    static void Send(HttpRequest request, OnAnswer onAnswer);

    // Answers requests to addresses that begin with a text inside the program, after the given
    // number of seconds of game time. The handler takes a path below that beginning and a body.
    using Handler = std::function<HttpAnswer(const std::string& path, const std::string& body)>;
    static void Serve(const std::string& beginning, Handler handler, float delay = 0);
    static void StopServing(const std::string& beginning);

    // For the frame: delivers the answers that have come.
    static void Step();
    // The same when no frame follows: the program's own answers are there at once, for those of the
    // network it waits up to so many seconds.
    static void StepWithoutFrame(double seconds);

    // Waits until the network has answered everything, so that a run which is faster than life does
    // not leave its server behind. The next frame delivers it.
    static void Await();
};
