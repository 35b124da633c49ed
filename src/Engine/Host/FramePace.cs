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
    /// The minimum length of a frame, as a fraction of its target. Some systems don't wait if the window isn't visible, or if they are set
    /// not to wait at all. The game would then run as fast as possible.
    /// </summary>
    const double Least = 0.8;

    long lastFrame = Stopwatch.GetTimestamp();
    int? interval;
    bool isKept;

    /// <summary>Must be called after each frame.</summary>
    /// <param name="isDrawn">Without a picture, there is no display to wait for.</param>
    public void Wait(int targetFrameRate, bool isDrawn)
    {
        double rest = (isDrawn ? Shortest(targetFrameRate) : 1.0 / targetFrameRate) - Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
        if (rest > 0)
            SDL_DelayPrecise((ulong)(rest * 1_000_000_000));
        lastFrame = Stopwatch.GetTimestamp();
    }

    double Shortest(int targetFrameRate)
    {
        double refreshRate = isSynchronised ? RefreshRate() : 0;
        int refreshes = Refreshes(refreshRate, targetFrameRate);
        if (refreshes != interval)
            (interval, isKept) = (refreshes, SDL_GL_SetSwapInterval(refreshes) && refreshes > 0);
        return isKept ? Least * refreshes / refreshRate : 1.0 / targetFrameRate;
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
