#!/usr/bin/env bash
# Starts the real window on a virtual screen, lets the game come up, taps, and checks that the picture lives.
set -euo pipefail
art=$1
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
cat >"$work/script" <<SCRIPT
12 picture $work/first.png
12.1 tap 640 500
15 picture $work/second.png
15.1 frames
15.2 end
SCRIPT
# Without a folder of its own the sound system calls its absence an error.
XDG_RUNTIME_DIR=$work xvfb-run -a -s "-screen 0 1280x720x24" timeout 60 dotnet "$art/bin/Desktop/release/Pelloran.dll" \
  --build build --data "$work/data" --script "$work/script" 2>"$work/log" || { cat "$work/log" >&2; exit 1; }
dotnet "$art/bin/PictureCheck/release/PictureCheck.dll" "$work/first.png" "$work/second.png"
if grep -E '^(error|Unhandled)' "$work/log"; then exit 1; fi
