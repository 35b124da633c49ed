namespace VEM.ContentBuilding.Enemies;

/// <summary>Paints flat shapes in the game's style: lit from the upper left, shaded, and outlined in ink.</summary>
sealed class Inker(SKCanvas canvas)
{
    const float Contour = 2.3f;
    const float InnerLine = 0.9f;
    const float Blur = 6;

    static readonly SKColor castShadow = SKColor.Parse("#38301860");

    readonly Sheet sheet = new(canvas);

    public static FigurePart Paint(Place place, List<Mark> marks)
    {
        SKRect area = EnemyDrawing.Bounds(marks.Where(mark => mark.Finish != Finish.On));
        float margin = marks.Exists(mark => mark.Finish == Finish.Glow) ? Blur * 2.6f : Contour;
        area.Inflate(margin, margin);
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(area);
        // Shadows fall only on what this part has drawn.
        canvas.SaveLayer(area, null);
        new Inker(canvas).Paint(marks);
        canvas.Restore();
        return new FigurePart(place, recorder.EndRecording(), area);
    }

    void Paint(List<Mark> marks)
    {
        for (int i = 0; i < marks.Count; i++)
        {
            Mark mark = marks[i];
            if (mark.IsSolid)
                Solid(mark, marks.Skip(i + 1).TakeWhile(next => next.Finish == Finish.On));
            else if (mark.Finish != Finish.On)
                Soft(mark.Shape, mark.Color, mark.Finish == Finish.Glow ? Blur : 0);
        }
        foreach (Mark mark in marks.Where(mark => mark.IsSolid && mark.Color.Alpha == byte.MaxValue))
            Surround(mark);
    }

    void Solid(Mark mark, IEnumerable<Mark> patterns)
    {
        Tone tone = ToneOf(mark);
        SKRect box = mark.Shape.TightBounds;
        float depth = Math.Clamp(Math.Min(box.Width, box.Height) * 0.13f, 1, 13);
        using var shadow = new SKPath(mark.Shape);
        shadow.Offset(1, 3);
        sheet.Haze(shadow, castShadow, 1.2f);
        sheet.Fill(mark.Shape, Sheet.Gradient(box.Top, box.Bottom, tone.Light.WithAlpha(mark.Color.Alpha), mark.Color, mark.Color));
        canvas.Save();
        canvas.ClipPath(mark.Shape, antialias: true);
        foreach (Mark pattern in patterns)
            sheet.Fill(pattern.Shape, pattern.Color);
        Crescent(mark.Shape, -depth * 1.4f, -depth * 2, tone.Shade.Alpha(0.35f), depth * 0.7f);
        Crescent(mark.Shape, -depth * 0.7f, -depth, tone.Deep.Alpha(0.36f), 0);
        Crescent(mark.Shape, -depth * 0.22f - 0.5f, -depth * 0.2f - 0.5f, tone.Light.Alpha(0.4f), 0);
        Crescent(
            mark.Shape,
            depth * 0.2f + 0.9f,
            depth * 0.26f + 1.1f,
            SKColors.White.Alpha(mark.Finish == Finish.Metal ? 0.8f : 0.42f),
            0
        );
        canvas.Restore();
        sheet.Outline(mark.Shape, tone.Line, InnerLine);
    }

    /// <summary>Paints the part of the shape that a moved copy of it doesn't cover.</summary>
    void Crescent(SKPath shape, float x, float y, SKColor color, float blur)
    {
        using SKPath outside = Curve.Outside(shape, x, y);
        sheet.Haze(outside, color, blur);
    }

    /// <summary>Draws a wider line behind everything, so that it is only visible around the whole part.</summary>
    void Surround(Mark mark)
    {
        using var paint = new SKPaint
        {
            Color = ToneOf(mark).Line,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = Contour,
            StrokeJoin = SKStrokeJoin.Round,
            BlendMode = SKBlendMode.DstOver,
        };
        canvas.DrawPath(mark.Shape, paint);
    }

    void Soft(SKPath shape, SKColor color, float blur)
    {
        using SKMaskFilter? filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            MaskFilter = filter,
        };
        canvas.DrawPath(shape, paint);
    }

    static Tone ToneOf(Mark mark) => mark.Finish == Finish.Metal ? Dye.Metal(mark.Color.ToString()) : Dye.Cloth(mark.Color.Alpha(1));
}
