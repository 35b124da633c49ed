/*
 * Passes one doll through the parts in a fixed order, from shadow and cape over trunk and face to
 * hair and headwear, and returns it once they have drawn on it.
 */
namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws a character's small figure, part by part.</summary>
static class DollMaker
{
    public static Doll Make(CharacterRecipe who)
    {
        var doll = new Doll(who);
        doll.Draw("shadow", "shadow", sheet => sheet.Glow(0, 0, 36, 7, Tone.Ink.Alpha(0.42f)));
        Cape.Draw(doll);
        new BackHair(doll).Draw();
        new Legs(doll).Draw();
        new Body(doll).Draw();
        new Skirt(doll).Draw();
        new Collar(doll).Draw();
        Weapons.Draw(doll);
        new Sleeves(doll).Draw();
        new Face(doll).Draw();
        SideHair.Draw(doll);
        FrontHair.Of(doll).Draw(doll);
        HeadWear.Draw(doll);
        // Accessories come before the hair's extras; a name in both lists is drawn twice.
        foreach (string extra in who.Accessories.Concat(who.Hair.Extras))
            Extras.Draw(doll, extra);
        Flash.Draw(doll);
        return doll;
    }
}
