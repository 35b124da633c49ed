# Installs what the system lacks, or names it. Sourced by the other scripts.

have() { command -v "$1" >/dev/null 2>&1; }

# need WHAT PACKAGE...: names what is missing, and installs it where this user may.
need() {
  local what=$1 said
  shift
  if have apt-get && [ "$(id -u)" = 0 ]; then
    echo "Installing $what …"
    said=$({ apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "$@"; } 2>&1) && return
    tail -3 <<<"$said" >&2
  fi
  echo "The game needs $what. On Debian or Ubuntu: sudo apt-get install $*" >&2
  return 1
}

need_sdk() {
  have dotnet && return
  echo "The game needs the .NET SDK 10: https://dotnet.microsoft.com/download" >&2
  exit 1
}

need_graphics() {
  [ "$(uname)" = Linux ] || return 0
  [ -n "$(ldconfig -p | grep 'libGL\.so\.1')" ] && [ -n "$(find /usr/lib \( -name 'swrast_dri.so' -o -name 'libgallium*' \) -print -quit 2>/dev/null)" ] ||
    need "OpenGL" libgl1 libgl1-mesa-dri
  have fc-list && [ -n "$(fc-list :lang=ja 2>/dev/null)" ] || need "a Japanese font" fontconfig fonts-noto-cjk
}

need_virtual_screen() { have xvfb-run || need "a virtual screen" xvfb xauth; }

need_wine() { have wine || need "Wine" wine wine64; }
