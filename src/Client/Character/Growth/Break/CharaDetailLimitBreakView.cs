namespace VEM.Character;

/// <summary>The page on which a character gains stars, and then core levels.</summary>
[FromTemplate]
public sealed class CharaDetailLimitBreakView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailLimitBreak.prefab";

    MarkRowView rarityBefore = null!;
    MarkRowView rarityAfter = null!;
    MarkRowView coreBefore = null!;
    MarkRowView coreAfter = null!;
    GrowthStatusView status = null!;
    LimitBreakSkillView skills = null!;
    SceneObject needItemRoot = null!;
    VEMTextLabel needItemName = null!;
    CostListView costs = null!;
    SceneObject impossibleText = null!;
    ButtonWrapper toShopBtn = null!;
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
