namespace VEM.ContentBuilding.Sceneries;

/// <summary>Paints the steps of one layer, each on top of the previous ones.</summary>
sealed class LayerPainter(SKCanvas canvas, Motifs motifs, SKRect layer, SKColor air)
{
    /// <summary>The distance below the horizon at which a floor's tile is shown in its own width.</summary>
    const float EyeHeight = 400;

    /// <summary>Larger values make floors look flatter.</summary>
    const float FocalLength = 1100;

    public static SKImage Paint(Layer layer, Motifs motifs, SKColor air)
    {
        SKRect area = Step.RectOf(layer.Area);
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)area.Width, (int)area.Height));
        surface.Canvas.Translate(-area.Left, -area.Top);
        var painter = new LayerPainter(surface.Canvas, motifs, area, air);
        foreach (Step step in layer.Steps)
            painter.Paint(step);
        return surface.Snapshot();
    }

    public void Paint(Step step)
    {
        using SKColorFilter? haze = step.Haze > 0 ? SKColorFilter.CreateBlendMode(air.Alpha(step.Haze), SKBlendMode.SrcATop) : null;
        using SKImageFilter? blur = step.Blur > 0 ? SKImageFilter.CreateBlur(step.Blur, step.Blur) : null;
        using var finish = new SKPaint
        {
            Color = SKColors.White.Alpha(step.Alpha),
            ColorFilter = haze,
            ImageFilter = blur,
            BlendMode = step.Light ? SKBlendMode.Screen : SKBlendMode.SrcOver,
        };
        canvas.SaveLayer(finish);
        if (step.Wash is not null)
            Wash(step.Wash, AreaOf(step));
        else
            Place(step);
        canvas.Restore();
    }

    SKRect AreaOf(Step step) => step.Area is null ? layer : Step.RectOf(step.Area);

    void Wash(string colors, SKRect area)
    {
        using SKShader shader = Sheet.Gradient(area.Top, area.Bottom, [.. colors.Split(' ').Select(WithAlphaLast)]);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(area, paint);
    }

    static SKColor WithAlphaLast(string color) => SKColor.Parse(color.Length == "#rrggbbaa".Length ? color[7..] + color[1..7] : color);

    void Place(Step step)
    {
        using SKPicture motif = motifs.Paint(step.Motif ?? throw new InvalidDataException("A step needs a wash or a motif."), step.Colors);
        if (step.Floor is not null)
            canvas.ClipRect(AreaOf(step));
        foreach (SKMatrix place in step.Floor is { } horizon ? Tiles(step, motif.CullRect.Size, horizon) : step.Places(layer.MidX))
            canvas.DrawPicture(motif, in place);
    }

    /// <summary>Rows of tiles on a level plane, from the lower edge of the area to its upper one.</summary>
    IEnumerable<SKMatrix> Tiles(Step step, SKSize tile, float horizon)
    {
        SKRect area = AreaOf(step);
        float size = Numbers.Read(step.Size)[0];
        // Projects a point of the plane, given by its offset to the side and its distance, onto the picture.
        var view = new SKMatrix(1, layer.MidX / FocalLength, 0, 0, horizon / FocalLength, EyeHeight, 0, 1 / FocalLength, 0);
        for (float near = DistanceAt(area.Bottom); near < DistanceAt(area.Top); near += tile.Height * size)
        {
            float far = near + tile.Height * size;
            int reach = (int)(area.Width / 2 * far / FocalLength / (tile.Width * size)) + 1;
            for (int column = -reach; column < reach; column++)
                yield return view.PreConcat(SKMatrix.CreateScaleTranslation(size, -size, column * tile.Width * size, far));
        }

        float DistanceAt(float y) => FocalLength * EyeHeight / Math.Max(y - horizon, EyeHeight / 10);
    }
}
