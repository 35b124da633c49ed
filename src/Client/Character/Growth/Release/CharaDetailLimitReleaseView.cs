namespace VEM.Character;

/// <summary>The page on which the limit of her level is released.</summary>
public sealed class CharaDetailLimitReleaseView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailLimitRelease.prefab";
    public const int MarkCount = 4;

    [FromTemplate]
    VEMTextLabel beforeLimitLv = null!;

    [FromTemplate]
    VEMTextLabel afterLimitLv = null!;

    [FromTemplate]
    MarkRowView beforeLimits = null!;

    [FromTemplate]
    MarkRowView afterLimits = null!;

    /// <summary>The materials and the buttons.</summary>
    [FromTemplate]
    SceneObject needItemRoot = null!;

    [FromTemplate]
    SceneObject impossibleText = null!;

    [FromTemplate]
    CostListView costs = null!;

    [FromTemplate]
    ButtonWrapper toQuestBtn = null!;

    [FromTemplate]
    ButtonWrapper acceptBtn = null!;

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;
    public Observable<Unit> OnClickExec => acceptBtn.OnClick;
    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;

    public void UpdateView(CharaDetailLimitReleaseModel release)
    {
        beforeLimitLv.SetText($"{release.BeforeLimitLv}");
        afterLimitLv.SetText($"{release.AfterLimitLv}");
        beforeLimits.UpdateView(release.BeforeLimitCount, MarkCount);
        afterLimits.UpdateView(release.AfterLimitCount, MarkCount, isGained: release.IsPossible);
        impossibleText.SetActive(!release.IsPossible);
        needItemRoot.SetActive(release.IsPossible);
        costs.Show(release.NeedItems);
        acceptBtn.UpdateInteractable(release.IsPossible && GrowthCosts.CanPay(release.NeedItems));
    }
}
