/*
 * Each input runs through Choose, which changes the model and then redraws the whole view, so
 * marks and price follow the target. Payments and adoptions raise OnChanged and redraw it as well.
 */
namespace VEM.Equipment;

/// <summary>Lets the player choose the frames of a draw and whether their effects stay, and shows the price of that.</summary>
public sealed class PopupEquipEnchantChangePresenter()
    : PopupPresenterBase<PopupEquipEnchantChangeModel, PopupEquipEnchantChangeView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantChange.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantChangeModel model, PopupEquipEnchantChangeView view)
    {
        view.Show(model);
        Bind(model.Data.OnChanged, _ => view.Show(model));
        On(view.OnClickTab, tab => Choose(() => model.TabModel.SetSelectedTabValue(tab)), Se.Select);
        // Row clicks pass only while the target names a single row, which the model allows on the
        // Change tab alone.
        On(
            view.OnClickStatusView.Where(_ => model.Target.SelectIndex is not null),
            row => Choose(() => model.SelectIndex = row),
            Se.Select
        );
        Bind(view.OnSelectValueOnly, isOn => Choose(() => model.IsValueOnly = isOn), Se.Select);
        return Task.CompletedTask;

        void Choose(Action change)
        {
            change();
            view.Show(model);
        }
    }
}
