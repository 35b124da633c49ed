using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}

/// <summary>Shows text. The layout is only updated when the text, its style or its width has changed.</summary>
public class Label : Graphic, IOwnSize
{
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    TextLayout? layout;
    (string Text, TextStyle Style, float Height) shaped;
    string text = "";

    public virtual string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            if (AutoSize)
                Place.SizeDelta = PreferredSize;
        }
    }

    /// <summary>Whether the object's size is adapted to the text.</summary>
    public bool AutoSize { get; set; }

    public float FontSize { get; set; } = 24;
    public FontWeight Weight { get; set; } = FontWeight.Bold;
    public TextAlign Align { get; set; } = TextAlign.Center;
    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>The distance between lines, relative to the font size.</summary>
    public float LineHeight { get; set; } = 1.35f;

    /// <summary>Additional space between glyphs.</summary>
    public float Spacing { get; set; }

    /// <summary>Whether lines that are longer than the object's width are wrapped.</summary>
    public bool Wrap { get; set; }

    /// <summary>Whether text that is too large for the object is scaled down. Otherwise it overflows.</summary>
    public bool Fit { get; set; } = true;

    /// <summary>Whether tags are interpreted. If not, they are shown as text: use this for text that a player has typed.</summary>
    public bool Rich { get; set; } = true;
    public SKColor Outline { get; set; }
    public float OutlineWidth { get; set; }
    public SKColor Shadow { get; set; }
    public Vector2 ShadowOffset { get; set; } = new(0, -2);

    /// <summary>How many glyphs are visible; negative for all of them.</summary>
    public int VisibleLength { get; set; } = -1;

    public int LineCount => Shape().LineCount;

    /// <summary>The <see cref="VisibleLength"/> that shows the whole text.</summary>
    public int GlyphCount => Shape().GlyphCount;

    void IOwnSize.TakeOwnSize()
    {
        AutoSize = true;
        Place.SizeDelta = PreferredSize;
    }

    /// <summary>The size of the text without scaling, whatever the object's size.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            using TextLayout free = TextLayout.Make(Text, Style(FontSize, Wrap ? Place.Size.X : 0));
            return new Vector2(MathF.Ceiling(free.Width), MathF.Ceiling(free.Height));
        }
    }

    /// <summary>The width of another text in the same style.</summary>
    public float WidthOf(string other)
    {
        using TextLayout free = TextLayout.Make(other, Style(FontSize, 0));
        return free.Width;
    }

    TextStyle Style(float size, float width) =>
        new(size, Weight, LineHeight, Spacing * size / Math.Max(1, FontSize), width, Rich, size / FontSize, Align == TextAlign.Left);

    TextLayout Shape()
    {
        Vector2 room = Place.Size;
        var wanted = (Text, Style(FontSize, room.X), room.Y);
        if (layout is not null && shaped == wanted)
            return layout;
        layout?.Dispose();
        shaped = wanted;
        layout = Wrap ? ShapeWrapped(room) : ShapeFree(room);
        return layout;
    }

    TextLayout ShapeFree(Vector2 room)
    {
        TextLayout made = TextLayout.Make(Text, Style(FontSize, 0));
        if (!Fit || room.X <= 0 || made.Width <= room.X)
            return made;
        float size = FontSize * room.X / made.Width;
        made.Dispose();
        return TextLayout.Make(Text, Style(size, 0));
    }

    TextLayout ShapeWrapped(Vector2 room)
    {
        float size = FontSize;
        TextLayout made = TextLayout.Make(Text, Style(size, room.X));
        while (Fit && made.Height > room.Y + 1 && size > FontSize * 0.5f)
        {
            made.Dispose();
            size *= 0.94f;
            made = TextLayout.Make(Text, Style(size, room.X));
        }
        return made;
    }

    protected internal override int? Appearance
    {
        get
        {
            var look = new HashCode();
            look.Add(Text);
            look.Add(Style(FontSize, 0));
            look.Add(Align);
            look.Add(VerticalAlign);
            look.Add(Wrap);
            look.Add(Fit);
            look.Add(Outline);
            look.Add(OutlineWidth);
            look.Add(Shadow);
            look.Add(ShadowOffset);
            look.Add(VisibleLength);
            return look.ToHashCode();
        }
    }

    protected internal override SKRect Extent
    {
        get
        {
            Box room = Place.Rect;
            if (Text.Length == 0)
                return room.ToDrawing();
            TextLayout lines = Shape();
            float top = Top(lines, room);
            // Tall glyphs, outlines and shadows extend beyond the lines.
            float edge = FontSize / 2 + OutlineWidth + Math.Max(Math.Abs(ShadowOffset.X), Math.Abs(ShadowOffset.Y));
            // Without a line break, a text that is too long can extend to both sides.
            float overhang = Math.Max(0, lines.Width - room.Width) + edge;
            return new SKRect(room.Left - overhang, top - edge, room.Right + overhang, top + lines.Height + edge);
        }
    }

    /// <summary>Where its letters are, without outlines and shadows.</summary>
    public Box Letters
    {
        get
        {
            TextLayout lines = Shape();
            Box room = Place.Rect;
            float left = Align switch
            {
                TextAlign.Left => room.Left,
                TextAlign.Right => room.Right - lines.Width,
                _ => room.Center.X - lines.Width / 2,
            };
            // A line is higher than its letters.
            float air = lines.Height / Math.Max(1, lines.LineCount) * 0.15f;
            float bottom = -Top(lines, room) - lines.Height;
            return new Box(new Vector2(left, bottom + air), new Vector2(lines.Width, Math.Max(0, lines.Height - 2 * air)));
        }
    }

    float Top(TextLayout lines, Box room) =>
        VerticalAlign switch
        {
            VerticalAlign.Top => -room.Top,
            VerticalAlign.Bottom => -room.Bottom - lines.Height,
            _ => -room.Center.Y - lines.Height / 2,
        };

    protected internal override void Paint(Painter painter)
    {
        if (Text.Length == 0)
            return;
        TextLayout lines = Shape();
        Box room = Place.Rect;
        float top = Top(lines, room);
        if (Shadow.Alpha > 0)
            PaintRuns(painter, lines, room, top, Shadow, OutlineWidth, ShadowOffset);
        if (OutlineWidth > 0)
            PaintRuns(painter, lines, room, top, Outline, OutlineWidth, Vector2.Zero);
        PaintRuns(painter, lines, room, top, null, 0, Vector2.Zero);
    }

    void PaintRuns(Painter painter, TextLayout lines, Box room, float top, SKColor? color, float stroke, Vector2 offset)
    {
        paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = stroke * 2;
        foreach (TextLayout.Run run in lines.Runs)
        {
            if (VisibleLength >= 0 && run.Start >= VisibleLength)
                break;
            float width = lines.LineWidths[run.Line];
            float left = (run.Align ?? Align) switch
            {
                TextAlign.Left => room.Left,
                TextAlign.Right => room.Right - width,
                _ => room.Center.X - width / 2,
            };
            paint.Color = painter.Fade(color is { } edge ? Dim(edge) : Tinted(Own(run)));
            float x = left + run.X + offset.X;
            float y = top + run.Baseline - offset.Y;
            int shown = VisibleLength - run.Start;
            if (run.Icon is { } icon)
            {
                if (color is null)
                    PaintIcon(painter, icon, run.Width, x, y);
            }
            else if (VisibleLength < 0 || shown >= run.Places.Length)
                painter.Canvas.DrawText(run.Blob, x, y, paint);
            else
                PaintPart(painter, run, shown, x, y);
        }
    }

    void PaintIcon(Painter painter, Sprite icon, float width, float x, float baseline)
    {
        float height = width * icon.Size.Y / icon.Size.X;
        painter.Draw(icon, SKRect.Create(x, baseline - height * TextLayout.Ascent, width, height), Tinted(Dim(SKColors.White)));
    }

    void PaintPart(Painter painter, TextLayout.Run run, int shown, float x, float y)
    {
        int before = painter.Canvas.Save();
        painter.Canvas.ClipRect(new SKRect(x - FontSize, y - FontSize * 2, x + run.Places[shown], y + FontSize));
        painter.Canvas.DrawText(run.Blob, x, y, paint);
        painter.Canvas.RestoreToCount(before);
    }

    SKColor Own(TextLayout.Run run) => run.Color is { } own ? Dim(own) : Color;

    /// <summary>Outlines, shadows and coloured words are faded with the text.</summary>
    SKColor Dim(SKColor color) => color.WithAlpha((byte)(color.Alpha * Color.Alpha / 255));

    public override void Dispose()
    {
        layout?.Dispose();
        paint.Dispose();
    }
}
