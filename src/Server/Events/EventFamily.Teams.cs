using VEM.Network.Domain;

namespace VEM.Server;

abstract partial class EventFamily
{
    protected virtual TeamSet Teams => TeamSet.Ordinary;

    public virtual TeamListEntity DescribeTeams(EventVisit visit, QuestEventTeamListRequest request)
    {
        TeamListEntity teams = visit.Call.DescribeTeams(Teams);
        foreach (TeamListItemEntity team in teams.team_list)
            Mark(visit.Event, team.unit_list, team.sister_unit_list);
        return teams;
    }

    public virtual TeamUnitListEntity DescribeCandidates(EventVisit visit, QuestEventTeamListRequest request)
    {
        TeamUnitListEntity all = visit.Call.DescribeCandidates(Teams);
        Mark(visit.Event, all.unit_list, [.. all.sister_unit_list, .. all.rental_sister_unit_list]);
        return all;
    }

    public virtual TeamListItemEntity FormTeam(EventVisit visit, EventTeamAutoRequestEntity request)
    {
        var wish = new TeamWish(request.attr_type_list, request.camp_list, request.equip_type_list, request.affiliation_list);
        visit.Call.FormTeam(Teams, request.team_id, wish, who => Preference(visit.Event, request, who));
        TeamListItemEntity team = visit.Call.DescribeTeam(Teams, request.team_id);
        Mark(visit.Event, team.unit_list, team.sister_unit_list);
        return team;
    }

    /// <summary>
    /// Whether the top screen skips stages too. It shows no team, and names the one that was last chosen: an empty one is replaced, and a
    /// borrowed sister costs no rental.
    /// </summary>
    protected virtual bool SkipsFromTop => false;

    int FirstFormed(Call call, int team)
    {
        var book = call.Player.Get<TeamBook>();
        return Teams.Ids.Prepend(team).FirstOrDefault(id => book.Get(Teams, id).Characters.Length > 0, team);
    }

    protected virtual BattleTeam SendOut(EventVisit visit, int team, bool isPractice) => visit.Call.SendOut(Teams, team, isPractice);

    /// <summary>The bonus in percent with which a character is preferred in automatic teams.</summary>
    protected virtual int Preference(GameEvent of, EventTeamAutoRequestEntity request, Character who) =>
        request.is_effect.IsSet() ? of.Bonus.OfCharacter(who.Id) : 0;

    /// <summary>Adds the event's bonuses to the records of a list.</summary>
    protected virtual void Mark(GameEvent of, UnitEntity[] characters, SisterEntity[] sisters)
    {
        foreach (UnitEntity character in characters)
            character.effect_rate = of.Bonus.OfCharacter(character.unit_id);
        foreach (SisterEntity sister in sisters)
            sister.effect_rate = of.Bonus.OfSister(sister.sister_unit_id);
    }
}
