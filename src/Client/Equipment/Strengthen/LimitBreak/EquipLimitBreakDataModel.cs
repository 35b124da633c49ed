namespace VEM.Equipment;

/// <summary>
/// The limit breaks that a piece has left, and the materials that the player has chosen for them. Each material is used for one limit
/// break.
/// </summary>
public sealed class EquipLimitBreakDataModel(EquipDataModel piece, IEnumerable<EquipDataModel> owned, EquipBreakLimitDataResultEntity data)
{
    public int StepsLeft => data.limit_break_list.Length;

    /// <summary>The possible materials. There are none if the piece has no limit breaks left.</summary>
    public EquipCandidates Candidates { get; } =
        data.limit_break_list.Length > 0
            ? new(piece, owned, [.. data.mtrl_list.Select(item => MaterialModel.Of(item))])
            : new(piece, [], []);

    /// <summary>The last limit break for which the player has chosen a material; null for none.</summary>
    public LimitBreakListEntity? Reached => ChosenSteps.LastOrDefault();
    public int UseCurrency => ChosenSteps.Sum(step => step.cost_currency);

    IEnumerable<LimitBreakListEntity> ChosenSteps => data.limit_break_list.Take(Candidates.ChosenRows.Count);

    public void Apply(RewardEquipBreakLimitData now)
    {
        piece.LimitBreakCount = now.limit_break_count;
        piece.MaxEquipLevel = now.max_lv;
        piece.MaxExp = now.max_exp;
        piece.EquipSellData = new(now.sell_data.get_currency, now.sell_data.get_coin);
        piece.EquipSkillData = EquipSkillData.From(now.skill_data);
    }
}
