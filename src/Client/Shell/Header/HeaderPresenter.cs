/*
 * Owns the header's model and view and turns the server's data into model values. Initialize has
 * to come first: it creates both anew and binds them, after which the InjectData methods fill the
 * model and the view follows. Until then, or if the template is missing, there is no view, and
 * calls meant for it do nothing or return a neutral result.
 */
namespace VEM.Header;

/// <summary>Connects the header's model with its view.</summary>
public partial class HeaderPresenter
{
    /// <summary>
    /// Exists even before Initialize, so values can be set early, but Initialize replaces it and
    /// drops them.
    /// </summary>
    HeaderModel model = new();
    HeaderView? view;

    /// <summary>The server's data with which the countdown of the stamina was started.</summary>
    UserEntity? counted;

    public Task<bool> Initialize(SceneObject root)
    {
        // A repeated call removes the earlier header first, so that two never exist side by side.
        view?.Object.Destroy();
        view = null;
        model = new HeaderModel();
        // Forgetting the counted data lets the same entity fill the stamina of the new model.
        counted = null;
        if (Templates.Get("Prefab/View/Header/HeaderView") is not { } template)
            return Task.FromResult(false);
        // From here on the view field is set, and calls that were ignored before reach the view.
        view = template.Instantiate<HeaderView>(root);
        view.Initialize();
        Bind(view);
        // Bound to the model created above, which is the one that Bind has just connected to this
        // view.
        view.SetStaminaUpdateCallback(model.UpdateStaminaUp);
        view.UpdateCampaignAnim(false);
        // The header starts hidden, already holding the starting values.
        view.Object.SetActive(false);
        return Task.FromResult(true);
    }

    public void InjectData(UserEntity userEntity, bool useBackBtn, TextType screenName, bool useHeaderElements, bool isHelpButtno)
    {
        InjectData(userEntity);
        InjectData(useBackBtn, screenName, useHeaderElements, isHelpButtno);
    }

    public void InjectData(UserEntity userEntity)
    {
        // These values are taken on every call, even for repeated data, because no countdown
        // changes them in the meantime.
        model.SetUserName(userEntity.user_nm);
        model
            .SetRank(userEntity.user_rank)
            .SetStaminaMax(userEntity.max_stamina)
            .SetCurrencyCount(userEntity.total_currency)
            .SetStoneCount(userEntity.total_stone)
            .SetMaxExp(userEntity.next_rank_exp)
            .SetCurrentExp(userEntity.start_total_exp);
        // Screens can pass the same data several times. Ignore its stamina from the second time on, because some has recovered since.
        if (userEntity == counted)
            return;
        // Remembered before the stamina is set, so the next call with this entity stops above.
        counted = userEntity;
        model
            .SetStaminaCount(userEntity.stamina)
            .SetAllRecoveryTime(userEntity.stamina_max_time)
            .SetNextRecoveryTime(userEntity.stamina_rcvry_rest_time)
            .SetRecoveryInterval(userEntity.stamina_rcvry_interval);
        // Restart the countdown directly: the model raises no event if the server's new data has the same numbers.
        view?.UpdateAllRecoveryTime(userEntity.stamina_max_time);
        // If the server sends 180 twice and the view has counted down to 60, only this call brings
        // it back to 180. The interval needs no such call, because the countdown never changes it.
        view?.UpdateNextRecoveryTime(userEntity.stamina_rcvry_rest_time);
    }

    /// <summary>
    /// Makes the stamina and help buttons usable again on every call, so a screen that wants one
    /// disabled must do that afterwards.
    /// </summary>
    public void InjectData(bool useBackBtn, TextType screenName, bool useHeaderElements, bool isHelpButtno) =>
        model
            .SetStaminaBtnInteractable(true)
            .SetHelpBtnInteractable(true)
            .SetUseBackBtn(useBackBtn)
            .SetScreenName(screenName)
            .SetShowHeaderElements(useHeaderElements)
            .SetHelpBtnActive(isHelpButtno);

    public void InjectData(bool isCampaign)
    {
        model.SetCampaignBtnInteractable(isCampaign);
        model.SetCampaignBtnActive(isCampaign);
    }

    public void InjectData(RecommendShopDataEntity recommendShopData)
    {
        // Without a recommended shop the old time stays in the model, but the icon is hidden.
        bool isThere = recommendShopData.is_recommend_shop.IsSet();
        if (isThere)
            model.SetRecommendTime(recommendShopData.recommend_shop_limit_time_text);
        UpdateRecommendIcon(isThere);
    }

    public void InjectData(HomePopuplarityVoteDataEntity _popuplarityData, Action? _act)
    {
        // Status 0 hides the icon, and any other status shows it in that phase.
        UpdatePopuplarityPhase(_popuplarityData.status);
        UpdatePopuplarityIcon(_popuplarityData.status != 0);
        UpdatePopuplarityBadge(_popuplarityData.notice_flg.IsSet());
        UpdatePopuplarityLimit(_popuplarityData.limit_text);
        UpdatePopuplarityCounterEndAction(_act);
    }

    /// <summary>
    /// Without a view the task is already complete, so callers can await it in any case.
    /// </summary>
    public Task Show(HeaderType type, bool forced) => view?.Show(type, forced) ?? Task.CompletedTask;

    public Task Hide() => view?.Hide() ?? Task.CompletedTask;

    public bool IsActive() => view?.IsActive() ?? false;

    /// <summary>
    /// Initialize replaces the model, so a reference kept from before it no longer affects the
    /// header.
    /// </summary>
    public HeaderModel GetModel() => model;

    public SceneObject? GetParent() => view?.Object.Parent;
}
