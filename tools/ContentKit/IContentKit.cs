namespace VEM.ContentBuilding;

/// <summary>Turns one kind of source (a drawing with its table of recipes, a sound recipe) into finished content.</summary>
public interface IContentKit
{
    /// <param name="contentFolder">The project's <c>content</c> folder.</param>
    IEnumerable<ContentPiece> Pieces(string contentFolder);
}

/// <summary>One finished file of the game's content, made only when its fingerprint is new.</summary>
/// <param name="Key">
/// The address under which the client loads it, such as <c>Assets/AssetBundles/Sprites/Item/L/item_0010001.png</c>; for a
/// resource that travels with the program its place below <c>Resources/</c>.
/// </param>
/// <param name="Fingerprint">A text that changes whenever the result would: the recipe, and a version of the drawing code.</param>
/// <param name="Make">Makes the file's bytes. It may run beside others on any thread.</param>
public sealed record ContentPiece(string Key, string Fingerprint, Func<byte[]> Make)
{
    /// <summary>How many pixels a picture has for each unit of the stage.</summary>
    public float PixelsPerUnit { get; init; } = 1;
}
