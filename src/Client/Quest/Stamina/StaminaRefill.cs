namespace VEM.Quest;

/// <summary>Lets the player refill stamina, on any screen and after a battle.</summary>
/// <param name="goToShop">Opens the shop that sells stones.</param>
public sealed class StaminaRefill(ActionPresenter owner, Func<Task> goToShop) : ActionPart(owner)
{
    readonly PopupStaminaModel ways = new(PopupLayer.Second, autoHide: false);

    /// <summary>Shows the items and stones that refill stamina. Completes when the last of the popups has closed.</summary>
    /// <param name="itemId">The item that the player has already chosen; 0 for none.</param>
    public async Task Run(int itemId = 0)
    {
        ways.InjectData(await Fetch<HomeStaminaDataRepository>(ApiName.HomeStaminaData));
        StaminaMaterialModel? chosen = ways.Materials.ListItems.OfType<StaminaMaterialModel>().FirstOrDefault(way => way.ItemId == itemId);
        if (chosen is { CanChoose: true })
        {
            await Take(chosen);
            return;
        }
        for (bool isFirst = true; ; isFirst = false)
        {
            IPopupData pressed = await Ask<PopupStaminaPresenter>(ways, immediately: !isFirst);
            if (pressed.BtnId != (int)PopupStaminaModel.ButtonType.MaterialSelect || await Take(ways.GetSelectedMaterial()))
                return;
        }
    }

    /// <returns>Whether the refill is finished. If not, the player returns to the choice between items and stones.</returns>
    Task<bool> Take(IStaminaMaterialModel? way) =>
        way?.StaminaRecoveryType switch
        {
            IStaminaMaterialModel.RecoveryType.Item => PopupStaminaItemConfirm(way),
            IStaminaMaterialModel.RecoveryType.Stone => way.SelectLimit < 1 ? PopupStonePurchase() : PopupStaminaStoneConfirm(way),
            _ => Task.FromResult(true),
        };

    Task<bool> PopupStaminaItemConfirm(IStaminaMaterialModel way)
    {
        var confirm = new PopupStaminaItemConfirmModel(PopupLayer.Second, autoHide: false);
        confirm.InjectData(way, ways.StaminaCount);
        return Refill<PopupStaminaItemConfirmPresenter>(confirm);
    }

    Task<bool> PopupStaminaStoneConfirm(IStaminaMaterialModel way)
    {
        var confirm = new PopupStaminaStoneConfirmModel(PopupLayer.Second, autoHide: false);
        confirm.InjectData(way, ways.PaidStoneCount, ways.FreeStoneCount, ways.StaminaCount, ways.StoneCostData);
        return Refill<PopupStaminaStoneConfirmPresenter>(confirm);
    }

    async Task<bool> Refill<T>(StaminaConfirmModel confirm)
        where T : PopupPresenterBase, new()
    {
        if ((await Ask<T>(confirm)).BtnId != (int)StaminaConfirmModel.ButtonType.OkBtn)
            return false;
        var request = new HomeStaminaRecoveryRequestEntity
        {
            stamina_recovery_type = (int)confirm.Material.StaminaRecoveryType,
            item_id = confirm.Material.ItemId,
            recovery_count = confirm.GetSelectCount(),
        };
        await Fetch(ApiName.HomeStaminaRecovery, request);
        HeaderController.Refresh();
        await Ask<PopupDialogPresenter>(Dialog("確認", "スタミナを回復しました", TextType.CLOSE));
        return true;
    }

    async Task<bool> PopupStonePurchase()
    {
        var question = new PopupDialogModel(
            PopupLayer.Second,
            ["いいえ", "ショップへ"],
            "確認",
            "ヴァルネ晶が足りません。\nショップへ移動しますか？",
            // Give the last button no sound: buttons with the cancel sound react immediately, but the player needs time to read before
            // leaving the screen.
            [.. PopupButtons.CrossAndClose, new(DialogButton.Yes)],
            autoHide: true
        );
        if ((await Ask<PopupDialogPresenter>(question)).BtnId != DialogButton.Yes)
            return false;
        PlaySe(Se.Cancel);
        await goToShop();
        return true;
    }
}
