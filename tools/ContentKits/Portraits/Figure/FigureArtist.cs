namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a whole character from her recipe.</summary>
static class FigureArtist
{
    /// <summary>At this density, a figure at its normal size is drawn pixel for pixel on a screen of 1920 x 1080.</summary>
    const float Density = 1.5f;

    public static SkeletonSource Skeleton(CharacterRecipe who)
    {
        Figure figure = Draw(who);
        return new SkeletonSource(figure, Motions.Of(figure, who), Density);
    }

    public static Figure Draw(CharacterRecipe who) => Draw(new Draft(who, Stance.Of(who)), ArmArtist.Draw, FaceArtist.Draw);

    /// <summary>Draws the same figure, but with the caller's arms and expressions.</summary>
    public static Figure Draw(Draft draft, Action<Draft> arms, Action<Draft> face)
    {
        Bones.Add(draft);
        BodyArtist.Draw(draft);
        Tops.Draw(draft);
        Skirts.Draw(draft);
        Belts.Draw(draft);
        Collars.Draw(draft);
        Capes.Draw(draft);
        arms(draft);
        face(draft);
        HairArtist.Draw(draft);
        Accessories.Draw(draft);
        Tokens.Draw(draft);
        List<FigurePart> ordered = [.. draft.Figure.Parts.OrderBy(part => Layers.PlaceOf(part.Place.Layer))];
        draft.Figure.Parts.Clear();
        draft.Figure.Parts.AddRange(ordered);
        Surfaces.Light(draft);
        return draft.Figure;
    }
}
