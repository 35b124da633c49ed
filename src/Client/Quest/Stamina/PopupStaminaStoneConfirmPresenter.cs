namespace VEM.Quest;

/// <summary>Asks how often stones are to refill stamina.</summary>
public sealed class PopupStaminaStoneConfirmPresenter()
    : StaminaConfirmPresenter<PopupStaminaStoneConfirmView>("Assets/Prefabs/Popup/Common/PopupDialogCheckUseJewel.prefab")
{
    protected override void Bind(PopupStaminaStoneConfirmView confirm)
    {
        var stones = (PopupStaminaStoneConfirmModel)model;
        On(confirm.OnClickInfoButton, () => ShowPrices(stones.StaminaStoneCostData));
        Bind(stones.SelectCount, _ => confirm.UpdateCost(stones.GetSelectCost()));
        Bind(stones.AfterPaidStoneCount, left => confirm.UpdatePaidStone(stones.PaidStoneCount, left));
        Bind(stones.AfterFreeStoneCount, left => confirm.UpdateFreeStone(stones.FreeStoneCount, left));
    }

    Task ShowPrices(IStaminaRecoveryStoneCostDataModel costs)
    {
        var prices = new PopupStaminaRecoveryStoneCostListModel(PopupLayer.Second, autoHide: true);
        prices.InjectData(costs);
        return Ask<PopupStaminaRecoveryStoneCostListPresenter>(prices);
    }
}
