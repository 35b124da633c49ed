using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Sceneries;

/// <summary>A scenery's recipe. Places are written as "x y", areas as "x y width height", from the upper left corner.</summary>
/// <param name="Cut">The area that is kept as one flat picture.</param>
/// <param name="Air">The colour into which far things fade.</param>
/// <param name="Layers">Farthest first.</param>
public sealed record Scenery(string Cut, string Air, Layer[] Layers)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>All sceneries, by the key of their picture below the bundles' folder.</summary>
    public static Dictionary<string, Scenery> ReadAll(string contentFolder) =>
        JsonSerializer.Deserialize<Dictionary<string, Scenery>>(RecipeFolder.Read(contentFolder, "Sceneries"), options)!;
}

/// <param name="Name">With a name it becomes a picture of its own too, for a template that shows the scenery in depth.</param>
/// <param name="Area">What it covers; its whole width counts as the scenery's.</param>
public sealed record Layer(string? Name, string Area, Step[] Steps);
