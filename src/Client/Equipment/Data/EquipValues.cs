namespace VEM.Equipment;

/// <summary>The character who wears a piece. Both names are empty if nobody does.</summary>
public sealed record EquippedUnit(string CharacterName, string UnitName, int UnitId)
{
    public static readonly EquippedUnit Nobody = new("", "", 0);
}

public readonly record struct EquipParameter(EquipParameterType ParameterType, int ParameterValue)
{
    public static EquipParameter[] From(EquipParameterListEntity[]? entities) =>
        [.. (entities ?? []).Select(entity => new EquipParameter((EquipParameterType)entity.parameter_type, entity.parameter_value))];
}

/// <summary>The ability of a piece.</summary>
public sealed record EquipSkillData(int SkillId, int SkillLevel, string SkillDetail)
{
    public static readonly EquipSkillData None = new(-1, -1, "");

    public static EquipSkillData From(EquipSkillDataEntity? entity) =>
        entity is null ? None : new(entity.skill_id, entity.lv, entity.skill_detail ?? "");
}

/// <summary>What the player receives for selling a piece of equipment: coins, and paw coins for the exchange.</summary>
public readonly record struct EquipSellData(int GetCurrency, int GetCoin);

/// <summary>The values of a kind of equipment at one phase of its growth.</summary>
public sealed record EquipPhaseStatusData(
    int Phase,
    int LimitBreakCount,
    int Lv,
    int MaxLv,
    EquipParameter[] Parameters,
    EquipSkillData SkillData,
    int ResonanceCount
)
{
    public static EquipPhaseStatusData From(PictureBookEquipPhaseStatusEntity entity) =>
        new(
            entity.phase,
            entity.limit_break_count,
            entity.lv,
            entity.max_lv,
            EquipParameter.From(entity.parameter_list),
            EquipSkillData.From(entity.skill_data),
            entity.resonance_count
        );
}
