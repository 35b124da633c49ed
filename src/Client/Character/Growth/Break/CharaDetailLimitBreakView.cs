namespace VEM.Character;

/// <summary>The page on which she gains stars, and then core levels.</summary>
public sealed class CharaDetailLimitBreakView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailLimitBreak.prefab";

    [FromTemplate]
    MarkRowView rarityBefore = null!;

    [FromTemplate]
    MarkRowView rarityAfter = null!;

    [FromTemplate]
    MarkRowView coreBefore = null!;

    [FromTemplate]
    MarkRowView coreAfter = null!;

    [FromTemplate]
    GrowthStatusView status = null!;

    [FromTemplate]
    LimitBreakSkillView skills = null!;

    [FromTemplate]
    SceneObject needItemRoot = null!;

    [FromTemplate]
    VEMTextLabel needItemName = null!;

    [FromTemplate]
    CostListView costs = null!;

    [FromTemplate]
    SceneObject impossibleText = null!;

    [FromTemplate]
    ButtonWrapper toShopBtn = null!;

    [FromTemplate]
    ButtonWrapper acceptBtn = null!;

    public Observable<Unit> OnClickToShop => toShopBtn.OnClick;
    public Observable<Unit> OnClickExec => acceptBtn.OnClick;
    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;

    public void UpdateView(CharaDetailLimitBreakModel step)
    {
        rarityBefore.UpdateView(step.RarityBefore, step.MaxRarity);
        rarityAfter.UpdateView(step.RarityAfter, step.MaxRarity, isGained: !step.IsCore);
        coreBefore.UpdateView(step.CoreLvBefore, step.MaxCoreLv);
        coreAfter.UpdateView(step.CoreLvAfter, step.MaxCoreLv, isGained: step.IsPossible);
        status.UpdateView(step.Status, step.TempStatus);
        skills.UpdateView(step);
        impossibleText.SetActive(!step.IsPossible);
        needItemRoot.SetActive(step.IsPossible);
        needItemName.SetText(step.NeedItems is [var piece, ..] ? piece.GetNameValue() : "");
        costs.Show(step.NeedItems);
        acceptBtn.UpdateText(step.IsCore ? "コア強化" : "限界突破");
        acceptBtn.UpdateInteractable(step.CanBreak);
    }
}
