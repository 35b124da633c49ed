using System.Text.RegularExpressions;
using VEM.ContentBuilding.Items;

namespace VEM.ContentBuilding.Inlays;

/// <summary>
/// Goods on display: the pictures of items and equipment on a cushion, in a basket or in a parcel. Each row of
/// <c>Recipes/Displays</c> names a drawing of <c>Recipes/Inlays</c>, in which <c>{thing1}</c>, <c>{color1}</c> and so on stand for
/// its things and colours.
/// </summary>
public sealed partial class DisplayKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    static readonly string code = CodeFingerprint.Of(typeof(DisplayKit));

    /// <param name="Things">From front to back. Places without a thing, or with an empty name, stay empty.</param>
    sealed record Display(string Picture, string Setting, string[] Colors, string[] Things, float Scale = 1);

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        Dictionary<string, ContentPiece> goods = new ItemKit()
            .Pieces(contentFolder)
            .Where(piece => piece.Key.Contains("/L/"))
            .ToDictionary(piece => Path.GetFileNameWithoutExtension(piece.Key));
        return from display in JsonSerializer.Deserialize<Display[]>(
                RecipeFolder.Read(contentFolder, "Displays"),
                JsonSerializerOptions.Web
            )
            select Piece(
                display,
                InlayKit.Setting(contentFolder, display.Setting),
                [.. display.Things.Select(name => name == "" ? null : goods[name])]
            );
    }

    static ContentPiece Piece(Display display, string setting, ContentPiece?[] things)
    {
        string drawing = Color().Replace(setting, place => display.Colors[IndexOf(place)]);
        string fingerprint = $"{code} {drawing} {display.Scale} {string.Join(' ', things.Select(thing => thing?.Fingerprint))}";
        return new($"Assets/AssetBundles/Sprites/{display.Picture}.png", fingerprint, Draw) { PixelsPerUnit = PixelsPerUnit };

        byte[] Draw() => SvgPainter.Png(Thing().Replace(drawing, Fill), display.Scale * PixelsPerUnit);

        string Fill(Match place) =>
            things.ElementAtOrDefault(IndexOf(place)) is { } thing
                ? place.Value.Replace($"{{thing{IndexOf(place) + 1}}}", InlayKit.Address(thing.Make()))
                : "";
    }

    static int IndexOf(Match place) => int.Parse(place.Groups[1].Value) - 1;

    [GeneratedRegex(@"\{color(\d)\}")]
    private static partial Regex Color();

    [GeneratedRegex(@"<image [^>]*\{thing(\d)\}[^>]*/>")]
    private static partial Regex Thing();
}
