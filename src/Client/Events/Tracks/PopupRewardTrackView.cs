namespace VEM.Events;

[FromTemplate]
public sealed class PopupRewardTrackView : ScrollingPopupView
{
    const float LockMarkX = -81;

    VEMTextLabel titleText = null!;
    VEMTextLabel headText = null!;
    VEMTextLabel totalCount = null!;
    PopupStageListView steps = null!;
    SceneObject attentionTextRoot = null!;

    /// <summary>The note which says that rewards go to the present box if there is no room for them.</summary>
    SceneObject boxNote = null!;

    SceneObject celebration = null!;
    SceneObject trackRoot = null!;
    SceneObject countRoot = null!;
    TabView tabView = null!;
    ListView damageChallengeRewardList = null!;

    /// <summary>
    /// How many rows the challenge's list scrolls beyond the step that the player has reached, so that the steps around it are visible.
    /// </summary>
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
