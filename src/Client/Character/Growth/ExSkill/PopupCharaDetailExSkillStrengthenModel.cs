namespace VEM.Character;

/// <summary>The question before EX skills are raised: both as they will be, and what it takes.</summary>
public sealed class PopupCharaDetailExSkillStrengthenModel(IReadOnlyList<SkillModel> skills, IReadOnlyList<ItemModel> cost)
    : PopupQuestionModel
{
    public IReadOnlyList<SkillModel> StrengthenedSkillModels => skills;
    public IReadOnlyList<ItemModel> CostItemModels => cost;
}
