namespace VEM.SceneManagement;

// Opens the profiles of other players, from any screen or popup.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows a player's profile until it is closed. There the player can follow them. Their trophies are a separate screen: if it is
    /// opened, all popups close and the current action ends.
    /// </summary>
    /// <param name="lender">
    /// The scene that shows the character whom the player lends when her icon is held. Null if that isn't possible.
    /// </param>
    /// <param name="trophies">
    /// The parameters for the trophies. Needed only if the current screen can't be restored from the player's id alone.
    /// </param>
    /// <param name="onClosed">Called with <see cref="PopupProfileModel.FollowChange"/> when the popup has closed.</param>
    protected async Task OpenPlayerProfile(
        string openId,
        IRentalHost? lender = null,
        TrophyPresenterElementsModel? trophies = null,
        Action<int>? onClosed = null
    )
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
                await ShowRentalChara(lender!, openId);
                break;
        }
    }

    /// <summary>Switches to the detail of the character that a player lends. The action ends here.</summary>
    protected async Task ShowRentalChara(IRentalHost host, string openId)
    {
        await FadeOut();
        host.ShowRentalChara(openId);
        Abandon();
    }

    /// <summary>
    /// Handles the button of a profile's row that can't be edited. It copies the player's id, and has no other function yet.
    /// </summary>
    private protected Task PressStatus(ProfileStatusButtons row, string openId)
    {
        if (row != ProfileStatusButtons.PlayerId)
            return TestMessage();
        GameLoop.Current.Clipboard.Copy(openId);
        OpenSimplePopup("プレイヤーIDをコピーしました");
        return Task.CompletedTask;
    }
}
