namespace VEM.ContentBuilding.Portraits;

/// <summary>All characters and sisters of the game.</summary>
public sealed record CharacterRecipes
{
    public required IReadOnlyList<CharacterRecipe> Characters { get; init; }

    /// <summary>The support units, which stand beside a team.</summary>
    public required IReadOnlyList<CharacterRecipe> Sisters { get; init; }

    /// <summary>Characters who guide the player and never join a team.</summary>
    public IReadOnlyList<CharacterRecipe> Guides { get; init; } = [];

    /// <param name="contentFolder">The project's <c>content</c> folder.</param>
    public static CharacterRecipes Read(string contentFolder) =>
        JsonSerializer.Deserialize<CharacterRecipes>(RecipeFolder.Read(contentFolder, "Characters"), JsonSerializerOptions.Web)!;
}
