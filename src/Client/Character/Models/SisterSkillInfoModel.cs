namespace VEM.Character;

/// <summary>A level that a sister's skill can still reach.</summary>
/// <param name="IsStrengthen">Whether the player can pay for all steps up to this level.</param>
/// <param name="CostItemList">The total cost of all steps up to this level.</param>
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
            row.is_strengthen.IsSet(),
            SisterCosts.Of(row.cost_item_list)
        );

    public static SisterSkillInfoModel Of(SisterSupportSkillNextLevelData row) =>
        new(
            row.lv,
            SkillType: 0,
            row.skill_name,
            row.skill_detail,
            row.icon_id,
            row.is_strengthen.IsSet(),
            SisterCosts.Of(row.cost_item_list)
        );
}
