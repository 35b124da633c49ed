#!/usr/bin/env bash
# Builds the game as players get it, into build/program/game. Its code is translated for this machine beforehand: done while
# playing, that would hold up the first sight of every screen.
set -euo pipefail
cd "$(dirname "$0")/.."
game=build/program/game
whole=build/program/game.whole
# A second start waits for the first one, whose half-made game it would delete.
mkdir -p build/program
exec 9>$game.lock
! command -v flock >/dev/null || flock 9 || true
# A library is only renewed if it is older than its source. One that was cut off, or that is newer than the version now wanted, would stay.
[ -f $whole ] && [ Directory.Packages.props -ot $whole ] || rm -rf $game build/program/obj/Desktop/release/R2R
rm -f $whole
dotnet publish src/Desktop -c Release -p:PublishReadyToRun=true -o $game -v q -nologo -clp:ErrorsOnly 9>&-
touch $whole
