using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What the endpoints of character growth share.</summary>
static class GrowthSteps
{
    public static OwnedCharacter Owned(this Call call, int id) => call.Player.Get<CharacterBook>().Get(id);

    public static Refusal Wrong() => Refusal.Notice("強化の内容が正しくありません。");

    /// <summary>Refuses a count below 1, or above the number of remaining steps.</summary>
    public static void RequireCount(int count, int left)
    {
        if (count < 1 || count > left)
            throw Wrong();
    }

    /// <summary>Refuses an empty list, and one with duplicates.</summary>
    public static void RequireDistinct<T>(T[] entries, Func<T, int> id)
    {
        if (entries.Length == 0 || entries.DistinctBy(id).Count() < entries.Length)
            throw Wrong();
    }

    public static T[] AsCosts<T>(this IEnumerable<Reward> prices)
        where T : GrowthCostItemEntity, new() => [.. prices.Select(price => new T { item_id = price.Id, cost_count = price.Count })];

    /// <summary>Each item in the prices, without duplicates.</summary>
    public static T[] MaterialsOf<T>(this Call call, IEnumerable<Reward> prices)
        where T : MaterialEntity, new() => [.. prices.DistinctBy(price => price.Id).Select(price => call.Describe(price).AsMaterial<T>())];

    /// <summary>Whether the quests that drop the materials are unlocked, and if not, the condition.</summary>
    public static (int IsOpen, string Condition) QuestLock(this Call call, QuestKind kind) =>
        call.LockOf(kind) is { } condition ? (0, condition) : (1, "");

    /// <summary>How much a step adds to the HP and attack that the tabs show, which include the bonus for her love level.</summary>
    public static (int Hp, int Attack) Gain(StatusEntity before, StatusEntity after) =>
        ((int)(after.hp - before.hp), after.attack - before.attack);
}
