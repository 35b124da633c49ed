using System.Text.RegularExpressions;
using Svg.Skia;

namespace VEM.ContentBuilding.Sceneries;

/// <summary>
/// The library of drawings from which sceneries are composed. A motif lists its colours in <c>data-colors</c> and uses them as <c>{1}</c>,
/// <c>{1 light}</c>, <c>{1 shade}</c> and <c>{1 deep}</c>.
/// </summary>
sealed partial class Motifs(string contentFolder)
{
    public string Text(string name) => File.ReadAllText(Path.Combine(contentFolder, "Recipes", "Sceneries", "Motifs", name + ".svg"));

    /// <summary>The motif around its origin. The picture's cull rectangle is the drawing's view box.</summary>
    public SKPicture Paint(string name, string? colors)
    {
        string svg = Text(name);
        string[] given = colors?.Split(' ') ?? [],
            palette = [.. given, .. Attribute(svg, "data-colors").Split(' ').Skip(given.Length)];
        using var drawing = new SKSvg();
        SKPicture picture = drawing.FromSvg(
            Slots().Replace(svg, slot => Shade(palette[int.Parse(slot.Groups[1].Value) - 1], slot.Groups[2].Value))
        )!;
        SKRect view = Step.RectOf(Attribute(svg, "viewBox"));
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(view).DrawPicture(picture, view.Left, view.Top);
        return recorder.EndRecording();
    }

    static string Attribute(string svg, string name) => Regex.Match(svg, $"{name}=\"([^\"]*)\"").Groups[1].Value;

    static string Shade(string color, string shade)
    {
        SKColor given = SKColor.Parse(color),
            chosen = shade switch
            {
                "light" => Tone.Mix(given, SKColors.White, 0.28f),
                "shade" => Tone.Multiply(given, 0.77f, 0.73f, 0.90f),
                "deep" => Tone.Multiply(given, 0.56f, 0.50f, 0.74f),
                _ => given,
            };
        return $"#{chosen.Red:x2}{chosen.Green:x2}{chosen.Blue:x2}";
    }

    [GeneratedRegex(@"\{(\d) ?(light|shade|deep|)\}")]
    private static partial Regex Slots();
}
