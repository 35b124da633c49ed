namespace VEM.Gacha;

/// <summary>
/// The steps from a draw button to the result: the confirmation and the request. Used on the gacha's top, and to draw again.
/// </summary>
public sealed class GachaDrawing(PresenterBase owner, GachaRootModel root) : ActionPart(owner)
{
    const int TutorialHint = 7;

    readonly PresenterBase screen = owner;

    /// <summary>
    /// Shows what the draw costs, and asks for a confirmation. A player who can't pay for it can go to the shop: then the action ends here.
    /// </summary>
    /// <param name="isGuided">Whether the tutorial points at the draw button. No other button works then.</param>
    /// <returns>Whether the player wants to draw.</returns>
    public async Task<bool> Confirm(GachaModel gacha, GachaDetailModel trade, bool isGuided = false)
    {
        var check = new PopupGachaCheckModel(gacha, trade, isGuided)
        {
            Opened = isGuided ? () => TutorialManager.Instance.Point(TutorialHint).Forget() : null,
        };
        if (check.IsLack && !trade.CostsStones)
        {
            // The shop doesn't sell this item. If the gacha also takes stones, it belongs to an event, and the item is found on quests.
            OpenSimplePopup(
                $"{check.ItemName}が不足しています（所持数 {check.Item.Current}）。{(gacha.CostsStones ? "\nクエストで手に入ります。" : "")}"
            );
            return false;
        }
        PopupController.SimplePopupClose(true);
        var pressed = (PopupGachaCheckButtons)(await Ask<PopupGachaCheckPresenter>(check)).BtnId;
        if (isGuided)
            TutorialManager.Instance.HideAll();
        if (pressed == PopupGachaCheckButtons.Shop)
            await screen.GoToShop(new ShopPresenterElementModel(ShopType.Purchase), root.History);
        return pressed == PopupGachaCheckButtons.Draw;
    }

    /// <summary>Draws, and stores the result in the scene's model.</summary>
    /// <returns>False if the server has refused. The player has then already been told the reason.</returns>
    public async Task<bool> Request(GachaDetailModel trade)
    {
        var order = new GachaExecutionRequestEntity { gacha_id = trade.GachaId, trade_id = trade.TradeId };
        GachaExecutionRepository? answer = GachaRootModel.IsGachaTutorial
            ? await TryFetch<GachaExecutionRepository>(ApiName.TutorialGachaExec)
            : await TryFetch(ApiName.GachaExecution, order);
        if (answer is null)
            return false;
        root.InjectGachaResult(answer);
        FooterController.InjectBadge(answer.result.footer_gacha_data);
        return true;
    }
}
