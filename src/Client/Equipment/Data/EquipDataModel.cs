using VEM.Rules.Stats;

namespace VEM.Equipment;

/// <summary>
/// A piece of equipment: an owned one, a reward, a page of the detail popup or an entry of the picture book. Values that its source doesn't
/// contain stay empty.
/// </summary>
public sealed partial class EquipDataModel
{
    /// <summary>The id of the player's own piece. A piece that was gained later has a higher id. 0 if the piece isn't owned.</summary>
    public int U_Id { get; set; }

    /// <summary>The id of the kind of equipment. All pieces of a kind share it.</summary>
    public int Id { get; set; }
    public string EquipName { get; set; } = "";
    public EquipPartType EquipPart { get; set; }
    public EquipType EquipType { get; set; }

    /// <summary>The id of the only character who can wear the piece; below 1 if everybody can.</summary>
    public int ExclusiveUnitId { get; set; }
    public string ExclusiveUnitName { get; set; } = "";
    public int ExclusiveUnitIllustId { get; set; }
    public int ExclusiveUnitInitRarity { get; set; }
    public string EquipIllustId { get; set; } = "";
    public int EquipRarity { get; set; }
    public int LimitBreakCount { get; set; }
    public int MaxLimitBreakCount { get; set; }
    public bool CanEquipAwake { get; set; }

    /// <summary>Whether the icon shows that the piece can be awakened now.</summary>
    public bool NoticeCanEquipAwake { get; set; }
    public bool IsEquipAwake { get; set; }
    public int ResonanceCount { get; set; }
    public int MaxResonanceCount { get; set; }
    public int EquipLevel { get; set; }
    public int MaxEquipLevel { get; set; }
    public int TotalExp { get; set; }

    /// <summary>The experience that was gained within this level, out of <see cref="MaxExp"/>.</summary>
    public int CurrentExp { get; set; }
    public int MaxExp { get; set; }

    /// <summary>Whether the piece is locked. It can then neither be sold nor be used as material.</summary>
    public bool IsLock { get; set; }
    public EquippedUnit EquippedUnit { get; set; } = EquippedUnit.Nobody;
    public IReadOnlyList<EquipParameter> EquipParameters { get; set; } = [];
    public EquipSkillData EquipSkillData { get; set; } = EquipSkillData.None;
    public IReadOnlyList<EquipEnchantFrameSkillPairModel> EquipEnchantFrameSkillPairModels { get; set; } = [];
    public EquipSellData EquipSellData { get; set; }
    public IReadOnlyList<EquipPhaseStatusData> PhaseStatusDatas { get; set; } = [];

    /// <summary>Whether the piece is marked as new.</summary>
    public bool NoticeFlg { get; set; }

    /// <summary>Whether the player has ever had such a piece. Only the picture book sets this.</summary>
    public bool IsGetFlg { get; set; }

    /// <summary>Whether the wearer gets a bonus for this type of weapon.</summary>
    public bool IsSpFlg { get; set; }

    public bool IsWorn => EquippedUnit.CharacterName.Length > 0;

    /// <summary>
    /// Whether the player has used materials to strengthen the piece. These materials are lost if the piece is sold or used up.
    /// </summary>
    public bool IsStrengthened => EquipLevel > 1 || LimitBreakCount > 0;

    /// <summary>The bonus on the attack if <see cref="IsSpFlg"/> is set.</summary>
    public int SpAttackBonus => IsSpFlg ? Bonus.OfFavoredWeapon(GetParameter(EquipParameterType.ATK)) : 0;

    IEnumerable<EquipEnchantSkillModel> OpenEnchants =>
        EquipEnchantFrameSkillPairModels.Where(pair => pair.FrameModel.IsEnchantRelease).Select(pair => pair.FrameModel.EnchantSkillModel);

    /// <param name="bonusTypes">The <see cref="Equipment.EquipType"/>s for which the wearer gets a bonus.</param>
    public EquipDataModel SetSpFlg(IEnumerable<int> bonusTypes)
    {
        IsSpFlg = bonusTypes.Contains((int)EquipType);
        return this;
    }

    public bool CanBeWornBy(int unitId) => ExclusiveUnitId < 1 || ExclusiveUnitId == unitId;

    /// <summary>Returns the piece's own value, without the wearer's bonus; 0 if the piece doesn't have this parameter.</summary>
    public int GetParameter(EquipParameterType type) =>
        EquipParameters.FirstOrDefault(parameter => parameter.ParameterType == type).ParameterValue;

    /// <summary>Returns a value with the wearer's bonus.</summary>
    public int ValueOf(EquipParameterType type) => GetParameter(type) + (type == EquipParameterType.ATK ? SpAttackBonus : 0);

    /// <summary>Returns what the open enchantment slots add to one of the wearer's base values.</summary>
    public float GetEnchantEffectParameter(int baseParam, EquipEnchantEffectType type) =>
        Bonus.OfEnchants(
            (StatusEnchant)type,
            OpenEnchants.Where(enchant => enchant.EffectType == type).Select(enchant => enchant.EffectValue),
            baseParam
        );

    public int GetEnchantPower() => OpenEnchants.Sum(enchant => enchant.Power);

    /// <summary>
    /// Returns a copy of the piece in its present state. Its lists and records never change, so both models can share them.
    /// </summary>
    public EquipDataModel Copy() => (EquipDataModel)MemberwiseClone();
}
