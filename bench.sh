#!/usr/bin/env bash
# Measures what players feel: frames, the start, the way to the next screen.
set -euo pipefail
cd "$(dirname "$0")"
. scripts/needs.sh
need_sdk
need_graphics
art=build/program
dotnet build bench -c Release --artifacts-path $art -v q -nologo -clp:ErrorsOnly
[ -f build/content.state ] || dotnet run --project tools/Content -c Release --artifacts-path $art
program="dotnet $art/bin/Bench/release/Bench.dll"
if [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; then
  $program
else
  need_virtual_screen
  XDG_RUNTIME_DIR=${TMPDIR:-/tmp} xvfb-run -a -s "-screen 0 1280x720x24" $program
fi
