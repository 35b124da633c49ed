using System.Globalization;

namespace VEM.Engine;

/// <summary>The position and size of a window, saved for the next run.</summary>
public sealed record WindowBounds(int X, int Y, int Width, int Height, bool IsMaximized)
{
    const string Maximized = "maximized";

    /// <returns>Null if the text can't be read.</returns>
    public static WindowBounds? Read(string text) =>
        text.Split(' ') is [var x, var y, var width, var height, var size]
        && Number(x) is { } left
        && Number(y) is { } top
        && Number(width) is > 0 and { } wide
        && Number(height) is > 0 and { } high
            ? new WindowBounds(left, top, wide, high, size == Maximized)
            : null;

    /// <summary>Returns the same place if it is small enough for the area. Otherwise shrinks it in proportion and moves it inside.</summary>
    public WindowBounds Within(int x, int y, int width, int height)
    {
        double scale = Math.Min(width / (double)Width, height / (double)Height);
        if (scale >= 1)
            return this;
        var (wide, high) = ((int)Math.Round(Width * scale), (int)Math.Round(Height * scale));
        return this with { X = Math.Clamp(X, x, x + width - wide), Y = Math.Clamp(Y, y, y + height - high), Width = wide, Height = high };
    }

    static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{X} {Y} {Width} {Height} {(IsMaximized ? Maximized : "normal")}");
}
