namespace VEM.Character;

/// <summary>A sister's active or support skill, with all levels that it can still reach.</summary>
/// <param name="SkillType">The type of an active skill; 0 for a support skill.</param>
/// <param name="NextLevelModelList">The further levels. Element k is the level after k + 1 steps.</param>
public sealed record SisterSkillModel(
    int SkillId,
    int Level,
    int MaxLevel,
    int SkillType,
    string SkillName,
    string SkillDetail,
    int IconId,
    IReadOnlyList<SisterSkillInfoModel> NextLevelModelList
)
{
    public static SisterSkillModel Of(SisterActiveSkillData? skill)
    {
        skill ??= new SisterActiveSkillData();
        SisterSkillInfoModel[] levels = [.. (skill.next_lv_list ?? []).Select(SisterSkillInfoModel.Of)];
        return new(
            skill.active_skill_id,
            skill.lv,
            skill.max_lv,
            skill.skill_type,
            skill.skill_name,
            skill.skill_detail,
            skill.icon_id,
            levels
        );
    }

    public static SisterSkillModel Of(SisterSupportSkillData? skill)
    {
        skill ??= new SisterSupportSkillData();
        SisterSkillInfoModel[] levels = [.. (skill.next_lv_list ?? []).Select(SisterSkillInfoModel.Of)];
        return new(
            skill.support_skill_id,
            skill.lv,
            skill.max_lv,
            SkillType: 0,
            skill.skill_name,
            skill.skill_detail,
            skill.icon_id,
            levels
        );
    }
}
