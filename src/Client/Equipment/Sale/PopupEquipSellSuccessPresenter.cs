/*
 * Starts both counters through the view and then plays the sound at once, without waiting for the
 * counting to end.
 */
namespace VEM.Equipment;

/// <summary>Counts out what a sale has brought.</summary>
public sealed class PopupEquipSellSuccessPresenter()
    : PopupPresenterBase<PopupEquipSellSuccessModel, PopupEquipSellSuccessView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipSellSuccessView.prefab"
    )
{
    protected override Task Setup(PopupEquipSellSuccessModel model, PopupEquipSellSuccessView view)
    {
        view.Show(model);
        PlaySe(Se.Received);
        return Task.CompletedTask;
    }
}
