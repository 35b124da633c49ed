/*
 * Ties the equipment scene's root model, view and presenter together.
 */
namespace VEM.Equipment;

public sealed class EquipLifetimeScope : ScreenScope<EquipRootModel, EquipRootView, EquipRootPresenter>;
