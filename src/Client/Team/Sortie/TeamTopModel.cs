namespace VEM.Team;

/// <summary>The player's teams as the sortie screen shows them, one at a time.</summary>
public sealed class TeamTopModel : ModelBase
{
    List<TeamModel> teams = [];
    bool dropsBorrowed;
    bool isBonusOff;

    public IReadOnlyList<TeamModel> Teams => teams;

    /// <summary>The position of the shown team.</summary>
    public int Page { get; private set; }
    public TeamModel Shown => teams[Page];

    /// <summary>Whether the characters' cards show their values instead of their portraits.</summary>
    public bool StatusIsActive { get; set; }

    /// <summary>Whether the last automatic formation preferred characters with a bonus.</summary>
    public bool AutoIsEffect { get; set; } = true;

    public int SisterRentalCount { get; private set; }
    public int SisterRentalMaxCount { get; private set; }
    public bool IsUnlimitedSisterRental { get; private set; }

    /// <param name="teamId">The team to show. If the list doesn't contain it, the first team is shown.</param>
    /// <param name="dropsBorrowed">Whether borrowed sisters are left out.</param>
    public void InjectData(TeamListEntity list, int teamId, bool dropsBorrowed, bool isBonusOff)
    {
        (this.dropsBorrowed, this.isBonusOff) = (dropsBorrowed, isBonusOff);
        teams = [.. list.team_list.Select(Read)];
        Page = Math.Max(0, teams.FindIndex(team => team.Id == teamId));
        (SisterRentalCount, SisterRentalMaxCount) = (list.remain_sister_rental_count, list.max_sister_rental_count);
        IsUnlimitedSisterRental = list.unlimited_sister_rental_flg.IsSet();
    }

    /// <summary>Replaces the shown team.</summary>
    public void UpdateTeamData(TeamListItemEntity team) => teams[Page] = Read(team);

    /// <summary>Shows the team at this position. After the last team comes the first one, and before the first one the last.</summary>
    public void TurnTo(int page) => Page = (page + teams.Count) % teams.Count;

    TeamModel Read(TeamListItemEntity team) => TeamModel.Of(team, dropsBorrowed, isBonusOff);
}
