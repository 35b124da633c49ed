using System.Globalization;
using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A piece of text in one look.</summary>
/// <param name="Link">Where a touch of it leads, on pages.</param>
readonly record struct TextSpan(
    string Text,
    float Scale = 1,
    SKColor? Color = null,
    FontWeight? Weight = null,
    TextAlign? Align = null,
    string? Link = null
);

/// <summary>Reads the tags <c>color</c>, <c>size</c>, <c>b</c> and <c>align</c> (of whole lines); what is no such tag is text.</summary>
static class RichText
{
    public static List<TextSpan> Read(string text, float fontSize)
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
            if (end < 0 || !Apply(text[(i + 1)..end], looks, ref look, fontSize, out TextSpan before))
            {
                plain.Append(text[i]);
                continue;
            }
            if (plain.Length > 0)
                spans.Add(before with { Text = plain.ToString() });
            plain.Clear();
            i = end;
        }
        if (plain.Length > 0)
            spans.Add(look with { Text = plain.ToString() });
        return spans;
    }

    static bool Apply(string tag, Stack<(string Tag, TextSpan Look)> looks, ref TextSpan look, float fontSize, out TextSpan before)
    {
        before = look;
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
            "color" when SKColor.TryParse(value, out SKColor color) => look with { Color = color },
            "align" when Enum.TryParse(value, true, out TextAlign align) => look with { Align = align },
            "size" when ReadSize(value, fontSize) is { } scale => look with { Scale = scale },
            _ => null,
        };
        if (next is null)
            return false;
        looks.Push((name, look));
        look = next.Value;
        return true;
    }

    static float? ReadSize(string value, float fontSize)
    {
        bool isPart = value.EndsWith('%');
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out float size) || size <= 0)
            return null;
        return isPart ? size / 100 : size / fontSize;
    }
}
