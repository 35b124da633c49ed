/*
 * Opens the equipment scene: Setup first copies any saved state into the shared model, then enters
 * the background, and last hosts the sub-screen that the model's Type names.
 */
namespace VEM.Equipment;

/// <summary>The equipment scene: the smithy, in which its sub-screens stand.</summary>
public sealed class EquipRootPresenter(EquipRootModel model, EquipRootView view)
    : RootPresenterBase<EquipRootModel, EquipRootView>(model, view)
{
    const string Smithy = "bg_0007";

    protected override async Task Setup()
    {
        // Restoring sets Type, so it has to happen before Host reads it; without saved state the
        // model keeps its defaults, which open the equipment list.
        if (SceneController.CurrentPresenter?.PresenterElementsModel is EquipPresenterElementsModel saved)
            model.Restore(saved);
        await PreparationMood.Enter(Smithy);
        await Host(model.Type, view.SubScreens);
    }
}
