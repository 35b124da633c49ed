namespace VEM.SceneManagement;

// Guides, recommended products, and the ways to a unit's details.
public abstract partial class PresenterBase
{
    const string RecommendTemplate = "PopupRecommendNewRoot";

    /// <summary>The screen's guide, which the help button opens.</summary>
    protected SubTutorialSceneType subTutorialType;
    protected bool isSubTutorialPlay;
    protected bool isRecommendPlay;

    /// <summary>Shows a screen's guide the first time, or as help; then the recommended products, if there are any.</summary>
    /// <param name="_type"><see cref="SubTutorialSceneType.None"/> for the screen's own.</param>
    /// <param name="_onClose">Runs when all has ended, in every case in which the screen goes on.</param>
    /// <param name="isHeaderElements">What the recommended products leave behind: the header's values,</param>
    /// <param name="isHeaderPaymentButton">and its stone button.</param>
    /// <param name="isindexLast">Begins at the last page.</param>
    /// <returns>Whether the guide was opened.</returns>
    protected async Task<bool> ShowSubTutorial(
        SubTutorialSceneType _type,
        Component _view,
        Action? _onClose,
        bool _isHelp,
        bool isHeaderElements,
        bool isHeaderPaymentButton,
        bool isindexLast
    )
    {
        isSubTutorialPlay = true;
        disposer.Clear();
        if (_type != SubTutorialSceneType.None)
            subTutorialType = _type;
        if (subTutorialType == SubTutorialSceneType.None || (!_isHelp && HasSeen(subTutorialType)))
        {
            await End();
            return false;
        }
        string[]? pages = await SubTutorialPages.Fetch(subTutorialType);
        if (pages is { Length: > 0 })
            return await ShowPages(pages, _view, _isHelp, isindexLast, End);
        isSubTutorialPlay = false;
        if (pages is null)
        {
            // The player has read why. Where the screen is still there, it goes on without the guide.
            SubscribeTriggers(_view);
            _onClose?.Invoke();
        }
        else if (_isHelp)
            await TestMessage(_view, _onClose);
        else
            await End();
        return false;

        async Task End()
        {
            disposer.Clear();
            await ShowRecommend(_view, _onClose, SubTutorialSceneType.None, isHeaderElements, isHeaderPaymentButton);
            isSubTutorialPlay = false;
        }
    }

    async Task<bool> ShowPages(string[] pages, Component view, bool isHelp, bool fromLast, Func<Task> end)
    {
        var guide = new PopupSubTutorialModel(PopupLayer.First, [0], ["SE_2003"]);
        guide.SetImageNames(pages);
        guide.SetIsAllCheck(isHelp);
        if (fromLast)
            guide.SetLastIndex();
        bool isOpen = await Open<PopupSubTutorialPresenter>(view, guide, _ => end().Forget());
        if (isOpen && !isHelp)
            GameManager.Instance.SetSubTutorialFlgs(subTutorialType, true);
        return isOpen;
    }

    static bool HasSeen(SubTutorialSceneType type) => GameManager.Existing?.GetSubTutorialFlgs(type) ?? true;

    /// <summary>Shows the products that the server recommends to the player, if there are any.</summary>
    /// <param name="_onClosed">Runs when the popup has closed; at once when there is none.</param>
    /// <returns>Always true.</returns>
    protected async Task<bool> ShowRecommend(
        Component _view,
        Action? _onClosed,
        SubTutorialSceneType _type,
        bool isHeaderElemens,
        bool isHeaderPaymentButton
    )
    {
        if (
            IsRecommendOpen()
            || RepositoryClient.Get(ApiName.Common) is not CommonRepository { recommend_shop_product_list.Length: > 0 } answer
        )
        {
            _onClosed?.Invoke();
            return true;
        }
        isRecommendPlay = true;
        await ShowRecommendPopup(
            answer.recommend_shop_product_list,
            answer.cost_mtrl_list,
            _view,
            () =>
            {
                isRecommendPlay = false;
                _onClosed?.Invoke();
            },
            false,
            isHeaderElemens,
            isHeaderPaymentButton
        );
        return true;
    }

    static bool IsRecommendOpen() =>
        PopupController.GetLayer(PopupLayer.Third)?.Children.Any(popup => popup.Name.StartsWith(RecommendTemplate)) == true;

    protected async Task ShowRecommendPopup(
        RecommendShopProductListEntity[]? recommendData,
        CostEntity[] recommendCostMtrlList,
        Component _view,
        Action? onClosed,
        bool homeCall,
        bool isHeaderElemens,
        bool isHeaderPaymentButton
    )
    {
        if (recommendData is not { Length: > 0 })
            return;
        var products = new PopupRecommendModel(
            PopupLayer.Third,
            [0, 1, 2, 3],
            ["SE_2004", "SE_2003", "SE_2003", "SE_2002"],
            onClosed,
            false,
            homeCall
        )
        {
            CharaIconTap = (view, _, charaId) => GotoCharaDetail(view, charaId),
            isHeaderElemens = isHeaderElemens,
            isHeaderPaymentButton = isHeaderPaymentButton,
        };
        products.InjectData(recommendData, recommendCostMtrlList);
        // The popup acts on its buttons itself.
        bool isOpen = false;
        await PopupController.Show<PopupRecommendPresenter>(products, false, () => isOpen = true);
        if (!isOpen)
            onClosed?.Invoke();
    }

    /// <summary>The details of a recommended character are still to come.</summary>
    protected static void GotoCharaDetail(Component view, int _charaId)
    {
        VEMDebug.Log($"GotoCharaDetail {_charaId}");
        // Over the recommended products, which stay open: the screen's triggers wait for them.
        Open<PopupDialogPresenter>(view, UnderDevelopment(PopupLayer.Third), null).Forget();
    }

    /// <summary>Goes to the screen of one sister.</summary>
    /// <param name="isPlayShowLoading">Off when the overlay stands already.</param>
    protected async Task GotoSisterDetailPage(int _sisterUnitId, HistoryModel? _historyModel, bool isPlayShowLoading)
    {
        if (!await CanLeaveFor(Presenter.SisterDetail, (Component)view!))
            return;
        if (isPlayShowLoading)
            await ShowLoading(false);
        DisposerClear();
        var next = new PresenterModel(Presenter.SisterDetail, new SisterDetailRootElementsModel(_sisterUnitId));
        await SceneController.OnEnd(new SceneModel(next, _historyModel, true));
    }
}
