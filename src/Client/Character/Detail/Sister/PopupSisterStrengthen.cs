namespace VEM.Character;

public sealed class PopupSisterStrengthenView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel title = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    CommonIconView commonIconView = null!;

    [FromTemplate]
    SisterDetailStatusSkillView activeSkill = null!;

    [FromTemplate]
    SisterDetailStatusSkillView supportSkill = null!;

    [FromTemplate]
    CostListView costs = null!;

    /// <summary>Says why the step can't be taken.</summary>
    [FromTemplate]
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
        costs.Show(step.CostItemModelList);
        btns[^1].UpdateInteractable(step.CanStrengthen);
        attentionBase.SetActive(!step.CanStrengthen);
        return base.UpdateView(model);
    }
}
