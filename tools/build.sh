# What ./play and ./test share: installs the packages that are missing and builds the program.

say() { printf '%s\n' "$*" >&2; }

fail() {
    say "$@"
    exit 1
}

# Installs the Debian packages among its arguments that are not there yet.
need_packages() {
    local missing
    missing=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "$@" 2>/dev/null |
        awk '$1 == "installed" { print $2 }' | sort | comm -13 - <(printf '%s\n' "$@" | sort))
    [ -z "$missing" ] && return
    missing=$(echo $missing)
    say "Installing what is missing: $missing"
    local root=()
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || fail "You have no right to install packages and there is no sudo. As root, run:" \
            "  apt-get install $missing"
        root=(sudo)
    fi
    export DEBIAN_FRONTEND=noninteractive
    local log
    log=$(mktemp)
    if ! { "${root[@]}" apt-get update && "${root[@]}" apt-get install -y $missing; } >"$log" 2>&1 </dev/null; then
        tail -n 5 "$log" >&2
        fail "The packages could not be installed (is there a network?). The whole story is in $log."
    fi
    rm -f "$log"
}

# build FOLDER "CMAKE OPTIONS" TARGET...
build() {
    local folder=$1 options=$2
    shift 2
    mkdir -p "$folder"
    [ -f "$folder/build.ninja" ] || say "Building; the first time takes a few minutes."
    if { [ -f "$folder/build.ninja" ] || cmake -G Ninja -B "$folder" $options; } >"$folder/build.log" 2>&1 &&
        ninja -C "$folder" "$@" >>"$folder/build.log" 2>&1; then
        return
    fi
    grep -E 'error|Error|FAILED' "$folder/build.log" | head -n 20 >&2
    fail "The build failed; the whole story is in $folder/build.log."
}

packages="g++ cmake ninja-build pkg-config nlohmann-json3-dev libgmp-dev libsqlite3-dev libssl-dev
    libcurl4-openssl-dev libcpp-httplib-dev libqrencode-dev libsdl2-dev libsdl2-ttf-dev
    libsdl2-image-dev fonts-noto-color-emoji fonts-wqy-microhei"
