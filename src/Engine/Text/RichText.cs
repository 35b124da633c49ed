using System.Globalization;
using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A part of a text with a uniform style.</summary>
/// <param name="Link">The target of a link, on pages.</param>
/// <param name="Raise">How far it is above the baseline, relative to the text's size.</param>
/// <param name="Icon">A picture that is shown instead of its only glyph.</param>
readonly record struct TextSpan(
    string Text,
    float Scale = 1,
    SKColor? Color = null,
    FontWeight? Weight = null,
    TextAlign? Align = null,
    string? Link = null,
    float Raise = 0,
    bool IsItalic = false,
    Sprite? Icon = null
);

/// <summary>
/// Reads the tags <c>color</c>, <c>size</c>, <c>voffset</c>, <c>b</c>, <c>i</c>, <c>style</c>, <c>sprite</c> and <c>align</c> (for whole
/// lines). All others are treated as text.
/// </summary>
public static class RichText
{
    const string Bracket = "lt";
    const string SpriteTag = "sprite name=";

    /// <summary>Escapes a player's text, so that it can be inserted into a text with tags and is shown as it was typed.</summary>
    public static string Literal(string text) => text.Replace("<", $"<{Bracket}>");

    /// <param name="fontSize">The reference for sizes that are given in units.</param>
    internal static List<TextSpan> Read(string text, float fontSize)
    {
        var spans = new List<TextSpan>();
        if (!text.Contains('<'))
        {
            spans.Add(new TextSpan(text, 1, null, null));
            return spans;
        }
        var looks = new Stack<(string Tag, TextSpan Look)>();
        var look = new TextSpan("", 1, null, null);
        var plain = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
        {
            int end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            string tag = end < 0 ? "" : text[(i + 1)..end];
            TextSpan before = look;
            TextSpan? glyph = Glyph(tag, look);
            if (glyph is null && !Apply(tag, looks, ref look, fontSize))
            {
                plain.Append(text[i]);
                continue;
            }
            if (plain.Length > 0)
                spans.Add(before with { Text = plain.ToString() });
            if (glyph is not null)
                spans.Add(glyph.Value);
            plain.Clear();
            i = end;
        }
        if (plain.Length > 0)
            spans.Add(look with { Text = plain.ToString() });
        return spans;
    }

    /// <summary>The result of a tag that stands for a glyph. Sprites are pictures of the kit.</summary>
    static TextSpan? Glyph(string tag, TextSpan look)
    {
        if (tag == Bracket)
            return look with { Text = "<" };
        if (
            !tag.StartsWith(SpriteTag)
            || tag[SpriteTag.Length..].Trim('"') is not [var first, .. var rest]
            || !rest.All(char.IsAsciiLetterOrDigit)
        )
            return null;
        return Pictures.Get($"Kit/{char.ToUpperInvariant(first)}{rest}") is { } icon ? look with { Text = "□", Icon = icon } : null;
    }

    static bool Apply(string tag, Stack<(string Tag, TextSpan Look)> looks, ref TextSpan look, float fontSize)
    {
        if (tag.StartsWith('/'))
        {
            if (looks.Count == 0 || looks.Peek().Tag != tag[1..])
                return false;
            look = looks.Pop().Look;
            return true;
        }
        string name = tag.Split('=')[0];
        string value = tag.Length > name.Length ? tag[(name.Length + 1)..].Trim('"') : "";
        TextSpan? next = name switch
        {
            "b" => look with { Weight = FontWeight.Black },
            "i" => look with { IsItalic = true },
            "color" when TemplateValues.TryColor(value, out SKColor color) => look with { Color = color },
            "align" when Enum.TryParse(value, true, out TextAlign align) => look with { Align = align },
            "size" when Size(value, fontSize) is > 0 and var scale => look with { Scale = scale },
            "voffset" when Length(value, fontSize) is { } raise => look with { Raise = raise },
            "style" => Styled(look, value, fontSize),
            _ => null,
        };
        if (next is null)
            return false;
        looks.Push((name, look));
        look = next.Value;
        return true;
    }

    /// <summary>A size with a sign is added to the text's own.</summary>
    static float? Size(string value, float fontSize) => Length(value, fontSize) + (value is ['+' or '-', ..] ? 1 : 0);

    /// <summary><c>70%</c>, <c>1.5em</c> (also written <c>en</c>) or units, relative to the text's size.</summary>
    static float? Length(string value, float fontSize)
    {
        (string number, float whole) = value switch
        {
            [.., '%'] => (value[..^1], 100),
            [.., 'e', 'm' or 'n'] => (value[..^2], 1),
            [.., 'p', 'x'] => (value[..^2], fontSize),
            _ => (value, fontSize),
        };
        return float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out float length) && float.IsFinite(length)
            ? length / whole
            : null;
    }

    /// <summary>Applies size, weight and colour of one of the kit's text styles. Unknown names change nothing.</summary>
    static TextSpan Styled(TextSpan look, string name, float fontSize) =>
        Templates.Style(name) is not { } style
            ? look
            : look with
            {
                Scale = style["fontSize"] is { } size ? TemplateValues.Number(size) / fontSize : look.Scale,
                Weight = style["weight"] is { } weight ? Enum.Parse<FontWeight>(weight) : look.Weight,
                Color = style["color"] is { } color ? TemplateValues.Color(color) : look.Color,
            };
}
