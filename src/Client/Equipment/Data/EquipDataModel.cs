using VEM.Rules.Figures;

namespace VEM.Equipment;

/// <summary>
/// A piece of equipment as the client holds it: an owned one, a reward, a page of the detail popup or an entry of the picture
/// book. What its source does not tell stays empty.
/// </summary>
public sealed partial class EquipDataModel
{
    /// <summary>The player's own piece, rising in the order gained; 0 for one that is not owned.</summary>
    public int U_Id { get; set; }

    /// <summary>The kind of piece.</summary>
    public int Id { get; set; }
    public string EquipName { get; set; } = "";
    public EquipPartType EquipPart { get; set; }
    public EquipType EquipType { get; set; }

    /// <summary>The only character who can wear it; below 1 when everybody can.</summary>
    public int ExclusiveUnitId { get; set; }
    public string ExclusiveUnitName { get; set; } = "";
    public int ExclusiveUnitIllustId { get; set; }
    public int ExclusiveUnitInitRarity { get; set; }
    public string EquipIllustId { get; set; } = "";
    public int EquipRarity { get; set; }
    public int LimitBreakCount { get; set; }
    public int MaxLimitBreakCount { get; set; }
    public bool CanEquipAwake { get; set; }

    /// <summary>Whether its icon says that it can be awakened now.</summary>
    public bool NoticeCanEquipAwake { get; set; }
    public bool IsEquipAwake { get; set; }
    public int ResonanceCount { get; set; }
    public int MaxResonanceCount { get; set; }
    public int EquipLevel { get; set; }
    public int MaxEquipLevel { get; set; }
    public int TotalExp { get; set; }

    /// <summary>The experience within the level, of <see cref="MaxExp"/>.</summary>
    public int CurrentExp { get; set; }
    public int MaxExp { get; set; }

    /// <summary>A locked piece cannot be sold.</summary>
    public bool IsLock { get; set; }
    public EquippedUnit EquippedUnit { get; set; } = EquippedUnit.Nobody;
    public IReadOnlyList<EquipParameter> EquipParameters { get; set; } = [];
    public EquipSkillData EquipSkillData { get; set; } = EquipSkillData.None;
    public IReadOnlyList<EquipEnchantFrameSkillPairModel> EquipEnchantFrameSkillPairModels { get; set; } = [];
    public EquipSellData EquipSellData { get; set; }
    public IReadOnlyList<EquipPhaseStatusData> PhaseStatusDatas { get; set; } = [];

    /// <summary>Whether it is marked as new.</summary>
    public bool NoticeFlg { get; set; }

    /// <summary>Whether the picture book says that the player has ever had one.</summary>
    public bool IsGetFlg { get; set; }

    /// <summary>Whether its wearer masters its kind of weapon.</summary>
    public bool IsSpFlg { get; set; }

    public bool IsWorn => EquippedUnit.CharacterName.Length > 0;

    /// <summary>Whether ores, coins or copies would be lost with it.</summary>
    public bool IsStrengthened => EquipLevel > 1 || LimitBreakCount > 0;

    /// <summary>What <see cref="IsSpFlg"/> adds to the attack.</summary>
    public int SpAttackBonus => IsSpFlg ? Bonus.OfFavoredWeapon(GetParameter(EquipParameterType.ATK)) : 0;

    IEnumerable<EquipEnchantSkillModel> OpenEnchants =>
        EquipEnchantFrameSkillPairModels.Where(pair => pair.FrameModel.IsEnchantRelease).Select(pair => pair.FrameModel.EnchantSkillModel);

    /// <param name="bonusTypes">The <see cref="Equipment.EquipType"/>s that the wearer masters.</param>
    public EquipDataModel SetSpFlg(IEnumerable<int> bonusTypes)
    {
        IsSpFlg = bonusTypes.Contains((int)EquipType);
        return this;
    }

    public bool CanBeWornBy(int unitId) => ExclusiveUnitId < 1 || ExclusiveUnitId == unitId;

    /// <summary>The piece's own value, without the wearer's bonus; 0 for a parameter that it lacks.</summary>
    public int GetParameter(EquipParameterType type) =>
        EquipParameters.FirstOrDefault(parameter => parameter.ParameterType == type).ParameterValue;

    /// <summary>What it gives whoever wears it or is about to: its value with the bonus.</summary>
    public int ValueOf(EquipParameterType type) => GetParameter(type) + (type == EquipParameterType.ATK ? SpAttackBonus : 0);

    /// <summary>What the open frames add to one of the wearer's base values.</summary>
    public float GetEnchantEffectParameter(int baseParam, EquipEnchantEffectType type) =>
        Bonus.OfEnchants(
            (StatusEnchant)type,
            OpenEnchants.Where(enchant => enchant.EffectType == type).Select(enchant => enchant.EffectValue),
            baseParam
        );

    public int GetEnchantPower() => OpenEnchants.Sum(enchant => enchant.Power);

    /// <summary>The piece as it is now. Its lists and records never change in place, so the two can share them.</summary>
    public EquipDataModel Copy() => (EquipDataModel)MemberwiseClone();
}
