namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws a character's small figure, part by part.</summary>
static class SmallFigureMaker
{
    public static SmallFigure Make(CharacterRecipe who)
    {
        var figure = new SmallFigure(who);
        figure.Draw("shadow", "shadow", sheet => sheet.Glow(0, 0, 36, 7, Tone.Ink.Alpha(0.42f)));
        Cape.Draw(figure);
        new BackHair(figure).Draw();
        new Legs(figure).Draw();
        new Body(figure).Draw();
        new Skirt(figure).Draw();
        new Collar(figure).Draw();
        Weapons.Draw(figure);
        new Sleeves(figure).Draw();
        new Face(figure).Draw();
        SideHair.Draw(figure);
        FrontHair.Of(figure).Draw(figure);
        HeadWear.Draw(figure);
        foreach (string extra in who.Accessories.Concat(who.Hair.Extras).Where(Extras.Has))
            Extras.Draw(figure, extra);
        Flash.Draw(figure);
        return figure;
    }
}
