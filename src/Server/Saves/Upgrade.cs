using System.Text.Json.Nodes;

namespace VEM.Server;

/// <summary>
/// Converts a saved world from one version to the next. It works on JSON, because the classes of the old version are gone.
/// </summary>
/// <param name="Change">Called for every document of every owner, with its name.</param>
sealed record Upgrade(Action<string, JsonObject> Change)
{
    /// <summary>
    /// For a version that needs no other step. An older game would open its worlds otherwise, and drop what it doesn't know.
    /// </summary>
    public static Upgrade None { get; } = new((_, _) => { });

    public string? DroppedDocument { get; private init; }

    /// <summary>The item that was removed from the tables with this step.</summary>
    public int? RetiredItem { get; private init; }

    /// <param name="path">The path to the records to edit, such as <c>Pieces/*</c>. A star stands for each entry of a list or a dictionary.</param>
    public static Upgrade Edit(string document, string path, Action<JsonObject> edit) =>
        new(
            (name, root) =>
            {
                IEnumerable<JsonNode?> roots = name == document ? [root] : [];
                string[] steps = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
                Array.ForEach([.. steps.Aggregate(roots, Descend).OfType<JsonObject>()], edit);
            }
        );

    public static Upgrade RenameField(string document, string path, string from, string to) => Edit(document, path, record =>
        {
            if (record.Remove(from, out JsonNode? value))
                record[to] = value;
        });

    public static Upgrade DropField(string document, string path, string field) => Edit(document, path, record => record.Remove(field));

    public static Upgrade DropDocument(string document) => new((_, _) => { }) { DroppedDocument = document };

    /// <summary>Replaces an item by another, one for one, wherever a document has it.</summary>
    public static Upgrade RetireItem(int gone, int instead) =>
        new(
            (name, root) =>
            {
                if (name == "bag" && root["Lasting"] is JsonObject counts && counts.Remove($"{gone}", out JsonNode? count))
                    counts[$"{instead}"] = (int)Math.Min(int.MaxValue, (long)(int)count! + ((int?)counts[$"{instead}"] ?? 0));
                foreach (JsonValue value in ValuesIn(root).ToArray())
                {
                    if (value.TryGetValue(out string? text) && Reward.Parse(text) is { Kind: RewardKind.Item } reward && reward.Id == gone)
                        value.ReplaceWith($"{reward with { Id = instead }}");
                }
            }
        )
        {
            RetiredItem = gone,
        };

    static IEnumerable<JsonNode?> Descend(IEnumerable<JsonNode?> nodes, string step) =>
        step == "*" ? nodes.SelectMany(Children) : nodes.Select(node => (node as JsonObject)?[step]);

    static IEnumerable<JsonValue> ValuesIn(JsonNode? node) => node is JsonValue value ? [value] : Children(node).SelectMany(ValuesIn);

    static IEnumerable<JsonNode?> Children(JsonNode? node) =>
        node switch
        {
            JsonObject record => record.Select(field => field.Value),
            JsonArray list => list,
            _ => [],
        };
}
