namespace VEM.Missions;

/// <summary>The login bonus screen: a board for each group of bonuses, the reward panel, and the cover that wipes over them.</summary>
[FromTemplate]
public sealed class LoginBonusTopView : Component, IView
{
    LoginBonusNomalView nomalView = null!;
    LoginBonusEventView eventView = null!;
    LoginBonusCountdownView countdownView = null!;
    LoginBonusRewardListView rewardListView = null!;
    LoginBonusWipeView wipeView = null!;

    [FromTemplate]
    public ButtonWrapper SkipButton { get; private set; } = null!;

    /// <summary>The whole screen below the skip button.</summary>
    [FromTemplate]
    public CustomEventView TapPanel { get; private set; } = null!;

    public void Initialize()
    {
        TapPanel.Initialize(CustomeEventType.Click);
        rewardListView.Initialize();
        wipeView.SetWipePosition(WipePosition.Left);
    }

    /// <summary>Null for a bonus of no kind, which leaves its board as it is.</summary>
    LoginBonusBoardView? BoardOf(LoginBonusDataModel data) =>
        data.LoginBonusType switch
        {
            LoginBonusType.None => null,
            LoginBonusType.Nomal => nomalView,
            LoginBonusType.Countdown => countdownView,
            _ => eventView,
        };

    /// <summary>Shows the board of a bonus and fills it.</summary>
    public Task ChangeView(LoginBonusDataModel data)
    {
        LoginBonusBoardView? board = BoardOf(data);
        nomalView.Object.SetActive(board == nomalView);
        countdownView.Object.SetActive(board == countdownView);
        eventView.Object.SetActive(board == eventView || board is null);
        return board?.UpdateView(data) ?? Task.CompletedTask;
    }

    public Task WipeIn() => wipeView.WipeMove(WipeType.WipeIn);

    public Task WipeOut() => wipeView.WipeMove(WipeType.WipeOut);

    /// <summary>Stamps today's day.</summary>
    public void GetMarkAnimPlay(LoginBonusDataModel data) => BoardOf(data)?.GetPlayAnim();

    /// <summary>Points to the day of tomorrow.</summary>
    public void GetNextAnimPlay(LoginBonusDataModel data) => BoardOf(data)?.GetPlayNextAnim();

    /// <summary>Shows what the player has received, until a tap.</summary>
    public async Task GetAnimPlay(IListModel rewards)
    {
        rewardListView.Object.SetActive(true);
        await rewardListView.MoveRewardItem(rewards);
        rewardListView.Object.SetActive(false);
    }

    /// <summary>Lets the character go on speaking.</summary>
    public void UpdateCharaText(LoginBonusDataModel data)
    {
        if (data.LoginBonusType == LoginBonusType.Nomal)
            nomalView.UpdateText(data.DialogUe2);
    }

    public void UpdateSkipButtonEnable(bool enable) => SkipButton.UpdateInteractable(enable);

    public void UpdatePanelInteractable(bool interactable) => TapPanel.UpdateInteractable(interactable);
}
