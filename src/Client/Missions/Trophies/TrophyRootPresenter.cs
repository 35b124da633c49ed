namespace VEM.Missions;

public sealed class TrophyRootPresenter(TrophyRootModel model, TrophyRootView view)
    : RootPresenterBase<TrophyRootModel, TrophyRootView>(model, view)
{
    protected override async Task Setup()
    {
        model.Elements = SceneController.CurrentPresenter?.PresenterElementsModel as TrophyPresenterElementsModel;
        await Task.WhenAll(BackGroundController.UpdateBackGround(BackGroundType.Story), ScreenMusic.PlayHome());
        await Host(model.Type, view.roots);
    }
}
