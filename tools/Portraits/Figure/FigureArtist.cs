namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a whole character from her recipe.</summary>
static class FigureArtist
{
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
