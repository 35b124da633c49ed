using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests that items which players find again and again can also be used again and again, because they would fill the bag otherwise. And
/// items that can always be used need a source that never ends.
/// </summary>
public sealed class ItemUseTests
{
    enum Extent
    {
        Never,
        Once,
        Always,
    }

    /// <summary>The items that needn't be usable as often as they can be received, grouped by the reason.</summary>
    static readonly Dictionary<string, int[]> meant = new()
    {
        ["It opens one episode."] = [18001],
        ["Nothing gives or takes them."] = [11001, 11002, 11003, 17004, 17005, 18002, 18003, 19001, 22004, 22005, 22006, 22007, 22010],
    };

    /// <summary>The fields that name what a player gives. All other fields of the tables name what a player receives.</summary>
    static readonly string[] takers =
    [
        "Product.Price",
        "Product.PriceAgain",
        "GachaTrade.Price",
        "Lottery.Item",
        "EventStage.Cost",
        "Stage.Ticket",
        "Refills.Items",
        "SearchRules.RecoveryItem",
        "TicketOffer.Item",
        "VoteTable.Ticket",
        "Pass.Point",
        "Pass.Keys",
        "MissionCampaign.Coins",
        "MissionList.Key",
        "Episode.Key",
        "SmithyPrices.StandIn",
        "SmithyPrices.Powder",
        "SmithyPrices.ResonanceItem",
        "Ore.Item",
        "EquipmentGrowth.AwakeningCost",
        "CharacterGrowth.SkillCosts",
        "Gems.Stone",
        "Gems.Orb",
        "Nourishment.Exp",
        "Nourishment.Love",
        "SisterGrowth.SkillCosts",
        "SisterGrowth.ExtraCost",
    ];

    /// <summary>The fields whose items a player gives or receives only once.</summary>
    static readonly string[] single =
    [
        "Stage.First",
        "SearchRules.First",
        "SerialCode.Gifts",
        "Tower.Prizes",
        "Tower.BossPrizes",
        "Episode.Key",
    ];

    readonly Dictionary<int, Extent> given = [];
    readonly Dictionary<int, Extent> taken = [];

    [Fact]
    public void What_comes_for_ever_can_be_used_for_ever()
    {
        foreach (Type type in typeof(Tables).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters))
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        foreach (var (file, table) in Tables.AllRead)
        {
            if (!file.StartsWith("World/Starts/") && !file.StartsWith("World/ItemRules/"))
                Read("", table, Extent.Always);
        }
        foreach (Item item in ItemTable.All.Where(item => Leftovers.Takes(item) || item.Use == ItemUse.Piece))
            taken[item.Id] = Extent.Always;
        Item[] different = [.. ItemTable.All.Where(item => item.Period is null && !IsBalanced(item))];
        int[] known = [.. meant.Values.SelectMany(items => items)];
        Assert.True(different.All(item => known.Contains(item.Id)), Tell(different.Where(item => !known.Contains(item.Id))));
        int[] solved = [.. known.Except(different.Select(item => item.Id))];
        Assert.True(solved.Length == 0, $"No longer so, take them out of the list: {string.Join(", ", solved)}");
    }

    /// <summary>
    /// Returns whether the item can be received as often as it can be used. For packs, it is enough that they can be received.
    /// </summary>
    bool IsBalanced(Item item) =>
        given.TryGetValue(item.Id, out Extent source) && (item.Use == ItemUse.Box || source == taken.GetValueOrDefault(item.Id));

    string Tell(IEnumerable<Item> items) =>
        string.Join(
            '\n',
            items.Select(item =>
                $"{item.Id} {item.Name}: given {given.GetValueOrDefault(item.Id)}, taken {taken.GetValueOrDefault(item.Id)}"
            )
        );

    /// <summary>
    /// Returns a row with unlimited stock if it is a shop that opens again and again, because its stock is full each time. Returns all
    /// other rows unchanged.
    /// </summary>
    static object Refilled(object row) =>
        row is Storefront { Period: not null } shop
            ? shop with
            {
                Products = [.. shop.Products.Select(product => product with { Stock = Product.Unlimited })],
            }
            : row;

    /// <param name="place">The names of the record and its property, such as Product.Price.</param>
    /// <param name="extent">How often a player can receive or use the items in this value.</param>
    void Read(string place, object? value, Extent extent)
    {
        switch (value)
        {
            case null or string or ValueType:
                return;
            case Reward reward:
                if (reward.Kind == RewardKind.Item)
                    Note(place, reward.Id, extent);
                return;
            case IDictionary rows:
                Read(place, rows.Values, extent);
                return;
            case IEnumerable rows:
                foreach (object? row in rows)
                    Read(place, row, extent);
                return;
        }
        value = Refilled(value);
        Type type = value.GetType();
        foreach (PropertyInfo property in type.GetProperties().Where(each => each.CanWrite))
        {
            string inner = $"{type.Name}.{property.Name}";
            object? part = property.GetValue(value);
            Extent often = IsSingle(value) || single.Contains(inner) ? Extent.Once : extent;
            if (IsItem(property))
            {
                foreach (object id in part is IDictionary rows ? rows.Keys : part as IEnumerable ?? new[] { part })
                    Note(inner, (int)id, often);
            }
            Read(inner, part, often);
        }
        // These records only name their item once, but players receive or use it again and again.
        if (value is GameEvent { Kind: EventKind.Box } box)
            Array.ForEach(box.Items, item => taken[item] = Extent.Always);
        if (value is VoteTable vote)
            given[vote.Ticket] = Extent.Always;
    }

    static bool IsSingle(object row) =>
        row is Product { Stock: not Product.Unlimited, Refill: null }
        || (row is MissionList list && MissionRuns.RenewalOf(list) is null && list.Kind != MissionListKind.ComebackCampaign);

    static bool IsItem(PropertyInfo property) =>
        property
            .DeclaringType!.GetConstructors()
            .SelectMany(each => each.GetParameters())
            .Where(each => each.Name == property.Name)
            .SelectMany(each => each.GetCustomAttributes<KeyOfAttribute>())
            .Concat(property.GetCustomAttributes<KeyOfAttribute>())
            .Any(key => key.Table == typeof(ItemTable));

    void Note(string place, int item, Extent extent)
    {
        Dictionary<int, Extent> side = takers.Contains(place) ? taken : given;
        if (side.GetValueOrDefault(item) < extent)
            side[item] = extent;
    }
}
