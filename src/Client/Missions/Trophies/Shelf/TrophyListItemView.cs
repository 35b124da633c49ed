namespace VEM.Missions;

/// <summary>
/// One board of the trophy shelf. When a trophy is tapped, the event's id is the trophy's index, and the event's type is the board's index.
/// </summary>
[FromTemplate]
public sealed class TrophyListItemView : ListItemViewBase<TrophyTopSubListItemModel>
{
    /// <summary>The stars' animations start at random times up to this one, in seconds, so that they don't twinkle in step.</summary>
    const float LatestPhase = 100;

    List<TrophyListItemDetailView> trophyDetailList = [];

    /// <summary>The decoration on the topmost board, which has no trophies.</summary>
    SceneObject ornaments = null!;

    public override Observable<CustomEventData> OnClick => trophyDetailList.Select(slot => slot.OnClick).Merge();

    protected override void Draw(TrophyTopSubListItemModel model)
    {
        ornaments.SetActive(model.GetIdValue() == 0);
        foreach (var (index, slot) in trophyDetailList.Index())
        {
            TrophyEventDataModel? shown = model.Events.ElementAtOrDefault(index);
            slot.Object.SetActive(shown is not null);
            if (shown is not null)
                slot.Show(shown.Best, shown.EventName, index, model.GetIdValue()).Forget();
            slot.SetActiveStarEffect(shown is not null && model.IsStarEffect, Chance.Random.NextSingle() * LatestPhase);
        }
    }
}
