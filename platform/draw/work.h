#pragma once

// How many pictures may be made at a time, some times a frame, so that none is late. What cannot
// wait is made at any time; everything else shows its old picture, stretched, until there is time.
class Work {
public:
    explicit Work(bool isPatient = false) : isPatient(isPatient) {}

    void Begin() { left = isPatient ? Pictures : Endless; }
    bool HasTime() const { return left > 0; }
    void Spend(int pictures) {
        left -= pictures;
        spent += pictures;
    }
    int Spent() const { return spent; }  // since the start
    // Whether frames may pass until everything is as it should be.
    bool IsPatient() const { return isPatient; }

private:
    static constexpr int Pictures = 8;  // about 2 ms
    static constexpr int Endless = 1'000'000'000;

    const bool isPatient;
    int left = Endless;
    int spent = 0;
};
