/*
 * Lets a raid team hold one borrowed character beside the player's own. The team storage receives
 * only the own characters, while the raid progress keeps the guest by team id, with lender, unit
 * id and place. SaveTeam writes both parts, and WithGuest joins them again whenever a team is
 * described or sent into battle, so whoever changes one part must keep the other in step.
 */
using VEM.Network.Domain;

namespace VEM.Server;

// The raid has its own teams. In each of them, one member can be a character of another player.
sealed partial class WorldRaidFamily
{
    protected override TeamSet Teams { get; } = new("worldRaid") { BeginsAsOrdinary = true, SharesNames = true };

    public override TeamListEntity DescribeTeams(EventVisit visit, QuestEventTeamListRequest request)
    {
        TeamListEntity teams = base.DescribeTeams(visit, request);
        // A list of members shows the teams without borrowed characters, but only saving a team removes one.
        if (request.is_remove_friend_rental_unit == 0)
            foreach (TeamListItemEntity team in teams.team_list)
                AddGuest(visit, team);
        return teams;
    }

    public override TeamUnitListEntity DescribeCandidates(EventVisit visit, QuestEventTeamListRequest request)
    {
        TeamUnitListEntity all = base.DescribeCandidates(visit, request);
        // Without a stage, the player is choosing a character to lend.
        all.rental_unit_list.unit_list = request.stage_id == 0 ? [] : [.. visit.Offers().Select(offer => offer.AsEntity())];
        // Runs after the list has been replaced, so that it covers the offers and not the list
        // from the base class.
        Mark(visit.Event, all.rental_unit_list.unit_list, []);
        return all;
    }

    public override TeamListItemEntity FormTeam(EventVisit visit, EventTeamAutoRequestEntity request)
    {
        // A newly formed team has own characters only. If the guest stayed, WithGuest would insert
        // it into the new team.
        GuestsOf(visit).Remove(request.team_id);
        return base.FormTeam(visit, request);
    }

    protected override BattleTeam SendOut(EventVisit visit, int team, bool isPractice)
    {
        BattleTeam own = base.SendOut(visit, team, isPractice);
        return own with { Members = WithGuest(visit, team, own.Members, offer => offer.Member with { IsBorrowed = true }) };
    }

    TeamListItemEntity SaveTeam(Call call, WorldRaidTeamUpdateRequestEntity request)
    {
        EventVisit visit = call.VisitStage(request.stage_id, Kind).Visit;
        TeamUpdateUnitListEntity[] members = request.unit_list;
        // The place is the index in the whole list, counted before the filter. For [A, borrowed B,
        // C] the guest gets place 1 and the own ids are [A, C]; WithGuest takes one, inserts B and
        // appends the rest.
        RaidProgress.Guest[] guests =
        [
            .. members
                .Select((member, place) => new RaidProgress.Guest(member.friend_user_id, member.unit_id, place))
                .Where(each => each.Lender != 0),
        ];
        // Unit ids must differ across own and borrowed members, so a borrowed character can't
        // double an own one. Everything is checked before the first write, and a refusal leaves
        // the old team as it was.
        bool isSound =
            members.Length <= Team.MostCharacters
            && members.DistinctBy(member => member.unit_id).Count() == members.Length
            && guests.Length <= 1
            && guests.All(guest => visit.OfferOf(guest) is not null);
        if (!isSound)
            throw Refusal.Notice("そのメンバーでは編成できません。");
        if (guests.Length == 1 && members.Length == 1)
            throw Refusal.Notice("自分のOrvaneを1人以上編成してください。");
        int[] own = [.. members.Where(member => member.friend_user_id == 0).Select(member => member.unit_id)];
        call.SaveTeam(Teams, request.team_id, Team.Of(own, request.sister_unit_list));
        // Saving a team without a guest must also clear the previous one.
        GuestsOf(visit).Remove(request.team_id);
        if (guests is [var borrowed])
            GuestsOf(visit)[request.team_id] = borrowed;
        TeamListItemEntity team = call.DescribeTeam(Teams, request.team_id);
        AddGuest(visit, team);
        return team;
    }

    void AddGuest(EventVisit visit, TeamListItemEntity team)
    {
        team.unit_list = WithGuest(visit, team.team_id, team.unit_list, offer => offer.AsEntity());
        Mark(visit.Event, team.unit_list, team.sister_unit_list);
    }

    /// <summary>If the owner has taken the character back, she is missing.</summary>
    static T[] WithGuest<T>(EventVisit visit, int team, T[] own, Func<RaidOffer, T> asMember) =>
        GuestsOf(visit).GetValueOrDefault(team) is { } guest && visit.OfferOf(guest) is { } offer
            ? [.. own.Take(guest.Place), asMember(offer), .. own.Skip(guest.Place)]
            : own;

    /// <summary>
    /// Callers change the returned dictionary in place and store nothing afterwards, so it has to
    /// be the one that the progress holds.
    /// </summary>
    static Dictionary<int, RaidProgress.Guest> GuestsOf(EventVisit visit) => new RaidVisit(visit).Progress.Guests;
}
