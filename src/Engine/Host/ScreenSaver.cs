using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Keeps the computer's screen on while somebody plays or watches. By itself, SDL would do so until the program ends: the screen would
/// neither turn off nor lock all night, and a laptop would not go to sleep.
/// </summary>
sealed class ScreenSaver
{
    /// <summary>An automatic battle or a story is watched without touching anything.</summary>
    static readonly TimeSpan longestWatching = TimeSpan.FromMinutes(10);

    long lastInput = Stopwatch.GetTimestamp();

    /// <summary>Must be called for each event of the system.</summary>
    public void Hear(SDL_EventType type)
    {
        // Keys, mouse and fingers.
        if (type is >= SDL_EventType.SDL_EVENT_KEY_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED)
            lastInput = Stopwatch.GetTimestamp();
    }

    /// <summary>Must be called once a frame.</summary>
    public void Follow(bool isSeen)
    {
        if (isSeen && Stopwatch.GetElapsedTime(lastInput) < longestWatching)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
    }
}
