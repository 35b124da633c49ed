#!/usr/bin/env bash
# Starts the game that scripts/build-game.sh has built, with the options of ./play.
# On Linux it may use large pages for its pictures (see NativeHeap).
export GLIBC_TUNABLES=glibc.malloc.hugetlb=1
root=$(dirname "$0")/..
exec dotnet "$root/build/program/game/Pelloran.dll" --build "$root/build" "$@"
