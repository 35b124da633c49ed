#!/usr/bin/env bash
# Makes the README's small pictures from those that ./tour-all has left in build/tours, and its film of an attack. Needs ImageMagick and webp.
set -euo pipefail
cd "$(dirname "$0")/.."
mkdir -p docs/pictures
for picture in Title/title Home/home Battle/command Battle/unison Gacha/entrance Events/subdue; do
  convert "build/tours/$picture.png" -resize 640x -strip -define webp:target-size=50000 "docs/pictures/${picture#*/}.webp"
done
rm -rf build/film
./shot Fight/forest-4 build/film
mogrify -resize 640x build/film/*.png
img2webp -loop 0 -mixed -min_size -lossy -q 50 -m 6 -d 100 build/film/*.png -o docs/pictures/attack.webp
