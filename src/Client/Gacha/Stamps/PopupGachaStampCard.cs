namespace VEM.Gacha;

public sealed class PopupGachaStampCardView : PopupViewBase
{
    [FromTemplate]
    PopupGachaStampListItemView[] stamps = [];

    /// <summary>Catches touches of the rewards while a stamp comes down.</summary>
    [FromTemplate]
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
