using System.Globalization;

namespace VEM.Widgets;

/// <summary>
/// The look of a label's letters: the colour of their face, which is multiplied by the label's own colour, and their outline.
/// </summary>
/// <remarks>
/// In a template, write the face, the outline and the outline's width with commas between them, such as <c>#ffffff,#232548,3</c>.
/// </remarks>
public readonly record struct FontMaterial(SKColor Face, SKColor Outline, float OutlineWidth) : IParsable<FontMaterial>
{
    /// <summary>Returns the same look half as bright, for things that are locked.</summary>
    public FontMaterial Darker() => this with { Face = Face.Darker(), Outline = Outline.Darker() };

    public static FontMaterial Parse(string text, IFormatProvider? provider) =>
        text.Split(',') is [var face, var outline, var width]
            ? new FontMaterial(TemplateValues.Color(face), TemplateValues.Color(outline), float.Parse(width, CultureInfo.InvariantCulture))
            : throw new FormatException("It takes a face, an outline and the outline's width.");

    public static bool TryParse(string? text, IFormatProvider? provider, out FontMaterial material)
    {
        try
        {
            material = Parse(text ?? "", provider);
            return true;
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            material = default;
            return false;
        }
    }
}
