using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>What decides how a text is broken into lines and placed.</summary>
/// <param name="Shrink">What is left of the size that was asked for, when the text had to be made smaller.</param>
readonly record struct TextStyle(
    float Size,
    FontWeight Weight,
    float LineHeight,
    float Spacing,
    float MaxWidth,
    bool IsRich,
    float Shrink = 1
);

/// <summary>A shaped text: runs of glyphs with their places. Lengths are units, y points down from the top of the first line.</summary>
sealed class TextLayout : IDisposable
{
    const string NotAtStart = "、。，．・：；？！）］｝％」』】〕〉》ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ々,.!?:;)]}%…‥";
    const string NotAtEnd = "（［｛「『【〔〈《([{";
    const float ItalicSlant = -0.2f;

    /// <summary>How far the em box of Japanese glyphs reaches above the baseline.</summary>
    public const float Ascent = 0.88f;

    /// <summary>A plain list, for labels go through it in every frame.</summary>
    public List<Run> Runs { get; } = [];
    public int LineCount { get; private set; }
    public float Width { get; private set; }
    public float Height { get; private set; }
    public List<float> LineWidths { get; } = [];
    public int GlyphCount { get; private set; }

    /// <param name="Start">How many characters of the text come before the run.</param>
    /// <param name="Places">Where each glyph begins, from the run's own beginning.</param>
    public sealed record Run(
        SKTextBlob Blob,
        float X,
        float Baseline,
        int Line,
        SKColor? Color,
        TextAlign? Align,
        int Start,
        float[] Places,
        float Width,
        string? Link,
        Sprite? Icon
    );

    public static TextLayout Make(string text, in TextStyle style) =>
        Make(style.IsRich ? RichText.Read(text, style.Size / style.Shrink) : [new TextSpan(text)], style);

    public static TextLayout Make(List<TextSpan> spans, in TextStyle style)
    {
        var layout = new TextLayout();
        List<Cell> cells = Measure(spans, style);
        int start = 0;
        float top = 0;
        while (start < cells.Count || layout.LineCount == 0)
        {
            int end = BreakAt(cells, start, style.MaxWidth, out int next);
            float tallest = style.Size;
            for (int i = start; i < end; i++)
                tallest = Math.Max(tallest, cells[i].Size);
            layout.AddLine(spans, cells, start, end, top + tallest * Ascent, style);
            top += tallest + style.Size * (style.LineHeight - 1);
            start = next;
            if (next >= cells.Count && (cells.Count == 0 || !cells[^1].IsBreak || next > cells.Count))
                break;
        }
        layout.Height = top - style.Size * (style.LineHeight - 1);
        return layout;
    }

    /// <param name="Span">Which of the text's spans it comes from.</param>
    readonly record struct Cell(Rune Rune, SKTypeface Face, float Size, float Advance, int Span, ushort Glyph)
    {
        public bool IsBreak => Rune.Value == '\n';
        public bool IsSpace => Rune.Value is ' ' or '　';
        public bool IsLatin => Rune.Value is > ' ' and < 0x250;
    }

    static List<Cell> Measure(List<TextSpan> spans, in TextStyle style)
    {
        var cells = new List<Cell>(spans.Count == 1 ? spans[0].Text.Length : 0);
        Span<ushort> glyph = stackalloc ushort[1];
        Span<float> width = stackalloc float[1];
        using var font = new SKFont { Subpixel = true };
        for (int i = 0; i < spans.Count; i++)
        {
            TextSpan span = spans[i];
            foreach (Rune rune in span.Text.EnumerateRunes())
            {
                if (rune.Value == '\r')
                    continue;
                SKTypeface face = Fonts.For(rune.Value == '\n' ? ' ' : rune.Value, span.Weight ?? style.Weight);
                font.Typeface = face;
                font.Size = style.Size * span.Scale;
                glyph[0] = Fonts.Glyph(face, rune.Value);
                font.GetGlyphWidths(glyph, width, []);
                float advance =
                    rune.Value == '\n' ? 0 : (span.Icon is { } icon ? font.Size * icon.Size.X / icon.Size.Y : width[0]) + style.Spacing;
                cells.Add(new Cell(rune, face, font.Size, advance, i, glyph[0]));
            }
        }
        return cells;
    }

    /// <summary>Where the line that begins at <paramref name="start"/> ends, and where the next begins.</summary>
    static int BreakAt(List<Cell> cells, int start, float maxWidth, out int next)
    {
        float width = 0;
        int end = start;
        for (; end < cells.Count; end++)
        {
            if (cells[end].IsBreak)
            {
                next = end + 1;
                return end;
            }
            width += cells[end].Advance;
            if (maxWidth > 0 && width > maxWidth + 0.01f && end > start && !cells[end].IsSpace)
                break;
        }
        next = end;
        if (end == cells.Count)
            return end;
        for (int at = end; at > start && at > end - 24; at--)
        {
            if (!MayBreakBefore(cells, at))
                continue;
            next = at;
            while (at > start && cells[at - 1].IsSpace)
                at--;
            return at;
        }
        return end;
    }

    static bool MayBreakBefore(List<Cell> cells, int at) =>
        !(cells[at].IsLatin && cells[at - 1].IsLatin)
        && !Holds(NotAtStart, cells[at].Rune)
        && !Holds(NotAtEnd, cells[at - 1].Rune)
        && !cells[at].IsSpace;

    static bool Holds(string marks, Rune rune) => rune.IsBmp && marks.Contains((char)rune.Value);

    void AddLine(List<TextSpan> spans, List<Cell> cells, int start, int end, float baseline, in TextStyle style)
    {
        float x = 0;
        for (int i = start; i < end; )
        {
            int runEnd = i;
            while (runEnd < end && IsAlike(cells[i], cells[runEnd]))
                runEnd++;
            TextSpan look = spans[cells[i].Span];
            float width = AddRun(look, cells, i, runEnd, x, baseline - look.Raise * style.Size);
            x += width;
            i = runEnd;
        }
        LineWidths.Add(Math.Max(0, x - (end > start ? style.Spacing : 0)));
        Width = Math.Max(Width, LineWidths[^1]);
        LineCount++;
    }

    static bool IsAlike(in Cell a, in Cell b) => a.Face == b.Face && a.Span == b.Span;

    float AddRun(in TextSpan look, List<Cell> cells, int start, int end, float x, float baseline)
    {
        var glyphs = new ushort[end - start];
        var places = new float[end - start];
        float width = 0;
        for (int i = start; i < end; i++)
        {
            glyphs[i - start] = cells[i].Glyph;
            places[i - start] = width;
            width += cells[i].Advance;
        }
        using var font = new SKFont(cells[start].Face, cells[start].Size)
        {
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            SkewX = look.IsItalic ? ItalicSlant : 0,
        };
        using var builder = new SKTextBlobBuilder();
        builder.AddHorizontalRun(glyphs, font, places, 0);
        if (builder.Build() is { } blob)
            Runs.Add(new Run(blob, x, baseline, LineCount, look.Color, look.Align, GlyphCount, places, width, look.Link, look.Icon));
        GlyphCount += glyphs.Length;
        return width;
    }

    public void Dispose()
    {
        foreach (Run run in Runs)
            run.Blob.Dispose();
        Runs.Clear();
    }
}
