/*
 * Lists the ways to refill stamina and carries out the chosen one. Both paths use the same
 * EffectOf, Room and StonesFor, so the offer follows the rules by which Refill checks and charges;
 * a change to one of these helpers alters both. The price in stones depends on how many stone
 * refills were made today, which PayStones counts in StaminaRefillBook. Refill checks the request
 * first, then takes the payment and only then grants the stamina.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Refills stamina with items and with stones.</summary>
sealed class StaminaEndpoints : IEndpoints
{
    const int ByItem = 1;
    const int ByStones = 2;

    /// <summary>Stamina can only be refilled below this number, but the last refill may exceed it.</summary>
    const int Most = 999;

    /// <summary>
    /// Items maps an item's id to the points it restores, and Stones holds the prices of a day's
    /// successive refills, the last of which repeats.
    /// </summary>
    sealed record Refills([KeyOf(typeof(ItemTable), Keys = true)] Dictionary<int, int> Items, int[] Stones);

    static readonly Refills refills = Tables.Read<Refills>("World/Stamina");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.HomeStaminaData, ShowWays);
        table.On<HomeStaminaRecoveryRequestEntity>(ApiName.HomeStaminaRecovery, Refill);
    }

    static HomeStaminaDataResultEntity ShowWays(Call call)
    {
        // The price list starts at the day's first refill whatever was made today; the stone
        // entry's recovery_count tells how many that is.
        return new()
        {
            paid_stone_count = call.Held(ItemTable.PaidStone),
            free_stone_count = call.Held(ItemTable.Stone),
            is_stamina_recovery_max = call.Stamina() >= Most ? 1 : 0,
            mtrl_list = [.. refills.Items.Keys.Where(id => IsListed(call, id)).Select(id => ItemWay(call, id)), StoneWay(call)],
            stone_cost_data =
            {
                recovery_count_limit = -1,
                cost_detail_list = [.. refills.Stones.Select((cost, i) => Price(call, cost, i + 1))],
            },
        };
    }

    /// <summary>
    /// Returns whether an item is listed. Items that refill stamina besides something else, such as food, are only listed when the player
    /// has some.
    /// </summary>
    static bool IsListed(Call call, int id) => ItemTable.Get(id).Use == ItemUse.Stamina || call.Held(id) > 0;

    static StoneCostDetailEntity Price(Call call, int cost, int number) =>
        new()
        {
            recovery_count = number,
            cost_count = cost,
            eff_value = EffectOfStones(call),
        };

    static HomeStaminaMaterial ItemWay(Call call, int id)
    {
        int have = call.Held(id);
        return Way(call, ByItem, id, have, 1, EffectOf(call, id), have);
    }

    static HomeStaminaMaterial StoneWay(Call call)
    {
        int made = call.Player.Get<StaminaRefillBook>().Daily.On(call.Today);
        int stones = call.Stones();
        int affordable = 0;
        // Prices can differ from refill to refill, so the total is tried for one more each time.
        // With prices of 10, 20 and 30, none made today and 35 stones, the totals 10 and 30 fit
        // but 60 doesn't, which gives 2 if there is room.
        while (affordable < Room(call, EffectOfStones(call)) && StonesFor(made, affordable + 1) <= stones)
            affordable++;
        HomeStaminaMaterial way = Way(call, ByStones, ItemTable.Stone, stones, StonesFor(made, 1), EffectOfStones(call), affordable);
        way.recovery_count = made;
        return way;
    }

    static HomeStaminaMaterial Way(Call call, int type, int id, int have, int cost, int effect, int affordable)
    {
        Description item = call.Describe(Reward.Item(id));
        return new HomeStaminaMaterial
        {
            stamina_recovery_type = type,
            item_id = id,
            item_name = item.Name,
            rarity = item.Rarity,
            illust_id = item.Illust,
            detail = item.Text,
            have_count = have,
            cost_count = cost,
            eff_value = effect,
            select_limit = Math.Min(affordable, Room(call, effect)),
            remain_recovery_count = -1,
        };
    }

    /// <summary>How many more refills are allowed; the last one may exceed the limit.</summary>
    static int Room(Call call, int effect) => (Math.Max(0, Most - call.Stamina()) + effect - 1) / effect;

    /// <summary>
    /// A table value of 0 or less means a full refill: with a maximum of 120, such an item restores
    /// 120. The id must be in the table, or the indexer throws, so Refill tests ContainsKey first.
    /// </summary>
    static int EffectOf(Call call, int id) => refills.Items[id] is > 0 and var points ? points : EffectOfStones(call);

    static int EffectOfStones(Call call) => call.Player.Get<ProfileBook>().MaxStamina;

    /// <summary>The total cost of some refills, after those already made today.</summary>
    static int StonesFor(int made, int count) =>
        Enumerable.Range(made, count).Sum(number => refills.Stones[Math.Min(number, refills.Stones.Length - 1)]);

    static void Refill(Call call, HomeStaminaRecoveryRequestEntity request)
    {
        int count = request.recovery_count;
        int effect = request.stamina_recovery_type switch
        {
            ByItem when refills.Items.ContainsKey(request.item_id) => EffectOf(call, request.item_id),
            ByStones => EffectOfStones(call),
            _ => throw Refusal.Notice("そのアイテムではスタミナを回復できません。"),
        };
        // Room rounds up: at 850 stamina and an effect of 120 it is (149 + 119) / 120 = 2, which
        // may end at 1090. From 999 on it is 0, so no count passes.
        if (count < 1 || count > Room(call, effect))
            throw Refusal.Notice("これ以上スタミナを回復できません。");
        if (request.stamina_recovery_type == ByItem)
            call.Pay(Reward.Item(request.item_id, count));
        else
            PayStones(call, count);
        call.Grant(Reward.Stamina(effect * count));
        call.Did(DeedKind.StaminaRefilled, amount: count);
    }

    static void PayStones(Call call, int count)
    {
        DailyCount made = call.Player.Get<StaminaRefillBook>().Daily;
        // The price is worked out before Add raises today's count, or the refills would be charged
        // at later prices. With 1 made today and 2 wanted, the second and third prices are paid.
        call.Pay(Reward.Stones(StonesFor(made.On(call.Today), count)));
        made.Add(call.Today, count);
    }
}
