namespace VEM.ContentBuilding.Portraits;

/// <summary>Makes a second version of each tall thumbnail, with a wince. A battle's card shows it when the character is hit.</summary>
public sealed class HurtCardKit : IContentKit
{
    const string Wince = "face8";

    static readonly string code = CodeFingerprint.Of(typeof(PortraitKit));

    public IEnumerable<ContentPiece> Pieces(string contentFolder) =>
        CharacterTable.Read(contentFolder).Characters.SelectMany(who => (ContentPiece[])[Card(who, form: 1), Card(who, form: 2)]);

    static ContentPiece Card(CharacterRecipe who, int form)
    {
        var pack = new SkeletonPack($"ch_{who.Id}_m{form - 1}", () => FigureArtist.Skeleton(form == 1 ? who : who.Evolve()));
        string fingerprint = $"{SkeletonPack.Code} {code} {Wince} {JsonSerializer.Serialize(who)}";
        return new($"Assets/AssetBundles/Sprites/Chara/Thumb_001/chara_{who.Id}_{form}_1.png", fingerprint, () =>
            Thumbnail.Tall.Draw(pack, who, Wince)
        )
        {
            PixelsPerUnit = Thumbnail.Density,
        };
    }
}
