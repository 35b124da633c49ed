namespace VEM.Equipment;

/// <summary>Lets the player choose how much room to buy.</summary>
public sealed class PopupEquipExpansionCheckPresenter()
    : PopupPresenterBase<PopupEquipExpansionCheckModel, PopupEquipExpansionCheckView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipExpansionCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipExpansionCheckModel model, PopupEquipExpansionCheckView view)
    {
        view.Show(model);
        On(view.OnClickStep, Step, Se.Select);
        return Task.CompletedTask;

        void Step(StepCountBtn button)
        {
            model.SetExpandedCountValue(button);
            view.Show(model);
        }
    }
}
