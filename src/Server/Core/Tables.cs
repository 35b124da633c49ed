using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VEM.Server;

/// <summary>
/// The readable tables that describe the world, from <c>content/World</c> and <c>content/Recipes</c>. They travel inside
/// the server's own file.
/// </summary>
public static class Tables
{
    static readonly Assembly assembly = typeof(Tables).Assembly;
    static readonly JsonSerializerOptions json = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <param name="name">Such as <c>World/Items</c> or <c>Recipes/Characters</c>.</param>
    public static T Read<T>(string name)
    {
        if (name.StartsWith("Recipes/"))
            return ReadFolder(name).Deserialize<T>(json)!;
        using Stream stream = assembly.GetManifestResourceStream($"{name.Replace('/', '.')}.json")
            ?? throw new FileNotFoundException($"The server has no table {name}.");
        return JsonSerializer.Deserialize<T>(stream, json) ?? throw new InvalidDataException($"The table {name} is empty.");
    }

    /// <summary>The files of a folder as one: each is a list, or an object of lists.</summary>
    static JsonNode ReadFolder(string name)
    {
        JsonNode[] files =
        [
            .. assembly
                .GetManifestResourceNames()
                .Where(file => file.StartsWith($"{name.Replace('/', '.')}."))
                .Order(StringComparer.Ordinal)
                .Select(file => JsonSerializer.Deserialize<JsonNode>(assembly.GetManifestResourceStream(file)!, json)!),
        ];
        static JsonNode? Join(IEnumerable<JsonNode?> lists) =>
            new JsonArray([.. lists.SelectMany(list => list!.AsArray()).Select(row => row!.DeepClone())]);
        if (files[0] is JsonArray)
            return Join(files)!;
        var lists = files.SelectMany(file => file.AsObject()).GroupBy(list => list.Key, list => list.Value);
        return new JsonObject(lists.Select(same => KeyValuePair.Create(same.Key, Join(same))));
    }
}
