namespace VEM.SceneManagement;

// What a touch of another player opens, on every screen and in every popup.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows a player's profile, where they can be followed, until it is closed. Their trophies are a screen of their own: then
    /// open popups close and the action ends here.
    /// </summary>
    /// <param name="lender">The scene that shows their character when she is held; without one the hold does nothing.</param>
    /// <param name="trophies">For a screen that wants more back from the trophies than the player's id.</param>
    /// <param name="onClosed">Hears <see cref="PopupProfileModel.FollowChange"/>, however the popup was left.</param>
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

    /// <summary>Switches to the detail of the character whom a player lends. The action ends here.</summary>
    protected async Task ShowRentalChara(IRentalHost host, string openId)
    {
        await FadeOut();
        host.ShowRentalChara(openId);
        Abandon();
    }

    /// <summary>What the button of a profile's row does, where it edits nothing.</summary>
    private protected Task PressStatus(ProfileStatusButtons row, string openId)
    {
        if (row != ProfileStatusButtons.PlayerId)
            return TestMessage();
        GameLoop.Current.Clipboard.Copy(openId);
        OpenSimplePopup("プレイヤーIDをコピーしました");
        return Task.CompletedTask;
    }
}
