using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a whole character from her recipe.</summary>
static class FigureArtist
{
    public static Figure Draw(CharacterRecipe who)
    {
        var draft = new Draft(who);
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
        draft.Figure.Parts.Sort((a, b) => Array.IndexOf(Slots.Order, a.Slot).CompareTo(Array.IndexOf(Slots.Order, b.Slot)));
        return draft.Figure;
    }
}
