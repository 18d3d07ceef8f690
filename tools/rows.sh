#!/usr/bin/env bash
# Leaves out one row of a sheet after the other and plays without it: the game must go on, or say in
# a line which row of which sheet is missing. rows.sh PROGRAM [SHEET...], such as bath/changecloth
set -eu
cd "$(dirname "$0")/.."
program=$1
shift

play() {
    local sheet=${1%.csv:*} ways=("" "--built all --tap 1003 --shot /dev/null") scene=$2 way
    case $sheet in
    zoo/*) ways=("--zoo" "--zoo --built all --tap 1001 --shot /dev/null") ;;
    bath/scene_p*) ways=("--scene $scene" "--scene $scene --built all") ;;
    esac
    for way in "${ways[@]}"; do
        local call="$program --without $1 --headless 200 --check $way" errors code=0
        errors=$(timeout 60 $call 2>&1 >/dev/null) || code=$?
        [ $code = 0 ] && [ -z "$errors" ] && continue
        [ $code -le 1 ] && [ "$(wc -l <<<"$errors")" -le 3 ] && grep -q "tables/$sheet.csv" <<<"$errors" && continue
        printf '%s\n  ends with %s and says: %s\n' "$call" "$code" "$(sort <<<"$errors" | uniq -c | sort -rn | head -n 3)"
    done
}
export -f play
export program

[ $# != 0 ] || set -- $(cd tables && ls bath/*.csv common/*.csv zoo/*.csv | sed 's/\.csv$//')
for sheet; do
    awk -F, -v sheet="$sheet" 'NR > 1 { print sheet ".csv:" NR, $2 + 0 }' "tables/$sheet.csv"
done | xargs -P "${JOBS-$(nproc)}" -L 1 bash -c 'play "$0" "${1-}"'
