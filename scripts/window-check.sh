#!/usr/bin/env bash
# Starts the real window on a virtual screen, taps the title when it is there, and checks that the game answers and its pictures live.
set -euo pipefail
art=$1
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
cat >"$work/script" <<SCRIPT
0 wait TapStart
2 picture $work/title.png
2.1 tap 640 500
2.2 wait PopupConsentView
1 picture $work/terms.png
1.1 frames
1.2 end
SCRIPT
# Without a folder of its own the sound system calls its absence an error.
XDG_RUNTIME_DIR=$work xvfb-run -a -s "-screen 0 1280x720x24" timeout 120 dotnet "$art/bin/Desktop/release/Pelloran.dll" \
  --build build --data "$work/data" --script "$work/script" 2>"$work/log" || { cat "$work/log" >&2; exit 1; }
dotnet "$art/bin/PictureCheck/debug/PictureCheck.dll" "$work/title.png" "$work/terms.png"
if grep -E '^(error|Unhandled)' "$work/log"; then exit 1; fi
