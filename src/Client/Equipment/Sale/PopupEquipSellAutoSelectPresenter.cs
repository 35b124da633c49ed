/*
 * Offers the filter groups for a sale and collects the player's conditions in the model.
 */
namespace VEM.Equipment;

/// <summary>Asks by what conditions pieces are to be ticked for sale.</summary>
public sealed class PopupEquipSellAutoSelectPresenter()
    : PopupPresenterBase<PopupEquipSellAutoSelectModel, PopupEquipSellAutoSelectView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipSellAutoSelectView.prefab"
    )
{
    protected override Task Setup(PopupEquipSellAutoSelectModel model, PopupEquipSellAutoSelectView view)
    {
        view.Offer(EquipChoices.ForSale);
        // Apply starts from the current flags, so its result is stored for the next toggle.
        Bind(view.OnClickToggle, row => model.FilterValues = row.Apply(model.FilterValues), Se.Select);
        return Task.CompletedTask;
    }
}
