using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The options for breaking a text into lines and placing them.</summary>
/// <param name="Shrink">The scale of a text that had to be made smaller.</param>
/// <param name="Hangs">Whether the further lines of a list's item are aligned with its text, not with its mark.</param>
readonly record struct TextStyle(
    float Size,
    FontWeight Weight,
    float LineHeight,
    float Spacing,
    float MaxWidth,
    bool IsRich,
    float Shrink = 1,
    bool Hangs = false
);

/// <summary>
/// The layout of a text: runs of glyphs with their positions. Lengths are in units, y points down from the top of the first line.
/// </summary>
sealed class TextLayout : IDisposable
{
    const string SentenceMarks = "、。，．！？";
    const string ClosingMarks = "）］｝」』】〕〉》";
    const string NotAtStart = SentenceMarks + ClosingMarks + "・：；％ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ々,.!?:;)]}%…‥";

    /// <summary>Polite prefixes, which belong to the following word.</summary>
    const string Prefixes = "おご";

    /// <summary>The marks at the beginning of a list's item.</summary>
    const string PointMarks = "・※●";

    const string NotAtEnd = "（［｛「『【〔〈《([{";

    const char Dash = '―';
    const char LongDash = '⸺';

    /// <summary>If a word has no position for a break, it is cut after this many characters.</summary>
    const int LongestWord = 24;

    const float ItalicSlant = -0.2f;

    /// <summary>How far the em box of Japanese glyphs extends above the baseline, relative to the font size.</summary>
    public const float Ascent = 0.88f;

    /// <summary>A list and not an interface, because labels iterate over it in every frame.</summary>
    public List<Run> Runs { get; } = [];
    public int LineCount { get; private set; }
    public float Width { get; private set; }
    public float Height { get; private set; }
    public List<float> LineWidths { get; } = [];
    public int GlyphCount { get; private set; }

