namespace VEM.ContentBuilding.Items;

/// <summary>Draws the picture that a recipe describes.</summary>
static class ItemPainter
{
    /// <summary>The empty margin around a thing, in units of the sheet.</summary>
    const float Margin = 2;

    /// <param name="side">The picture's side in pixels.</param>
    public static SKImage Draw(this Recipe recipe, int side)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.Scale(side / Pencil.Sheet);
        var pencil = new Pencil(surface.Canvas);
        if (recipe.Rarity > 4)
            pencil.Glow(32, 32, 32, ItemTone.Gold.Light, 0.65f);
        pencil.At(Margin, Margin, () => recipe.Draw(pencil), scale: 1 - Margin * 2 / Pencil.Sheet);
        return surface.Snapshot();
    }

    /// <summary>Draws only the thing, on a sheet of the pencil's size.</summary>
    public static void Draw(this Recipe recipe, Pencil pencil) => ShapeBook.Shapes[recipe.Kind](pencil, recipe.Look);
}
