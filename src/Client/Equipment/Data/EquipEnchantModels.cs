namespace VEM.Equipment;

/// <summary>An enchantment that a piece of equipment has.</summary>
/// <param name="EffectRarity">The tier; 1 is the best.</param>
/// <param name="Power">What the enchantment adds to the wearer's power.</param>
public sealed record EquipEnchantSkillModel(
    int SkillId,
    int EffectRarity,
    float EffectValue,
    string Detail,
    int Power,
    EquipEnchantEffectType EffectType
)
{
    public static EquipEnchantSkillModel From(EquipEnchantSkillEntity entity) =>
        new(
            entity.skill_id,
            entity.effect_rarity,
            entity.effect_value,
            entity.detail,
            entity.power,
            (EquipEnchantEffectType)entity.effect_type
        );
}

/// <summary>An enchantment slot of an awakened piece of equipment. Each slot contains one enchantment.</summary>
/// <param name="FrameNo">The number of the slot, starting with 1.</param>
/// <param name="ReleaseResonanceCount">The number of resonances that the piece needs to open the slot.</param>
/// <param name="IsEnchantRelease">Whether the slot is open. The enchantment in a closed slot has no effect.</param>
public sealed record EquipEnchantFrameModel(
    int FrameNo,
    bool IsRare,
    int ReleaseResonanceCount,
    bool IsEnchantRelease,
    EquipEnchantSkillModel EnchantSkillModel
)
{
    public static EquipEnchantFrameModel From(EquipEnchantFrameEntity entity) =>
        new(
            entity.frame_no,
            IsRare: entity.is_rare.IsSet(),
            entity.release_resonance_count,
            IsEnchantRelease: entity.is_enchant_release.IsSet(),
            EquipEnchantSkillModel.From(entity.enchant_data ?? new())
        );
}

/// <summary>A kind of enchantment, and the range from which its value is drawn.</summary>
/// <param name="SkillEffectUnit">The unit that follows a value, such as "%".</param>
public sealed record EquipEnchantSkillEffectModel(
    int SkillId,
    int IconId,
    string SkillName,
    string SkillEffectUnit,
    float MaxValue,
    float MinValue,
    float GaugeMinValue,
    int RoleId = 0,
    bool IsGray = false
)
{
    public static EquipEnchantSkillEffectModel From(EquipEnchantSkillEffectEntity entity) =>
        new(
            entity.skill_id,
            entity.icon_id,
            entity.skill_name,
            entity.skill_effect_unit,
            entity.max_value,
            entity.min_value,
            entity.gauge_min_value,
            entity.skill_type_icon_id,
            IsGray: entity.is_gray_down.IsSet()
        );
}

/// <param name="SkillEffectModel">
/// The range of the slot's value. If the server has sent none, this is null: the enchantment works, but can't be shown.
/// </param>
public sealed record EquipEnchantFrameSkillPairModel(EquipEnchantFrameModel FrameModel, EquipEnchantSkillEffectModel? SkillEffectModel);
