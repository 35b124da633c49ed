namespace VEM.SceneManagement;

// The header, the footer and the back key. The root presenter receives their events, and passes each to the sub-screen that is shown.
public abstract partial class PresenterBase
{
    /// <summary>Whether the screen has a header, a footer and a way back. The screens before the home screen have none.</summary>
    protected virtual bool HasShell => true;

    /// <summary>Shows the screen's name and the player's latest values in the header, and marks the screen's entry in the footer.</summary>
    /// <param name="hasResources">Whether the header shows stamina, coins and stones.</param>
    protected void ShowBars(TextType title, FooterBtnType entry, bool hasResources = true, bool hasHelp = true)
    {
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: !IsTopPresenter(), title, hasResources, hasHelp);
        FooterController.InjectData(user, entry);
    }

    void SubscribeShell()
    {
        HeaderController.EnableDetailWindow(false);
        OnShell(HeaderController.OnClickStaminaBtn, (front, _) => front.RefillStamina(), Se.Decide);
        OnShell(HeaderController.OnClickStoneBtn, (front, _) => front.GoToStoneShop(isSimple: false), Se.Decide);
        OnShell(HeaderController.OnClickDetailBtn, (front, _) => front.GoToProfile(), Se.Decide);
        OnShell(HeaderController.OnClickHelpBtn, (front, _) => front.ShowHelp(), Se.Select);
        OnShell(HeaderController.OnClickBackBtn.WithoutDoubles(), (front, _) => front.BackbuttonAction(), Se.Cancel);
        OnShell(FooterController.OnClick, (front, button) => front.OnFooter(button));
        OnShell(OnClickBackKey, (front, _) => front.OnBackKey());
        On(HeaderController.OnHoldDetailBtn, () => HeaderController.EnableDetailWindow(true), Se.Decide);
        Bind(HeaderController.OnUpDetailBtn.Merge(HeaderController.OnExitDetailBtn), _ => HeaderController.EnableDetailWindow(false));
    }

    void OnShell<T>(Observable<T> trigger, Func<PresenterBase, T, Task> action, string? sound = null) =>
        Bind(trigger, value => Front.Trigger(() => action(Front, value), sound));

    /// <summary>Handles the header's stamina button. Screens that show items or stones override it to update them afterwards.</summary>
    protected virtual Task RefillStamina() => PopupStaminaView();

    Task GoToProfile() => LeaveFor(Presenter.Profile, comesBack: false, isSimple: false);

    /// <summary>Raised when the back key is meant for the screen, and not for a popup or the loading overlay.</summary>
    protected static Observable<Unit> OnClickBackKey =>
        GameManager.Existing?.AndroidController is { } device
            ? device.OnClickBackKey.Where(_ => device.PopupIndexList.Count == 0 && !LoadingController.IsShow()).AsUnitObservable()
            : Observable.Never<Unit>();

    /// <summary>Handles the back key while no popup is open. Screens override it if something else must be closed first.</summary>
    protected virtual Task OnBackKey()
    {
        if (IsTopPresenter())
            return SceneController.CurrentPresenter?.Presenter == Presenter.Home ? GotoTitlePopup() : Task.CompletedTask;
        PlaySe(Se.Cancel);
        return BackbuttonAction();
    }

    /// <summary>Handles the back key on the home screen: asks whether to return to the title.</summary>
    protected virtual Task GotoTitlePopup() => Task.CompletedTask;

    /// <summary>Handles the header's back button and the back key. Sub-screens override it to return to another sub-screen.</summary>
    protected virtual Task BackbuttonAction() => GoBack();

    async Task OnFooter(FooterBtnType button)
    {
        PopupController.SimplePopupClose(true);
        var next = new PresenterModel(ScreenOf(button), null);
        if (SceneController.CurrentPresenter?.Presenter == next.Presenter && IsTopPresenter())
            return;
        PlaySe(Se.Go);
        bool isSimple = next.Presenter is not (Presenter.Home or Presenter.Gacha);
        if (isSimple)
            await Task.WhenAll(ShowLoading(isSimple), FadeOut(), FooterController.Hide(), HeaderController.Hide());
        SceneController.HistoryClear();
        if (await Root.Leave(new SceneModel(next, null, isRelease: true), isSimple))
            FooterController.SetSelectedFooter(button);
    }

    static Presenter ScreenOf(FooterBtnType button) =>
        button switch
        {
            FooterBtnType.Preparation => Presenter.Preaparation,
            FooterBtnType.Quest => Presenter.Quest,
            FooterBtnType.Story => Presenter.Story,
            FooterBtnType.Gacha => Presenter.Gacha,
            FooterBtnType.Shop => Presenter.Shop,
            _ => Presenter.Home,
        };
}
