#!/usr/bin/env bash
# Measures what players feel, each figure beside its budget: download, start, frames, memory, the server's answers.
#   ./bench.sh tour [Home]   only the tour of the screens in tests/Bench/Tour, or one file of it
#   ./bench.sh battle        only the rules of battle
#   ./bench.sh download      only the download
#   ./bench.sh content       how long all content takes to be made from nothing
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")"
. scripts/needs.sh
need_sdk
need_opengl
need_font
art=build/program
dotnet build tests/Bench -c Release -v q -nologo -clp:ErrorsOnly
scripts/build-game.sh
dotnet $art/bin/ContentBuild/release/ContentBuild.dll >/dev/null
program="dotnet $art/bin/Bench/release/Bench.dll"
if [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; then
  $program "$@"
else
  need_virtual_screen
  # A desktop has a message bus. Where there is none, SDL would look for it for 20 ms, with a program of its own.
  export XDG_RUNTIME_DIR=${TMPDIR:-/tmp} DBUS_SESSION_BUS_ADDRESS=unix:path=/none
  xvfb-run -a -s "-screen 0 1280x720x24" $program "$@"
fi
