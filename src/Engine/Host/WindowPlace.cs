using System.Globalization;

namespace VEM.Engine;

/// <summary>The position and size of a window, saved for the next run.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized)
{
    const string Maximized = "maximized";

    /// <returns>Null if the text can't be read.</returns>
    public static WindowPlace? Read(string text) =>
        text.Split(' ') is [var x, var y, var width, var height, var size]
        && Number(x) is { } left
        && Number(y) is { } top
        && Number(width) is > 0 and { } wide
        && Number(height) is > 0 and { } high
            ? new WindowPlace(left, top, wide, high, size == Maximized)
            : null;

    static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{X} {Y} {Width} {Height} {(IsMaximized ? Maximized : "normal")}");
}
