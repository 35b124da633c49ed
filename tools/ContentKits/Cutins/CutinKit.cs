namespace VEM.ContentBuilding.Cutins;

/// <summary>Makes each character's cut-in skeletons and the pictures behind her.</summary>
public sealed class CutinKit : IContentKit
{
    static readonly string code = $"{CodeFingerprint.Of(typeof(CutinKit))} {CodeFingerprint.Of(typeof(PortraitKit))}";
    static readonly (string Part, float Density)[] pictures = [("Backdrop", 0.6f), ("Crest", 0.9f), ("Motif", 2), ("Plate", 1.25f)];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        CutinTable table = CutinTable.Read(contentFolder);
        Parts parts = Parts.Read(contentFolder);
        return CharacterRecipes.Read(contentFolder).Characters.SelectMany(who => Character(table.Of(who), table, parts));
    }

    /// <param name="kind">"bc" or "ex".</param>
    /// <param name="density">Pixels per unit. A higher one than that of the game's is for pictures.</param>
    internal static SkeletonPack Pack(string kind, Performer performer, CutinTable table, Parts parts, float density = 1) =>
        new(
            $"{kind}_{performer.Who.Id}",
            () =>
            {
                var actor = new ActionFigure(performer, parts);
                var animations =
                    from shot in table.Skeletons[kind]
                    from ending in performer.Transforms ? ["", "_1"] : (string[])[""]
                    select (shot.Key + ending, new Director(actor, shot.Value).Film(isTransformed: ending != ""));
                return new SkeletonSource(actor.Figure, animations.ToDictionary(), density);
            },
            sharedPage: $"cutin_{performer.Who.Id}"
        );

    static IEnumerable<ContentPiece> Character(Performer performer, CutinTable table, Parts parts)
    {
        CharacterRecipe who = performer.Who;
        string folder = $"Assets/AssetBundles/Cutin/Characters/HighQuality/general/{who.Id}/",
            fingerprint = $"{code} {JsonSerializer.Serialize((object[])[performer, table.Skeletons, parts])}";
        return
        [
            .. table
                .Skeletons.Keys.SelectMany(kind => Pack(kind, performer, table, parts).Pieces(folder, fingerprint))
                .DistinctBy(piece => piece.Key),
            .. pictures.Select(picture => new ContentPiece(
                $"{folder}{picture.Part.ToLowerInvariant()}_{who.Id}.png",
                $"{SkeletonPack.Code} {fingerprint}",
                () =>
                {
                    using SKImage image = parts.Draw(picture.Part, who, picture.Density);
                    return image.Png();
                }
            )
            {
                PixelsPerUnit = picture.Density,
            }),
        ];
    }
}
