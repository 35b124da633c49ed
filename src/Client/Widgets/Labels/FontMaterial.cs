using System.Globalization;

namespace VEM.Widgets;

/// <summary>How the letters of a label are made, under the label's own colour: their face and their outline.</summary>
/// <remarks>In a template: face, outline and outline width, with commas between, such as <c>#ffffff,#232548,3</c>.</remarks>
public readonly record struct FontMaterial(SKColor Face, SKColor Outline, float OutlineWidth) : IParsable<FontMaterial>
{
    /// <summary>The same letters half as bright, for what is locked.</summary>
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
