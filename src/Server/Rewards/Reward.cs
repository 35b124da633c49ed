using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>reward_type</c>.</summary>
public enum RewardKind
{
    Item = 1,
    Character = 2,
    Equipment = 3,
    Sister = 4,
    Frame = 5,

    /// <summary>Only a price or a refill: lists of rewards can't show it.</summary>
    Stamina = 100,
}

/// <summary>
/// A thing and its count: a gift, a drop or a price. An id is only unique within its kind. Tables and documents write it as
/// <c>"item 1001 x300"</c>, <c>"character 1004001"</c> or <c>"stamina x6"</c>.
/// </summary>
/// <param name="Until">When an item can no longer be used.</param>
[JsonConverter(typeof(Converter))]
public sealed partial record Reward(RewardKind Kind, int Id, int Count = 1, DateTimeOffset? Until = null)
{
    public static Reward Item(int id, int count = 1) => new(RewardKind.Item, id, count);

    /// <summary>As a gift, these are free stones. As a price, free stones are taken first, and paid ones for the rest.</summary>
    public static Reward Stones(int count) => Item(ItemTable.Stone, count);

    public static Reward PaidStones(int count) => Item(ItemTable.PaidStone, count);

    public static Reward Coins(int count) => Item(ItemTable.Coin, count);

    public static Reward Stamina(int count) => new(RewardKind.Stamina, 0, count);

    public static Reward Character(int id) => new(RewardKind.Character, id);

    public static Reward Sister(int id) => new(RewardKind.Sister, id);

    public static Reward Equipment(int id, int count = 1) => new(RewardKind.Equipment, id, count);

    /// <summary>Whether the tables contain it.</summary>
    public bool Exists => Holding.Of(Kind).Describe(this) is not null;

    /// <param name="times">May come straight from a request.</param>
    /// <exception cref="Refusal">It is negative, or the count would be too large.</exception>
    public Reward Times(int times) =>
        times >= 0 && (long)Count * times <= int.MaxValue
            ? this with
            {
                Count = Count * times,
            }
            : throw Refusal.Notice("個数が正しくありません。");

    /// <summary>Adds up the counts of equal rewards. They stay in the order in which they first appear.</summary>
    public static Reward[] Sum(IEnumerable<Reward> rewards)
    {
        List<Reward> sums = [];
        foreach (Reward reward in rewards)
        {
            int same = sums.FindIndex(reward.IsLike);
            if (same < 0)
                sums.Add(reward);
            else
                sums[same] = sums[same] with { Count = sums[same].Count + reward.Count };
        }
        return [.. sums];
    }

    bool IsLike(Reward other) => (Kind, Id, Until) == (other.Kind, other.Id, other.Until);

    public override string ToString() =>
        $"{Kind.ToString().ToLowerInvariant()}{(Id == 0 ? "" : $" {Id}")} x{Count}{(Until is null ? "" : $" until {Until:O}")}";

    /// <returns>Null for a text that isn't a reward.</returns>
    public static Reward? Parse(string text)
    {
        GroupCollection words = Words().Match(text).Groups;
        if (!Enum.TryParse(words["kind"].Value, ignoreCase: true, out RewardKind kind))
            return null;
        if (Number("count") > int.MaxValue)
            return null;
        var reward = new Reward(kind, (int)(Number("id") ?? 0), (int)(Number("count") ?? 1));
        if (!words["until"].Success)
            return reward;
        return DateTimeOffset.TryParse(words["until"].Value, CultureInfo.InvariantCulture, out DateTimeOffset until)
            ? reward with
            {
                Until = until,
            }
            : null;

        long? Number(string name) => words[name].Success ? long.Parse(words[name].Value) : null;
    }

    [GeneratedRegex(@"\A(?<kind>[a-z]+)( (?<id>[0-9]{1,9}))?( x(?<count>[0-9]{1,10}))?( until (?<until>[0-9T:.+-]+))?\z")]
    private static partial Regex Words();

    sealed class Converter : JsonConverter<Reward>
    {
        public override Reward Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Parse(reader.GetString()!) ?? throw new JsonException($"\"{reader.GetString()}\" is no reward such as \"item 1001 x300\".");

        public override void Write(Utf8JsonWriter writer, Reward reward, JsonSerializerOptions options) =>
            writer.WriteStringValue(reward.ToString());
    }
}
