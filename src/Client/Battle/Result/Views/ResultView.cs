namespace VEM.Battle;

/// <summary>The panels of a result, on top of a button that fills the screen. All panels are hidden at first.</summary>
[FromTemplate]
public sealed class ResultView : Component
{
    readonly EarlyTapGuard guard = new();

    /// <summary>Whether rewards are still appearing. Taps are then meant for what comes next.</summary>
    bool isFilling;

    ButtonWrapper screen = null!;
    SceneObject skipMark = null!;
    SceneObject tapMark = null!;
    SceneObject rewardRoot = null!;
    TimelinePlayer notice = null!;
    VEMTextLabel noticeText = null!;
    public ResultWinners Winner = null!;
    public ResultScore Score = null!;
    public ResultCamp Camp = null!;
    public ResultRounds Rounds = null!;
    public ResultRecord Record = null!;
    public BattleResultReward Rewards = null!;
    public ResultRankUp RankUp = null!;
    public ResultEnd End = null!;
    public SoloRaidButtons SoloRaidButtons = null!;

    /// <summary>Raised with the reward whose details the player wants to see.</summary>
    public Observable<RewardDetail> OnClickReward => Rewards.OnClick.Where(_ => !isFilling && guard.HasAimed);

    /// <summary>The taps that go on. A steady tap that meets an icon is one of them, because the player doesn't mean the icon.</summary>
    Observable<Unit> OnClickNext => screen.OnClick.Merge(Rewards.OnClick.Where(_ => !guard.HasAimed).Select(_ => Unit.Default));

    /// <summary>Whether everything has been shown, and only the final choice is left.</summary>
    public bool IsComplete => End.Object.ActiveSelf || SoloRaidButtons.Object.ActiveSelf;

    protected override void Awake() => guard.Begin();

    /// <summary>Lets one tap skip the current animation, until the returned object is disposed of.</summary>
    public IDisposable OfferSkip(Action skip)
    {
        skipMark.SetActive(true);
        return Disposable.Combine(screen.OnClick.Take(1).Subscribe(_ => skip()), Disposable.Create(() => skipMark.SetActive(false)));
    }

    public async Task WaitForTap(CancellationToken stop)
    {
        tapMark.SetActive(true);
        await OnClickNext.Where(_ => guard.CanHaveRead && !PopupController.IsForPopup).FirstAsync(stop);
        tapMark.SetActive(false);
    }

    /// <summary>Shows the rewards one by one. The task ends when all of them are visible.</summary>
    public async Task ShowRewards(BattleEndGetRewardListEntity rewards)
    {
        guard.Begin();
        rewardRoot.SetActive(true);
        isFilling = true;
        await Rewards.Show(rewards.first_only, rewards.drop);
        isFilling = false;
        guard.Begin();
    }

    public void HideRewards() => rewardRoot.SetActive(false);

    public void ShowNotice(string text)
    {
        noticeText.SetText(text);
        notice.Object.SetActive(true);
    }
}
