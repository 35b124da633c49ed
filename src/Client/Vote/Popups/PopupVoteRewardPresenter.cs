namespace VEM.Vote;

public sealed class PopupVoteRewardPresenter()
    : PopupPresenterBase<PopupVoteRewardModel, PopupVoteRewardView>("Assets/Prefabs/Popup/Popuplarity/PopupVoteRewardView.prefab")
{
    protected override Task Setup(PopupVoteRewardModel model, PopupVoteRewardView view)
    {
        On(view.OnClickList, touch => OpenRewardDetail(RewardListItemModel.Touched(model.RewardListModel, touch)), Se.Select);
        return view.UpdateView(model);
    }
}
