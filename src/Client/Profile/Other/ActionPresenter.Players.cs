namespace VEM.SceneManagement;

// What a touch of another player opens, on any screen and in any popup.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows a player's profile, where they can be followed, until it is closed. Their trophies are another screen: for it, open popups
    /// close and the action ends here.
    /// </summary>
    /// <param name="lender">The scene that shows the player's character when her icon is held. Null to do nothing then.</param>
    /// <param name="trophies">For screens that need more than the player's id to come back from the trophies.</param>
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

    /// <summary>What the button of a profile's row does if it can't edit anything.</summary>
    private protected Task PressStatus(ProfileStatusButtons row, string openId)
    {
        if (row != ProfileStatusButtons.PlayerId)
            return TestMessage();
        GameLoop.Current.Clipboard.Copy(openId);
        OpenSimplePopup("プレイヤーIDをコピーしました");
        return Task.CompletedTask;
    }
}
