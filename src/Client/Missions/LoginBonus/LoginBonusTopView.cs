namespace VEM.Missions;

/// <summary>
/// The view of the login bonuses: the boards, the panel with the rewards, and the cover that hides each change of boards.
/// </summary>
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

    /// <summary>Reports taps anywhere on the screen except on the skip button.</summary>
    [FromTemplate]
    public CustomEventView TapPanel { get; private set; } = null!;

    public void Initialize()
    {
        TapPanel.Initialize(CustomeEventType.Click);
        rewardListView.Initialize();
        wipeView.SetWipePosition(WipePosition.Left);
    }

    /// <summary>Returns the board for a login bonus; null if the bonus has no type.</summary>
    LoginBonusBoardView? BoardOf(LoginBonusDataModel data) =>
        data.LoginBonusType switch
        {
            LoginBonusType.None => null,
            LoginBonusType.Nomal => nomalView,
            LoginBonusType.Countdown => countdownView,
            _ => eventView,
        };

    /// <summary>Shows the board of a login bonus, and fills it with data.</summary>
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

    /// <summary>Plays the animation that stamps today's reward.</summary>
    public void GetMarkAnimPlay(LoginBonusDataModel data) => BoardOf(data)?.GetPlayAnim();

    /// <summary>Plays the animation that points at tomorrow's reward.</summary>
    public void GetNextAnimPlay(LoginBonusDataModel data) => BoardOf(data)?.GetPlayNextAnim();

    /// <summary>Shows the rewards that the player has received, until a tap.</summary>
    public async Task GetAnimPlay(IListModel rewards)
    {
        rewardListView.Object.SetActive(true);
        await rewardListView.MoveRewardItem(rewards);
        rewardListView.Object.SetActive(false);
    }

    /// <summary>Shows the character's second text, if the board has a character who speaks.</summary>
    public void UpdateCharaText(LoginBonusDataModel data)
    {
        if (data.LoginBonusType == LoginBonusType.Nomal)
            nomalView.UpdateText(data.DialogUe2);
    }

    public void UpdateSkipButtonEnable(bool enable) => SkipButton.UpdateInteractable(enable);

    public void UpdatePanelInteractable(bool interactable) => TapPanel.UpdateInteractable(interactable);
}
