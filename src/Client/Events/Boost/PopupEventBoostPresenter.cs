namespace VEM.Events;

public sealed class PopupEventBoostPresenter()
    : PopupPresenterBase<PopupEventBoostModel, PopupEventBoostView>("Assets/Prefabs/Popup/Quest/Boost/PopupEventBoostView.prefab")
{
    protected override Task Setup(PopupEventBoostModel model, PopupEventBoostView view)
    {
        // Bound, because the buttons show a choice whether or not an action runs.
        Bind(view.OnClickRadio, Choose);
        return view.UpdateView(model);

        void Choose(int type)
        {
            PlaySe(Se.Select);
            model.BoostType = type;
        }
    }
}
