#!/usr/bin/env bash
# Makes the README's small pictures from those that ./tour-all has left in build/tours. Needs ImageMagick.
set -euo pipefail
cd "$(dirname "$0")/.."
mkdir -p docs/pictures
for picture in Title/title Home/home Battle/command Battle/unison Gacha/entrance Events/subdue; do
  convert "build/tours/$picture.png" -resize 640x -strip -define webp:target-size=50000 "docs/pictures/${picture#*/}.webp"
done
