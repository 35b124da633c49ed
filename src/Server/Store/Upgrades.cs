using System.Text.Json;
using System.Text.Json.Nodes;

namespace VEM.Server;

/// <summary>The steps by which the world of an earlier version becomes one of this; <c>docs/server.md</c> says when one is needed.</summary>
static class Upgrades
{
    /// <summary>The first leads from version 1 to 2. New ones go to the end, and none that players have is ever changed.</summary>
    public static IReadOnlyList<Upgrade> All { get; } = [];

    /// <summary>That of a world which has taken all the steps.</summary>
    public static int Version(this IReadOnlyList<Upgrade> upgrades) => upgrades.Count + 1;

    /// <returns>None for a document that is dropped on the way.</returns>
    public static StoredDocument? Carry(this IReadOnlyList<Upgrade> upgrades, StoredDocument stored)
    {
        if (upgrades.Count == 0)
            return stored;
        JsonObject document = JsonNode.Parse(stored.Text) as JsonObject ?? throw new JsonException($"{stored.Name} is no document.");
        foreach (Upgrade upgrade in upgrades)
        {
            if (upgrade.DroppedDocument == stored.Name)
                return null;
            upgrade.Change(stored.Name, document);
        }
        return stored with { Text = document.ToJsonString() };
    }
}
