using System.Text.Json;
using System.Text.Json.Nodes;

namespace VEM.Server;

/// <summary>The steps that convert a world of an earlier version to this one; <c>docs/server.md</c> says when one is needed.</summary>
static class Upgrades
{
    /// <summary>The first one converts version 1 to 2. Add new ones at the end, and never change one that players already have.</summary>
    public static IReadOnlyList<Upgrade> All { get; } =
    [
        Upgrade.Edit("gacha", "", KeepGachasPerRun),
        Upgrade.Edit("shops", "Bought/*/*", bought => AsPerRun(bought, "Round", bought["Count"])),
        Upgrade.Edit("season-passes", "", CountLeftoversAsReceived),
        Upgrade.DropField("battle", "", "Receipt"),
        Upgrade.Edit("missions", "Sheets/*", KeepAchieved),
        Upgrade.Edit("story", "", KeepOpen),
    ];

    /// <summary>The version of a world after all steps.</summary>
    public static int Version(this IReadOnlyList<Upgrade> upgrades) => upgrades.Count + 1;

    static void KeepGachasPerRun(JsonObject gacha)
    {
        JsonObject runs = Take(gacha, "Progress"),
            before = Take(gacha, "Before");
        foreach (var (id, progress) in runs)
        {
            AsPerRun(progress!.AsObject(), "Run", progress.DeepClone());
            if (before[id] is JsonObject last)
            {
                AsPerRun(last, "Run", last.DeepClone());
                progress["Before"] = last.DeepClone();
            }
        }
        gacha["Runs"] = runs;
    }

    /// <summary>
    /// Two missions now ask for something else, and for more of it. A player who has achieved the old one still receives its reward.
    /// </summary>
    static void KeepAchieved(JsonObject sheets)
    {
        foreach (JsonNode? progress in (JsonNode?[])[sheets["Value"]?["Progress"], sheets["Before"]?["Value"]?["Progress"]])
        foreach (var (mission, before, now) in ((string, int, int)[])[("203", 1, 1000), ("1103", 2, 30)])
        {
            if ((int?)progress?[mission] == before)
                progress[mission] = now;
        }
    }

    /// <summary>A pass whose last rewards were kept for a later run has nothing left to send.</summary>
    static void CountLeftoversAsReceived(JsonObject passes)
    {
        foreach (var (id, left) in Take(passes, "Left"))
        {
            if (passes["Steps"]?[id] is JsonObject steps && (int)steps["Number"]! < (int)left!["Run"]!)
                passes["Steps"]![id] = new JsonObject { ["Number"] = (int)left["Run"]!, ["Value"] = new JsonObject() };
        }
    }

    /// <summary>
    /// The collections' second episodes now wait until enough was found. Whoever had read the first ones could read them already.
    /// </summary>
    static void KeepOpen(JsonObject story)
    {
        JsonArray read = story["Read"] as JsonArray ?? [],
            released = story["Released"] as JsonArray ?? [];
        int[] open = [.. new[] { 80000101, 80000201 }.Where(first => read.Any(id => (int)id! == first)).Select(first => first + 1)];
        story["Released"] = new JsonArray([.. released.Select(id => (int)id!).Union(open).Select(id => (JsonNode)id)]);
    }

    static JsonObject Take(JsonObject from, string field)
    {
        JsonNode? value = from[field];
        from.Remove(field);
        return value as JsonObject ?? [];
    }

    /// <summary>Gives a record the form of a <see cref="PerRun{T}"/>.</summary>
    /// <param name="run">The field that has the run's number.</param>
    static void AsPerRun(JsonObject record, string run, JsonNode? value)
    {
        int number = (int)record[run]!;
        (value as JsonObject)?.Remove(run);
        record.Clear();
        (record["Number"], record["Value"]) = (number, value);
    }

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
