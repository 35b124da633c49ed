namespace VEM.Vote;

public sealed class PopupVoteCheckPresenter()
    : PopupPresenterBase<PopupVoteCheckModel, PopupVoteCheckView>("Assets/Prefabs/Popup/Popuplarity/PopupVoteCheckView.prefab")
{
    protected override Task Setup(PopupVoteCheckModel model, PopupVoteCheckView view)
    {
        On(view.OnClickBtn, Step, Se.Select);
        return view.UpdateView(model);

        void Step(StepCountBtn button)
        {
            model.Step(button);
            view.UpdateCount(model);
        }
    }
}
