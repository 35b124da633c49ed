using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Keeps the pace of the frames. A graphics card shows each for a whole number of the display's refreshes, so that motions are
/// even and no picture is torn; without one the game waits by the clock.
/// </summary>
sealed unsafe class FramePace(SDL_Window* window, bool isSynchronised)
{
    const float UsualRefreshRate = 60;

    /// <summary>
    /// The share of its time that a frame takes at least. Some systems don't wait for a window that nobody sees, or were told not to
    /// wait for any, and the game would run as fast as it can.
    /// </summary>
    const double Least = 0.8;

    long lastFrame = Stopwatch.GetTimestamp();
    int? interval;
    bool isKept;

    /// <summary>To be called after each frame.</summary>
    public void Wait(int targetFrameRate)
    {
        double rest = Shortest(targetFrameRate) - Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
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

    /// <summary>For how many refreshes each frame is shown; 0 where the display doesn't set the pace.</summary>
    internal static int Refreshes(double refreshRate, int targetFrameRate)
    {
        double wanted = refreshRate / targetFrameRate;
        // A rate far above the display's is for work behind a cover: then nothing waits. Many displays have a little less than they say.
        return wanted < 0.5 ? 0 : Math.Max(1, (int)(wanted + 0.1));
    }

    double RefreshRate()
    {
        SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        return mode is not null && mode->refresh_rate > 0 ? mode->refresh_rate : UsualRefreshRate;
    }
}
