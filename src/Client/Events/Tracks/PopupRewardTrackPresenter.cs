namespace VEM.Events;

/// <summary>Shows the steps of a reward track. Tapping one opens the details of its reward.</summary>
public sealed class PopupRewardTrackPresenter()
    : PopupPresenterBase<PopupRewardTrackModel, PopupRewardTrackView>("Assets/Prefabs/Popup/Quest/Track/PopupRewardTrack.prefab")
{
    protected override Task Setup(PopupRewardTrackModel model, PopupRewardTrackView view)
    {
        if (model.IsJustGiven)
            PlaySe(Se.Received);
        On(view.OnClickIcon, touch => OpenReward(model, RewardListItemModel.Touched(model.Steps, touch)), Se.Select);
        if (model.Challenge is { } challenge)
        {
            On(view.OnClickTab, tab => ChooseTab(view, challenge, tab));
            On(
                view.OnClickChallengeReward,
                touch => OpenReward(model, PopupEnchantQuestRewardListItemModel.Touched(challenge.Rows, touch)),
                Se.Select
            );
        }
        return view.UpdateView(model);
    }

    static void ChooseTab(PopupRewardTrackView view, RewardTrackChallenge challenge, int tab)
    {
        if (tab != RewardTrackChallenge.Tab || challenge.Lock is null)
        {
            PlaySe(Se.Select);
            challenge.Tabs.SetSelectedTabValue(tab);
            view.ShowTab(challenge);
        }
        else if (challenge.Lock != "")
        {
            PlaySe(Se.Notice);
            OpenSimplePopup(challenge.Lock);
        }
    }

    Task OpenReward(PopupRewardTrackModel model, RewardDetail reward)
    {
        if (reward.Type is RewardType.Chara or RewardType.Sister)
            model.Leaving?.Invoke();
        return OpenRewardDetail(reward);
    }
}
