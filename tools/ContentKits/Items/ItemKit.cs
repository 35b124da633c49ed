namespace VEM.ContentBuilding.Items;

/// <summary>Pictures of all items and pieces of equipment, each in a large and a small size.</summary>
public sealed class ItemKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    /// <summary>The length of the pictures' sides in units of the stage.</summary>
    static readonly (string Name, int Side)[] sizes = [("L", 128), ("S", 64)];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        RecipeTable things = Tables.Read<RecipeTable>(contentFolder, "Items");
        return
        [
            .. Pieces("Item", things.Items),
            .. Pieces("Equip", things.Equipment),
            .. things.Trophies.Select(trophy => Piece("Trophy", trophy, sizes[0].Side)),
            // An event's list of trophies and its result screen show trophies like items.
            .. things.Trophies.Select(trophy => Piece("Item/L", trophy, sizes[0].Side)),
        ];
    }

    static IEnumerable<ContentPiece> Pieces(string kind, Recipe[] recipes) =>
        from recipe in recipes
        from size in sizes
        select Piece($"{kind}/{size.Name}", recipe, size.Side);

    static ContentPiece Piece(string folder, Recipe recipe, int side) =>
        new($"{Tables.Bundles}/Sprites/{folder}/{recipe.Illust}.png", $"{Tables.Code} {Tables.Text(recipe)}", () => Draw(recipe, side))
        {
            PixelsPerUnit = PixelsPerUnit,
        };

    static byte[] Draw(Recipe recipe, int side)
    {
        using SKImage image = recipe.Draw((int)(side * PixelsPerUnit));
        return image.Png();
    }
}
