#!/usr/bin/env bash
# Ten hours in every bath centre and in the zoo, quiet and crowded, smooth and rough, and all stages of
# the crossroad game; as many runs at once as there are processors. soak.sh PROGRAM [HOURS]
set -eu
program=$1
hours=${2-10}

play() {
    local call="$program --headless $((hours * 3600)) --check $*"
    local errors
    if errors=$($call 2>&1 >/dev/null); then
        echo "kept every rule: $*"
    else
        printf 'broke a rule: %s\n%s\nrepeat it: %s\n' "$*" "$(tail -n 3 <<<"$errors")" "$call"
        return 1
    fi
}
export -f play
export program hours

{
    for place in --zoo "--scene "{0..6}; do
        for built in "" "--built all"; do
            for way in "" "--rough"; do
                echo "$place $built $way"
            done
        done
    done
    # A steady hand needs less than ten hours for all 500 stages.
    for way in "" "--rough"; do
        echo "--crossroad 1 $way"
    done
} | xargs -P "$(nproc)" -I{} bash -c 'play {}'
