using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The items that give a character experience or love: <c>content/World/Growth/Nourishment.json</c>.</summary>
public sealed record Nourishment(
    [KeyOf(typeof(ItemTable), Keys = true)] Dictionary<int, int> Exp,
    [KeyOf(typeof(ItemTable), Keys = true)] Dictionary<int, int> Love
)
{
    public static Nourishment Values { get; } = Tables.Read<Nourishment>("World/Growth/Nourishment");

    /// <summary>The gifts that she accepts, with the love that each gives.</summary>
    public Dictionary<int, int> GiftsFor(int character) =>
        CharacterTable.Get(character).Gifts.ToDictionary(gift => gift, gift => Love[gift]);

    /// <summary>In ascending order of their effect.</summary>
    internal static T[] Describe<T>(Call call, Dictionary<int, int> offer)
        where T : MaterialEntity, new() =>
        [.. offer.OrderBy(item => item.Value).Select(item => call.Describe(Reward.Item(item.Key)).AsMaterial<T>(item.Value))];

    /// <summary>Takes the chosen items from the player.</summary>
    /// <returns>Their total effect.</returns>
    internal static long Use(Call call, Dictionary<int, int> offer, GrowthUseItemEntity[] chosen)
    {
        GrowthSteps.RequireDistinct(chosen, use => use.item_id);
        if (chosen.Any(use => use.use_count < 1 || !offer.ContainsKey(use.item_id)))
            throw GrowthSteps.Wrong();
        call.Pay(chosen.Select(use => Reward.Item(use.item_id, use.use_count)));
        return chosen.Sum(use => (long)use.use_count * offer[use.item_id]);
    }
}
