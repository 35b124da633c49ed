using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Finds the visible parts of a large picture that is mostly transparent, such as a frame of leaves around the screen, and the opaque part of
/// one that isn't, such as a meadow.
/// </summary>
static class PictureParts
{
    const int Cell = 32;
    const int LeastSize = 600 * 400;

    /// <summary>If more than this fraction of a picture is visible, drawing its parts separately isn't worthwhile.</summary>
    const float Most = 0.7f;

    /// <returns>The parts to draw; none if the picture should be drawn as a whole. One of them can be opaque.</returns>
    public static (IReadOnlyList<SKRectI> Parts, SKRectI Opaque) Of(Texture texture)
    {
        if (texture.Size.Width * texture.Size.Height < LeastSize || texture.Read() is not { AlphaType: not SKAlphaType.Opaque } image)
            return ([], default);
        using SKPixmap? pixels = image.PeekPixels();
        if (pixels is null || pixels.BytesPerPixel != 4)
            return ([], default);
        SKRectI opaque = OpaqueRows(pixels);
        List<SKRectI> parts = opaque.IsEmpty
            ? Find(pixels, 0, pixels.Height)
            : [.. Find(pixels, 0, opaque.Top), opaque, .. Find(pixels, opaque.Bottom, pixels.Height)];
        int area = parts.Sum(part => part.Width * part.Height);
        return area < image.Width * image.Height * Most || !opaque.IsEmpty ? (parts, opaque) : ([], default);
    }

    /// <summary>The most rows in succession without a transparent pixel. Empty if drawing them separately isn't worthwhile.</summary>
    static SKRectI OpaqueRows(SKPixmap pixels)
    {
        (int top, int height) = (0, 0);
        for (int y = 0, begin = 0; y < pixels.Height; y++)
        {
            if (!IsOpaque(pixels, y))
                begin = y + 1;
            else if (y + 1 - begin > height)
                (top, height) = (begin, y + 1 - begin);
        }
        // If the picture is drawn between two pixels, the row above or below shines through.
        int bottom = top + height == pixels.Height ? pixels.Height : top + height - 1;
        var rows = new SKRectI(0, top == 0 ? 0 : top + 1, pixels.Width, bottom);
        return rows.Width * rows.Height >= LeastSize ? rows : default;
    }

    static bool IsOpaque(SKPixmap pixels, int row)
    {
        ReadOnlySpan<byte> line = pixels.GetPixelSpan().Slice(row * pixels.RowBytes, pixels.Width * 4);
        return !MemoryMarshal.Cast<byte, uint>(line).ContainsAnyInRange(0u, 0xFEFFFFFFu);
    }

    static List<SKRectI> Find(SKPixmap pixels, int from, int to)
    {
        var parts = new List<SKRectI>();
        for (int top = from; top < to; top += Cell)
        {
            int bottom = Math.Min(top + Cell, to);
            for (int left = 0; left < pixels.Width; left += Cell)
            {
                var cell = new SKRectI(left, top, Math.Min(left + Cell, pixels.Width), bottom);
                if (IsEmpty(pixels, cell))
                    continue;
                if (parts.Count > 0 && parts[^1] is var last && last.Top == top && last.Right == left)
                    parts[^1] = last with { Right = cell.Right };
                else
                    parts.Add(cell);
            }
        }
        return Stack(parts);
    }

    static bool IsEmpty(SKPixmap pixels, SKRectI cell)
    {
        // If the picture is drawn between two pixels, the visible edge extends into the next cell.
        int left = Math.Max(0, cell.Left - 1);
        int right = Math.Min(pixels.Width, cell.Right + 1);
        ReadOnlySpan<uint> all = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        for (int y = Math.Max(0, cell.Top - 1); y < Math.Min(pixels.Height, cell.Bottom + 1); y++)
        {
            if (all.Slice(y * pixels.RowBytes / 4 + left, right - left).ContainsAnyExcept(0u))
                return false;
        }
        return true;
    }

    /// <summary>Merges parts that are directly above each other and have the same left and right edges.</summary>
    static List<SKRectI> Stack(List<SKRectI> rows)
    {
        var parts = new List<SKRectI>();
        foreach (SKRectI row in rows)
        {
            int above = parts.FindIndex(part => part.Bottom == row.Top && part.Left == row.Left && part.Right == row.Right);
            if (above >= 0)
                parts[above] = parts[above] with { Bottom = row.Bottom };
            else
                parts.Add(row);
        }
        return parts;
    }
}
