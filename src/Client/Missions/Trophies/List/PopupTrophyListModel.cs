namespace VEM.Missions;

/// <summary>The trophies that a theme event offers, in the order of its answer.</summary>
public sealed class PopupTrophyListModel(IEnumerable<TrophyListEntity> trophies)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    public ListModel SubListModel { get; } =
        ListModel.OfClickable(trophies.Select((trophy, position) => new PopupTrophyListItemModel(trophy, position)));
}
