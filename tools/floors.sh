#!/usr/bin/env bash
# Checks that every file includes only its own room and what lies below; names those that do not.
set -eu
cd "$(dirname "$0")/.."
# From the top. Rooms on one line do not know each other.
floors='app
ui/bath ui/zoo ui/crossroad server
game/start
game/crossroad
game/bath game/zoo
net
ui/framework
game/core
tables
framework
platform'

found=0
above=
while read -r floor; do
    for room in $floor; do
        [ -d "$room" ] || continue
        beside=" $floor "
        forbidden=$(echo $above ${beside/ $room / } | tr ' ' '|')
        [ -n "$forbidden" ] || continue
        grep -rnE --include='*.h' --include='*.cpp' "^#include \"($forbidden)/" "$room" && found=1
    done
    above="$above $floor"
done <<<"$floors"
[ "$found" = 0 ] || { echo "These includes run up or sideways; a room knows only what lies below it." >&2; exit 1; }
