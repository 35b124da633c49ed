using System.Reflection;
using System.Text.Json;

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
        using Stream stream = assembly.GetManifestResourceStream($"{name.Replace('/', '.')}.json")
            ?? throw new FileNotFoundException($"The server has no table {name}.");
        return JsonSerializer.Deserialize<T>(stream, json) ?? throw new InvalidDataException($"The table {name} is empty.");
    }
}
