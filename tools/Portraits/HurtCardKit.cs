using System.Text.Json;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Makes the tall thumbnail of each form once more with a wince, for a battle's card at the moment of a blow.</summary>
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
