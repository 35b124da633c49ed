namespace VEM.Profile;

/// <summary>The profile of a player, which any screen or popup can open.</summary>
public sealed class PlayerProfile(ActionPresenter owner, string openId) : ActionPart(owner)
{
    /// <summary>
    /// Shows the profile until it is closed. The player can follow this person there. The trophies are a separate screen: if it is opened,
    /// all popups close and the current action ends.
    /// </summary>
    /// <param name="lender">The scene that shows the lent character when the player holds her icon. Null if that isn't possible.</param>
    /// <param name="trophies">
    /// The parameters of the trophy screen, if they must contain more than the person's id so that the current screen can be restored
    /// afterwards.
    /// </param>
    /// <param name="onClosed">Called with <see cref="PopupProfileModel.FollowChange"/> when the popup has closed.</param>
    public async Task Open(IRentalHost? lender = null, TrophyPresenterElementsModel? trophies = null, Action<int>? onClosed = null)
    {
        var answer = await Fetch(ApiName.ProfileData, new ProfileDataRequest { open_id = openId });
        var profile = new PopupProfileModel(new ProfileDataModel(answer.result)) { CanHoldRentalChara = lender is not null };
        IPopupData pressed = await Ask<PopupProfilePresenter>(profile);
        onClosed?.Invoke(profile.FollowChange);
        switch ((PopupProfileModelButtonType)pressed.BtnId)
        {
            case PopupProfileModelButtonType.Trophy:
                var shelf = new PresenterModel(Presenter.Trophy, trophies ?? new TrophyPresenterElementsModel(openId));
                await FromScreen(screen => screen.ChangeScene(shelf, screen.CreateHeaderHistoryModel(), isSimple: false));
                break;
            case PopupProfileModelButtonType.RentalChara:
                await ShowRentalChara(lender!);
                break;
        }
    }

    /// <summary>
    /// Switches to the detail of the character that the player lends. The current action ends with it, so code after the call doesn't run.
    /// </summary>
    public async Task ShowRentalChara(IRentalHost host)
    {
        await FadeOut();
        host.ShowRentalChara(openId);
        Abandon();
    }

    /// <summary>
    /// Handles a tap on a row of a profile that can't be edited. The row with the player's id copies it; the other rows have no function
    /// yet.
    /// </summary>
    internal Task PressStatus(ProfileStatusButtons row)
    {
        if (row != ProfileStatusButtons.PlayerId)
            return TestMessage();
        GameLoop.Current.Clipboard.Copy(openId);
        OpenSimplePopup("プレイヤーIDをコピーしました");
        return Task.CompletedTask;
    }
}
