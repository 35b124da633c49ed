#!/usr/bin/env bash
# Makes the README's small pictures, from the tours that show these screens, and its film of an attack.
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."
. scripts/needs.sh
{ have mogrify && have img2webp; } || need "ImageMagick and the tools for WebP" imagemagick webp
pictures=(Title/title Home/home Battle/command Battle/unison Gacha/entrance Events/subdue)
# A tour may get stuck only after it has made its picture. If the picture is missing, convert fails.
./tour-all $(printf '%s\n' "${pictures[@]%/*}" | uniq) || true
for picture in "${pictures[@]}"; do
  convert "build/tours/$picture.png" -resize 640x -strip -define webp:target-size=50000 "docs/pictures/${picture#*/}.webp"
done
rm -rf build/film
./shot Fight/forest-4 build/film
mogrify -resize 640x build/film/*.png
film=(build/film/*.png)
# The last picture stays for a while: it shows how far the enemies were thrown back.
img2webp -loop 0 -mixed -min_size -lossy -q 50 -m 6 -d 100 "${film[@]}" -d 1500 "${film[-1]}" -o docs/pictures/attack.webp
