namespace VEM.Equipment;

/// <summary>The ores that the player has chosen to raise a piece's level: what they bring, and what they cost.</summary>
public sealed class EquipLvStrenDataModel(EquipDataModel piece, EquipStrengthenDataResultEntity data)
{
    public ExpPreview Exp { get; } =
        new(
            new ExpStanding(piece.EquipLevel, piece.MaxEquipLevel, piece.TotalExp, piece.CurrentExp, piece.MaxExp),
            [.. data.lv_list.Select(level => new ExpLevel(level.lv, level.start_total_exp, level.next_lv_exp))],
            [.. data.mtrl_list.Select(ore => MaterialModel.Of(ore))]
        );

    /// <summary>
    /// The price in coins. Experience beyond the level limit is charged too, but never more than the total from level 1 to the limit.
    /// </summary>
    public int UseCostCoinCount => data.cost_currency_per_exp * Math.Min(Exp.PlusExp, Exp.CapTotalExp);

    /// <summary>Returns by how much the chosen ores would raise a parameter.</summary>
    public int GetTempParam(EquipParameterType type) =>
        data
            .lv_list.Take(Exp.Reached.Length)
            .SelectMany(level => level.diff_parameter_list ?? [])
            .Where(rise => rise.parameter_type == (int)type)
            .Sum(rise => rise.diff_parameter_value);

    public void Apply(RewriteEquipDataEntity now)
    {
        int levelStart = data.lv_list.LastOrDefault(level => level.lv == now.lv)?.start_total_exp ?? piece.TotalExp - piece.CurrentExp;
        (piece.EquipLevel, piece.TotalExp) = (now.lv, levelStart + now.current_exp);
        (piece.CurrentExp, piece.MaxExp) = (now.current_exp, now.max_exp);
        (piece.CanEquipAwake, piece.NoticeCanEquipAwake) = (now.equip_awake_flag.IsSet(), now.can_equip_awake > 0);
        piece.EquipParameters = EquipParameter.From(now.parameter_list);
    }
}
