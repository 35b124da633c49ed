using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Items;

/// <summary>Helpers for all kits of this folder: they read tables, and name and encode pictures.</summary>
static class Tables
{
    /// <summary>The folder below <c>content</c> of everything that the client downloads. Its keys begin with it too.</summary>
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
