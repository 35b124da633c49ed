namespace VEM.Events;

/// <param name="raid">Keeps whose profile was left for the trophies.</param>
public sealed class PopupSoloRaidRankingModel(SoloRaidEventRankingResultEntity ranking, SoloRaidEventDataModel raid) : ReadingPopupModel
{
    const string NoProfile = "-1";

    public SoloRaidEventDataModel Raid => raid;

    public ListModel RankingListModel { get; } = RowsOf(ranking.ranking_list);
    public SoloRaidRankingListItemModel MyRankingListItemModel { get; } = new(ranking.my_ranking);

    /// <returns>None for the player's own row, and for one without a profile.</returns>
    public string? ProfileAt(int position) =>
        ranking.ranking_list[position].open_id is var id && id != NoProfile && id != ranking.my_ranking.open_id ? id : null;

    static ListModel RowsOf(SoloRaidRankingEntity[] players)
    {
        var rows = new ListModel(CustomeEventType.Click, CustomeEventType.Hold_S);
        rows.SetListItems([.. players.Select((player, position) => new SoloRaidRankingListItemModel(player, position))]);
        return rows;
    }
}
