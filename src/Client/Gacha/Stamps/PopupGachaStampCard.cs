namespace VEM.Gacha;

/// <param name="canPlayAnimation">Whether to animate the newest stamp.</param>
public sealed class PopupGachaStampCardModel(GachaStampCardDataModel card, bool canPlayAnimation)
    : PopupModel(PopupLayer.First, [new(-1, Se.Cancel)], autoHide: true)
{
    public GachaStampCardDataModel Card => card;

    /// <summary>The index of the stamp that is animated; null for none.</summary>
    public int? Newest =>
        canPlayAnimation && card.StampCount >= 1 && card.StampCount <= card.StampRewardList.Length ? card.StampCount - 1 : null;

    /// <summary>The character whose details the player wants to see; null for none. The popup closes so that they can be shown.</summary>
    public int? ChosenUnitId { get; set; }
}

[FromTemplate]
public sealed class PopupGachaStampCardView : PopupViewBase
{
    PopupGachaStampListItemView[] stamps = [];

    /// <summary>Covers the rewards while a stamp is animated, so that they can't be tapped.</summary>
    SceneObject disabledClickPlate = null!;

    /// <summary>Raised when a reward is clicked. The event's id is the index of its stamp.</summary>
    public Observable<CustomEventData> OnStampItemClick => stamps.Select(stamp => stamp.OnClick).Merge();

    public void Show(PopupGachaStampCardModel model)
    {
        foreach (var (i, stamp) in stamps.Index())
            stamp.Show(i, model.Card.StampRewardList.ElementAtOrDefault(i), isPushed: i < model.Card.StampCount && i != model.Newest);
        if (model.Newest is not { } newest || newest >= stamps.Length)
            return;
        disabledClickPlate.SetActive(true);
        StayOpenDuring(async stop =>
        {
            await stamps[newest].Push(stop);
            disabledClickPlate.SetActive(false);
        });
    }
}

/// <summary>Shows a stamp card. A tap on a reward shows its details.</summary>
public sealed class PopupGachaStampCardPresenter()
    : PopupPresenterBase<PopupGachaStampCardModel, PopupGachaStampCardView>("Assets/Prefabs/Popup/Gacha/PopupGachaStampCard.prefab")
{
    protected override Task Setup(PopupGachaStampCardModel model, PopupGachaStampCardView view)
    {
        view.Show(model);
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
