namespace VEM.Title;

[FromTemplate]
public sealed class MaintenanceRootView : Component, IView
{
    /// <summary>The pictures of the game's title, one for each rating.</summary>
    SceneObject[] titleObjects = null!;

    VEMTextLabel titleText = null!;
    VEMTextLabel message = null!;
    ButtonWrapper updateButton = null!;

    public Observable<Unit> OnClickUpdateButton => updateButton.OnClick;

    public void SetTitle(GameRatingType rating)
    {
        for (int i = 0; i < titleObjects.Length; i++)
            titleObjects[i].SetActive(i == (int)rating);
    }

    public void SetTitleText(string text) => titleText.SetText(text);

    public void SetMessage(string text) => message.SetText(text);

    public void EnableUpdateButton(bool isEnabled) => updateButton.Object.SetActive(isEnabled);
}

/// <summary>
/// Tells the player why the game can't be played now. From here the player can only quit, or get a newer version from the store.
/// </summary>
public sealed class MaintenanceRootPresenter(IMaintenanceRootModel model, MaintenanceRootView view)
    : RootPresenterBase<IMaintenanceRootModel, MaintenanceRootView>(model, view)
{
    const string UpdateTitle = "アップデート";
    const string UpdateText = "アプリに新しいバージョンが存在します。\n最新バージョンにアップデートしてください。";

    protected override bool HasShell => false;

    protected override Task Setup()
    {
        ScreenMusic.Stop();
        view.SetTitle(GameManager.Instance.GameRating);
        // Without a message from the server, the reason is that the client is too old.
        var reason = SceneController.CurrentPresenter?.PresenterElementsModel as IMaintenancePresenterElements;
        view.SetTitleText(reason?.Title ?? UpdateTitle);
        view.SetMessage(reason?.Message ?? UpdateText);
        view.EnableUpdateButton(reason is null);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers() => On(view.OnClickUpdateButton, OpenStore);

    protected override Task Open() => HideLoading();

    static void OpenStore()
    {
        PlatformSettings platform = ClientSettings.Current.Platform;
        bool isAdult = GameManager.Instance.GameRating == GameRatingType.adult;
        Application.OpenPage(isAdult ? platform.AdultStorePage : platform.StorePage);
    }
}
