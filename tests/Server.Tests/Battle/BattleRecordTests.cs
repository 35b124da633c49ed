using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using VEM.Harness;
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

public sealed class BattleRecordTests
{
    const string Recorded = "Battles.txt";
    const int MostShown = 10;

    /// <summary>Who plays the rounds of each encounter; null for auto.</summary>
    static readonly PlayerInput?[] players = [null, null, Hands.Careful, Hands.Charging, null, null, Hands.Waiting, Hands.Using(1)];

    /// <summary>Leaves out texts, which the rules don't read, and values of 0, so that a new field of the protocol changes nothing.</summary>
    static readonly JsonSerializerOptions figures = new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver
        {
            Modifiers =
            {
                type =>
                    type.Properties.Where(field => field.PropertyType == typeof(string))
                        .ToList()
                        .ForEach(field => type.Properties.Remove(field)),
            },
        },
    };

    /// <param name="Key">The encounter, its round, and a fingerprint of everything that the rules were given.</param>
    /// <param name="End">The battle's statistics, and the number of events that a screen would have shown.</param>
    sealed record Played(string Key, string End, EventCount Seen);

    /// <summary>
    /// Compares the rules with what they were. Battles whose data have changed since they were recorded aren't compared, so new content
    /// doesn't fail this test.
    /// </summary>
    [Fact]
    public void Battles_with_the_same_data_end_as_they_are_recorded()
    {
        Played[] now = [.. Enumerable.Range(0, players.Length * BattleWorld.Encounters.Length).AsParallel().AsOrdered().Select(Play)];
        string file = Path.Combine(AppContext.BaseDirectory, Recorded);
        File.WriteAllLines(file + ".now", now.Select(battle => $"{battle.Key}: {battle.End}"));
        string record = $"cp '{file}.now' '{Path.Combine(Project.Root, "tests", "Server.Tests", Recorded)}'";
        Dictionary<string, string> ends = File.ReadAllLines(file)
            .Select(line => line.Split(": "))
            .ToDictionary(line => line[0], line => line[1]);

        Played[] known = [.. now.Where(battle => ends.ContainsKey(battle.Key))];
        Played[] changed = [.. known.Where(battle => ends[battle.Key] != battle.End)];
        Assert.True(
            changed.Length == 0,
            $"""
            {changed.Length} of {known.Length} battles with the same data end differently, because src/Rules has changed.
            More often than the others, they have {string.Join(", ", Suspects(changed, [.. known.Except(changed)]).Take(3))}.
            {string.Join('\n', changed.Take(MostShown).Select(battle => $"{battle.Key}: {Difference(ends[battle.Key], battle.End)}"))}
            If this is intended, record them anew:
            {record}
            """
        );
        Assert.True(
            known.Length > now.Length / 2,
            $"""
            Only {known.Length} of {now.Length} battles could be compared, because the others begin with other data than when they were recorded.
            If you have changed levels, growth or other content, nothing is wrong. Record them anew, so that the next mistake in src/Rules is noticed:
            {record}
            If you haven't, src/Rules/Stats or src/Server/Battle now calculates other values.
            """
        );
    }

    static Played Play(int number)
    {
        BattleStartResultEntity setUp = BattleWorld.Drawn(number);
        string data = Convert.ToHexStringLower(SHA256.HashData(JsonSerializer.SerializeToUtf8Bytes(setUp, figures)))[..8];
        (int round, int index) = int.DivRem(number, BattleWorld.Encounters.Length);
        var seen = new EventCount();
        BattleOutcome outcome = InstantBattle.Play(setUp, seen, players[round]);
        BattleEndBattleDataEntity end = outcome.Statistics;
        BattleEndWaveResultEntity wave = end.wave_result[^1];
        IEnumerable<string> sums =
            from field in typeof(BattleEndBattleDataEntity).GetFields()
            where field.FieldType.IsPrimitive
            select $"{field.Name} {field.GetValue(end)}";
        return new(
            $"{BattleWorld.Encounters[index].Key}/{round + 1} {data}",
            string.Join(
                ", ",
                [
                    $"{outcome.Status}",
                    $"wave {end.wave_result.Length}",
                    $"turn {wave.turn}",
                    $"enemy_team_hp {wave.enemy_team_hp}",
                    $"total_damage {wave.total_damage}",
                    .. sums,
                    $"events {seen.Events}",
                ]
            ),
            seen
        );
    }

    static string Difference(string before, string now) =>
        string.Join(
            ", ",
            from pair in before.Split(", ").Zip(now.Split(", "))
            where pair.First != pair.Second
            select $"{pair.First} -> {pair.Second.Split(' ')[^1]}"
        );

    /// <summary>
    /// Returns what these battles had more often than the others. The cause is probably in all of them, so a high share matters more than a
    /// great difference.
    /// </summary>
    static IEnumerable<string> Suspects(Played[] changed, Played[] others)
    {
        Dictionary<string, double> usual = Shares(others);
        return from found in Shares(changed)
            let elsewhere = usual.GetValueOrDefault(found.Key)
            orderby found.Value * found.Value - elsewhere descending
            select $"{found.Key} ({found.Value:P0}, others {elsewhere:P0})";
    }

    static Dictionary<string, double> Shares(Played[] battles) =>
        battles.SelectMany(Marks).CountBy(mark => mark).ToDictionary(pair => pair.Key, pair => (double)pair.Value / battles.Length);

    /// <summary>The words of the rules that a battle has used, and the statistics that have counted something.</summary>
    static IEnumerable<string> Marks(Played battle) =>
        BattleWorld
            .LiveWords.Where(battle.Seen.Saw)
            .Select(word => $"{word.GetType().Name}.{word}")
            .Concat(
                from figure in battle.End.Split(", ")
                let pair = figure.Split(' ')
                where pair[0].EndsWith("_count") && int.Parse(pair[1]) > 0
                select pair[0]
            );
}
