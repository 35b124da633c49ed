namespace VEM.Events;

/// <summary>The steps of a reward track; a touch of one opens its reward's detail.</summary>
public sealed class PopupRewardTrackPresenter()
    : PopupPresenterBase<PopupRewardTrackModel, PopupRewardTrackView>("Assets/Prefabs/Popup/Quest/Track/PopupRewardTrack.prefab")
{
    protected override Task Setup(PopupRewardTrackModel model, PopupRewardTrackView view)
    {
        if (model.IsJustGiven)
            PlaySe(Se.Received);
        On(view.OnClickIcon, touch => OpenReward(model, RewardListItemModel.Touched(model.Steps, touch)), Se.Select);
        return view.UpdateView(model);
    }

    Task OpenReward(PopupRewardTrackModel model, RewardDetail reward)
    {
        if (reward.Type is RewardType.Chara or RewardType.Sister)
            model.Leaving?.Invoke();
        return OpenRewardDetail(reward);
    }
}
