/*
 * Shows the question and the tick from the model, and reports clicks without changing the tick
 * itself; the model must change before Show is called again.
 */
namespace VEM.Equipment;

public sealed class PopupEquipEnchantCheckBoxView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel questionText = null!;

    [FromTemplate]
    VEMToggleButton displayCheckToggleBtn = null!;

    public Observable<Unit> OnClickDisplayToggle => displayCheckToggleBtn.OnClick.AsUnitObservable();

    public void Show(PopupEquipEnchantCheckBoxModel model)
    {
        questionText.SetText(model.Text);
        displayCheckToggleBtn.SetSelected(model.IsTicked);
    }
}
