namespace VEM.Footer;

/// <summary>
/// The bar of six buttons at the foot of the screens outside battle. It tells which button was clicked; the screens do
/// the rest, and say which one is selected.
/// </summary>
public static class FooterController
{
    static FooterPresenter? presenter;

    public static FooterPresenter Presenter
    {
        get => presenter ??= new FooterPresenter();
        set => presenter = value;
    }

    public static Observable<FooterBtnType> OnClick => Presenter.OnClick;

    /// <returns>False when the footer's template is missing.</returns>
    public static Task<bool> Initialize(SceneObject root) => Presenter.Initialize(root);

    public static void InjectData(UserEntity userEntity) => Presenter.InjectData(userEntity);

    public static void InjectData(UserEntity userEntity, FooterBtnType type) => Presenter.InjectData(userEntity, type);

    /// <summary>Selects a button for the screen that opens.</summary>
    public static void InjectData(FooterBtnType type) => Presenter.InjectData(type);

    public static void InjectBadge(FooterBadgeDataEntity _entity) => Presenter.InjectBadgeData(_entity);

    public static void UpdateShopBadge(bool isOn) => Presenter.UpdateShopBadge(isOn);

    public static void InjectBadge(GachaFooterDataEntity _entity) => Presenter.InjectBadgeData(_entity);

    /// <summary>Remembers the music that plays, so that the next screen goes on with it when it wants the same.</summary>
    public static void SetCurrentBgmId(string? bgmId) => Presenter.SaveCurrentBgmId(bgmId);

    public static string? GetCurrentBgmId() => Presenter.GetCurrentBgmId();

    /// <summary>Lets the footer enter; the task ends when it stands.</summary>
    /// <param name="forced">Enters anew, even when it stands already.</param>
    public static Task Show(bool forced) => Presenter.Show(forced);

    public static Task Hide() => Presenter.Hide();

    public static bool IsActive() => Presenter.IsActive();

    /// <summary>Selects a button; <see cref="FooterBtnType.None"/> leaves none selected.</summary>
    public static void SetSelectedFooter(FooterBtnType _type) => Presenter.SetSelectedFooter(_type);
}
