namespace VEM.Events;

/// <summary>The rewards that all players receive for the defeat of a boss.</summary>
public sealed class PopupWorldRaidEventRewardListModel(IEnumerable<RewardDetail> rewards, bool isReceived) : ReadingPopupModel
{
    public ListModel SubListModel { get; } =
        ListModel.OfClickable(
            rewards.Select((reward, position) => new PopupWorldRaidEventRewardSubListItemModel(reward, position, isReceived))
        );

    /// <summary>Whether the rewards are being given now, and not only shown.</summary>
    public bool IsGiven { get; init; }
    public override bool IsShownOnce => IsGiven;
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
