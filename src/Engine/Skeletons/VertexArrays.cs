using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The triangles of successive slots, in the format that Skia needs.</summary>
internal sealed class VertexArrays(int corners, int indices)
{
    readonly SKPoint[] positions = new SKPoint[corners];
    readonly SKPoint[] texture = new SKPoint[corners];
    readonly SKColor[] colors = new SKColor[corners];
    readonly ushort[] triangles = new ushort[indices];

    /// <summary>The average size of a page's pixel in the skeleton's world.</summary>
    public float UnitsPerPixel { get; private set; }

    /// <returns>Whether any slot has its own colour.</returns>
    public bool Fill(Skeleton skeleton, ReadOnlySpan<int> slots, Vector4 color)
    {
        int corner = 0;
        int index = 0;
        bool colored = false;
        (float units, float pixels) = (0, 0);
        ReadOnlySpan<Matrix3x2> bones = skeleton.Transforms;
        foreach (int slot in slots)
        {
            if (skeleton.VisibleOn(slot) is not { } attachment)
                continue;
            int count = attachment.Texture.Length;
            attachment.Place(bones, positions.AsSpan(corner, count));
            attachment.Texture.CopyTo(texture, corner);
            units += SKPoint.Distance(positions[corner], positions[corner + count - 1]);
            pixels += SKPoint.Distance(texture[corner], texture[corner + count - 1]);
            SKColor slotColor = ToColor(color * skeleton.ColorOf(slot));
            colors.AsSpan(corner, count).Fill(slotColor);
            colored |= slotColor != SKColors.White;
            foreach (ushort point in attachment.Triangles)
                triangles[index++] = (ushort)(corner + point);
            corner += count;
        }

        UnitsPerPixel = units / pixels;

        // The unused part of the arrays must be invisible and must not extend the bounds.
        positions.AsSpan(corner).Fill(positions[0]);
        triangles.AsSpan(index).Clear();
        return colored;
    }

    /// <summary>For pages that are in memory with fewer pixels than their full size.</summary>
    public void ScaleTexture(float detail)
    {
        if (detail == 1)
            return;
        foreach (ref SKPoint point in texture.AsSpan())
            point = new SKPoint(point.X * detail, point.Y * detail);
    }

    public SKVertices ToVertices(bool colored) =>
        SKVertices.CreateCopy(SKVertexMode.Triangles, positions, texture, colored ? colors : null, triangles);

    static SKColor ToColor(Vector4 color)
    {
        Vector4 bytes = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return new SKColor((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }
}
