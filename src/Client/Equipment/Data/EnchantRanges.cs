namespace VEM.Equipment;

/// <summary>What each frame of a piece can hold. It makes the pairs that all views show of the server's frames.</summary>
public sealed class EnchantRanges
{
    readonly ILookup<int, EquipEnchantSkillEffectModel> byFrame;

    /// <summary>From an answer of the smithy, which lists all that a draw can bring.</summary>
    public EnchantRanges(EnchantFrameSkillEffectEntity[] ranges)
        : this(ranges.SelectMany(range => range.skill_enchant_list.Select(effect => (range.frame_no, effect)))) { }

    /// <summary>From a piece's own record, which names only what each frame holds now.</summary>
    public EnchantRanges(EquipEnchantFrameSkillEffectEntity[] ranges)
        : this(ranges.Select(range => (range.frame_no, range.skill_enchant_list))) { }

    EnchantRanges(IEnumerable<(int FrameNo, EquipEnchantSkillEffectEntity Effect)> effects) =>
        byFrame = effects
            .Where(each => each.Effect is not null)
            .ToLookup(each => each.FrameNo, each => EquipEnchantSkillEffectModel.From(each.Effect));

    public IEnumerable<EquipEnchantSkillEffectModel> Of(int frameNo) => byFrame[frameNo];

    public EquipEnchantFrameSkillPairModel[] Pair(IEnumerable<EquipEnchantFrameEntity> frames) =>
        [.. frames.Select(EquipEnchantFrameModel.From).Select(Pair)];

    EquipEnchantFrameSkillPairModel Pair(EquipEnchantFrameModel frame) =>
        new(frame, Of(frame.FrameNo).FirstOrDefault(effect => effect.SkillId == frame.EnchantSkillModel.SkillId));
}
