namespace VEM.Gacha;

/// <summary>The way from a draw button to a result, for the top and for drawing again.</summary>
public sealed class GachaDrawing(PresenterBase owner, GachaRootModel root) : ActionPart(owner)
{
    const int TutorialHint = 7;

    readonly PresenterBase screen = owner;

    /// <summary>Shows what the draw costs. A player who is short of it may leave for the shop: the action then ends here.</summary>
    /// <param name="isGuided">The tutorial points at the draw button, and no other one works.</param>
    /// <returns>Whether the player wants to draw.</returns>
    public async Task<bool> Confirm(GachaModel gacha, GachaDetailModel trade, bool isGuided = false)
    {
        var check = new PopupGachaCheckModel(gacha, trade, isGuided)
        {
            Opened = isGuided ? () => TutorialManager.Instance.Point(TutorialHint).Forget() : null,
        };
        if (check.IsLack && !trade.CostsStones)
        {
            // The shop sells none of it. A gacha that takes stones too is an event's, whose item is found on quests.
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

    /// <summary>Draws, and keeps the result in the scene's model.</summary>
    /// <returns>False when the server has refused; the player has read why.</returns>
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
