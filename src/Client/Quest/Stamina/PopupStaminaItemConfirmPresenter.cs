namespace VEM.Quest;

/// <summary>Asks how many items are to refill stamina.</summary>
public sealed class PopupStaminaItemConfirmPresenter()
    : StaminaConfirmPresenter<PopupStaminaItemConfirmView>("Assets/Prefabs/Popup/Common/PopupDialogCheckUse.prefab")
{
    protected override void Bind(PopupStaminaItemConfirmView confirm)
    {
        var items = (PopupStaminaItemConfirmModel)model;
        Bind(items.AfterHaveCount, left => confirm.UpdateHave(items.Material.HasCount, left));
    }
}
