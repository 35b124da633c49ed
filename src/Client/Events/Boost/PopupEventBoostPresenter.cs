/*
 * Writes each chosen kind of boost straight to the model, whose setter converts it to BoostNum, so
 * no confirming step is needed.
 */
namespace VEM.Events;

public sealed class PopupEventBoostPresenter()
    : PopupPresenterBase<PopupEventBoostModel, PopupEventBoostView>("Assets/Prefabs/Popup/Quest/Boost/PopupEventBoostView.prefab")
{
    protected override Task Setup(PopupEventBoostModel model, PopupEventBoostView view)
    {
        Bind(view.OnClickRadio, type => model.BoostType = type, Se.Select);
        return view.UpdateView(model);
    }
}
