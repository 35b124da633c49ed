namespace VEM.ContentBuilding.Cutins;

/// <summary>
/// Makes the figures that welcome the player on the title. They are built in, because the title is shown before anything is downloaded.
/// </summary>
public sealed class TitleCastKit : IContentKit
{
    const string Folder = "Resources/Figure";
    const float Density = 1;

    /// <summary>The figures end here: the title hides the rest.</summary>
    const float Waist = 640;

    static readonly string code = $"{CodeFingerprint.Of(typeof(CutinKit))} {CodeFingerprint.Of(typeof(PortraitKit))}";
    static readonly (int Id, string Pose, string Facing)[] cast = [(1001001, "wave", "right"), (1003001, "paws", "left")];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        Dictionary<int, CharacterRecipe> characters = CharacterRecipes.Read(contentFolder).Characters.ToDictionary(who => who.Id);
        return cast.SelectMany(role =>
        {
            CharacterRecipe who = characters[role.Id] with { Pose = role.Pose, Facing = role.Facing };
            string name = $"title_{who.Id}";
            return new SkeletonPack(name, () => Draw(who)).Pieces($"{Folder}/{name}/", $"{code} {JsonSerializer.Serialize(who)}");
        });
    }

    /// <summary>The portrait with only its default face, lit by the title's lamps.</summary>
    static SkeletonSource Draw(CharacterRecipe who)
    {
        Figure figure = FigureArtist.Draw(who);
        figure.Remove(part => part.Place.Hidden || part.Place.Skin is not (Figure.AllSkins or Figure.CalmSkin));
        for (int i = 0; i < figure.Parts.Count; i++)
            figure.Parts[i] = figure.Parts[i] with { Place = figure.Parts[i].Place with { Skin = Figure.AllSkins } };
        Surfaces.LightEdges(figure, AttributeColors.Of(who.Attribute), who.Facing == "left" ? 1 : -1);
        figure.Bottom = MathF.Min(figure.Bottom, Waist);
        const string Idle = "wait";
        return new SkeletonSource(figure, new() { [Idle] = Motions.Of(figure, who)[Idle] }, Density);
    }
}
