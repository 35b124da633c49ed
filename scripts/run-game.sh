#!/usr/bin/env bash
# Starts the game that scripts/build-game.sh has built, with the options of ./play.
# On Linux its large blocks get large pages: a picture then needs a few of them instead of thousands, and no frame waits for it.
export GLIBC_TUNABLES=glibc.malloc.hugetlb=1
root=$(dirname "$0")/..
exec dotnet "$root/build/program/game/Pelloran.dll" --build "$root/build" "$@"
