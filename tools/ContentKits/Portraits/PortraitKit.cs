using System.Text.Json.Nodes;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Makes the skeletons, effects, cards and thumbnails of all characters and sisters.</summary>
public sealed class PortraitKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/";
    const string Thumbs = Folder + "Sprites/Chara/";

    static readonly string code = CodeFingerprint.Of(typeof(PortraitKit));

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        CharacterRecipes table = CharacterRecipes.Read(contentFolder);
        string[] circled = Circled(contentFolder);
        return
        [
            .. table.Characters.SelectMany(Character),
            .. table.Guides.SelectMany(Guide),
            .. table.Characters.Where(who => circled.Contains($"{who.Id}")).SelectMany(Circle),
            .. table.Sisters.SelectMany(Sister),
        ];
    }

    /// <summary>The characters with a circle of light behind them. The game reads the same table.</summary>
    static string[] Circled(string contentFolder)
    {
        string file = Path.Combine(contentFolder, Folder, "Characters/AdjustData/SecondBackEffects.json");
        return File.Exists(file) ? [.. JsonNode.Parse(File.ReadAllText(file))!["CharacterId"]!.AsArray().GetValues<string>()] : [];
    }

    static IEnumerable<ContentPiece> Circle(CharacterRecipe who)
    {
        string name = $"ch_{who.Id}";
        return Skeleton(new(name + "_b2", () => Portraits.Circle.Draw(who)), who, "Characters", $"general/{name}/");
    }

    static IEnumerable<ContentPiece> Character(CharacterRecipe who)
    {
        string name = $"ch_{who.Id}",
            folder = $"general/{name}/";
        CharacterRecipe evolved = who.Evolve();
        SkeletonPack[] forms =
        [
            new(name + "_m0", () => FigureArtist.Skeleton(who)),
            new(name + "_m1", () => FigureArtist.Skeleton(evolved)),
        ];
        SkeletonPack[] layers =
        [
            .. forms,
            new(name + "_f", () => Motes.Draw(who, front: true)),
            new(name + "_b", () => Motes.Draw(who, front: false)),
            new(name + "_c", () => Card.Draw(who)),
        ];
        return
        [
            .. layers.SelectMany(layer => Skeleton(layer, who, "Characters", folder)),
            .. Thumbnails(forms, who, Thumbnail.Tall, $"Thumb_004/a/chara_{who.Id}"),
            // A battle's card shows it when the character is hit.
            .. Thumbnails(forms, who, Thumbnail.Tall, $"Thumb_001/chara_{who.Id}", "face8"),
            .. Thumbnails(forms, who, Thumbnail.Whole, $"Thumb_004/b/chara_{who.Id}"),
            .. Thumbnails(forms, who, Thumbnail.Face, $"Thumb_005/L/chara_{who.Id}"),
            Cut(forms[1], who, Thumbnail.SmallFace, $"Thumb_005/S/chara_{who.Id}_2"),
            .. Thumbnails(forms, who, Thumbnail.Face, $"Thumb_006/chara_{who.Id}"),
        ];
    }

    /// <summary>
    /// Returns the files of a guide who never joins a team. Players see such a guide only in the first form, at home and in stories.
    /// </summary>
    static IEnumerable<ContentPiece> Guide(CharacterRecipe who)
    {
        string name = $"ch_{who.Id}";
        var form = new SkeletonPack(name + "_m0", () => FigureArtist.Skeleton(who));
        return
        [
            .. Skeleton(form, who, "Characters", $"general/{name}/"),
            .. Thumbnails([form], who, Thumbnail.Face, $"Thumb_005/L/chara_{who.Id}"),
            .. Thumbnails([form], who, Thumbnail.Face, $"Thumb_006/chara_{who.Id}"),
        ];
    }

    /// <summary>Only the second form of a sister is ever shown.</summary>
    static IEnumerable<ContentPiece> Sister(CharacterRecipe who)
    {
        string name = $"sd_{who.Id}";
        var form = new SkeletonPack(name + "_m1", () => FigureArtist.Skeleton(who.Evolve()));
        return
        [
            .. Skeleton(form, who, "Sisters", name + "/"),
            Cut(form, who, Thumbnail.Face, $"Thumb_005/L/{name}_2"),
            Cut(form, who, Thumbnail.Whole, $"Thumb_007/{name}_2"),
        ];
    }

    /// <summary>Only the high quality: the content build derives the low quality from it.</summary>
    static IEnumerable<ContentPiece> Skeleton(SkeletonPack pack, CharacterRecipe who, string kind, string folder) =>
        pack.Pieces($"{Folder}{kind}/HighQuality/{folder}", Fingerprint(who));

    static IEnumerable<ContentPiece> Thumbnails(
        SkeletonPack[] forms,
        CharacterRecipe who,
        Thumbnail cut,
        string path,
        string face = Figure.CalmSkin
    ) => forms.Select((form, index) => Cut(form, who, cut, $"{path}_{index + 1}", face));

    static ContentPiece Cut(SkeletonPack form, CharacterRecipe who, Thumbnail cut, string path, string face = Figure.CalmSkin) =>
        Piece($"{Thumbs}{path}_1.png", who, () => cut.Draw(form, who, face)) with
        {
            PixelsPerUnit = Thumbnail.Density,
        };

    static ContentPiece Piece(string key, CharacterRecipe who, Func<byte[]> make) =>
        new(key, $"{SkeletonPack.Code} {Fingerprint(who)}", make);

    static string Fingerprint(CharacterRecipe who) => $"{code} {JsonSerializer.Serialize(who)}";
}
