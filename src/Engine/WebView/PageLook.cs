using SkiaSharp;

namespace VEM.Engine;

/// <summary>The style of a text on a page. Pages have no styles of their own, but use those of the kit.</summary>
readonly record struct PageLook(float Size, FontWeight Weight, SKColor Color)
{
    public const float LineHeight = 1.55f;

    /// <summary>The size of small print, relative to its text.</summary>
    public const float Small = 0.8f;
    public const float Indent = 34;

    public static PageLook Link => Style("Link");
    public static PageLook Faint => Style("Caption");

    public static PageLook Of(PageTextKind kind) =>
        kind switch
        {
            PageTextKind.Heading1 => Style("Heading", 1.2f),
            PageTextKind.Heading2 => Style("Heading"),
            PageTextKind.Heading3 => Style("Accent"),
            PageTextKind.Code => Style("Body", 0.9f),
            _ => Style("Body"),
        };

    static PageLook Style(string name, float scale = 1)
    {
        TemplateNode? style = Templates.Style(name);
        return new PageLook(
            scale * (style?["fontSize"] is { } size ? TemplateValues.Number(size) : 24),
            style?["weight"] is { } weight ? Enum.Parse<FontWeight>(weight) : FontWeight.Regular,
            style?["color"] is { } color ? TemplateValues.Color(color) : SKColors.Black
        );
    }
}
