namespace VEM.Home;

// The menu and where it leads.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    async Task OpenHomeMenuPopup(bool immediately)
    {
        int[] ids = [.. Enum.GetValues<PopupHomeMenuModelButtons>().Cast<int>()];
        var menu = new PopupMenuModel(PopupLayer.First, ids, ["SE_2004", "SE_2004"], false);
        SubscribeOnClickHomeMenuPopupBtn(await PopupController.Show<PopupHomeMenuPresenter>(menu, immediately));
    }

    void SubscribeOnClickHomeMenuPopupBtn(Observable<IPopupData> answer)
    {
        disposer.Clear();
        answer.TakeUntil(view.Gone).Subscribe(menu => OnClickHomeMenu(menu).Forget()).AddTo(disposer);
    }

    /// <summary>Lets the menu answer again: whatever one of its entries has opened ends with it.</summary>
    /// <param name="menu">The answer with which the menu has named the entry.</param>
    void BackToMenu(IPopupData menu) => SubscribeOnClickHomeMenuPopupBtn(PopupController.Resubscribe(menu));

    Task OnClickHomeMenu(IPopupData menu)
    {
        disposer.Clear();
        PlaySe("SE_2003");
        return (PopupHomeMenuModelButtons)menu.BtnId switch
        {
            PopupHomeMenuModelButtons.Profile => MenuChangeScene(menu, Presenter.Profile),
            PopupHomeMenuModelButtons.Favorite => OpenFavoritePopup(menu),
            PopupHomeMenuModelButtons.Item => MenuChangeScene(menu, Presenter.Warehouse),
            PopupHomeMenuModelButtons.Friend => MenuChangeScene(menu, Presenter.Friend),
            PopupHomeMenuModelButtons.Picturebook => MenuChangeScene(menu, Presenter.PictureBook),
            PopupHomeMenuModelButtons.Datalink => OpenDataLinkAttentionPopup(menu),
            PopupHomeMenuModelButtons.Music => OpenJukeboxPopup(() => BackToMenu(menu)),
            PopupHomeMenuModelButtons.Help => HelpPopup(menu),
            PopupHomeMenuModelButtons.Setting => OpenSettingsPopup(menu),
            PopupHomeMenuModelButtons.Support => SupportAction(menu),
            PopupHomeMenuModelButtons.SerialCode => OpenSerialcodePopup(menu),
            PopupHomeMenuModelButtons.Title => MenuChangeScene(menu, Presenter.Title, isOut: true),
            PopupHomeMenuModelButtons.Agreement => AgreePopup_menu(menu),
            PopupHomeMenuModelButtons.Trophy => MenuChangeScene(menu, Presenter.Trophy),
            _ => CloseHomeMenu(menu),
        };
    }

    async Task CloseHomeMenu(IPopupData menu)
    {
        await PopupController.Hide(menu);
        SubscribeTriggers(view);
    }

    /// <summary>Leaves for another screen, whose way back opens the menu again.</summary>
    /// <param name="isOut">Whether the next screen stands without header and footer.</param>
    async Task MenuChangeScene(IPopupData menu, Presenter next, bool isOut = false)
    {
        if (!SceneController.CanOpen(next))
        {
            await TestMessage(view, () => BackToMenu(menu));
            return;
        }
        DisposerClear();
        await ShowLoading(false);
        await PopupController.Hide(menu, immediately: true);
        await Clock.NextFrame();
        if (isOut)
            await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
        var elements = new TitlePresenterElementModel(Presenter.Home, IsAgree: true, IsDirectlyLoadPopup: false);
        var back = new HistoryModel(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, 0));
        await SceneController.OnEnd(new SceneModel(new PresenterModel(next, elements), back, true));
    }
}
