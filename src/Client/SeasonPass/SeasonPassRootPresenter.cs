/*
 * Applies the opening parameters before hosting the sub-screen; without them, the model keeps pass
 * 1 and the first layout.
 */
namespace VEM.SeasonPass;

public sealed class SeasonPassRootPresenter(SeasonPassRootModel model, SeasonPassRootView view)
    : RootPresenterBase<SeasonPassRootModel, SeasonPassRootView>(model, view)
{
    protected override Task Setup()
    {
        if (SceneController.CurrentPresenter?.PresenterElementsModel is SeasonPassPresenterElementsModel pass)
            model.ApplayElement(pass);
        return Host(model.Type, view.roots);
    }
}
