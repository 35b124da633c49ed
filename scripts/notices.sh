#!/usr/bin/env bash
# Prints the notices of all libraries that the package for a system contains, as their licences ask for: scripts/notices.sh win-x64
# The game must have been published for it.
set -euo pipefail
cd "$(dirname "$0")/.."
packages=$(dotnet nuget locals global-packages --list | sed 's/^[^:]*: //')
packages=${packages//\\//}

# notice FOLDER: what one package says of itself.
notice() {
  local spec files licence
  spec=$(cat "$packages/$1"/*.nuspec)
  files=$(find "$packages/$1" -maxdepth 1 \( -iname 'licen[sc]e*' -o -iname 'third*notices*' \))
  licence=$(sed -n 's/.*<license type="expression">\([^<]*\).*/\1/p' <<<"$spec")
  printf '%s\n\n%s\n%s\n\n' "------------------------------------------------------------" "$1" "$(sed -n 's/.*<copyright>\([^<]*\).*/\1/p' <<<"$spec")"
  if [ -n "$files" ]; then
    while read -r file; do tr -d '\r' <"$file"; echo; done <<<"$files"
  else
    cat "scripts/licences/$licence.txt"
  fi
}

echo "This game contains the libraries below. Thanks to everybody who has made them."
echo
cat scripts/licences/SDL.txt
grep -oE '"path": "[a-z][^"]*/[0-9][^"]*"' build/program/obj/Desktop/project.assets.json | cut -d'"' -f4 | sort -u | while read -r package; do notice "$package"; done
for runtime in microsoft.netcore.app.runtime microsoft.aspnetcore.app.runtime; do
  notice "$runtime.$1/$(ls "$packages/$runtime.$1" | sort -V | tail -1)"
done
