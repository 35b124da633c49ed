namespace VEM.Equipment;

/// <summary>
/// The enchantments that each enchantment slot of a piece of equipment can contain, with the ranges of their values. <c>Pair</c> adds these
/// ranges to the slots that the server sends.
/// </summary>
public sealed class EnchantRanges
{
    readonly ILookup<int, EquipEnchantSkillEffectModel> byFrame;

    /// <summary>Reads the server's answer for the smithy, which lists all enchantments that can be drawn.</summary>
    public EnchantRanges(EnchantFrameSkillEffectEntity[] ranges)
        : this(ranges.SelectMany(range => range.skill_enchant_list.Select(effect => (range.frame_no, effect)))) { }

    /// <summary>Reads the record of a piece of equipment, which lists only the enchantments that it has now.</summary>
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
