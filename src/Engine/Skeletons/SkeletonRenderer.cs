using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws skeletons. One renderer serves any number of them, on one thread.</summary>
public sealed class SkeletonRenderer : IDisposable
{
    // Triangles name their corners with 16 bits.
    const int MostCorners = 1 << 16;

    readonly SKPaint paint = new();
    readonly SKPaint layerPaint = new();
    readonly Dictionary<(int Corners, int Indices), VertexArrays> spareArrays = [];
    SKPoint[] boundsCorners = [];
    SKColor filterColor;
    long lastNewFade;

    /// <summary>
    /// Draws a figure upright on a canvas whose y axis points down, its origin on the canvas's origin, in world units.
    /// Scale the canvas by one over the data's scale to see the drawing at its own size.
    /// </summary>
    /// <param name="tint">Multiplies all colours; white changes nothing.</param>
    /// <param name="add">Is added to all colours, as much as its alpha says: a flash.</param>
    public void Draw(SKCanvas canvas, Skeleton skeleton, SKColor tint, SKColor add = default)
    {
        Vector4 color = new Vector4(tint.Red, tint.Green, tint.Blue, tint.Alpha) / 255 * skeleton.ColorVector;
        if (color.W <= 0)
            return;
        SetFilter(add);
        bool isFading = color.W < 1 && skeleton.Data.IsSolid;
        if (isFading && GameLoop.Here is { Textures.IsSoftware: true, FrameCount: var frame } && !TryFade(skeleton, frame))
        {
            if (skeleton.LastDrawn < frame - 1)
                return;
            (isFading, color.W) = (false, 1);
        }
        skeleton.LastDrawn = GameLoop.Here?.FrameCount ?? 0;
        if (isFading)
        {
            // A fading figure fades as a whole: its face must not show through its hair.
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
    /// Software OpenGL gets fresh memory for the layer of each figure that begins to fade, and would wait for that of all when several
    /// begin together. So one begins in each frame; until its turn the others stay as they were.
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

    /// <summary>What the figure covers on the canvas that it is drawn on; empty when it shows nothing.</summary>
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

    /// <summary>Draws the slots from one on that share a page and a blend mode, in one call.</summary>
    /// <returns>Where the next run starts.</returns>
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
        // Else the paint would keep the page alive after its figure has gone.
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
        // Skia takes whole arrays only. Rounded sizes let runs of nearly the same length share theirs.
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
        (matrix[4], matrix[9], matrix[14]) = (add.Red * share, add.Green * share, add.Blue * share);
        return SKColorFilter.CreateColorMatrix(matrix);
    }
}
