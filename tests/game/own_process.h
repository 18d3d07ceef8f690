/*
 * Forks a child that runs a function and sends its text back through a pipe, so what the run
 * changes in memory stays out of the calling process.
 */
#pragma once

#include <functional>
#include <string>
#include <sys/wait.h>
#include <unistd.h>

// What a run comes to in a process of its own.
inline std::string InOwnProcess(const std::function<std::string()>& run) {
    int ends[2];
    if (pipe(ends)) return "no pipe";
    pid_t child = fork();
    if (!child) {
        std::string result = run();
        bool isWritten = write(ends[1], result.data(), result.size()) == ssize_t(result.size());
        _exit(isWritten ? 0 : 1);
    }
    // While the parent holds this end open, read never reports the end.
    close(ends[1]);
    std::string result;
    char part[4096];
    for (ssize_t length; (length = read(ends[0], part, sizeof part)) > 0;)
        result.append(part, std::size_t(length));
    close(ends[0]);
    int status;
    waitpid(child, &status, 0);
    return status ? "the run failed" : result;
}
