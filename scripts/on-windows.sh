#!/usr/bin/env bash
# Runs a Windows program with Wine, on a new system that is deleted afterwards: scripts/on-windows.sh PROGRAM OPTION...
set -uo pipefail
system=$(mktemp -d)
export WINEPREFIX=$system WINEDEBUG=-all XDG_RUNTIME_DIR=$system
trap 'wineserver -k; rm -rf "$system"' EXIT
# The setup would ask for other runtimes. Programs need mscoree, with whose help Wine loads managed libraries.
WINEDLLOVERRIDES=mscoree,mshtml= wineboot -i >/dev/null 2>&1
# A crashed program would wait for a debugger.
WINEDLLOVERRIDES=mshtml,winedbg.exe= timeout -k 10 "${WINDOWS_TIMEOUT:-900}" wine "$@"
