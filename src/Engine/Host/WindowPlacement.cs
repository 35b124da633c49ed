using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>Puts a window back to where it was in the last run, and remembers where it is.</summary>
sealed unsafe class WindowPlacement
{
    /// <summary>
    /// A window that is being maximized is moved before the system says so. Its place only counts when it has kept it for this time.
    /// </summary>
    static readonly TimeSpan calm = TimeSpan.FromSeconds(0.5);

    readonly SDL_Window* window;
    long? moved;

    /// <param name="saved">The place from an earlier run; null if there was none.</param>
    public WindowPlacement(SDL_Window* window, WindowBounds? saved)
    {
        this.window = window;
        bool isOnScreen = saved is not null && IsOnScreen(saved);
        if (isOnScreen)
            SDL_SetWindowPosition(window, saved!.X, saved.Y);
        // The system moves the window some time later, so its own answer may still be the old place.
        FitScreen(isOnScreen ? saved! : Measure());
        if (saved is { IsMaximized: true })
            SDL_MaximizeWindow(window);
        Bounds = saved ?? Measure();
    }

    /// <summary>For a maximized window, this is its place before that.</summary>
    public WindowBounds Bounds { get; private set; }

    /// <summary>Must be called when the window was moved or resized.</summary>
    public void Moved() => moved = Stopwatch.GetTimestamp();

    /// <summary>Must be called once a frame.</summary>
    public void Follow()
    {
        if (moved is not { } since || Stopwatch.GetElapsedTime(since) < calm)
            return;
        moved = null;
        if ((SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) == 0)
            Bounds = Measure();
    }

    /// <summary>Must be called before the window is closed.</summary>
    public void End() => Bounds = Measure();

    /// <summary>Shrinks and moves a window that is larger than the screen, so that its title bar can be reached.</summary>
    void FitScreen(WindowBounds now)
    {
        SDL_Rect screen;
        if (!SDL_GetDisplayUsableBounds(ScreenOf(now), &screen))
            return;
        int top = 0;
        int left = 0;
        int bottom = 0;
        int right = 0;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        WindowBounds fitting = now.Within(screen.x + left, screen.y + top, screen.w - left - right, screen.h - top - bottom);
        if (fitting == now)
            return;
        SDL_SetWindowSize(window, fitting.Width, fitting.Height);
        SDL_SetWindowPosition(window, fitting.X, fitting.Y);
    }

    /// <summary>
    /// Whether the upper edge of the window is on a screen, so that it can be moved: the screen from the last run may be missing.
    /// </summary>
    static bool IsOnScreen(WindowBounds bounds)
    {
        SDL_Point edge = UpperEdge(bounds);
        SDL_Rect screen;
        return SDL_GetDisplayBounds(ScreenOf(bounds), &screen)
            && edge.x >= screen.x
            && edge.x < screen.x + screen.w
            && edge.y >= screen.y
            && edge.y < screen.y + screen.h;
    }

    static SDL_DisplayID ScreenOf(WindowBounds bounds)
    {
        SDL_Point edge = UpperEdge(bounds);
        return SDL_GetDisplayForPoint(&edge);
    }

    static SDL_Point UpperEdge(WindowBounds bounds) => new() { x = bounds.X + bounds.Width / 2, y = bounds.Y };

    WindowBounds Measure()
    {
        bool isMaximized = SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        // Some systems open windows maximized, which have no place before that.
        if (isMaximized && Bounds is not null)
            return Bounds with { IsMaximized = true };
        int x;
        int y;
        int width;
        int height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        return new WindowBounds(x, y, width, height, isMaximized);
    }
}
