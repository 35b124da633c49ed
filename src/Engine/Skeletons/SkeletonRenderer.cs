using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws skeletons. One renderer can be used for any number of them, on one thread.</summary>
public sealed class SkeletonRenderer : IDisposable
{
    // The indices of triangles have 16 bits.
    const int MostCorners = 1 << 16;

    readonly SKPaint paint = new();
    readonly SKPaint layerPaint = new();
    readonly Dictionary<(int Corners, int Indices), VertexArrays> spareArrays = [];
    SKPoint[] boundsCorners = [];
    SKColor filterColor;
    long lastNewFade;

    /// <summary>
    /// Draws a figure upright on a canvas whose y axis points down, with its origin at that of the canvas, in world units. To draw it in
    /// its original size, divide the canvas's scale by that of the data.
    /// </summary>
    /// <param name="tint">Multiplied with all colours. White changes nothing.</param>
    /// <param name="add">Added to all colours, for example for a flash. Its alpha is the strength.</param>
    public void Draw(SKCanvas canvas, Skeleton skeleton, SKColor tint, SKColor add = default)
    {
        Vector4 color = new Vector4(tint.Red, tint.Green, tint.Blue, tint.Alpha) / 255 * skeleton.ColorVector;
        if (color.W <= 0)
            return;
        SetFilter(add);
        bool isFading = color.W < 1 && skeleton.Data.IsSolid;
        long frame = GameLoop.Here?.FrameCount ?? 0;
        if (isFading && GameLoop.Here is { Textures.IsSoftware: true } && !TryFade(skeleton, frame))
        {
            isFading = false;
            // One that wasn't visible before is translucent already, and goes on waiting for its turn.
            if (skeleton.LastDrawn < frame - 1)
                frame = skeleton.LastDrawn;
            else
                color.W = 1;
        }
        skeleton.LastDrawn = frame;
        if (isFading)
        {
            // A translucent figure is faded as a whole. Otherwise its face would be visible through its hair.
            layerPaint.ColorF = new SKColorF(1, 1, 1, color.W);
            canvas.SaveLayer(Bounds(skeleton), layerPaint);
            color.W = 1;
        }
        else
        {
            canvas.Save();
        }
        canvas.Scale(1, -1);
        for (int start = 0; start < skeleton.Order.Length; )
            start = DrawRun(canvas, skeleton, start, color);
        canvas.Restore();
    }

    /// <summary>
    /// Returns whether a figure can start to fade in this frame. Only one can, because software OpenGL allocates memory for the layer of
    /// each, which would delay the frame. The others stay as they are until then.
    /// </summary>
    bool TryFade(Skeleton skeleton, long frame)
    {
        if (skeleton.LastFaded < frame - 1)
        {
            if (lastNewFade == frame)
                return false;
            lastNewFade = frame;
        }
        skeleton.LastFaded = frame;
        return true;
    }

    /// <summary>The bounds of the figure on its canvas; empty if nothing is visible.</summary>
    public SKRect Bounds(Skeleton skeleton)
    {
        SKRect? bounds = null;
        foreach (int slot in skeleton.Order)
        {
            if (skeleton.VisibleOn(slot) is not { } attachment)
                continue;
            int count = attachment.Texture.Length;
            if (boundsCorners.Length < count)
                boundsCorners = new SKPoint[count];
            attachment.Place(skeleton.Transforms, boundsCorners);
            foreach (SKPoint corner in boundsCorners.AsSpan(0, count))
            {
                SKRect area = bounds ?? new SKRect(corner.X, -corner.Y, corner.X, -corner.Y);
                bounds = new SKRect(
                    Math.Min(area.Left, corner.X),
                    Math.Min(area.Top, -corner.Y),
                    Math.Max(area.Right, corner.X),
                    Math.Max(area.Bottom, -corner.Y)
                );
            }
        }
        return bounds ?? SKRect.Empty;
    }

    public void Dispose()
    {
        paint.ColorFilter?.Dispose();
        paint.Dispose();
        layerPaint.Dispose();
    }

    /// <summary>Draws successive slots with the same page and blend mode in one call.</summary>
    /// <returns>The index of the first slot for the next call.</returns>
    int DrawRun(SKCanvas canvas, Skeleton skeleton, int start, Vector4 color)
    {
        Texture? page = null;
        SKBlendMode blend = default;
        int corners = 0;
        int indices = 0;
        int end = start;
        for (; end < skeleton.Order.Length; end++)
        {
            int slot = skeleton.Order[end];
            if (skeleton.VisibleOn(slot) is not { } next)
                continue;
            SKBlendMode nextBlend = skeleton.Data.Slots[slot].Blend;
            if (page == null)
                (page, blend) = (next.Page, nextBlend);
            else if (next.Page != page || nextBlend != blend || corners + next.Texture.Length > MostCorners)
                break;
            corners += next.Texture.Length;
            indices += next.Triangles.Length;
        }
        if (page == null)
            return end;

        VertexArrays arrays = ArraysFor(corners, indices);
        bool colored = arrays.Fill(skeleton, skeleton.Order[start..end], color);
        paint.Shader = page.Shader(isReduced: page.Fit(arrays.UnitsPerPixel * ScaleOf(canvas)));
        arrays.ScaleTexture(page.Detail);
        paint.BlendMode = blend;
        using SKVertices vertices = arrays.ToVertices(colored);
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        // Otherwise the paint would keep the page in memory after the figure has been destroyed.
        paint.Shader = null;
        return end;
    }

    static float ScaleOf(SKCanvas canvas)
    {
        SKMatrix matrix = canvas.TotalMatrix;
        return MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }

    VertexArrays ArraysFor(int corners, int indices)
    {
        // Skia needs arrays of the exact length. The lengths are rounded up, so that the arrays can be used for several runs.
        (int, int) size = (RoundUp(corners, 64), RoundUp(indices, 192));
        if (!spareArrays.TryGetValue(size, out VertexArrays? arrays))
            spareArrays.Add(size, arrays = new VertexArrays(size.Item1, size.Item2));
        return arrays;
    }

    static int RoundUp(int count, int step) => (count + step - 1) / step * step;

    void SetFilter(SKColor add)
    {
        if (add == filterColor)
            return;
        filterColor = add;
        paint.ColorFilter?.Dispose();
        paint.ColorFilter = add.Alpha == 0 ? null : Flash(add);
    }

    internal static SKColorFilter Flash(SKColor add)
    {
        float share = add.Alpha / (255f * 255f);
        Span<float> matrix = stackalloc float[20];
        matrix[0] = matrix[6] = matrix[12] = matrix[18] = 1;
        matrix[4] = add.Red * share;
        matrix[9] = add.Green * share;
        matrix[14] = add.Blue * share;
        return SKColorFilter.CreateColorMatrix(matrix);
    }
}
