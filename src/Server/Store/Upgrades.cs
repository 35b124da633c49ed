using System.Text.Json;
using System.Text.Json.Nodes;

namespace VEM.Server;

/// <summary>The steps that convert a world of an earlier version to this one; <c>docs/server.md</c> says when one is needed.</summary>
static class Upgrades
{
    /// <summary>The first one converts version 1 to 2. Add new ones at the end, and never change one that players already have.</summary>
    public static IReadOnlyList<Upgrade> All { get; } = [];

    /// <summary>The version of a world after all steps.</summary>
    public static int Version(this IReadOnlyList<Upgrade> upgrades) => upgrades.Count + 1;

    /// <returns>Null for a document that a step drops.</returns>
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
