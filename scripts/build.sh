# Builds into the one place that all scripts share. Sourced by them, with $root set.

art=$root/build/program

# build PROJECT [OPTION...]: says nothing but errors.
build() {
  local said
  mkdir -p "$art"
  said=$({
    # Two builds at once would disturb each other. The first ./play may run beside the first ./test.
    ! command -v flock >/dev/null || flock 9
    dotnet build "$root/$1" "${@:2}" -v q -nologo -clp:ErrorsOnly 2>&1 9>&-
  } 9>"$art/game.lock") && return
  { grep error <<<"$said" || echo "$said"; } | sort -u >&2
  return 1
}

# when_changed NAME 'PLACE...' COMMAND...: runs it unless nothing in these places has changed since it last ended well. Programs know
# where the project is, so they are also built anew after it was moved.
when_changed() {
  local stamp=$art/$1.stamp
  [ -f "$stamp" ] && [ "$(<"$stamp")" = "$root" ] && [ -z "$(cd "$root" && find $2 Directory.* -newer "$stamp" -print -quit)" ] && return
  mkdir -p "$art"
  echo "$root" >"$stamp.$$"
  "${@:3}" && mv "$stamp.$$" "$stamp" || { rm -f "$stamp.$$"; return 1; }
}

make_content() { (cd "$root" && dotnet "$art/bin/ContentBuild/debug/ContentBuild.dll" "$@"); }

build_game() {
  echo "Building …"
  build src/Desktop || { echo "The game does not build, so it has not played."; return 1; }
  make_content || { echo "The content could not be made, so the game has not played."; return 1; }
}
