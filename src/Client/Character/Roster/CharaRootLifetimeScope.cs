namespace VEM.Character;

public sealed class CharaRootLifetimeScope : ScreenScope<CharaRootModel, CharaRootView, CharaRootPresenter>;
