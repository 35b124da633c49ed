using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Controls the frame rate. With a graphics card, each frame is shown for a whole number of the display's refreshes, so that animations are
/// smooth and there is no tearing. Otherwise the game waits by the clock.
/// </summary>
sealed unsafe class FramePace(SDL_Window* window, bool isSynchronised)
{
    const float UsualRefreshRate = 60;

    /// <summary>
    /// The minimum length of a frame, as a fraction of its target. Most drivers take a frame at once and only wait when they have several, so
    /// a game that is quicker than the display is always some frames ahead of its picture. It is therefore slightly slower. Some systems
    /// also wait for fewer refreshes than asked for, or not at all. On macOS, SDL itself waits for the display, and a frame that is slightly
    /// late would be shown for one refresh more.
    /// </summary>
    static readonly double least = OperatingSystem.IsMacOS() ? 0.8 : 1.002;

    /// <summary>
    /// If showing two frames in a row takes longer, the display is switched off: some systems then count one refresh a second. A single one
    /// may only have had much to draw.
    /// </summary>
    static readonly TimeSpan longestShowing = TimeSpan.FromSeconds(0.5);

    /// <summary>For this time, the game doesn't wait for a dark display.</summary>
    static readonly TimeSpan darkness = TimeSpan.FromSeconds(10);

    long lastFrame = Stopwatch.GetTimestamp();
    long? dark;
    int? interval;
    bool isKept;
    bool wasLong;

    /// <summary>Must be called after each frame.</summary>
    /// <param name="isDrawn">Without a picture, there is no display to wait for.</param>
    public void Wait(int targetFrameRate, bool isDrawn)
    {
        double rest = (isDrawn ? Shortest(targetFrameRate) : 1.0 / targetFrameRate) - Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
        if (rest > 0)
            SDL_DelayPrecise((ulong)(rest * 1_000_000_000));
        lastFrame = Stopwatch.GetTimestamp();
    }

    /// <summary>Must be called after each frame that was drawn.</summary>
    /// <param name="taken">How long it took to draw it and to hand it over to the display.</param>
    public void NoteShown(TimeSpan taken)
    {
        if (taken > longestShowing && wasLong)
            dark = Stopwatch.GetTimestamp();
        wasLong = taken > longestShowing;
    }

    double Shortest(int targetFrameRate)
    {
        if (dark is { } since && Stopwatch.GetElapsedTime(since) > darkness)
            dark = null;
        double refreshRate = isSynchronised && dark is null ? RefreshRate() : 0;
        int refreshes = Refreshes(refreshRate, targetFrameRate);
        if (refreshes != interval)
            (interval, isKept) = (refreshes, SDL_GL_SetSwapInterval(refreshes) && refreshes > 0);
        return isKept ? least * refreshes / refreshRate : 1.0 / targetFrameRate;
    }

    /// <summary>For how many refreshes each frame is shown; 0 if the display doesn't determine the frame rate.</summary>
    internal static int Refreshes(double refreshRate, int targetFrameRate)
    {
        double wanted = refreshRate / targetFrameRate;
        // A rate far above that of the display is used for work behind a cover, when nothing should wait. Many displays have a slightly
        // lower rate than stated.
        return wanted < 0.5 ? 0 : Math.Max(1, (int)(wanted + 0.1));
    }

    double RefreshRate()
    {
        SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        return mode is not null && mode->refresh_rate > 0 ? mode->refresh_rate : UsualRefreshRate;
    }
}
