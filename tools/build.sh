# What ./play and ./test share: installs the packages that are missing and builds the program.

packages="g++ cmake ninja-build pkg-config nlohmann-json3-dev libgmp-dev libsqlite3-dev libssl-dev
    libcurl4-openssl-dev libqrencode-dev libsdl2-dev libsdl2-ttf-dev libsdl2-image-dev
    fonts-noto-color-emoji fonts-wqy-microhei"

say() { printf '%s\n' "$*" >&2; }

fail() {
    say "$@"
    exit 1
}

# Adds to a log what a command writes. On a terminal, its latest step is shown meanwhile.
logged() {
    local log=$1
    shift
    {
        trap 'exit 130' INT  # apt's update is not followed by its install then
        "$@" >>"$log" 2>&1
    } | show_steps "$log"
    return "${PIPESTATUS[0]}"
}

# Shows the latest step in a log, in one line that is gone when the command before the pipe ends. Steps
# look like ninja's "[12/67] Building ..."; apt writes its own as "pmstatus:g++:17.9:Unpacking ...".
show_steps() {
    [ -t 2 ] && [ "${TERM:-dumb}" != dumb ] || return 0
    local step shown= stopping= pause=2  # a build with nothing to do has ended by then
    trap 'stopping="Stops at 100%: "' INT  # apt first ends what it began to unpack
    while read -r -t $pause || [ $? -gt 128 ]; do
        pause=0.3
        step=$stopping$(sed -nE 's/^[dp][lm]status:[^:]*:([0-9]+)[^:]*:/[\1%] /; /^\[[^0]/p' "$1" 2>/dev/null |
            tail -n 1)
        # Only what is new, or sudo's question would be gone. The terminal cuts a line that is too long.
        [ "$step" = "$shown" ] || printf '\e[?7l%s\e[K\e[?7h\r' "$step" >&2
        shown=$step
    done
    printf '\r\e[K' >&2  # with the ^C that a terminal adds
}

# apt-get, which waits while another one is at work, as on a computer that was just switched on.
patient_apt() {
    local end=$((SECONDS + 300)) status
    until "${root[@]}" LC_ALL=C apt-get -o APT::Status-Fd=1 "$@" </dev/null; do
        status=$?
        tail -n 2 "$log" | grep -q 'Could not get lock' && [ $SECONDS -lt $end ] || return $status
        echo "[...] Another program installs packages; waiting for that"
        sleep 1
    done
}

# Installs those of the Debian packages that are not there yet, where this can be done. `missing` keeps
# the others: they may have come in another way, so only a build that fails names them.
install_packages() {
    missing=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' $packages 2>/dev/null |
        awk '$1 == "installed" { print $2 }' | sort | comm -13 - <(printf '%s\n' $packages | sort))
    missing=$(echo $missing)
    if [ -z "$missing" ] || ! command -v apt-get >/dev/null; then return; fi
    local root=(env)
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || return 0
        root=(sudo)
    fi
    say "Installing what is missing: $missing"
    export DEBIAN_FRONTEND=noninteractive
    local log
    log=$(mktemp)
    # Old lists may do, too. 100 is apt's own failure: who gave sudo no password is not asked again.
    if logged "$log" eval 'patient_apt update || [ $? = 100 ] && patient_apt install -y $missing'; then
        missing=
        rm -f "$log"
    else
        sed -i '/^[dp][lm]status:/d' "$log"
        say "They could not be installed (is there a network?); the whole story is in $log."
    fi
}

# Whether a program was built after the last change.
is_current() { [ -z "$(find * -path build -prune -o -newer "$1" -print -quit)" ]; }

# build FOLDER "CMAKE OPTIONS" TARGET...
build() (  # in a shell of its own: the lock ends with it
    local folder=$1 options=$2
    shift 2
    if ! mkdir -p "$folder" 2>/dev/null || [ ! -w "$folder" ]; then
        [ -x "$folder/$1" ] ||
            fail "You may not write in $PWD, and nothing is built there. Take a copy of your own."
        is_current "$folder/$1" ||
            say "What runs lacks the latest changes: $(stat -c %U "$folder/$1") built it, and you may not write there.
Delete $PWD/${folder%/*} as root, or take a copy of your own."
        return
    fi

    # Else an interrupted build would count as a failed one.
    trap 'say "Stopped; the next start goes on from here."; exit 130' INT

    # Two that build at once would spoil each other's files.
    exec 9<"$folder"
    local taken=0
    flock -w 1 9 2>/dev/null || taken=$?
    if [ "$taken" = 1 ]; then
        say "It is being built already; waiting for that."
        flock 9 | show_steps "$folder/build.log"
    fi
    echo "[...] Building" 2>/dev/null >"$folder/build.log" || true  # what is built plays on a full disk, too
    install_packages 9<&-  # what a package starts must not hold the lock

    # A build knows its sources by their full path, so one that was moved or copied begins anew.
    local sources
    sources=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt" 2>/dev/null || true)
    [ -z "$sources" ] || [ "$sources" -ef . ] || find "$folder" -mindepth 1 -delete

    # A compiler takes up to half a gigabyte, with checks nearly a whole one. Where there is enough for
    # all, ninja runs two more than there are cores.
    local each=500000 room limit=
    [[ $options != *CHECKED* ]] || each=900000
    room=$(awk -v each=$each '/^MemAvailable/ { print int($2 / each) }' /proc/meminfo)
    [ "$room" -ge "$(($(nproc) + 2))" ] || limit="-j $((room > 0 ? room : 1))"

    [ -f "$folder/build.ninja" ] || say "Building; the first time takes a few minutes."
    if { [ -f "$folder/build.ninja" ] || logged "$folder/build.log" cmake -G Ninja -B "$folder" $options; } &&
        logged "$folder/build.log" ninja -C "$folder" $limit "$@"; then
        touch -c "$folder/$1"  # also when no change was one for it
        return
    fi
    # What was built of these sources plays on without what it was built with.
    if [ -n "$missing" ] && [ -x "$folder/$1" ] && is_current "$folder/$1"; then return; fi
    [ -z "$missing" ] || fail "Packages are missing. As root, run: apt-get install $missing
The whole story is in $folder/build.log."
    grep -E 'error|Error|FAILED' "$folder/build.log" | head -n 20 >&2
    fail "The build failed; the whole story is in $folder/build.log."
)
