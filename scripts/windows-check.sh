#!/usr/bin/env bash
# Plays the Windows package with Wine: a new player goes from the first picture through the download and the tutorial to home, and
# into a battle. Then it runs the tests of engine and server there, but for those in tests/WindowsRunner/wine-faults.txt. The last line says
# how many passed and failed. Where Wine or the Windows runtime can't be had, nothing runs, and nothing fails.
set -uo pipefail
cd "$(dirname "$0")/.."
root=$PWD
. scripts/needs.sh
. scripts/build.sh
runner=build/windows/tests
passed=0
failed=0

stop() {
  echo "$1"
  echo "$passed passed, $((failed + 1)) failed"
  exit 1
}

# can_fetch_runtime: asks again, since a connection may break. Ends with 1 if no registry has it, or none can be reached.
can_fetch_runtime() {
  local said
  for _ in 1 2 3; do
    said=$(dotnet restore src/Desktop -r win-x64 -p:SelfContained=true -p:PublishReadyToRun=true -v q -nologo) && return
  done
  echo "$said"
  grep -qE 'NU1301|NU110[12]' <<<"$said" || stop "The Windows runtime could not be restored."
  return 1
}

# on_windows PROGRAM OPTION...
on_windows() {
  # Its window has a frame, so the screen is larger than the stage. Wine complains of what is not needed: sound and 32 bits.
  xvfb-run -a -s "-screen 0 1600x900x24" scripts/on-windows.sh "$@" </dev/null 2>&1 | sed -u '/^ALSA/d; /wine32/d; /^multiarch needs/d; /^execute "dpkg/d'
}

play() {
  local work
  work=$(mktemp -d)
  printf '%s\n' 'wait TapStart' "2 picture $work/title.png" home "picture $work/home.png" 'fight forest-3' "5 picture $work/battle.png" >"$work/steps"
  WINDOWS_TIMEOUT=600 on_windows build/packages/Pelloran-win-x64/Pelloran.exe --data "$work/data" --script "$work/steps" &&
    dotnet "$art/bin/PictureCheck/debug/PictureCheck.dll" "$work"/{title,home,battle}.png
  local ended=$?
  [ "$ended" = 0 ] || cat "$work/data/log.txt"
  rm -rf "$work"
  return "$ended"
}

need_sdk
need_virtual_screen || stop "Something that the check needs is missing."
need_wine && can_fetch_runtime || {
  echo "NOT RUN: the Windows package was neither played nor tested, since Wine or the Windows runtime can't be had here."
  echo "0 passed, 0 failed"
  exit 0
}
build tools/PictureCheck && ./package --any-key win-x64 || stop "The Windows package could not be made."
echo "Playing the Windows package …"
# On a busy machine a connection may break under Wine, which never happens on Windows.
if play || { echo "Playing it once more …"; play; }; then passed=1; else failed=1; fi

echo "Running the tests of engine and server on Windows …"
dotnet publish tests/WindowsRunner -r win-x64 --self-contained -o $runner -v q -nologo -clp:ErrorsOnly || stop "The tests could not be built for Windows."
sed -n 's/^[A-Za-z]/Left out: &/p' tests/WindowsRunner/wine-faults.txt
said=$(WINDOWS_TIMEOUT=1800 on_windows $runner/WindowsRunner.exe tests/WindowsRunner/wine-faults.txt Engine.Tests Server.Tests)
read -r good bad < <(sed -nE 's/^([0-9]+) passed, ([0-9]+) failed\r?$/\1 \2/p' <<<"$said")
[ -n "${bad:-}" ] || stop "$said"
if [ "$bad" = 0 ]; then grep -A6 '^Tried again' <<<"$said"; else echo "$said"; fi
echo "$((passed + good)) passed, $((failed + bad)) failed"
[ $((failed + bad)) = 0 ]
