namespace VEM.Team;

/// <summary>One team: always five places for characters and two for sisters, where an empty place has the id 0.</summary>
public sealed class TeamModel : ModelBase
{
    public const int UnitPlaces = 5;
    public const int SisterPlaces = 2;

    public required int Id { get; init; }
    public required string Name { get; set; }
    public required IReadOnlyList<UnitModel> Units { get; init; }
    public required IReadOnlyList<SisterModel> Sisters { get; init; }

    /// <summary>The characters in the team, without the empty places.</summary>
    public IEnumerable<UnitModel> Members => Units.Where(unit => unit.GetIdValue() != 0);

    /// <summary>The sisters in the saved team, including a borrowed one that the team menu hides.</summary>
    public required IReadOnlyList<SisterRequestEntity> SavedSisters { get; init; }
    public bool HasBorrowedSister => Sisters.Any(sister => sister.IsRental);

    /// <param name="dropsBorrowed">Whether borrowed sisters are left out. The player's own then move up.</param>
    /// <param name="isBonusOff">Whether event bonuses are ignored.</param>
    public static TeamModel Of(TeamListItemEntity entity, bool dropsBorrowed = false, bool isBonusOff = false)
    {
        SisterEntity[] all = entity.sister_unit_list ?? [];
        SisterEntity[] shown = Array.FindAll(all, sister => !dropsBorrowed || sister.is_rental <= 0);
        var team = new TeamModel
        {
            Id = entity.team_id,
            Name = entity.team_name,
            Units = [.. Enumerable.Range(0, UnitPlaces).Select(place => UnitModel.Of(entity.unit_list.ElementAtOrDefault(place)))],
            Sisters = [.. Enumerable.Range(0, SisterPlaces).Select(place => SisterModel.Of(shown.ElementAtOrDefault(place)))],
            SavedSisters = [.. all.Select(sister => new SisterRequestEntity(sister.sister_unit_id, sister.is_rental))],
        };
        foreach (RosterEntry entry in isBonusOff ? team.Everybody : [])
            entry.EffectRate = 0;
        return team;
    }

    public int GetHp() => Members.Sum(unit => unit.TeamHp);

    public int GetPower() => Members.Sum(unit => unit.Power);

    /// <summary>The ids of the player's own members, the weakest first.</summary>
    public int[] GetTrainees() =>
        [.. Members.Where(unit => unit.FriendUserId == 0).OrderBy(unit => unit.Power).Select(unit => unit.GetIdValue())];

    /// <summary>The sum of all members' event bonuses, in percent.</summary>
    public int GetEffectTotal() => Members.Sum(unit => unit.ShownEffectRate) + Sisters.Sum(sister => sister.EffectRate);

    /// <summary>The sums of the members' theme event bonuses, one for each kind of bonus.</summary>
    public IEnumerable<ThemeEventBuffEntity> GetThemeTotals() =>
        from unit in Members
        from buff in unit.ThemeEventBuffList
        group buff.effect_value by buff.effect_type into kind
        where kind.Sum() > 0
        orderby kind.Key
        select new ThemeEventBuffEntity { effect_type = kind.Key, effect_value = kind.Sum() };

    IEnumerable<RosterEntry> Everybody => [.. Units, .. Sisters];
}
