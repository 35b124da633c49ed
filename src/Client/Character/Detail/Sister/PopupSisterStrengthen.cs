namespace VEM.Character;

/// <summary>The question before a sister is strengthened. It shows her skills as they will be afterwards, and the cost.</summary>
public sealed class PopupSisterStrengthenModel(SisterDetailStatusModel status) : PopupQuestionModel
{
    public SisterModel Sister => status.Sister;
    public bool IsReleaseAbility => status.CanReleaseAbility;
    public bool CanStrengthen => !status.IsCostOver;
    public IReadOnlyList<ItemModel> CostItemModelList => status.TotalCostItemModelList;
    public SisterDetailStatusSkillModel ActiveSkill => status.StatusSkillModelList[(int)SisterStrengthenType.ActiveSkill];

    public SisterDetailStatusSkillModel SupportSkill => status.StatusSkillModelList[(int)SisterStrengthenType.SupportSkill];
    public SisterDetailStatusSkillModel Ability => SisterDetailStatusSkillModel.Of(Sister.ExSupportSkillModel);
}

[FromTemplate]
public sealed class PopupSisterStrengthenView : PopupViewBase
{
    /// <summary>How much higher the ability's plate is than that of the support skill. The active skill's plate makes room for it.</summary>
    const float AbilityExtraHeight = 22;

    VEMTextLabel title = null!;
    VEMTextLabel nameText = null!;
    CommonIconView commonIconView = null!;
    SisterDetailStatusSkillView activeSkill = null!;
    SisterDetailStatusSkillView supportSkill = null!;

    /// <summary>
    /// The sister's extra ability. If the player is about to unlock this ability, it is shown instead of the support skill.
    /// </summary>
    SisterDetailStatusSkillView ability = null!;

    CostListView costs = null!;

    /// <summary>The note which says that the player can't pay.</summary>
    SceneObject attentionBase = null!;

    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;

    public override Task UpdateView(IModel model)
    {
        var step = (PopupSisterStrengthenModel)model;
        title.SetText(step.IsReleaseAbility ? "能力解放" : "スキル強化");
        nameText.SetText(step.Sister.Name.Replace("【", "\n【"));
        commonIconView.ShowMember(step.Sister);
        activeSkill.UpdateView(step.ActiveSkill);
        supportSkill.UpdateView(step.SupportSkill);
        ability.UpdateView(step.Ability);
        supportSkill.Object.SetActive(!step.IsReleaseAbility);
        ability.Object.SetActive(step.IsReleaseAbility);
        if (step.IsReleaseAbility)
            activeSkill.Place.SizeDelta -= new Vector2(0, AbilityExtraHeight);
        costs.Show(step.CostItemModelList);
        btns[^1].UpdateInteractable(step.CanStrengthen);
        attentionBase.SetActive(!step.CanStrengthen);
        return base.UpdateView(model);
    }
}

public sealed class PopupSisterStrengthenPresenter()
    : PopupPresenterBase<PopupSisterStrengthenModel, PopupSisterStrengthenView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupSisterStrengthen.prefab"
    )
{
    protected override Task Setup(PopupSisterStrengthenModel model, PopupSisterStrengthenView view)
    {
        On(view.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        return base.Setup(model, view);
    }
}
