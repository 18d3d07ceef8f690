#!/usr/bin/env bash
# Leaves out one row of a sheet after the other and plays without it: the game must go on, or say in
# a line which row of which sheet is missing. rows.sh PROGRAM [SHEET...], such as bath/changecloth
set -eu
cd "$(dirname "$0")/.."
program=$1
shift

# With everything built, its pages too.
bath="--built all --tap 1003 --shot /dev/null"
zoo="--zoo --built all --tap 1001 --shot /dev/null"

play() {
    local sheet=${1%.csv:*} scene=$2 ways way
    case $sheet in
    bath/scene_p*) ways=("--scene $scene" "--scene $scene --built all") ;;
    bath/*) ways=("" "$bath") ;;
    zoo/*) ways=("--zoo" "$zoo") ;;
    crossroad/*) ways=("--crossroad 1" "--crossroad 500") ;;
    *) ways=("$bath" "$zoo") ;;
    esac
    for way in "${ways[@]}"; do
        local call="$program --without $1 --headless 200 --check $way" errors code=0
        errors=$(timeout 60 $call 2>&1 >/dev/null) || code=$?
        [ $code = 0 ] && [ -z "$errors" ] && continue
        [ $code = 1 ] && [ "$(wc -l <<<"$errors")" = 1 ] && grep -q "tables/$sheet.csv" <<<"$errors" && return
        printf '%s\n  ends with %s and says: %s\n' "$call" "$code" "$(sort <<<"$errors" | uniq -c | sort -rn | head -n 3)"
    done
}
export -f play
export program bath zoo

[ $# != 0 ] || set -- $(cd tables && ls */*.csv | sed 's/\.csv$//')
for sheet; do
    awk -F, -v sheet="$sheet" 'NR > 1 { print sheet ".csv:" NR, $2 + 0 }' "tables/$sheet.csv"
done | xargs -P "${JOBS-$(nproc)}" -L 1 bash -c 'play "$0" "${1-}"'
