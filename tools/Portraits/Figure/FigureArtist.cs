namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a whole character from her recipe.</summary>
static class FigureArtist
{
    /// <summary>A figure at its usual size is then drawn pixel for pixel on a screen of 1920 x 1080.</summary>
    const float Density = 1.5f;

    public static SkeletonSource Skeleton(CharacterRecipe who)
    {
        Figure figure = Draw(who);
        return new SkeletonSource(figure, Motions.Of(figure, who), Density);
    }

    public static Figure Draw(CharacterRecipe who)
    {
        var draft = new Draft(who);
        Bones.Add(draft);
        BodyArtist.Draw(draft);
        Tops.Draw(draft);
        Skirts.Draw(draft);
        Belts.Draw(draft);
        Collars.Draw(draft);
        Capes.Draw(draft);
        ArmArtist.Draw(draft);
        FaceArtist.Draw(draft);
        HairArtist.Draw(draft);
        Accessories.Draw(draft);
        Tokens.Draw(draft);
        List<FigurePart> ordered = [.. draft.Figure.Parts.OrderBy(part => Array.IndexOf(Layers.Order, part.Place.Layer))];
        draft.Figure.Parts.Clear();
        draft.Figure.Parts.AddRange(ordered);
        return draft.Figure;
    }
}