    /// <param name="Start">The number of characters before the run.</param>
    /// <param name="Places">The position of each glyph, relative to the beginning of the run.</param>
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
        float top = 0;
        foreach ((int start, int end, float indent) in Lines(spans, cells, style))
        {
            float tallest = style.Size;
            for (int i = start; i < end; i++)
                tallest = Math.Max(tallest, cells[i].Size);
            layout.AddLine(spans, cells, start, end, indent, top + tallest * Ascent, style);
            top += tallest + style.Size * (style.LineHeight - 1);
        }
        layout.Height = top - style.Size * (style.LineHeight - 1);
        return layout;
    }

    /// <param name="Span">The index of its span.</param>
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
        JoinDashes(cells, style.Spacing);
        return cells;
    }

    /// <summary>Two successive dashes are drawn as one line. Separately, there would be a gap between them.</summary>
    static void JoinDashes(List<Cell> cells, float spacing)
    {
        for (int i = 1; i < cells.Count; i++)
        {
            if (!IsInDash(cells, i) || Fonts.Glyph(cells[i].Face, LongDash) is not (> 0 and var stroke))
                continue;
            using var font = new SKFont(cells[i].Face, cells[i].Size) { Subpixel = true };
            cells[i - 1] = cells[i - 1] with { Glyph = stroke, Advance = font.GetGlyphWidths([stroke])[0] + spacing };
            cells[i] = cells[i] with { Glyph = Fonts.Glyph(cells[i].Face, ' '), Advance = 0 };
            i++;
        }
    }

    static bool IsInDash(List<Cell> cells, int at) => cells[at].Rune.Value == Dash && cells[at - 1].Rune.Value == Dash;

    /// <summary>What must not be split at the end of a line.</summary>
    enum Whole
    {
        Nothing,

        /// <summary>Words in katakana.</summary>
        Words,
        Phrases,
    }

    /// <summary>
    /// Japanese text can be broken anywhere, but is easier to read if lines end with a phrase, or at least with a word. This is done if it
    /// doesn't need another line.
    /// </summary>
    static List<(int Start, int End, float Indent)> Lines(List<TextSpan> spans, List<Cell> cells, in TextStyle style)
    {
        List<(int, int, float)> full = Lines(spans, cells, style, Whole.Nothing);
        if (full.Count == 1)
            return full;
        List<(int, int, float)> inPhrases = Lines(spans, cells, style, Whole.Phrases);
        if (inPhrases.Count == full.Count)
            return inPhrases;
        List<(int, int, float)> inWords = Lines(spans, cells, style, Whole.Words);
        return inWords.Count == full.Count ? inWords : full;
    }

    static List<(int Start, int End, float Indent)> Lines(List<TextSpan> spans, List<Cell> cells, in TextStyle style, Whole whole)
    {
        var lines = new List<(int, int, float)>();
        float hang = 0;
        int start = 0;
        do
        {
            bool isNew = start == 0 || cells[start - 1].IsBreak;
            if (isNew)
                hang =
                    start < cells.Count && Hangs(spans[cells[start].Span], style) && Holds(PointMarks, cells[start].Rune)
                        ? cells[start].Advance
                        : 0;
            float indent = isNew ? 0 : hang;
            float width = style.MaxWidth > 0 ? style.MaxWidth - indent : 0;
            int end = BreakAt(cells, start, width, whole, out int next);
            lines.Add((start, end, indent));
            start = next;
        } while (start < cells.Count);
        return lines;
    }

    static bool Hangs(in TextSpan span, in TextStyle style) => span.Align is { } own ? own == TextAlign.Left : style.Hangs;

    /// <summary>The end of the line that begins at <paramref name="start"/>, and the beginning of the next one.</summary>
    static int BreakAt(List<Cell> cells, int start, float maxWidth, Whole whole, out int next)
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
        int? best = whole == Whole.Phrases ? LastBreak(cells, (start + end) / 2, end, Whole.Phrases) : null;
        best ??= whole == Whole.Nothing ? null : LastBreak(cells, start + (end - start) / 4, end, Whole.Words);
        best ??= LastBreak(cells, Math.Max(start, end - LongestWord), end, Whole.Nothing);
        if (best is not { } at)
            return end;
        next = at;
        while (at > start && cells[at - 1].IsSpace)
            at--;
        return at;
    }

    static int? LastBreak(List<Cell> cells, int after, int end, Whole whole)
    {
        for (int at = end; at > after; at--)
        {
            bool isWhole = whole switch
            {
                Whole.Phrases => BeginsPhrase(cells, at),
                Whole.Words => !IsKatakana(cells[at - 1].Rune) || !IsKatakana(cells[at].Rune),
                _ => true,
            };
            if (isWhole && MayBreakBefore(cells, at))
                return at;
        }
        return null;
    }

    static bool MayBreakBefore(List<Cell> cells, int at) =>
        !(cells[at].IsLatin && cells[at - 1].IsLatin)
        && !Holds(NotAtStart, cells[at].Rune)
        && !Holds(NotAtEnd, cells[at - 1].Rune)
        && !IsInDash(cells, at)
        && !cells[at].IsSpace;

    /// <summary>
    /// Returns whether a phrase begins here. A phrase ends with a punctuation mark, or with its particles, which are written in hiragana.
    /// The next one begins with another script.
    /// </summary>
    static bool BeginsPhrase(List<Cell> cells, int at)
    {
        Rune before = cells[at - 1].Rune;
        if (cells[at - 1].IsSpace || Holds(SentenceMarks, before))
            return true;
        bool hasPrefix = Holds(Prefixes, cells[at].Rune) && at + 1 < cells.Count && !IsHiragana(cells[at + 1].Rune);
        return (IsHiragana(before) || Holds(ClosingMarks, before))
            && !Holds(Prefixes, before)
            && (hasPrefix || !IsHiragana(cells[at].Rune));
    }

    static bool IsHiragana(Rune rune) => rune.Value is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(Rune rune) => rune.Value is >= 'ァ' and <= 'ヺ' or 'ー';

    static bool Holds(string marks, Rune rune) => rune.IsBmp && marks.Contains((char)rune.Value);

    void AddLine(List<TextSpan> spans, List<Cell> cells, int start, int end, float indent, float baseline, in TextStyle style)
    {
        float x = indent;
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
