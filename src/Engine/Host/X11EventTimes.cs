using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Gives the events of mouse and fingers the time at which they happened. Under X11, SDL itself gives them the time at which the program has
/// read them, so that all clicks during a slow frame would seem to come at once.
/// </summary>
static unsafe class X11EventTimes
{
    const int ButtonPress = 4;
    const int ButtonRelease = 5;
    const int GenericEvent = 35;

    // Where Xlib's structures for 64 bits have these fields.
    const int TimeOfButton = 56;
    const int DataOfGenericEvent = 48;
    const int TimeOfData = 40;

    /// <summary>After this many nanoseconds, an event isn't late: the server's clock has been set, or has begun anew.</summary>
    const long Latest = 10_000_000_000;

    /// <summary>The time of the X server's current event in nanoseconds; 0 if that isn't known.</summary>
    static long serverTime;

    /// <summary>
    /// How far SDL's clock is ahead of the server's. Events come late, but never early, so the smallest difference is the truest.
    /// </summary>
    static long ahead = long.MaxValue;

    /// <summary>SDL's time when <see cref="ahead"/> was last compared.</summary>
    static long compared;

    /// <summary>Does nothing if the window isn't on X11, where SDL knows the time.</summary>
    public static void Keep()
    {
        if (SDL_GetCurrentVideoDriver() != "x11" || !Environment.Is64BitProcess)
            return;
        SDL_SetX11EventHook(&NoteTime, 0);
        SDL_SetEventFilter(&SetTime, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool NoteTime(nint self, nint happened)
    {
        int type = *(int*)happened;
        nint time = type switch
        {
            ButtonPress or ButtonRelease => happened + TimeOfButton,
            GenericEvent when *(nint*)(happened + DataOfGenericEvent) is not 0 and var data => data + TimeOfData,
            _ => 0,
        };
        serverTime = time == 0 ? 0 : *(long*)time * 1_000_000;
        return true;
    }

    /// <summary>SDL calls this for its own event while it handles that of the server.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool SetTime(nint self, SDL_Event* e)
    {
        bool isPointer =
            e->Type
            is SDL_EventType.SDL_EVENT_MOUSE_MOTION
                or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
                or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                or SDL_EventType.SDL_EVENT_FINGER_DOWN
                or SDL_EventType.SDL_EVENT_FINGER_UP;
        if (!isPointer || serverTime == 0)
            return true;
        long now = (long)SDL_GetTicksNS();
        long difference = now - serverTime;
        // Two clocks never run at quite the same speed, so the smallest difference may grow by a little with the time.
        ahead = Math.Min(difference, ahead == long.MaxValue ? difference : ahead + (now - compared) / 2000);
        if (difference - ahead > Latest)
            ahead = difference;
        compared = now;
        e->common.timestamp = (ulong)Math.Max(0, serverTime + ahead);
        return true;
    }
}
