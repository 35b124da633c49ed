namespace VEM.Character;

/// <summary>The question before a sister's step: what her skills will be, and what it takes.</summary>
public sealed class PopupSisterStrengthenModel(SisterDetailStatusModel status) : PopupQuestionModel
{
    public SisterModel Sister => status.Sister;
    public bool IsReleaseAbility => status.CanReleaseAbility;
    public bool CanStrengthen => !status.IsCostOver;
    public IReadOnlyList<ItemModel> CostItemModelList => status.TotalCostItemModelList;
    public SisterDetailStatusSkillModel ActiveSkill => status.StatusSkillModelList[(int)SisterStrengthenType.ActiveSkill];

    /// <summary>An ability that is to be released stands in its place.</summary>
    public SisterDetailStatusSkillModel SupportSkill
    {
        get
        {
            SisterDetailStatusSkillModel support = status.StatusSkillModelList[(int)SisterStrengthenType.SupportSkill];
            SisterExSupportSkillModel ability = Sister.ExSupportSkillModel;
            return IsReleaseAbility
                ? support with
                {
                    SkillName = ability.SkillName,
                    SkillDetail = ability.SkillDetail,
                    IconId = ability.IconId,
                }
                : support;
        }
    }
}
