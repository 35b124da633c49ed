namespace VEM.Quest;

/// <summary>The parent of the quest scene's sub-screens, with the guide and the campaign button that they share.</summary>
[FromTemplate]
public sealed class QuestRootView : HostView
{
    GuideView guide = null!;
    ButtonWrapper campaignBtn = null!;
    SkeletonGraphic campaignSkeleton = null!;

    public GuideView Guide => guide;

    /// <summary>Moves the guide aside for the logo on the camp's main screen, and back for all other sub-screens.</summary>
    public void PlaceGuide(QuestSubPresenterType type) =>
        guide.Place.AnchoredPosition = new Vector2(type == QuestSubPresenterType.Camp ? 150 : 0, 0);

    public Observable<Unit> OnClickCampaign => campaignBtn.OnClick;

    /// <summary>Raised when the pointer enters (true) or leaves (false) the campaign button.</summary>
    public Observable<bool> OnHoverCampaign => campaignBtn.OnEnter.Select(_ => true).Merge(campaignBtn.OnExit.Select(_ => false));

    public void UpdateUseCampaignBtn(bool isShown)
    {
        campaignBtn.UpdateActive(isShown);
        UpdateCampaignAnim(isOn: false);
    }

    public void UpdateCampaignAnim(bool isOn) => campaignSkeleton.State?.SetAnimation(0, isOn ? "campaign_on" : "campaign_off", loop: true);
}
