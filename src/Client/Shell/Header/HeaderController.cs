namespace VEM.Header;

/// <summary>
/// The bar at the top of the screens outside battle: rank, stamina, money and the back button. It is created once. The screens fill it,
/// show and hide it, and subscribe to its buttons.
/// </summary>
public static partial class HeaderController
{
    static HeaderPresenter? presenter;

    public static HeaderPresenter Presenter
    {
        get => presenter ??= new HeaderPresenter();
        set => presenter = value;
    }

    public static Observable<Unit> OnClickStaminaBtn => Presenter.OnClickStaminaBtn;
    public static Observable<Unit> OnClickStoneBtn => Presenter.OnClickStoneBtn;
    public static Observable<Unit> OnClickHelpBtn => Presenter.OnClickHelpBtn;
    public static Observable<Unit> OnClickBackBtn => Presenter.OnClickBackBtn;
    public static Observable<Unit> OnClickCampaignBtn => Presenter.OnClickCampaignBtn;
    public static Observable<PointerEvent> OnEnterCampaignBtn => Presenter.OnEnterCampaignBtn;
    public static Observable<PointerEvent> OnnExitCampaignBtn => Presenter.OnExitCampaignBtn;
    public static Observable<Unit> OnClickBeginnerMissionBtn => Presenter.OnClickBeginnerMissionBtn;
    public static Observable<Unit> OnClickDetailBtn => Presenter.OnClickDetailBtn;
    public static Observable<long> OnHoldDetailBtn => Presenter.OnHoldDetailBtn;
    public static Observable<PointerEvent> OnDownDetailBtn => Presenter.OnDownDetailBtn;
    public static Observable<PointerEvent> OnUpDetailBtn => Presenter.OnUpDetailBtn;
    public static Observable<PointerEvent> OnEnterDetailBtn => Presenter.OnEnterDetailBtn;
    public static Observable<PointerEvent> OnExitDetailBtn => Presenter.OnExitDetailBtn;
    public static Observable<Unit> OnClickRecomendBtn => Presenter.OnClickRecomendBtn;
    public static Observable<Unit> OnClickPopuplarityBtn => Presenter.OnClickPopuplarityBtn;
    public static Observable<Unit> OnClickSeasonPassBtn => Presenter.OnClickSeasonPassBtn;

    /// <returns>False if the header's template is missing.</returns>
    public static Task<bool> Initialize(SceneObject root) => Presenter.Initialize(root);

    /// <summary>Shows the player's values, and sets up the parts that the screen needs.</summary>
    public static void InjectData(UserEntity userEntity, bool useBackBtn, TextType screenName, bool useHeaderElements, bool isHelpButton) =>
        Presenter.InjectData(userEntity, useBackBtn, screenName, useHeaderElements, isHelpButton);

    /// <summary>Sets up the parts that the screen needs.</summary>
    public static void InjectData(bool useBackBtn, TextType screenName, bool useHeaderElements, bool isHelpButton) =>
        Presenter.InjectData(useBackBtn, screenName, useHeaderElements, isHelpButton);

    /// <summary>Shows the player's values.</summary>
    public static void InjectData(UserEntity userEntity) => Presenter.InjectData(userEntity);

    /// <summary>Shows the player's values from the server's latest answer.</summary>
    public static void Refresh()
    {
        if (RepositoryClient.Envelope is { } envelope)
            InjectData(envelope.user_data);
    }

    public static void InjectData(bool isCampaign) => Presenter.InjectData(isCampaign);

    public static void InjectData(RecommendShopDataEntity recommendShopData) => Presenter.InjectData(recommendShopData);

    /// <param name="_act">Called when the vote's countdown ends.</param>
    public static void InjectData(HomePopuplarityVoteDataEntity _popuplarityData, Action? _act) =>
        Presenter.InjectData(_popuplarityData, _act);

    /// <summary>Shows the header. The task ends when the header is in place.</summary>
    /// <param name="forced">Whether to repeat the entrance if the header is already shown.</param>
    public static Task Show(HeaderType type, bool forced) => Presenter.Show(type, forced);

    public static Task Hide() => Presenter.Hide();

    public static bool IsActive() => Presenter.IsActive();

    public static HeaderModel GetModel() => Presenter.GetModel();

    /// <summary>Returns the parent object of the header.</summary>
    public static SceneObject? GetParent() => Presenter.GetParent();

    public static void UpdateCampaignAnim(bool flag) => Presenter.UpdateCampaignAnim(flag);

    /// <summary>Shows or hides the window with the experience towards the next rank.</summary>
    public static void EnableDetailWindow(bool _enable) => Presenter.EnableDetailWindow(_enable);

    /// <summary>Shows or hides the button that opens the stone shop.</summary>
    public static void UpdateStoneBtnActive(bool flag) => Presenter.UpdateStoneBtnActive(flag);

    public static void UpdateRecommendIcon(bool flag) => Presenter.UpdateRecommendIcon(flag);

    public static void UpdateRecommendTime(string time) => Presenter.UpdateRecommendTime(time);

    public static void UpdatePopuplarityIcon(bool _show) => Presenter.UpdatePopuplarityIcon(_show);

    public static void UpdatePopuplarityPhase(int _phase) => Presenter.UpdatePopuplarityPhase(_phase);
}
