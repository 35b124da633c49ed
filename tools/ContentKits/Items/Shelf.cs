using System.Security.Cryptography;

namespace VEM.ContentBuilding.Items;

/// <summary>
/// The things and drawings that other pictures contain: things of the table by the names of their pictures, built-in drawings by their
/// paths.
/// </summary>
sealed class Shelf
{
    readonly Dictionary<string, Recipe> things;
    readonly string drawings;

    public Shelf(string contentFolder)
    {
        RecipeTable table = Tables.Read<RecipeTable>(contentFolder, "Items");
        things = table.Items.Concat(table.Equipment).ToDictionary(thing => thing.Illust);
        drawings = Path.Combine(contentFolder, "Resources", "Pictures");
    }

    public Recipe Thing(string name) => things[name];

    /// <summary>A text that changes when the picture does.</summary>
    public string Fingerprint(string name) =>
        things.TryGetValue(name, out Recipe? thing)
            ? Tables.Text(thing)
            : Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(FileOf(name))));

    /// <param name="side">The length of the picture's sides in pixels.</param>
    public SKImage Draw(string name, int side) =>
        things.TryGetValue(name, out Recipe? thing) ? thing.Draw(side) : SvgPainter.Draw(File.ReadAllText(FileOf(name)), 3);

    string FileOf(string drawing) => Path.Combine(drawings, drawing + ".svg");
}
