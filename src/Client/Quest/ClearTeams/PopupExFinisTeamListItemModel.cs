namespace VEM.Quest;

/// <summary>A team's row. Its id is its position in the list.</summary>
public sealed class PopupExFinisTeamListItemModel(IEnumerable<UnitModel> units, IEnumerable<SisterModel> sisters, int position = 0)
    : PlainListItemModel(position)
{
    public UnitModel[] UnitModels { get; } = [.. units];
    public SisterModel[] SisterModels { get; } = [.. sisters];
    public int Power => UnitModels.Sum(unit => unit.Power);

    /// <summary>
    /// The rank of the player who has cleared the stage; 0 for the player's own teams. <see cref="Rank"/> is how well the stage was
    /// cleared.
    /// </summary>
    public int Level { get; private init; }
    public int Rank { get; private init; }

    public static PopupExFinisTeamListItemModel Of(StageClearTeamListEntity team, int position) =>
        new(
            team.unit_list.Select(unit => new PopupStageClearUnitModel(unit)),
            team.sister_unit_list.Select(sister => new PopupStageClearSisterModel(sister)),
            position
        )
        {
            Level = team.user_rank,
            Rank = team.rank,
        };

    /// <summary>
    /// Returns the same team with the player's own characters and sisters. Those that the player doesn't own are left out.
    /// </summary>
    public PopupExFinisTeamListItemModel AsOwned(TeamUnitListEntity owned) =>
        new(
            UnitModels
                .DistinctBy(member => member.GetIdValue())
                .SelectMany(member => owned.unit_list.Where(unit => unit.unit_id == member.GetIdValue()))
                .Select(unit => UnitModel.Of(unit)),
            SisterModels
                .DistinctBy(member => member.GetIdValue())
                .SelectMany(member => owned.sister_unit_list.Where(sister => sister.sister_unit_id == member.GetIdValue()))
                .Select(sister => SisterModel.Of(sister))
        );
}
