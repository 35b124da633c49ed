namespace VEM.Gacha;

public sealed class GachaRootScope : ScreenScope<GachaRootModel, GachaRootView, GachaRootPresenter>;
