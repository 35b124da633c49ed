namespace VEM.Character;

public sealed class CharaDetailRootPresenter(CharaDetailRootModel model, CharaRootView view)
    : RootPresenterBase<CharaDetailRootModel, CharaRootView>(model, view)
{
    protected override Task Setup()
    {
        model.Take(SceneController.CurrentPresenter?.PresenterElementsModel);
        return Host(model.Type, view.roots);
    }
}
