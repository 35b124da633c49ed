using Microsoft.Data.Sqlite;
using VEM.Harness;

namespace VEM.Server.Tests;

/// <summary>
/// Stores worlds of earlier versions as SQL files, with one document on each line. A file also lists the items, characters and other things
/// that players could own in its version.
/// </summary>
static class KeptWorld
{
    const string ThingsMark = "-- Things: ";

    static string Folder => Path.Combine(Project.Root, "tests", "Server.Tests", "Stored");

    public static IEnumerable<string> Names =>
        Directory.EnumerateFiles(Folder, "world-*.sql").Select(Path.GetFileNameWithoutExtension).Order()!;

    static IEnumerable<Reward> AllThings =>
        [
            .. ItemTable.All.Select(each => Reward.Item(each.Id)),
            .. CharacterTable.All.Select(each => Reward.Character(each.Id)),
            .. SisterTable.All.Select(each => Reward.Sister(each.Id)),
            .. EquipmentTable.All.Select(each => Reward.Equipment(each.Id)),
            .. FrameTable.All.Select(each => new Reward(RewardKind.Frame, each.Id)),
        ];

    static string PathOf(string name) => Path.Combine(Folder, $"{name}.sql");

    /// <summary>Returns everything that players could own in the version with this name.</summary>
    public static IEnumerable<Reward> ThingsOf(string name) =>
        from line in File.ReadLines(PathOf(name))
        where line.StartsWith(ThingsMark)
        let words = line[ThingsMark.Length..].Split(' ')
        from id in words.Skip(1)
        select new Reward(Enum.Parse<RewardKind>(words[0]), int.Parse(id));

    public static void Save(string worldFile, string name) =>
        File.WriteAllLines(
            PathOf(name),
            [
                "-- Made by StoredWorldTests. Players have worlds like this one: never edit it.",
                .. AllThings
                    .GroupBy(thing => thing.Kind, thing => thing.Id)
                    .Select(kind => $"{ThingsMark}{kind.Key} {string.Join(' ', kind.Order())}"),
                .. Query(worldFile, "SELECT 'PRAGMA user_version = ' || user_version || ';' FROM pragma_user_version"),
                .. Query(worldFile, "SELECT sql || ';' FROM sqlite_master"),
                .. Query(worldFile, "SELECT format('INSERT INTO document VALUES (%d, %Q, %Q);', owner, name, text) FROM document"),
            ]
        );

    public static void Restore(string name, string worldFile)
    {
        File.Delete(worldFile);
        Query(worldFile, $"BEGIN;\n{File.ReadAllText(PathOf(name))}\nCOMMIT;");
    }

    /// <returns>The values in the first column.</returns>
    public static List<string> Query(string worldFile, string sql)
    {
        using var connection = new SqliteConnection($"Data Source={worldFile};Pooling=False");
        connection.Open();
        using var command = new SqliteCommand(sql, connection);
        using SqliteDataReader rows = command.ExecuteReader();
        List<string> values = [];
        while (rows.Read())
            values.Add(rows.GetString(0));
        return values;
    }
}
