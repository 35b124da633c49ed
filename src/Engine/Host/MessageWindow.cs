/*
 * Shows a message by painting with Skia straight into the pixels of an SDL window, without OpenGL.
 * Show starts SDL and turns a missing native library into false. ShowLines breaks the text, fits
 * the window to it, then alternates between drawing and waiting until an event closes it. On
 * false, GameWindow.ShowMessage falls back to SDL's own box.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>A message in a plain window, for Linux: unless zenity is installed, SDL's own message box has no Japanese letters there.</summary>
static unsafe class MessageWindow
{
    const int Margin = 28;
    const int LineHeight = 28;
    const int LongestLine = 800;
    const int FontSize = 18;
    const string Button = "OK";
    static readonly SKSize buttonSize = new(120, 36);

    /// <summary>Shows the message and waits until it is closed. Returns false if it can't be drawn.</summary>
    public static bool Show(string title, string text)
    {
        try
        {
            return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) && ShowLines(title, text);
        }
        catch (Exception error) when (error.GetBaseException() is DllNotFoundException)
        {
            // A load failure inside a static initialiser arrives wrapped in another exception,
            // hence the test of the innermost one.
            return false;
        }
    }

    static bool ShowLines(string title, string text)
    {
        using var font = new SKFont(Fonts.For('星', FontWeight.Regular), FontSize) { Edging = SKFontEdging.Antialias };
        string[] lines = [.. text.Split('\n').SelectMany(line => Broken(line, font))];
        // In unscaled units. The three margins lie above the text, above the button and below it:
        // one line gives 28 + 36 + 84 = 148.
        var size = new SKSize(
            lines.Max(line => font.MeasureText(line)) + 2 * Margin,
            lines.Length * LineHeight + buttonSize.Height + 3 * Margin
        );
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        SDL_Window* window = SDL_CreateWindow(title, (int)(size.Width * scale), (int)(size.Height * scale), 0);
        if (window is null)
            return false;
        bool isDrawn;
        SDL_Event happened;
        // Each event that doesn't close the window repaints it, which also restores it after being
        // covered or resized.
        do isDrawn = Draw(window, lines, font, size);
        while (isDrawn && SDL_WaitEvent(&happened) && !Closes(happened.Type));
        SDL_DestroyWindow(window);
        return isDrawn;
    }

    static IEnumerable<string> Broken(string line, SKFont font)
    {
        // Breaks between characters, not words. Without the check for 0, a line of which nothing
        // fits would yield empty pieces forever. An empty line is returned once and stays as a
        // gap.
        while (font.BreakText(line, LongestLine) is > 0 and int fitting && fitting < line.Length)
        {
            yield return line[..fitting];
            line = line[fitting..];
        }
        yield return line;
    }

    /// <summary>
    /// Any key or mouse button will do; the position of the click isn't compared with the button.
    /// </summary>
    static bool Closes(SDL_EventType happened) =>
        happened
            is SDL_EventType.SDL_EVENT_QUIT
                or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED
                or SDL_EventType.SDL_EVENT_KEY_DOWN
                or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;

    static bool Draw(SDL_Window* window, string[] lines, SKFont font, SKSize size)
    {
        // Fetched for each drawing, because resizing the window invalidates the earlier surface.
        SDL_Surface* pixels = SDL_GetWindowSurface(window);
        // Some displays have 16 bits per pixel, or 10 per colour.
        if (pixels is null || pixels->format is not (SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888))
            return false;
        using SKSurface surface = SKSurface.Create(
            new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque),
            pixels->pixels,
            pixels->pitch
        );
        SKCanvas canvas = surface.Canvas;
        canvas.Scale(pixels->w / size.Width, pixels->h / size.Height);
        canvas.Clear(new SKColor(0xff1e2456));
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var blue = new SKPaint { Color = new SKColor(0xff4a68d0), IsAntialias = true };
        // The height is that of the baseline: 46 for the first line, 74 for the second.
        foreach (var (index, line) in lines.Index())
            canvas.DrawText(line, Margin, Margin + FontSize + index * LineHeight, SKTextAlign.Left, font, white);
        var button = SKRect.Create(new SKPoint((size.Width - buttonSize.Width) / 2, size.Height - Margin - buttonSize.Height), buttonSize);
        canvas.DrawRoundRect(button, 8, 8, blue);
        canvas.DrawText(Button, button.MidX, button.MidY + FontSize * 0.36f, SKTextAlign.Center, font, white);
        canvas.Flush();
        return SDL_UpdateWindowSurface(window);
    }
}
