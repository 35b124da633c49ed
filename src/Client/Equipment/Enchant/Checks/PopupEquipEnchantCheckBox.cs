/*
 * Asks a yes-or-no style question with a tick box. The tick lives only in the model: the presenter
 * flips it and redraws, but stores nothing, so the caller has to read IsTicked after the answer
 * and act on it.
 */
namespace VEM.Equipment;

public sealed class PopupEquipEnchantCheckBoxModel(string text) : PopupQuestionModel
{
    public string Text => text;

    /// <summary>Whether the player doesn't want to be asked again today.</summary>
    public bool IsTicked { get; set; }
}

[FromTemplate]
public sealed class PopupEquipEnchantCheckBoxView : PopupViewBase
{
    VEMTextLabel questionText = null!;
    VEMToggleButton displayCheckToggleBtn = null!;

    public Observable<Unit> OnClickDisplayToggle => displayCheckToggleBtn.OnClick.AsUnitObservable();

    public void Show(PopupEquipEnchantCheckBoxModel model)
    {
        questionText.SetText(model.Text);
        // The button's look is set from the model and not from the click, so the two agree after
        // each redraw.
        displayCheckToggleBtn.SetSelected(model.IsTicked);
    }
}

/// <summary>Asks the question of an <see cref="EnchantCheck"/>, with a box that switches it off.</summary>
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

        // Flips the model first and redraws second; the other order would show the previous state.
        void Tick()
        {
            model.IsTicked = !model.IsTicked;
            view.Show(model);
        }
    }
}
