namespace VEM.SceneManagement;

// Refilling stamina, from any screen. While its popups are open, the screen listens to nothing but their answers.
public abstract partial class PresenterBase
{
    /// <summary>Lets the player refill stamina. Empty <see cref="disposer"/> first; the screen's triggers come back at the end.</summary>
    protected async Task PopupStaminaView(Component view)
    {
        await ShowLoading(true);
        var answer = await RepositoryClient.Get<RequestBase, HomeStaminaDataRepository>(ApiName.HomeStaminaData, new RequestBase());
        if (answer is null)
        {
            // The player has read why; unless the client starts anew, the screen goes on.
            await HideLoading();
            SubscribeTriggers(view);
            return;
        }
        var ways = new PopupStaminaModel(PopupLayer.Second, [0, 1], false);
        ways.InjectData(answer);
        await ShowStaminaWays(ways, view, false);
        await HideLoading();
    }

    async Task ShowStaminaWays(PopupStaminaModel ways, Component view, bool immediately = true) =>
        SubscribeOnClickStaminaPopupBtn(await PopupController.Show<PopupStaminaPresenter>(ways, immediately), ways, view);

    void SubscribeOnClickStaminaPopupBtn(Observable<IPopupData> onClickData, PopupStaminaModel ways, Component view) =>
        OnAnswer(onClickData, view, answer =>
        {
            IStaminaMaterialModel? way =
                answer.BtnId == (int)PopupStaminaModel.ButtonType.MaterialSelect ? ways.GetSelectedMaterial() : null;
            switch (way?.StaminaRecoveryType)
            {
                case IStaminaMaterialModel.RecoveryType.Item:
                    return PopupStaminaItemConfirm(ways, way, view);
                case IStaminaMaterialModel.RecoveryType.Stone:
                    return way.SelectLimit < 1 ? PopupStonePurchase(ways, view) : PopupStaminaStoneConfirm(ways, way, view);
                default:
                    SubscribeTriggers(view);
                    return Task.CompletedTask;
            }
        });

    /// <summary>Goes on with a popup's answer when the popup has closed.</summary>
    void OnAnswer(Observable<IPopupData> answers, Component view, Func<IPopupData, Task> next)
    {
        answers.Take(1).TakeUntil(view.Gone).Subscribe(answer => Close(answer).Forget()).AddTo(disposer);

        async Task Close(IPopupData answer)
        {
            disposer.Clear();
            await PopupController.Hide(answer);
            await next(answer);
        }
    }

    async Task PopupStaminaItemConfirm(PopupStaminaModel ways, IStaminaMaterialModel way, Component view)
    {
        var confirm = new PopupStaminaItemConfirmModel(PopupLayer.Second, [0, 1, 2], false);
        confirm.InjectData(way, ways.StaminaCount);
        OnAnswer(await PopupController.Show<PopupStaminaItemConfirmPresenter>(confirm), view, answer =>
            Refill(answer, confirm, ways, view)
        );
    }

    async Task PopupStaminaStoneConfirm(PopupStaminaModel ways, IStaminaMaterialModel way, Component view)
    {
        var confirm = new PopupStaminaStoneConfirmModel(PopupLayer.Second, [0, 1, 2], false);
        confirm.InjectData(way, ways.PaidStoneCount, ways.FreeStoneCount, ways.StaminaCount, ways.StoneCostData);
        OnAnswer(await PopupController.Show<PopupStaminaStoneConfirmPresenter>(confirm), view, answer =>
            Refill(answer, confirm, ways, view)
        );
    }

    async Task Refill(IPopupData answer, StaminaConfirmModel confirm, PopupStaminaModel ways, Component view)
    {
        if (answer.BtnId != (int)StaminaConfirmModel.ButtonType.OkBtn)
        {
            await ShowStaminaWays(ways, view);
            return;
        }
        await ShowLoading(true);
        await ExecuteStaminaRecovery((int)confirm.Material.StaminaRecoveryType, confirm.Material.ItemId, confirm.GetSelectCount());
        await HideLoading();
        SubscribeTriggers(view);
    }

    async Task PopupStonePurchase(PopupStaminaModel ways, Component view)
    {
        var question = new PopupDialogModel(
            PopupLayer.Second,
            ["いいえ", "ショップへ"],
            "確認",
            "ヴァルネ晶が足りません。\nショップへ移動しますか？",
            [0, 1, 2],
            false,
            ["SE_2004", "SE_2004", "SE_2004"]
        );
        OnAnswer(await PopupController.Show<PopupDialogPresenter>(question), view, answer =>
            answer.BtnId == 2 ? GoToStoneShop(view, isSimple: true) : ShowStaminaWays(ways, view)
        );
    }

    Task GoToStoneShop(Component view, bool isSimple) =>
        ChangeScene(
            view,
            new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)),
            CreateHeaderHistoryModel(),
            isSimple
        );

    async Task ExecuteStaminaRecovery(int staminaRecoveryType, int itemId, int recoveryCount)
    {
        var request = new HomeStaminaRecoveryRequestEntity
        {
            stamina_recovery_type = staminaRecoveryType,
            item_id = itemId,
            recovery_count = recoveryCount,
        };
        var answer = await RepositoryClient.Get<HomeStaminaRecoveryRequestEntity, HomeStaminaRecoveryRepository>(
            ApiName.HomeStaminaRecovery,
            request
        );
        if (answer is null || RepositoryClient.Get(ApiName.Common) is not CommonRepository envelope)
            return;
        TextType title = HeaderController.GetModel()?.GetScreenName() ?? TextType.NONE;
        HeaderController.InjectData(envelope.user_data, !IsTopPresenter(), title, true, title != TextType.COMEBACK_MISSION);
        var notice = new PopupDialogModel(
            PopupLayer.Second,
            [TextType.CLOSE],
            "確認",
            "スタミナを回復しました",
            [0, 1],
            true,
            ["SE_2004", "SE_2004"]
        );
        await PopupController.Show<PopupDialogPresenter>(notice);
    }
}
