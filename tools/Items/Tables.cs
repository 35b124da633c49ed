using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Items;

/// <summary>What the kits of this library share: how tables are read, and how pictures are named and kept.</summary>
static class Tables
{
    /// <summary>The folder below <c>content</c>, and the start of the keys, of what the client downloads.</summary>
    public const string Bundles = "Assets/AssetBundles";

    /// <summary>Changes with the drawing code.</summary>
    public static readonly string Code = CodeFingerprint.Of(typeof(Tables));

    static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    public static T Read<T>(string contentFolder, string table) =>
        JsonSerializer.Deserialize<T>(RecipeFolder.Read(contentFolder, table), json)!;

    public static string Text<T>(T recipe) => JsonSerializer.Serialize(recipe, json);
}
