namespace VEM.Equipment;

/// <summary>Asks an <see cref="EnchantCheck"/>, with the box that mutes it.</summary>
public sealed class PopupEquipEnchantCheckBoxPresenter()
    : PopupPresenterBase<PopupEquipEnchantCheckBoxModel, PopupEquipEnchantCheckBoxView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantCheckBox.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantCheckBoxModel model, PopupEquipEnchantCheckBoxView view)
    {
        view.Show(model);
        On(view.OnClickDisplayToggle, Tick, Se.Select);
        return Task.CompletedTask;

        void Tick()
        {
            model.IsTicked = !model.IsTicked;
            view.Show(model);
        }
    }
}
