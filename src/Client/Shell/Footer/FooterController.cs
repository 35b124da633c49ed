namespace VEM.Footer;

/// <summary>
/// The bar of six buttons at the bottom of the screens outside battle. It reports clicks; the screens react to them, and set the selected
/// button.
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

    /// <returns>False if the footer's template is missing.</returns>
    public static Task<bool> Initialize(SceneObject root) => Presenter.Initialize(root);

    public static void InjectData(UserEntity userEntity) => Presenter.InjectData(userEntity);

    public static void InjectData(UserEntity userEntity, FooterBtnType type) => Presenter.InjectData(userEntity, type);

    /// <summary>Selects a button for the screen that opens.</summary>
    public static void InjectData(FooterBtnType type) => Presenter.InjectData(type);

    public static void InjectBadge(FooterBadgeDataEntity _entity) => Presenter.InjectBadgeData(_entity);

    public static void UpdateShopBadge(bool isOn) => Presenter.UpdateShopBadge(isOn);

    public static void InjectBadge(GachaFooterDataEntity _entity) => Presenter.InjectBadgeData(_entity);

    /// <summary>Stores the id of the current music, so that the next screen doesn't restart it.</summary>
    public static void SetCurrentBgmId(string? bgmId) => Presenter.SaveCurrentBgmId(bgmId);

    public static string? GetCurrentBgmId() => Presenter.GetCurrentBgmId();

    /// <summary>Shows the footer. The task ends when the footer is in place.</summary>
    /// <param name="forced">Whether to repeat the entrance if the footer is already shown.</param>
    public static Task Show(bool forced) => Presenter.Show(forced);

    public static Task Hide() => Presenter.Hide();

    public static bool IsActive() => Presenter.IsActive();

    /// <summary>Selects a button, or none with <see cref="FooterBtnType.None"/>.</summary>
    public static void SetSelectedFooter(FooterBtnType _type) => Presenter.SetSelectedFooter(_type);
}
