namespace VEM.Events;

public sealed class PopupRewardTrackView : ScrollingPopupView
{
    const float LockMarkX = -81;

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel headText = null!;

    [FromTemplate]
    VEMTextLabel totalCount = null!;

    [FromTemplate]
    PopupStageListView steps = null!;

    [FromTemplate]
    SceneObject attentionTextRoot = null!;

    /// <summary>What happens to those for which there is no room.</summary>
    [FromTemplate]
    SceneObject boxNote = null!;

    [FromTemplate]
    SceneObject celebration = null!;

    [FromTemplate]
    SceneObject trackRoot = null!;

    [FromTemplate]
    SceneObject countRoot = null!;

    [FromTemplate]
    TabView tabView = null!;

    [FromTemplate]
    ListView damageChallengeRewardList = null!;

    /// <summary>Rows added to the player's step when the challenge's list scrolls to it, so that the next steps are seen too.</summary>
    public int ListPositionOffset { get; set; }

    public Observable<CustomEventData> OnClickIcon => steps.OnClickList;
    public Observable<CustomEventData> OnClickChallengeReward => damageChallengeRewardList.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var track = (PopupRewardTrackModel)model;
        titleText.SetText(track.Wording.Title);
        headText.SetText(track.Wording.Head);
        totalCount.SetText(track.Goal is { } goal ? $"{track.Count}<size=32><voffset=0.1em>/</voffset>{goal}</size>" : $"{track.Count}");
        attentionTextRoot.SetActive(track.Wording.IsAllPerson);
        boxNote.SetActive(track.IsJustGiven);
        celebration.SetActive(track.IsJustGiven);
        steps.UpdateList(track.Steps);
        tabView.Object.SetActive(track.Challenge is not null);
        if (track.Challenge is { } challenge)
            ShowTab(challenge);
        else
            FitWindow(steps.List);
        return base.UpdateView(model);
    }

    public void ShowTab(RewardTrackChallenge challenge)
    {
        tabView.Show(challenge.Tabs);
        tabView.UpdateItemIsLocked(RewardTrackChallenge.Tab, challenge.Lock is not null, LockMarkX);
        tabView.LockTouchEnable(RewardTrackChallenge.Tab, enable: true);
        trackRoot.SetActive(!challenge.IsShown);
        countRoot.SetActive(!challenge.IsShown);
        damageChallengeRewardList.Object.SetActive(challenge.IsShown);
        if (!challenge.IsShown)
            return;
        damageChallengeRewardList.Show(challenge.Rows, fromTop: true);
        damageChallengeRewardList.SetScrollPosition(
            challenge.Rewards.MyStepIndex + ListPositionOffset,
            challenge.Rows.ListItems.Count,
            isHorizontal: false
        );
    }
}
