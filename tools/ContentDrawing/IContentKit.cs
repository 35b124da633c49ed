namespace VEM.ContentBuilding;

/// <summary>Turns one kind of source (a drawing with its table of recipes, a sound recipe) into finished content.</summary>
public interface IContentKit
{
    /// <param name="contentFolder">The project's <c>content</c> folder.</param>
    IEnumerable<ContentPiece> Pieces(string contentFolder);
}

/// <summary>One finished file of the game's content, made only when its fingerprint is new.</summary>
/// <param name="Key">
/// The address by which the client loads it, such as <c>Assets/AssetBundles/Sprites/Item/L/item_0010001.png</c>; for a built-in
/// resource, its path below <c>Resources/</c>.
/// </param>
/// <param name="Fingerprint">A text that changes whenever the result would: the recipe, and a version of the drawing code.</param>
/// <param name="Make">Makes the file's bytes. It can be called on any thread, in parallel with others.</param>
public sealed record ContentPiece(string Key, string Fingerprint, Func<byte[]> Make)
{
    /// <summary>Pixels per unit of the stage.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>Whether a picture is rarely enlarged, as one with more than one pixel per unit is. It is stored smaller then.</summary>
    public bool IsDense { get; init; }
}
