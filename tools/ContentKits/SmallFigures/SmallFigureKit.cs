namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Makes the small figures of all who can join a team: skeleton, atlas and page for each.</summary>
public sealed class SmallFigureKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/CharactersSD";

    const string BuiltIn = "Resources/Figure";

    /// <summary>Pixels per unit: a figure stays sharp at two and a half times its normal size.</summary>
    const float Density = 2.5f;

    /// <summary>
    /// Characters that are built in, because they are shown before anything is downloaded: one runs across the loading screen, the others
    /// repair the ship.
    /// </summary>
    static readonly int[] crew = [1001001, 1003001, 1012001, 1013001];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        IReadOnlyList<CharacterRecipe> everyone = CharacterRecipes.Read(contentFolder).Characters;
        return everyone
            .SelectMany(who => Pieces(Folder, who))
            .Concat(everyone.Where(who => crew.Contains(who.Id)).SelectMany(who => Pieces(BuiltIn, who)));
    }

    static IEnumerable<ContentPiece> Pieces(string folder, CharacterRecipe who)
    {
        string name = $"sd_{who.Id}";
        return new SkeletonPack(name, () => Make(who)).Pieces($"{folder}/{name}/", $"{Version} {JsonSerializer.Serialize(who)}");
    }

    /// <summary>Changes with the drawing code.</summary>
    static string Version => $"{CodeFingerprint.Of(typeof(SmallFigureKit))} {CodeFingerprint.Of(typeof(CharacterRecipes))}";

    internal static SkeletonSource Make(CharacterRecipe who)
    {
        Figure figure = SmallFigureMaker.Make(who).ToFigure();
        return new SkeletonSource(figure, Movements.Of(who).ToDictionary(each => each.Key, each => each.Value.For(figure)), Density);
    }
}
