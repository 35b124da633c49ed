using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Sceneries;

/// <summary>The recipe of a scenery. Positions are written as "x y", areas as "x y width height", from the upper left corner.</summary>
/// <param name="Cut">The area that is saved as one flat picture.</param>
/// <param name="Air">The colour that tints distant things.</param>
/// <param name="Layers">From back to front.</param>
public sealed record Scenery(string Cut, string Air, Layer[] Layers)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>All sceneries, by the path of their picture below the bundles' folder.</summary>
    public static Dictionary<string, Scenery> ReadAll(string contentFolder) =>
        JsonSerializer.Deserialize<Dictionary<string, Scenery>>(RecipeFolder.Read(contentFolder, "Sceneries"), options)!;
}

/// <param name="Name">If it is set, the layer is also saved as a picture of its own, for templates that show the scenery in depth.</param>
/// <param name="Area">The area that the layer covers. Steps with <c>mirror</c> or <c>clear</c> refer to its middle.</param>
public sealed record Layer(string? Name, string Area, Step[] Steps);
