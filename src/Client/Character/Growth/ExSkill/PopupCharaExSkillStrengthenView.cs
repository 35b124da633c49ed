namespace VEM.Character;

[FromTemplate]
public sealed class PopupCharaExSkillStrengthenView : ScrollingPopupView
{
    CharaDetailExSkillItemView[] skillItemViews = [];
    CostListView costs = null!;
    ButtonWrapper skillDetailBtn = null!;

    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;
    public Observable<Unit> OnClickSkillDetailBtn => skillDetailBtn.OnClick;

    public override Task UpdateView(IModel model)
    {
        var step = (PopupCharaDetailExSkillStrengthenModel)model;
        foreach ((int slot, SkillModel skill) in step.StrengthenedSkillModels.Index())
            skillItemViews[slot].UpdateView(skill, slot);
        costs.Show(step.CostItemModels);
        return base.UpdateView(model);
    }
}
