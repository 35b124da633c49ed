using System.Reflection;
using System.Text.Json.Nodes;
using VEM.Network.Domain;
using Scene = System.Collections.Immutable.ImmutableSortedDictionary<string, string>;

namespace VEM.Server.Tests;

/// <summary>
/// Collects the ids from the server's answers, and remembers which of them came together. Requests and answers use the same names for their
/// fields, so this is enough to guess a valid request for almost any endpoint.
/// </summary>
sealed class Sightings(IEnumerable<Type> requests, Random random)
{
    const int MostGuesses = 250;

    readonly HashSet<string> wanted = [.. requests.SelectMany(IdsOf)];
    readonly Dictionary<string, Scene> scenes = [];
    readonly Dictionary<string, SortedSet<string>> values = [];

    /// <summary>
    /// Returns the name of the id or type that a field contains, such as <c>unit_id</c> for <c>unit_id_list</c>; null for other fields.
    /// </summary>
    public static string? IdIn(string field) =>
        field.Replace("_id_list", "_id") is var id && (id.EndsWith("_id") || id.EndsWith("_type")) ? id : null;

    static FieldInfo[] FieldsOf(Type record) => record.GetFields(BindingFlags.Public | BindingFlags.Instance);

    static IEnumerable<string> IdsOf(Type record) =>
        from field in FieldsOf(record)
        let type = field.FieldType.GetElementType() ?? field.FieldType
        from id in Type.GetTypeCode(type) == TypeCode.Object ? IdsOf(type) : new[] { IdIn(field.Name) }.OfType<string>()
        select id;

    public string[] Of(string id) => [.. values.GetValueOrDefault(id) ?? []];

    public void Note(Errand asked, object answer) => Note(answer, Note(asked.Body, Scene.Empty));

    Scene Note(JsonObject request, Scene scene) =>
        scene.SetItems(
            request
                .Where(each => each.Value is JsonValue && wanted.Contains(each.Key))
                .ToDictionary(each => each.Key, each => $"{each.Value}")
        );

    void Note(object record, Scene around)
    {
        (string Name, object? Value)[] fields = [.. FieldsOf(record.GetType()).Select(each => (each.Name, each.GetValue(record)))];
        Scene scene = around;
        foreach (
            var (name, value) in fields.Where(each => wanted.Contains(each.Name) && each.Value is > 0 or > 0L or string { Length: > 0 })
        )
        {
            scene = scene.SetItem(name, $"{value}");
            values.TryAdd(name, []);
            values[name].Add($"{value}");
        }
        if (scene != around)
            scenes.TryAdd(string.Concat(scene), scene);
        foreach (object? value in fields.Select(each => each.Value))
        {
            foreach (object? inner in value as object?[] ?? [value])
            {
                if (inner is not (null or string or ValueType or Array))
                    Note(inner, scene);
            }
        }
    }

    /// <summary>
    /// Returns guessed requests, beginning with those whose ids were seen together. In these first requests, all other numbers are 1.
    /// </summary>
    public IEnumerable<Errand> Guesses(ApiName name, Type request)
    {
        string[] ids = [.. IdsOf(request).Distinct()];
        Scene[] best =
        [
            .. scenes
                .Values.Select(scene => scene.Where(each => ids.Contains(each.Key)).ToArray())
                .DistinctBy(string.Concat)
                .OrderByDescending(known => known.Length)
                .ThenBy(_ => random.Next())
                .Select(known => Scene.Empty.AddRange(known))
                .DefaultIfEmpty(Scene.Empty),
        ];
        return Enumerable
            .Range(0, MostGuesses + best.Length)
            .Select(number => new Errand(name, Fill(request, best[number % best.Length], isPlain: number < best.Length)))
            .DistinctBy(guess => guess.Body.ToJsonString());
    }

    JsonObject Fill(Type record, Scene scene, bool isPlain) =>
        new(FieldsOf(record).ToDictionary(field => field.Name, field => (JsonNode?)Value(field.Name, field.FieldType, scene, isPlain)));

    JsonNode Value(string field, Type type, Scene scene, bool isPlain)
    {
        if (type.GetElementType() is { } element)
            return isPlain || random.Next(2) == 0 ? new JsonArray(Value(field, element, scene, isPlain)) : [];
        if (Type.GetTypeCode(type) == TypeCode.Object)
            return Fill(type, scene, isPlain);
        string? seen = IdIn(field) is not { } id
            ? null
            : scene.GetValueOrDefault(id) ?? (Of(id) is { Length: > 0 } any ? any[random.Next(any.Length)] : null);
        if (type == typeof(string))
            return seen ?? "Harbor2026";
        return long.TryParse(seen, out long number) ? number
            : isPlain ? 1
            : random.Next(0, 8) / random.Next(1, 4);
    }
}
