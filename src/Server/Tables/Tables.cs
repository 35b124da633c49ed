using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>
/// The tables that describe the world, from <c>content/World</c>. They are embedded in the server's assembly. Reading is strict: unknown
/// keys are errors, and so are missing keys whose parameter has no default value, and rows that find a fault in themselves.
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
        Converters = { new WordConverter() },
    };

    /// <summary>Recipes also describe how a thing is drawn, which the server ignores.</summary>
    static readonly JsonSerializerOptions recipes = new(strict) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Skip };
    static readonly ConcurrentDictionary<(string File, Type Type), object> read = [];

    /// <summary>All tables that were read so far, with their files, for <see cref="TableCheck"/>.</summary>
    internal static IEnumerable<(string File, object Table)> AllRead => read.Select(each => (each.Key.File, each.Value));

    internal static IEnumerable<string> FilesIn(string folder) =>
        assembly
            .GetManifestResourceNames()
            .Where(file => file.StartsWith($"{folder}/", StringComparison.Ordinal) && file.EndsWith(".json", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal);

    /// <summary>Reads one file.</summary>
    /// <param name="name">Its path without the extension, such as <c>World/Stamina</c>.</param>
    public static T Read<T>(string name)
        where T : notnull => ReadFile<T>($"{name}.json", strict);

    /// <summary>Reads all files in a folder and its subfolders, each of which is a list of rows. A feature can add its own file.</summary>
    public static TRow[] ReadRows<TRow>(string folder) => [.. Lists<TRow>(folder).SelectMany(list => list.Rows)];

    /// <summary>Reads the rows of a folder into a dictionary; a duplicate key is an error.</summary>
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
        return new TableRows<TKey, TRow>(folder, rows);
    }

    /// <summary>Makes a dictionary of rows or their parts; a duplicate key is an error.</summary>
    /// <param name="place">Where the author finds the keys.</param>
    internal static Dictionary<TKey, TRow> ByKey<TKey, TRow>(this IEnumerable<TRow> rows, string place, Func<TRow, TKey> key)
        where TKey : notnull
    {
        var all = new Dictionary<TKey, TRow>();
        foreach (TRow row in rows)
        {
            if (!all.TryAdd(key(row), row))
            {
                string owners = (all[key(row)], row) is (ICheckedRow first, ICheckedRow second)
                    ? $": {first.Label} and {second.Label}"
                    : "";
                throw new InvalidDataException($"{place}: {key(row)} stands twice{owners}.");
            }
        }
        return all;
    }

    static IEnumerable<(string File, TRow[] Rows)> Lists<TRow>(string folder) =>
        FilesIn(folder).DefaultIfEmpty($"{folder}/*.json").Select(file => (file, ReadFile<TRow[]>(file, strict)));

    /// <summary>Reads all files in a folder of <c>content/Recipes</c>, which also name the things that they draw.</summary>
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

    /// <summary>Reads a table from a stream, as strictly as the world's own tables.</summary>
    public static T Parse<T>(string file, Stream text) => Parse<T>(file, text, strict);

    static T Parse<T>(string file, Stream text, JsonSerializerOptions options)
    {
        try
        {
            T table = JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("It is empty.");
            Check(file, table);
            return table;
        }
        catch (JsonException error)
        {
            // The usual message only names the type in the code.
            string fault = error.Message.StartsWith("The JSON value could not be converted", StringComparison.Ordinal)
                ? "This value doesn't have the form that its key needs, such as a number, a text or a list. Compare it with other rows."
                : error.Message;
            throw new InvalidDataException($"{file}({error.LineNumber + 1}), {error.Path}: {fault}");
        }
    }

    /// <exception cref="InvalidDataException">It names all faults of the file, one in each line.</exception>
    static void Check(string file, object table)
    {
        IEnumerable<ICheckedRow> rows = table as IEnumerable<ICheckedRow> ?? [.. new[] { table }.OfType<ICheckedRow>()];
        string[] faults = [.. rows.SelectMany(row => row.Faults().Select(fault => $"{file}, {row.Label}: {fault}"))];
        if (faults.Length > 0)
            throw new InvalidDataException(string.Join('\n', faults));
    }
}
