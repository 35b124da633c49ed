namespace VEM.Gacha;

/// <summary>Shows a stamp card; a touch of a reward tells more about it.</summary>
public sealed class PopupGachaStampCardPresenter()
    : PopupPresenterBase<PopupGachaStampCardModel, PopupGachaStampCardView>("Assets/Prefabs/Popup/Gacha/PopupGachaStampCard.prefab")
{
    protected override Task Setup(PopupGachaStampCardModel model, PopupGachaStampCardView view)
    {
        view.Draw(model);
        On(view.OnStampItemClick, stamp => Open(model, model.Card.StampRewardList[stamp.Id]), Se.Select);
        return view.UpdateView(model);
    }

    Task Open(PopupGachaStampCardModel card, RewardDetail reward)
    {
        if (reward.Type != RewardType.Chara)
            return reward.Type is RewardType.Item or RewardType.Equip ? OpenRewardDetail(reward) : Task.CompletedTask;
        card.ChosenUnitId = reward.Id;
        Answer(DialogButton.Close);
        return Task.CompletedTask;
    }
}
