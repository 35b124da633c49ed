namespace VEM.Team;

/// <summary>The player's teams as the sortie screen shows them, one at a time.</summary>
public sealed class TeamTopModel : ModelBase
{
    List<TeamModel> teams = [];
    bool dropsBorrowed;
    bool isBonusOff;

    public IReadOnlyList<TeamModel> Teams => teams;

    /// <summary>The shown team's position among them.</summary>
    public int Page { get; private set; }
    public TeamModel Shown => teams[Page];

    /// <summary>Whether the places show their figures, not their portraits.</summary>
    public bool StatusIsActive { get; set; }

    /// <summary>Whether the last automatic formation has put those with a bonus first.</summary>
    public bool AutoIsEffect { get; set; } = true;

    public int SisterRentalCount { get; private set; }
    public int SisterRentalMaxCount { get; private set; }
    public bool IsUnlimitedSisterRental { get; private set; }

    /// <param name="teamId">The team to show; the first one where the list does not have it.</param>
    /// <param name="dropsBorrowed">Leaves borrowed sisters out.</param>
    public void InjectData(TeamListEntity list, int teamId, bool dropsBorrowed, bool isBonusOff)
    {
        (this.dropsBorrowed, this.isBonusOff) = (dropsBorrowed, isBonusOff);
        teams = [.. list.team_list.Select(Read)];
        Page = Math.Max(0, teams.FindIndex(team => team.Id == teamId));
        (SisterRentalCount, SisterRentalMaxCount) = (list.remain_sister_rental_count, list.max_sister_rental_count);
        IsUnlimitedSisterRental = list.unlimited_sister_rental_flg > 0;
    }

    /// <summary>Puts a team in the place of the shown one.</summary>
    public void UpdateTeamData(TeamListItemEntity team) => teams[Page] = Read(team);

    /// <summary>Round the ends.</summary>
    public void TurnTo(int page) => Page = (page + teams.Count) % teams.Count;

    TeamModel Read(TeamListItemEntity team) => TeamModel.Of(team, dropsBorrowed, isBonusOff);
}
