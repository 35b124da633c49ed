/*
 * Raises the level of equipment with ores and its level cap with limit breaks. The data calls list
 * the remaining steps with their costs and effects. Strengthen turns ores and coins into
 * experience, which Gain converts into levels up to the current maximum. BreakLimit uses up copies
 * of the piece or their replacement item, one for each step, and charges coins from the same list
 * that the data call shows. A piece at its maximum level can't be strengthened until that maximum
 * rises.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The growth of all equipment: levels and limit breaks.</summary>
sealed class TemperingEndpoints : IEndpoints
{
    static SmithyPrices Prices => SmithyPrices.Values;

    public void Add(EndpointTable table)
    {
        table.On<EquipStrengthenDataRequest, EquipStrengthenDataResultEntity>(ApiName.EquipStrengData, Levels);
        table.On<EquipStrengthenExecRequest, EquipStrengthenExecResultEntity>(ApiName.EquipStrengExec, Strengthen);
        table.On<EquipBreakLimitDataRequest, EquipBreakLimitDataResultEntity>(ApiName.EquipLimitBreakData, LimitBreaks);
        table.On<EquipBreakLimitExecRequest, EquipBreakLimitExecResultEntity>(ApiName.EquipLimitBreakExec, BreakLimit);
    }

    /// <summary>
    /// Lists the levels above the current one: at level 8 of 10 these are 9 and 10, and at the
    /// maximum there are none.
    /// </summary>
    static EquipStrengthenDataResultEntity Levels(Call call, EquipStrengthenDataRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        return new()
        {
            lv_list = [.. Enumerable.Range(piece.Level + 1, piece.MaxLevel - piece.Level).Select(level => Level(piece.Kind, level))],
            mtrl_list = [.. Prices.Ores.Select(ore => call.Material(ore.Item, ore.Exp))],
            cost_currency_per_exp = Prices.CoinsPerExp,
        };
    }

    /// <summary>
    /// Parameter gains are the difference from the level below. The two lists are paired by
    /// position, so ParametersAt has to return the same order for both levels.
    /// </summary>
    static EquipLevelListEntity Level(Equipment kind, int level) =>
        new()
        {
            lv = level,
            start_total_exp = kind.Grade.Exp.Start(level),
            next_lv_exp = kind.Grade.Exp.Width(level),
            diff_parameter_list = [.. kind.ParametersAt(level).Zip(kind.ParametersAt(level - 1), Rise)],
        };

    static EquipDiffParameterListEntity Rise(EquipParameterListEntity now, EquipParameterListEntity before) =>
        new() { parameter_type = now.parameter_type, diff_parameter_value = now.parameter_value - before.parameter_value };

    static EquipStrengthenExecResultEntity Strengthen(Call call, EquipStrengthenExecRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        if (piece.Level >= piece.MaxLevel)
            throw Refusal.Notice("これ以上強化できません。");
        Reward[] ores = SmithyMaterials.Read(request.mtrl_list);
        // Summed as long because a large count times the experience of an ore can exceed an int.
        // ExpOf refuses any item that isn't an ore.
        long offered = ores.Sum(ore => (long)ore.Count * ExpOf(ore.Id));
        // Read accepts an empty list, so this is where a request without materials is refused.
        if (offered == 0)
            throw SmithyMaterials.Wrong();
        // Experience above the maximum level is also paid for, but not more than reaching that level from level 1 takes.
        int exp = (int)Math.Min(offered, piece.Kind.Grade.Exp.Start(piece.MaxLevel));
        // The ores are taken in full, but coins only for the capped experience. If 1500 is offered
        // and the cap is 1000, all ores go and 1000 times CoinsPerExp is charged.
        call.Pay([.. ores, Reward.Coins(exp * Prices.CoinsPerExp)]);
        call.Did(DeedKind.EquipmentStrengthened, piece.Id);
        // Experience that doesn't complete a level is recorded only as a strengthening, not as
        // gained levels.
        if (Gain(piece, exp) is > 0 and var levels)
            call.Did(DeedKind.EquipmentLevelGained, piece.Id, levels);
        return new() { rewrite_equip_data = Strengthened(call.Describe(piece)) };
    }

    static int ExpOf(int item) => Array.Find(Prices.Ores, ore => ore.Item == item)?.Exp ?? throw SmithyMaterials.Wrong();

    /// <returns>The number of gained levels.</returns>
    static int Gain(OwnedEquipment piece, int exp)
    {
        (ExpCurve curve, int before) = (piece.Kind.Grade.Exp, piece.Level);
        // Exp holds the progress within the current level, not the total since level 1.
        piece.Exp += exp;
        // Each pass subtracts the width of the level being left and then moves up. With widths of
        // 100 and 150 for levels 1 and 2, an Exp of 340 at level 1 becomes 240 at level 2 and 90
        // at level 3.
        while (piece.Level < piece.MaxLevel && piece.Exp >= curve.Width(piece.Level))
            piece.Exp -= curve.Width(piece.Level++);
        // A piece at its maximum keeps no surplus, so after a limit break it continues from 0.
        if (piece.Level == piece.MaxLevel)
            piece.Exp = 0;
        return piece.Level - before;
    }

    static RewriteEquipDataEntity Strengthened(EquipListEntity piece) =>
        new()
        {
            lv = piece.lv,
            current_exp = piece.current_exp,
            max_exp = piece.max_exp,
            is_equip_awake = piece.is_equip_awake,
            equip_awake_flag = piece.equip_awake_flag,
            can_equip_awake = piece.can_equip_awake,
            parameter_list = piece.parameter_list,
            sell_data = { get_currency = piece.sell_data.get_currency, get_coin = piece.sell_data.get_coin },
        };

    static EquipBreakLimitDataResultEntity LimitBreaks(Call call, EquipBreakLimitDataRequest request) =>
        new() { limit_break_list = StepsLeft(call.Piece(request.u_equip_id)), mtrl_list = [call.Material(Prices.StandIn)] };

    /// <summary>
    /// The remaining limit breaks, used for both display and payment. The n-th costs n times the
    /// base price for the rarity: with a base of 1000, the second costs 2000 and the third 3000.
    /// The list is empty when no breaks are left.
    /// </summary>
    static LimitBreakListEntity[] StepsLeft(OwnedEquipment piece) =>
        [
            .. Enumerable
                .Range(piece.LimitBreaks + 1, piece.Kind.Grade.MaxLimitBreaks - piece.LimitBreaks)
                .Select(count => new LimitBreakListEntity
                {
                    limit_break_count = count,
                    max_lv = piece.Kind.Grade.Caps[count],
                    cost_mtrl_count = 1,
                    cost_currency = Prices.LimitBreakCoins[piece.Kind.Rarity] * count,
                    skill_data = piece.Kind.AbilityAt(count),
                }),
        ];

    static EquipBreakLimitExecResultEntity BreakLimit(Call call, EquipBreakLimitExecRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        LimitBreakListEntity[] left = StepsLeft(piece);
        // The number of offered copies decides how many limit breaks are made, as each step costs
        // one.
        int steps = call.TakeCopies(piece, request.mtrl_data.u_equip_id_list, SmithyMaterials.Read(request.mtrl_data.item_list));
        if (steps < 1 || steps > left.Length)
            throw Refusal.Notice("その回数では、上限解放できません。");
        // Adds up the next steps only. After one limit break, two more at a base of 1000 cost 2000
        // + 3000 = 5000.
        call.Pay(Reward.Coins(left.Take(steps).Sum(step => step.cost_currency)));
        piece.LimitBreaks += steps;
        call.Did(DeedKind.EquipmentLimitBroken, piece.Id, steps);
        // Taken after the increase, so that the new level cap and skill reach the client.
        EquipListEntity now = piece.AsEntity();
        var changed = new RewardEquipBreakLimitData
        {
            limit_break_count = now.limit_break_count,
            max_lv = now.max_lv,
            current_exp = now.current_exp,
            max_exp = now.max_exp,
            skill_data = now.skill_data,
            sell_data = now.sell_data,
            equip_awake_flag = now.equip_awake_flag,
        };
        return new() { rewrite_equip_data = changed };
    }
}
