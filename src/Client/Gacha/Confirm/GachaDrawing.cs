namespace VEM.Gacha;

/// <summary>
/// Lets the player confirm a gacha draw, and requests it from the server. Used by the buttons on the gacha's main screen, and to draw again
/// after a result.
/// </summary>
public sealed class GachaDrawing(PresenterBase owner, GachaRootModel root) : ActionPart(owner)
{
    const int TutorialHint = 7;

    readonly PresenterBase screen = owner;

    /// <summary>
    /// Shows what the draw costs, and asks for a confirmation. A player who can't pay for it can go to the shop: then this method doesn't
    /// return, because the running action ends.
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
            // The shop doesn't sell this item. If other draws of the gacha cost stones, the gacha belongs to an event, whose quests give
            // the item.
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
            await screen.ChangeScene(new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)), root.History);
        return pressed == PopupGachaCheckButtons.Draw;
    }

    /// <summary>Draws from the gacha, and stores the result in the scene's model.</summary>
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
