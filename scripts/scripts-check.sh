#!/usr/bin/env bash
# Calls the scripts as a stranger does: through a link, with an ordinary user's path, and without what they need. They must name it.
set -uo pipefail
root=$(dirname "$(dirname "$(readlink -f "$0")")")
# The system's folder for temporary files may not let programs run.
mkdir -p "$root/build"
work=$(mktemp -d "$root/build/scripts.XXXXXX")
trap 'rm -rf "$work"' EXIT
ended=0

# expect WORDS WHAT SAID
expect() {
  [[ $3 = *"$1"* ]] && return
  echo "$2 doesn't say \"$1\", but: ${3:-nothing}"
  ended=1
}

# A system whose dotnet has only what $HAS names, and whose project is a later version.
mkdir "$work/bin"
cat >"$work/bin/dotnet" <<'END'
#!/bin/sh
case "$HAS $*" in
  ?*" --list-sdks") echo "10.0.100 [/sdk]" ;;
  "runtime --list-runtimes") echo "Microsoft.AspNetCore.App 10.0.0 [/runtime]" ;;
  *:Version) echo 1.1.0 ;;
esac
END
printf '#!/bin/sh\nexit 1\n' >"$work/bin/apt-get"
chmod +x "$work/bin"/*
export PATH=$work/bin:/usr/local/bin:/usr/bin:/bin

for script in play test shot tour tour-all make-content package bench; do
  ln -s "$root/$script" "$work/$script"
  expect ".NET SDK 10" "Without an SDK, $script" "$(cd "$work" && HAS= ./"$script" 2>&1 </dev/null)"
  expect "ASP.NET Core" "Without ASP.NET Core, $script" "$(cd "$work" && HAS=sdk ./"$script" 2>&1 </dev/null)"
  # The game itself lists the options of ./play.
  [ "$script" = play ] || expect "./" "With --help, $script" "$(cd "$work" && HAS= ./"$script" --help 2>&1 </dev/null)"
done
mkdir -p "$work/later/scripts"
cp "$root/package" "$work/later"
cp "$root/scripts/needs.sh" "$work/later/scripts"
expect "needs the content key" "Without the released key, package" "$(HAS=runtime "$work/later/package" 2>&1 </dev/null)"
# The tests can't run without OpenGL, so it is here.
. "$root/scripts/needs.sh"
[ "$(uname)" != Linux ] || has_opengl || { echo "An ordinary user's path hides OpenGL."; ended=1; }
exit "$ended"
