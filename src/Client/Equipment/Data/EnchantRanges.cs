namespace VEM.Equipment;

/// <summary>
/// The enchantments that each frame of a piece can contain, with the ranges of their values. Views get the server's frames paired with
/// these.
/// </summary>
public sealed class EnchantRanges
{
    readonly ILookup<int, EquipEnchantSkillEffectModel> byFrame;

    /// <summary>Reads an answer of the smithy, which lists everything that a draw can bring.</summary>
    public EnchantRanges(EnchantFrameSkillEffectEntity[] ranges)
        : this(ranges.SelectMany(range => range.skill_enchant_list.Select(effect => (range.frame_no, effect)))) { }

    /// <summary>Reads the record of a piece, which lists only what each frame contains now.</summary>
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
