namespace VEM.Equipment;

/// <summary>The next resonance of a piece, its cost, and the materials that the player has chosen for it.</summary>
public sealed class EquipResonanceDataModel
{
    readonly EquipDataModel piece;

    public EquipResonanceDataModel(EquipDataModel piece, IEnumerable<EquipDataModel> owned, EquipResonanceDataResultEntity data)
    {
        this.piece = piece;
        Next = data.equip_resonance_list?.FirstOrDefault();
        EquipResonanceCostMtrlEntity cost = Next?.cost_mtrl_list ?? new();
        NeedEquipCount = cost.equip_count;
        MaterialEntity? costItem = Array.Find(data.mtrl_list, item => item.item_id == cost.resonance_release_item_id);
        CostItem = MaterialModel.Of(costItem ?? new() { item_id = cost.resonance_release_item_id }, cost.resonance_release_item_count);
        Candidates = new(piece, owned, [.. data.mtrl_list.Where(item => item != costItem).Select(item => MaterialModel.Of(item))]);
    }

    /// <summary>The next resonance; null after the last one.</summary>
    public EquipResonanceEntity? Next { get; }
    public int NeedEquipCount { get; }

    /// <summary>The item that is needed besides the copies. Its use count is the amount.</summary>
    public MaterialModel CostItem { get; }
    public EquipCandidates Candidates { get; }

    /// <summary>The reason why the resonance isn't possible yet; null if it is.</summary>
    public string? Lack =>
        !CostItem.IsHeld ? "アイテムが足りません"
        : Candidates.ChosenRows.Count >= NeedEquipCount ? null
        : Candidates.Rows.Rows.Count(row => !row.EquipData.IsLock) >= NeedEquipCount ? "素材にする装備を選んでください"
        : "装備が足りません";

    /// <summary>Everything that will be used up. An item is repeated as often as it is needed.</summary>
    public EquipDataModel[] Materials =>
        [.. Enumerable.Repeat(EquipCandidates.AsEntry(CostItem), CostItem.GetUseCount()), .. Candidates.Chosen];

    public void Apply(RewriteEquipResonanceEntity now)
    {
        (piece.ResonanceCount, piece.MaxEquipLevel) = (now.resonance_count, now.max_lv);
        (piece.CurrentExp, piece.MaxExp) = (now.current_exp, now.max_exp);
        piece.EquipSkillData = EquipSkillData.From(now.skill_data);
        piece.EquipEnchantFrameSkillPairModels = new EnchantRanges(now.lottery_enchant_skill_list).Pair(now.enchant_frame_list);
    }
}
