using System.Text.Json.Nodes;

namespace VEM.ContentBuilding.Inlays;

/// <summary>
/// Icons that hold another picture: a character's pieces with her face, and an icon frame as a thing to receive. Each is a drawing
/// of <c>Recipes/Inlays</c>, in which <c>{inlay}</c> stands for that picture.
/// </summary>
public sealed class InlayKit : IContentKit
{
    const string Bundles = "Assets/AssetBundles";
    const float PixelsPerUnit = 1.5f;

    static readonly string code = CodeFingerprint.Of(typeof(InlayKit));
    static readonly (string Name, float Scale) large = ("L", 1);
    static readonly (string Name, float Scale) small = ("S", 0.5f);

    public IEnumerable<ContentPiece> Pieces(string contentFolder) => [.. CharacterPieces(contentFolder), .. Frames(contentFolder)];

    static IEnumerable<ContentPiece> CharacterPieces(string contentFolder)
    {
        string setting = Setting(contentFolder, "Piece");
        Dictionary<string, ContentPiece> portraits = new PortraitKit().Pieces(contentFolder).ToDictionary(piece => piece.Key);
        return from who in JsonNode.Parse(RecipeFolder.Read(contentFolder, "Characters"))!["characters"]!.AsArray()
            let face = portraits[$"{Bundles}/Sprites/Chara/Thumb_005/L/chara_{who["id"]}_1_1.png"]
            from size in new[] { large, small }
            select Icon($"item_pi_{who["id"]}", size, setting, face.Fingerprint, face.Make);
    }

    /// <summary>The parts of an animated frame are on one sheet, with the ring on the left.</summary>
    static IEnumerable<ContentPiece> Frames(string contentFolder)
    {
        string setting = Setting(contentFolder, "Frame");
        return from file in Directory.GetFiles(Path.Combine(contentFolder, Bundles), "frame_*.svg", SearchOption.AllDirectories).Order()
            where file.Contains("IconFrame")
            let drawing = File.ReadAllText(file)
            select Icon(Path.GetFileNameWithoutExtension(file), large, setting, drawing, () => SvgPainter.Png(drawing, PixelsPerUnit));
    }

    internal static string Address(byte[] png) => $"data:image/png;base64,{Convert.ToBase64String(png)}";

    internal static string Setting(string contentFolder, string name) =>
        File.ReadAllText(Path.Combine(contentFolder, "Recipes/Inlays", $"{name}.svg"));

    static ContentPiece Icon(string name, (string Name, float Scale) size, string setting, string fingerprint, Func<byte[]> inlay)
    {
        return new($"{Bundles}/Sprites/Item/{size.Name}/{name}.png", $"{code} {setting} {fingerprint}", Draw)
        {
            PixelsPerUnit = PixelsPerUnit,
        };

        byte[] Draw() => SvgPainter.Png(setting.Replace("{inlay}", Address(inlay())), size.Scale * PixelsPerUnit);
    }
}
