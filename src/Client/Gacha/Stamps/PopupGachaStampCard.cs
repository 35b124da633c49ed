namespace VEM.Gacha;

/// <param name="canPlayAnimation">The newest stamp comes down before the player's eyes.</param>
public sealed class PopupGachaStampCardModel(GachaStampCardDataModel card, bool canPlayAnimation)
    : PopupModel(PopupLayer.First, [new(-1, Se.Cancel)], autoHide: true)
{
    public GachaStampCardDataModel Card => card;

    /// <summary>The place of the stamp that comes down; null where none does.</summary>
    public int? Newest =>
        canPlayAnimation && card.StampCount >= 1 && card.StampCount <= card.StampRewardList.Length ? card.StampCount - 1 : null;

    /// <summary>The popup has closed because the player wants to see her.</summary>
    public int? ChosenUnitId { get; set; }
}

[FromTemplate]
public sealed class PopupGachaStampCardView : PopupViewBase
{
    PopupGachaStampListItemView[] stamps = [];

    /// <summary>Catches touches of the rewards while a stamp comes down.</summary>
    SceneObject disabledClickPlate = null!;

    /// <summary>Its id is the stamp's place.</summary>
    public Observable<CustomEventData> OnStampItemClick => stamps.Select(stamp => stamp.OnClick).Merge();

    public void Draw(PopupGachaStampCardModel model)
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
