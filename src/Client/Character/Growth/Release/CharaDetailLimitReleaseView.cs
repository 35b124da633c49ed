/*
 * Compares the present level limit with the next one and shows what the raise costs. UpdateView
 * draws everything from the model, while the observables pass clicks on the buttons and materials
 * to the presenter. If no step is left, a text replaces the materials and buttons.
 */
namespace VEM.Character;

/// <summary>The page on which a character's level limit is raised.</summary>
[FromTemplate]
public sealed class CharaDetailLimitReleaseView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailLimitRelease.prefab";
    public const int MarkCount = 4;

    VEMTextLabel beforeLimitLv = null!;
    VEMTextLabel afterLimitLv = null!;
    MarkRowView beforeLimits = null!;
    MarkRowView afterLimits = null!;

    /// <summary>The parent of the materials and the buttons.</summary>
    SceneObject needItemRoot = null!;

    SceneObject impossibleText = null!;
    CostListView costs = null!;
    ButtonWrapper toQuestBtn = null!;
    ButtonWrapper acceptBtn = null!;

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;
    public Observable<Unit> OnClickExec => acceptBtn.OnClick;
    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;

    public void UpdateView(CharaDetailLimitReleaseModel release)
    {
        beforeLimitLv.SetText($"{release.BeforeLimitLv}");
        afterLimitLv.SetText($"{release.AfterLimitLv}");
        beforeLimits.UpdateView(release.BeforeLimitCount, MarkCount);
        // Going from 1 to 2 highlights the second of the four marks. Without a next step both rows
        // are equal, and nothing may be highlighted as new.
        afterLimits.UpdateView(release.AfterLimitCount, MarkCount, isGained: release.IsPossible);
        impossibleText.SetActive(!release.IsPossible);
        needItemRoot.SetActive(release.IsPossible);
        costs.Show(release.NeedItems);
        // Being able to pay isn't enough: there must also be a step to pay for.
        acceptBtn.UpdateInteractable(release.IsPossible && GrowthCosts.CanPay(release.NeedItems));
    }
}
