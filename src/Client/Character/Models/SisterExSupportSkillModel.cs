namespace VEM.Character;

/// <summary>A sister's extra ability, which the player can unlock.</summary>
/// <param name="IsReleased">Whether the ability is unlocked.</param>
/// <param name="IsRelease">Whether the player can pay to unlock the ability.</param>
public sealed record SisterExSupportSkillModel(
    int ExSupportSkillId,
    bool IsReleased,
    bool IsRelease,
    string SkillName,
    string SkillDetail,
    int IconId,
    IReadOnlyList<ItemModel> CostItemList
)
{
    public static SisterExSupportSkillModel Of(SisterExtraSupportSkillData? data)
    {
        data ??= new SisterExtraSupportSkillData();
        ReleaseSkillData skill = data.release_skill_data ?? new();
        return new(
            data.extra_support_skill_id,
            IsReleased: data.extra_support_skill_flg.IsSet(),
            IsRelease: data.is_release.IsSet(),
            skill.skill_name,
            skill.skill_detail,
            skill.icon_id,
            SisterCosts.Of(skill.cost_item_list)
        );
    }
}
