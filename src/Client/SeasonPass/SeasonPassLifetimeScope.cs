/*
 * Ties the season pass screen's root model, view and presenter together.
 */
namespace VEM.SeasonPass;

public sealed class SeasonPassLifetimeScope : ScreenScope<SeasonPassRootModel, SeasonPassRootView, SeasonPassRootPresenter>;
