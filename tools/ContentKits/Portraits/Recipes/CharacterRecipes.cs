namespace VEM.ContentBuilding.Portraits;

/// <summary>All characters and sisters of the game.</summary>
public sealed record CharacterTable
{
    public required IReadOnlyList<CharacterRecipe> Characters { get; init; }

    /// <summary>The support units, which stand beside a team.</summary>
    public required IReadOnlyList<CharacterRecipe> Sisters { get; init; }

    /// <summary>Characters who guide the player and never join a team.</summary>
    public IReadOnlyList<CharacterRecipe> Guides { get; init; } = [];

    /// <param name="contentFolder">The project's <c>content</c> folder.</param>
    public static CharacterTable Read(string contentFolder) =>
        JsonSerializer.Deserialize<CharacterTable>(RecipeFolder.Read(contentFolder, "Characters"), JsonSerializerOptions.Web)!;
}
