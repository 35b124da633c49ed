namespace VEM.Character;

public sealed class CharaDetailRootLifetimeScope : ScreenScope<CharaDetailRootModel, CharaRootView, CharaDetailRootPresenter>;
