namespace VEM.Character;

/// <summary>A level that a sister's skill has yet to reach.</summary>
/// <param name="IsStrengthen">Whether the player can pay the way up to it.</param>
/// <param name="CostItemList">What the whole way up to it costs.</param>
public sealed record SisterSkillInfoModel(
    int Level,
    int SkillType,
    string SkillName,
    string SkillDetail,
    int IconId,
    bool IsStrengthen,
    IReadOnlyList<ItemModel> CostItemList
)
{
    public static SisterSkillInfoModel Of(SisterActiveSkillNextLevelData row) =>
        new(
            row.lv,
            row.skill_type,
            row.skill_name,
            row.skill_detail,
            row.icon_id,
            row.is_strengthen > 0,
            SisterCosts.Of(row.cost_item_list)
        );

    public static SisterSkillInfoModel Of(SisterSupportSkillNextLevelData row) =>
        new(row.lv, SkillType: 0, row.skill_name, row.skill_detail, row.icon_id, row.is_strengthen > 0, SisterCosts.Of(row.cost_item_list));
}
