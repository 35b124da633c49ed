namespace VEM.Equipment;

/// <summary>The next resonance of a piece, what it takes, and the materials chosen for it.</summary>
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

    /// <summary>Null after the last.</summary>
    public EquipResonanceEntity? Next { get; }
    public int NeedEquipCount { get; }

    /// <summary>Its use count is what is needed.</summary>
    public MaterialModel CostItem { get; }
    public EquipCandidates Candidates { get; }

    /// <summary>Why the piece cannot resonate yet; null when it can.</summary>
    public string? Lack =>
        !CostItem.IsHeld ? "アイテムが足りません"
        : Candidates.ChosenRows.Count >= NeedEquipCount ? null
        : Candidates.Rows.Rows.Count(row => !row.EquipData.IsLock) >= NeedEquipCount ? "素材にする装備を選んでください"
        : "装備が足りません";

    /// <summary>All that will be used up, unit by unit.</summary>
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
