namespace VEM.Vote;

public sealed class PopuplarityScope : ScreenScope<PopuplarityRootModel, PopuplarityRootView, PopuplarityRootPresenter>;
