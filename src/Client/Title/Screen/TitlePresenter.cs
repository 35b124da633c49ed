namespace VEM.Title;

/// <summary>The title: it receives the player, and leads into the game.</summary>
public sealed class TitlePresenter(ITitleModel model, TitleView view) : RootPresenterBase<ITitleModel, TitleView>(model, view)
{
    public override void PostInitialize() => OpenScene(isHeader: false, isFooter: false).Forget();
}
