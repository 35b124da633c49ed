# Installs what the system lacks, or names it. Sourced by the other scripts.

have() { command -v "$1" >/dev/null 2>&1; }

# Shows the comment at the head of the script that calls this, and ends, if that is what "--help" among the arguments asks for.
answer_help() {
  case " $* " in *" --help "* | *" -h "*) ;; *) return ;; esac
  sed -n '2,/^[^#]/s/^# \{0,1\}//p' "$(dirname "${BASH_SOURCE[0]}")/../$(basename "$0")"
  exit
}

# need WHAT PACKAGE...: names what is missing, and installs it where this user may.
need() {
  local what=$1 said
  shift
  if have apt-get && [ "$(id -u)" = 0 ]; then
    echo "Installing $what …"
    said=$({ apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "$@"; } 2>&1) && return
    tail -3 <<<"$said" >&2
  fi
  echo "This needs $what. On Debian or Ubuntu: sudo apt-get install $* (other systems have packages of similar names)" >&2
  return 1
}

need_sdk() {
  if ! have dotnet || ! dotnet --list-sdks | grep -E '^[1-9][0-9]' >/dev/null; then
    echo "This needs the .NET SDK 10: https://dotnet.microsoft.com/download" >&2
  elif ! dotnet --list-runtimes | grep 'AspNetCore.App 10\.' >/dev/null; then
    echo "This needs the ASP.NET Core runtime 10, which some systems have in a package of its own: https://dotnet.microsoft.com/download" >&2
  else
    return 0
  fi
  exit 1
}

# Many systems have ldconfig only in root's path.
has_opengl() {
  PATH=$PATH:/usr/sbin:/sbin ldconfig -p | grep 'libGL\.so\.1' >/dev/null &&
    [ -n "$(find /usr/lib /usr/lib64 \( -name 'swrast_dri.so' -o -name 'libgallium*' \) -print -quit 2>/dev/null)" ]
}

need_opengl() { [ "$(uname)" != Linux ] || has_opengl || need "OpenGL" libgl1 libgl1-mesa-dri; }

need_font() {
  [ "$(uname)" != Linux ] || { have fc-list && [ -n "$(fc-list :lang=ja 2>/dev/null)" ]; } ||
    need "a Japanese font" fontconfig fonts-noto-cjk
}

# The game draws its texts with any Japanese font, but the tests know how wide they are in this one.
need_measured_font() {
  [ "$(uname)" != Linux ] || fc-list | grep -E 'Noto Sans (CJK )?JP' >/dev/null || need "the font Noto Sans CJK JP" fonts-noto-cjk
}

# The game's window on a virtual screen.
need_virtual_screen() {
  [ "$(uname)" = Linux ] || { echo "This needs Linux: it plays on a virtual screen." >&2; return 1; }
  need_opengl && need_font && { have xvfb-run || need "a virtual screen" xvfb xauth; }
}

need_wine() { have wine || need "Wine" wine wine64; }
