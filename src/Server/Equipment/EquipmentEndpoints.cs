/*
 * Answers the requests for listing, locking, selling and looking up equipment and for buying
 * slots. The handlers for the player's own pieces work directly on the EquipmentBook of the
 * calling player, while Detail only reads the tables of kinds. Expand and Sell check the whole
 * request first and throw a Refusal before they change anything. Then they move coins and items
 * through Pay and Grant and report the deed with Did, so that other features can react.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The list of equipment, its protection, more slots, the sale, and what a kind can become.</summary>
sealed class EquipmentEndpoints : IEndpoints
{
    /// <summary>The value for "nobody" and "never" in the details. In the list it is 0.</summary>
    const int None = -1;

    static EquipmentGrowth.Space Slots => EquipmentGrowth.Values.Slots;

    public void Add(EndpointTable table)
    {
        table.On<EquipListResultEntity>(ApiName.EquipList, List);
        table.On<EquipProtectionRequest, EquipProtectionResultEntity>(ApiName.EquipProtection, SwitchLock);
        table.On<EquipPossessionExpansionRequest, EquipPossessionExpansionResultEntity>(ApiName.EquipPossessionExpand, Expand);
        table.On<EquipSellRequest, EquipSellResultEntity>(ApiName.EquipSell, Sell);
        table.On<EquipDetailRequest, EquipDetailEntity>(ApiName.EquipDetail, Detail);
    }

    static EquipListResultEntity List(Call call)
    {
        var equipment = call.Player.Get<EquipmentBook>();
        // The spreads evaluate all pieces here, so notice_flg is read before the loop below clears
        // IsNew. A lazy sequence would show no piece as new.
        var list = new EquipListResultEntity
        {
            max_equip_count = equipment.Capacity,
            equip_count_limit = Slots.Most,
            expanded_equip_count = Slots.Step,
            expanded_cost_currency = Slots.Price,
            expanded_count_limit = StepsLeft(equipment),
            sell_select_limit = EquipmentGrowth.Values.MostInASale,
            shop_id = EquipmentGrowth.Values.SaleShop,
            equip_part_list =
            [
                .. Enum.GetValues<EquipmentPart>().Select(part => Describe(part, [.. equipment.Of(part).Select(call.Describe)])),
            ],
        };
        // There is no request for removing the mark of new pieces, so they are marked in only one list.
        foreach (OwnedEquipment piece in equipment.Pieces)
            piece.IsNew = false;
        return list;
    }

    static EquipPartListEntity Describe(EquipmentPart part, EquipListEntity[] pieces) =>
        new()
        {
            equip_part = (int)part,
            equip_count = pieces.Length,
            equip_list = pieces,
        };

    /// <summary>
    /// Only whole steps count. With a limit of 500, a capacity of 450 and steps of 20, 50 / 20
    /// gives 2, and the last 10 slots can't be bought. A capacity above the limit gives 0 instead
    /// of a negative number.
    /// </summary>
    static int StepsLeft(EquipmentBook equipment) => Math.Max(0, Slots.Most - equipment.Capacity) / Slots.Step;

    /// <summary>
    /// This toggles: the request doesn't say which state it wants, so sending it twice restores the
    /// old one. The answer tells the new state.
    /// </summary>
    static EquipProtectionResultEntity SwitchLock(Call call, EquipProtectionRequest request)
    {
        OwnedEquipment piece = call.Player.Get<EquipmentBook>().Get(request.u_equip_id);
        piece.IsLocked = !piece.IsLocked;
        return new() { lock_flg = piece.IsLocked.AsFlag() };
    }

    static EquipPossessionExpansionResultEntity Expand(Call call, EquipPossessionExpansionRequest request)
    {
        var equipment = call.Player.Get<EquipmentBook>();
        int steps = request.expanded_count;
        // The lower bound also keeps a negative count from reducing Expansions and turning the
        // price around.
        if (steps < 1 || steps > StepsLeft(equipment))
            throw Refusal.Notice("所持枠をその数だけ拡張することはできません。");
        // Paying comes before the slots are added, so that a payment that throws leaves the
        // capacity as it was.
        call.Pay(Reward.Coins(Slots.Price).Times(steps));
        equipment.Expansions += steps;
        // The amount is in slots, not in steps: 3 steps of 5 slots count as 15.
        call.Did(DeedKind.EquipmentSlotsBought, amount: steps * Slots.Step);
        return new() { max_equip_count = equipment.Capacity };
    }

    static EquipSellResultEntity Sell(Call call, EquipSellRequest request)
    {
        var equipment = call.Player.Get<EquipmentBook>();
        // Get throws for a serial that the player doesn't own, so one wrong number refuses the
        // whole sale.
        OwnedEquipment[] pieces = [.. request.u_equip_id_list.Select(equipment.Get)];
        int most = EquipmentGrowth.Values.MostInASale;
        // A serial that is sent twice would yield the same piece twice, and the sums below would
        // pay for it twice.
        if (pieces.Length < 1 || pieces.Length > most || pieces.DistinctBy(piece => piece.Serial).Count() < pieces.Length)
            throw Refusal.Notice($"売却する装備を1個から{most}個まで選んでください。");
        if (pieces.Any(piece => piece.IsLocked))
            throw Refusal.Notice("ロック中の装備は売却できません。");
        // The loop runs over the array, so pieces can be removed from the book's list meanwhile.
        // Records compare by value, but the serial keeps two otherwise equal pieces apart.
        foreach (OwnedEquipment piece in pieces)
        {
            // The wearer is stored in the piece, so removing it also empties her slot.
            equipment.Pieces.Remove(piece);
            call.Did(DeedKind.EquipmentSold, piece.Id);
        }
        (int coins, int medals) = (pieces.Sum(piece => piece.SaleCoins), pieces.Sum(piece => piece.SaleMedals));
        // Grades without medals have 0 there, so the second reward can have a count of 0.
        call.Grant(Reward.Coins(coins), Reward.Item(EquipmentGrowth.Values.SaleMedal, medals));
        return new() { get_currency = coins, get_coin = medals };
    }

    static EquipDetailEntity Detail(Call call, EquipDetailRequest request)
    {
        Equipment kind = EquipmentTable.Find(request.equip_id) ?? throw new Refusal("その装備はありません。");
        // This is null if the kind has no owner in the table; the exclusive_unit fields then get
        // their fallbacks.
        Character? owner = CharacterTable.Find(kind.Owner);
        return new()
        {
            equip_id = kind.Id,
            equip_name = kind.Name,
            equip_part = (int)kind.Part,
            equip_type = (int)kind.WeaponKind,
            illust_id = kind.Illust,
            rarity = kind.Rarity,
            exclusive_unit_id = owner?.Id ?? None,
            exclusive_unit_name = owner?.Name ?? "",
            exclusive_unit_illust_id = owner?.Id ?? 0,
            exclusive_unit_init_rarity = owner?.Rarity ?? 0,
            max_limit_break_count = kind.Grade.MaxLimitBreaks,
            max_resonance_count = kind.CanResonate ? kind.MaxResonance : None,
            phase_status_list = kind.Phases(),
        };
    }
}
