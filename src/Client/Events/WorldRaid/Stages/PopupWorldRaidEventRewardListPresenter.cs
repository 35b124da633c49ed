namespace VEM.Events;

public sealed class PopupWorldRaidEventRewardListPresenter()
    : PopupPresenterBase<PopupWorldRaidEventRewardListModel, PopupWorldRaidEventRewardView>(
        "Assets/Prefabs/Popup/Quest/Event/WorldRaid/PopupWorldRaidEventRewardView.prefab"
    )
{
    protected override Task Setup(PopupWorldRaidEventRewardListModel model, PopupWorldRaidEventRewardView view)
    {
        On(view.OnClickItemIcon, touch => OpenRewardDetail(RewardListItemModel.Touched(model.SubListModel, touch)), Se.Select);
        if (model.IsGiven)
            view.OpenedCallBack = () => PlaySe(Se.Received);
        return view.UpdateView(model);
    }
}
