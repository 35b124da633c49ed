#!/usr/bin/env bash
# Builds the game as players get it, into build/program/game. Its code is translated for this machine beforehand: done while
# playing, that would hold up the first sight of every screen.
set -euo pipefail
cd "$(dirname "$0")/.."
dotnet publish src/Desktop -c Release -p:PublishReadyToRun=true -o build/program/game -v q -nologo -clp:ErrorsOnly
