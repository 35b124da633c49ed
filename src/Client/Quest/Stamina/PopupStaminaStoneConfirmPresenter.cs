namespace VEM.Quest;

/// <summary>Asks how often stones are to refill stamina.</summary>
public sealed class PopupStaminaStoneConfirmPresenter()
    : StaminaConfirmPresenter<PopupStaminaStoneConfirmView>("Assets/Prefabs/Popup/Common/PopupDialogCheckUseJewel.prefab")
{
    protected override void Bind(PopupStaminaStoneConfirmView confirm)
    {
        var stones = (PopupStaminaStoneConfirmModel)model;
        confirm.OnClickInfoButton.Subscribe(_ => ShowPrices(stones.StaminaStoneCostData));
        Follow(confirm, stones.SelectCount, _ => confirm.UpdateCost(stones.GetSelectCost()));
        Follow(confirm, stones.AfterPaidStoneCount, left => confirm.UpdatePaidStone(stones.PaidStoneCount, left));
        Follow(confirm, stones.AfterFreeStoneCount, left => confirm.UpdateFreeStone(stones.FreeStoneCount, left));
    }

    static void ShowPrices(IStaminaRecoveryStoneCostDataModel costs)
    {
        if (PopupController.IsOpeningPopup)
            return;
        var prices = new PopupStaminaRecoveryStoneCostListModel(PopupLayer.Second, [0], true);
        prices.InjectData(costs);
        PopupController.Show<PopupStaminaRecoveryStoneCostListPresenter>(prices).Forget();
    }
}
