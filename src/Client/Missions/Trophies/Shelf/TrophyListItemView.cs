namespace VEM.Missions;

/// <summary>One board of the shelf. A tap tells the slot as its id and the board as its type.</summary>
[FromTemplate]
public sealed class TrophyListItemView : ListItemViewBase<TrophyTopSubListItemModel>
{
    /// <summary>Stars begin anywhere within it, so that no two twinkle in step.</summary>
    const float LatestPhase = 100;

    List<TrophyListItemDetailView> trophyDetailList = [];

    /// <summary>What stands on the topmost board, where no trophy does.</summary>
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
            slot.SetActiveStarEffect(shown is not null && model.IsStarEffect, Random.Shared.NextSingle() * LatestPhase);
        }
    }
}
