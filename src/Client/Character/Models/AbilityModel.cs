namespace VEM.Character;

/// <summary>An ability that a character has, or will unlock.</summary>
public sealed record AbilityModel(int SkillId, string Detail, bool IsUnlock, string UnlockCondition)
{
    public static AbilityModel Of(UnitUniqueSkillData? data)
    {
        data ??= new UnitUniqueSkillData();
        return new AbilityModel(data.skill_id, data.detail, data.is_unlock.IsSet(), data.unlock_condition);
    }
}
