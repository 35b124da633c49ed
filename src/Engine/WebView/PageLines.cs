/*
 * Draws one text of a page and finds the link at a touched point. Write breaks the spans into
 * lines and keeps that layout, which Paint draws and LinkAt searches; before the first Write,
 * nothing is drawn or found. Width measures spans without an object, for the table columns of
 * PageColumn.
 */
using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A text of a page with its links.</summary>
public sealed class PageLines : Graphic, IPointerClick
{
    readonly SKPaint paint = new() { IsAntialias = true };
    /// <summary>
    /// Owned by this object: Write disposes of the old layout when it makes a new one, and Dispose
    /// of the last.
    /// </summary>
    TextLayout? lines;
    /// <summary>
    /// The text size of the last Write, from which underlines and touch areas are derived.
    /// </summary>
    float size;

    internal Func<string, bool>? Follow { get; set; }

    public string Text { get; private set; } = "";

    /// <summary>Breaks the text into lines of the given width, and adapts the object's height.</summary>
    /// <param name="showsLinks">False if the touch area is larger than the words.</param>
    internal void Write(List<PageSpan> spans, float width, float size, FontWeight weight, SKColor color, bool showsLinks = true)
    {
        this.size = size;
        Text = string.Concat(spans.Select(span => span.Text));
        Color = color;
        lines?.Dispose();
        lines = TextLayout.Make(
            [.. spans.Select(span => Look(span, weight, showsLinks))],
            new TextStyle(size, weight, PageLook.LineHeight, 0, width, IsRich: false)
        );
        // A text without shown links takes no touches, which leaves them to the menu row around
        // it.
        CatchesHits = showsLinks && spans.Exists(span => span.Link is not null);
        Place.SizeDelta = new Vector2(width, lines.Height);
    }

    static TextSpan Look(PageSpan span, FontWeight weight, bool showsLinks)
    {
        bool isLink = showsLinks && span.Link is not null;
        // The link colour takes precedence over that of small text. Null leaves the colour to the
        // whole text, which Paint fills in.
        SKColor? color =
            isLink ? PageLook.Link.Color
            : span.IsSmall ? PageLook.Faint.Color
            : null;
        // Bold is only set where it differs from the weight of the whole text.
        FontWeight? own = span.IsBold && weight != FontWeight.Black ? FontWeight.Black : null;
        return new TextSpan(span.Text, span.IsSmall ? PageLook.Small : 1, color, own, Link: isLink ? span.Link : null);
    }

    /// <summary>The width of a text in one line.</summary>
    internal static float Width(List<PageSpan> spans, float size, FontWeight weight)
    {
        using TextLayout free = TextLayout.Make(
            [.. spans.Select(span => Look(span, weight, showsLinks: false))],
            new TextStyle(size, weight, 1, 0, 0, IsRich: false)
        );
        return free.Width;
    }

    protected internal override int? Appearance => lines?.GetHashCode() ?? 0;

    protected internal override void Paint(Painter painter)
    {
        if (lines is null)
            return;
        SKRect area = Place.Rect.ToDrawing();
        // Texts outside of the visible area are skipped before any run is drawn.
        if (painter.Canvas.QuickReject(area))
            return;
        foreach (TextLayout.Run run in lines.Runs)
        {
            paint.Color = painter.Fade(run.Color ?? Color);
            float x = area.Left + run.X;
            float y = area.Top + run.Baseline;
            painter.Canvas.DrawText(run.Blob, x, y, paint);
            // The underline uses the same paint, so it has the colour of its words. At size 30 it
            // begins 3.9 below the baseline.
            if (run.Link is not null)
                painter.Canvas.DrawRect(x, y + size * 0.13f, run.Width, 1.6f, paint);
        }
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        Vector2 at = Place.ToLocal(pointer.Position);
        // Runs are measured from the upper left corner downwards, while local y points up, so y is
        // subtracted from the top.
        if (LinkAt(at.X - Place.Rect.Left, Place.Rect.Top - at.Y) is { } link)
            Follow?.Invoke(link);
    }

    /// <summary>The link at a point, with some tolerance for fingers.</summary>
    string? LinkAt(float x, float y)
    {
        // Extends each run on all sides. With size 30 and a baseline at 40, touches from 4 to 55
        // count. Where two areas overlap, the earlier run wins.
        const float slack = 6;
        return lines
            ?.Runs.FirstOrDefault(run =>
                run.Link is not null
                && x >= run.X - slack
                && x <= run.X + run.Width + slack
                && y >= run.Baseline - size - slack
                && y <= run.Baseline + size * 0.3f + slack
            )
            ?.Link;
    }

    public override void Dispose()
    {
        lines?.Dispose();
        paint.Dispose();
    }
}
