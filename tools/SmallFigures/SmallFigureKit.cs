using System.Text.Json;

namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The small figures of all characters and sisters: skeleton, atlas and page for each.</summary>
public sealed class SmallFigureKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/CharactersSD";

    const string BuiltIn = "Resources/Figure";

    /// <summary>Those who are there before anything is downloaded: one runs across the loading screen, the others mend the ship.</summary>
    static readonly int[] crew = [1001001, 1003001, 1012001, 1013001];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        CharacterTable table = CharacterTable.Read(contentFolder);
        IEnumerable<CharacterRecipe> everyone = table.Characters.Concat(table.Sisters).Concat(table.Guides);
        return everyone
            .SelectMany(who => Pieces(Folder, who))
            .Concat(everyone.Where(who => crew.Contains(who.Id)).SelectMany(who => Pieces(BuiltIn, who)));
    }

    static IEnumerable<ContentPiece> Pieces(string folder, CharacterRecipe who)
    {
        string name = $"sd_{who.Id}";
        string fingerprint = $"{Version} {JsonSerializer.Serialize(who)}";
        var files = new Lazy<Files>(() => Make(name, who));
        return
        [
            new($"{folder}/{name}/{name}_SkeletonData.asset", fingerprint, () => files.Value.Skeleton),
            new($"{folder}/{name}/{name}.atlas", fingerprint, () => files.Value.Atlas),
            new($"{folder}/{name}/{name}.png", fingerprint, () => files.Value.Page),
        ];
    }

    /// <summary>Changes with every change of the drawing code.</summary>
    static string Version => $"{CodeFingerprint.Of(typeof(SmallFigureKit))} {CodeFingerprint.Of(typeof(CharacterTable))}";

    static Files Make(string name, CharacterRecipe who)
    {
        Doll doll = DollMaker.Make(who);
        (byte[] page, byte[] atlas) = AtlasPainter.Paint(doll.Parts, $"{name}.png");
        return new Files(SkeletonWriter.Write(name, doll, Movements.Of(who)), atlas, page);
    }

    sealed record Files(byte[] Skeleton, byte[] Atlas, byte[] Page);
}
