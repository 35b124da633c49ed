/*
 * Turns the item and equipment rows, and one piece for each character, into content pieces. The
 * public method reads the tables, and the private one names the pictures and hands over a delegate
 * that draws them as PNG bytes. The two sizes of a recipe share a fingerprint and differ in key
 * and side.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>Pictures of all items and pieces of equipment, each in a large and a small size.</summary>
public sealed class ItemKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    /// <summary>The pictures' sides in units of the stage.</summary>
    static readonly (string Name, int Side)[] sizes = [("L", 128), ("S", 64)];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        RecipeTable things = Tables.Read<RecipeTable>(contentFolder, "Items");
        Cast cast = Tables.Read<Cast>(contentFolder, "Characters");
        return [.. Pieces("Item", [.. things.Items, .. cast.Characters.Select(who => who.Piece)]), .. Pieces("Equip", things.Equipment)];
    }

    static IEnumerable<ContentPiece> Pieces(string kind, Recipe[] recipes)
    {
        foreach (Recipe recipe in recipes)
        {
            string fingerprint = $"{Tables.Code} {Tables.Text(recipe)}";
            foreach (var (size, side) in sizes)
            {
                string key = $"{Tables.Bundles}/Sprites/{kind}/{size}/{recipe.Illust}.png";
                yield return new ContentPiece(key, fingerprint, () => Draw(recipe, side)) { PixelsPerUnit = PixelsPerUnit };
            }
        }
    }

    /// <summary>
    /// A side of 128 units becomes 192 pixels, and one of 64 becomes 96.
    /// </summary>
    static byte[] Draw(Recipe recipe, int side)
    {
        using SKImage image = recipe.Draw((int)(side * PixelsPerUnit));
        return image.Png();
    }
}
