using System.Text.Json;
using System.Text.Json.Nodes;

namespace VEM.ContentBuilding;

/// <summary>
/// Reads a table below <c>content/Recipes</c>. A table is a folder, so that each feature can add a file of its own. The files are merged:
/// lists are joined in the order of the file names, objects key by key.
/// </summary>
public static class RecipeFolder
{
    static readonly JsonDocumentOptions withComments = new() { CommentHandling = JsonCommentHandling.Skip };

    /// <param name="table">Such as <c>Items</c> or <c>Sounds/Effects</c>.</param>
    /// <returns>The whole table as JSON.</returns>
    /// <exception cref="InvalidDataException">A file is not valid JSON, or repeats a value or an id.</exception>
    public static string Read(string contentFolder, string table)
    {
        JsonNode? whole = null;
        string[] files = Directory.GetFiles(Path.Combine(contentFolder, "Recipes", table), "*.json");
        foreach (string file in files.Order(StringComparer.Ordinal))
        {
            try
            {
                JsonNode part = JsonNode.Parse(File.ReadAllText(file), documentOptions: withComments)!;
                whole ??= part is JsonArray ? new JsonArray() : new JsonObject();
                if (part.GetValueKind() != whole.GetValueKind())
                    throw new InvalidDataException($"It has the form {FormOf(part)}, but the files before it {FormOf(whole)}.");
                Join(whole, part);
            }
            catch (Exception error) when (error is JsonException or ArgumentException or InvalidDataException)
            {
                throw new InvalidDataException($"Recipes/{table}/{Path.GetFileName(file)}: {error.Message}");
            }
        }
        return whole?.ToJsonString() ?? throw new InvalidDataException($"Recipes/{table} holds no file.");
    }

    static string FormOf(JsonNode file) => file is JsonObject values ? $$"""{ "{{values.FirstOrDefault().Key}}": … }""" : "[ … ]";

    static void Join(JsonNode? whole, JsonNode? part)
    {
        if (whole is JsonArray rows && IsRows(part))
            AddRows(rows, part!.AsArray());
        else if (whole is JsonObject values && part is JsonObject moreValues)
        {
            foreach ((string key, JsonNode? value) in moreValues)
            {
                if (!values.TryAdd(key, IsRows(value) ? new JsonArray() : value?.DeepClone()) || IsRows(value))
                    Join(values[key], value);
            }
        }
        else
            throw new InvalidDataException($"{part?.GetPath()} is given in another file already.");
    }

    /// <summary>
    /// Returns whether a value is a list of objects. Only such lists are joined. A list of plain values counts as one value.
    /// </summary>
    static bool IsRows(JsonNode? node) => node is JsonArray list && list.All(row => row is JsonObject);

    static void AddRows(JsonArray rows, JsonArray more)
    {
        HashSet<string?> taken = [.. rows.Select(NameOf)];
        foreach (JsonNode? row in more)
        {
            if (NameOf(row) is { } name && !taken.Add(name))
                throw new InvalidDataException($"{name} is taken.");
            rows.Add(row!.DeepClone());
        }
    }

    static string? NameOf(JsonNode? row) => (row as JsonObject)?["id"] is { } id ? $"The id {id}" : null;
}
