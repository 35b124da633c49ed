#!/usr/bin/env bash
# Plays the game that players get in the real window on a virtual screen: it must answer, log no error, and its pictures must live.
set -euo pipefail
art=$1
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT

# play START STEP...
play() {
  local start=$1
  shift
  printf '%s\n' "$@" >"$work/script"
  # Without a folder of its own the sound system calls its absence an error.
  XDG_RUNTIME_DIR=$work xvfb-run -a -s "-screen 0 1280x720x24" timeout 300 dotnet "$art/bin/Desktop/release/Pelloran.dll" \
    --build build --data "$work/data" --script "$work/script" --start $start >"$work/log" 2>&1 || { cat "$work/log" >&2; exit 1; }
}

play new "wait TapStart" "2 picture $work/title.png" "tap TapStart" "wait PopupConsentView" "picture $work/terms.png"
play seasoned home "picture $work/home.png" "tap homeBtns" "wait メニュー" "picture $work/menu.png"
dotnet "$art/bin/PictureCheck/debug/PictureCheck.dll" "$work"/*.png
