namespace VEM.Events;

/// <summary>What the fall of a boss brings everybody.</summary>
public sealed class PopupWorldRaidEventRewardListModel(IEnumerable<RewardDetail> rewards, bool isReceived) : ReadingPopupModel
{
    public ListModel SubListModel { get; } =
        ListModel.OfClickable(
            rewards.Select((reward, position) => new PopupWorldRaidEventRewardSubListItemModel(reward, position, isReceived))
        );

    /// <summary>They are given at this moment.</summary>
    public bool IsGiven { get; init; }
}

public sealed class PopupWorldRaidEventRewardSubListItemModel(RewardDetail reward, int position, bool isReceived)
    : RewardListItemModel(reward, position)
{
    public bool IsReceived => isReceived;
}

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
