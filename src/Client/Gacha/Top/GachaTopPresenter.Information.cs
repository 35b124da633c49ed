namespace VEM.Gacha;

// The buttons that show information about a gacha, and those that open its shops.
public sealed partial class GachaTopPresenter
{
    Task PressInHeader(GachaHeaderButtonType button) =>
        GoToShop(button == GachaHeaderButtonType.JewelShop ? new(ShopType.Purchase) : new(ShopType.Exchange, model.Current.ShopId));

    Task GoToShop(ShopPresenterElementModel place) => LeaveFor(Presenter.Shop, place);

    Task Press(GachaOtherButton button) =>
        button switch
        {
            GachaOtherButton.CharaDetail => ShowCharaDetail(unitId: null),
            GachaOtherButton.GachaRate => ShowRates(),
            GachaOtherButton.GachaDetail => ShowDetail(),
            GachaOtherButton.TransactionLaw => new LegalPages(this).OpenLaw(),
            GachaOtherButton.GachaStamp => ShowStampCard(),
            GachaOtherButton.GachaHistory => ShowHistory(),
            GachaOtherButton.PickupTicketShop => GoToShop(new(ShopType.Purchase, model.Current.PickupTicket.shop_id)),
            GachaOtherButton.LotteryDetail => ShowLotteryHelp(),
            _ => throw new ArgumentOutOfRangeException(nameof(button)),
        };

    async Task ShowRates()
    {
        if (model.Current.IsNotSetSelectedPickup)
        {
            OpenSimplePopup("セレクト設定を完了後に表示されます");
            return;
        }
        // The choice of characters ends with the gacha's run, and without a choice there are no rates.
        if (await TryFetch(ApiName.GachaRate, new GachaRateRequestEntity { gacha_id = root.GachaId }) is { result: var rates })
            await Ask<PopupGachaRatePresenter>(new PopupGachaRateModel(rates));
        else
            await Renew();
    }

    async Task ShowDetail()
    {
        var detail = await Fetch(ApiName.GachaDetail, new GachaDetailRequestEntity { gacha_id = root.GachaId });
        await Ask<PopupGachaDetailPresenter>(new PopupGachaDetailModel(detail.result));
    }

    async Task ShowHistory() =>
        await Ask<PopupGachaHistoryPresenter>(
            new PopupGachaHistoryModel((await Fetch<GachaHistoryRepository>(ApiName.GachaHistory)).result)
        );

    async Task ShowStampCard()
    {
        if (model.Current.StampCard is not { } stamps)
            return;
        var card = new PopupGachaStampCardModel(stamps, canPlayAnimation: false);
        await Ask<PopupGachaStampCardPresenter>(card);
        if (card.ChosenUnitId is { } unitId)
            await ShowCharaDetail(unitId, ShowStampCard);
    }

    async Task ShowLotteryHelp()
    {
        var help = new HelpPages(this);
        if (await help.Fetch(SubTutorialSceneType.Lottery) is { Length: > 0 } pages)
            await help.Show(pages, isHelp: true);
    }

    Task ShowChangedPoints() =>
        model.ChangeGachaPointList.Length > 0
            ? Ask<PopupGachaPointChangePresenter>(new PopupGachaPointChangeModel(model.ChangeGachaPointList))
            : Task.CompletedTask;

    /// <param name="unitId">The character; null for all pick-up characters.</param>
    /// <param name="afterwards">Called when the player returns from the character's details.</param>
    async Task ShowCharaDetail(int? unitId, Func<Task>? afterwards = null)
    {
        await Task.WhenAll(FadeOut(), HeaderController.Hide(), FooterController.Hide());
        resume = afterwards;
        root.OpenCharaDetail(unitId);
    }
}
