using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>
/// The readable tables that describe the world, from <c>content/World</c>; they travel inside the server's own file. They are
/// read strictly: an unknown key is an error, and so is a missing one whose parameter has no default.
/// </summary>
public static class Tables
{
    static readonly Assembly assembly = typeof(Tables).Assembly;
    static readonly JsonSerializerOptions strict = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        AllowDuplicateProperties = false,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
        RespectNullableAnnotations = true,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>Recipes say how a thing is drawn, too; that is not the server's business.</summary>
    static readonly JsonSerializerOptions recipes = new(strict) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Skip };
    static readonly ConcurrentDictionary<(string File, Type Type), object> read = [];

    /// <summary>What has been read so far, by file, for <see cref="TableCheck"/>.</summary>
    internal static IEnumerable<(string File, object Table)> AllRead => read.Select(each => (each.Key.File, each.Value));

    internal static IEnumerable<string> FilesIn(string folder) =>
        assembly
            .GetManifestResourceNames()
            .Where(file => file.StartsWith($"{folder}/", StringComparison.Ordinal) && file.EndsWith(".json", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal);

    /// <summary>One file.</summary>
    /// <param name="name">Such as <c>World/Stamina</c>.</param>
    public static T Read<T>(string name)
        where T : notnull => ReadFile<T>($"{name}.json", strict);

    /// <summary>The rows of all files in and below a folder, each of which is a list. A feature adds a file of its own.</summary>
    public static TRow[] ReadRows<TRow>(string folder) => [.. Lists<TRow>(folder).SelectMany(list => list.Rows)];

    /// <summary>The rows of a folder by their keys; a key that stands twice is an error.</summary>
    public static IReadOnlyDictionary<TKey, TRow> ReadRows<TKey, TRow>(string folder, Func<TRow, TKey> key)
        where TKey : notnull
    {
        var rows = new Dictionary<TKey, TRow>();
        foreach (var (file, list) in Lists<TRow>(folder))
        {
            foreach (TRow row in list)
            {
                if (!rows.TryAdd(key(row), row))
                    throw new InvalidDataException($"{file}: {key(row)} stands twice in {folder}.");
            }
        }
        return rows;
    }

    static IEnumerable<(string File, TRow[] Rows)> Lists<TRow>(string folder) =>
        FilesIn(folder).DefaultIfEmpty($"{folder}/*.json").Select(file => (file, ReadFile<TRow[]>(file, strict)));

    /// <summary>All files of a folder of <c>content/Recipes</c>, which name the things that are drawn.</summary>
    public static IEnumerable<T> ReadRecipes<T>(string folder)
        where T : notnull => FilesIn($"Recipes/{folder}").Select(file => ReadFile<T>(file, recipes));

    static T ReadFile<T>(string file, JsonSerializerOptions options)
        where T : notnull
    {
        using Stream stream = assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"The server has no table {file}.");
        T table = Parse<T>(file, stream, options);
        read[(file, typeof(T))] = table;
        return table;
    }

    /// <summary>Reads a table's text by the rules of the world's own.</summary>
    public static T Parse<T>(string file, Stream text) => Parse<T>(file, text, strict);

    static T Parse<T>(string file, Stream text, JsonSerializerOptions options)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{file}({error.LineNumber + 1}), {error.Path}: {error.Message}");
        }
    }
}
