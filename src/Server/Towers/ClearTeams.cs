/*
 * Invents teams that seem to have cleared a floor of an extra tower, so that players can look at
 * examples. List picks the residents who have come far enough by now, and TeamOf derives each
 * one's team from a seeded random generator. Only the choice and order of residents vary between
 * requests.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The teams with which residents have cleared a floor of the extra tower. They climb as its run goes by.</summary>
sealed class ClearTeams : IEndpoints
{
    const int MostShown = 8;

    /// <summary>So many floors are behind the residents in a run's first minute.</summary>
    const int HeadStart = 8;

    public void Add(EndpointTable table) =>
        table.On<StageClearTeamListRequestEntity, StageClearTeamListRepository>(ApiName.StageClearTeamList, List);

    static StageClearTeamListRepository List(Call call, StageClearTeamListRequestEntity request)
    {
        // EnterFloor has already refused closed towers and locked floors; this turns away the
        // floors of towers that aren't extra.
        if (call.EnterFloor(request.stage_id) is not { Tower.Extra: { } extra } floor)
            throw Refusal.Notice("このステージにクリア編成はありません。");
        Run run = call.RunOf(extra.Period);
        // The height reached grows with Effort. In a tower of 100 floors, an effort of 0 gives 8,
        // 0.5 gives 8 + 0.5 × 94 = 55, and 1 gives 102, past the top.
        Resident[] ahead = call.Chance.Shuffled(
            Residents.All.Where(each => HeadStart + each.Effort(run, call.Now) * (floor.Tower.Height - HeadStart + 2) >= floor.Number)
        );
        return new() { result = { stage_clear_team_list = [.. ahead.Take(MostShown).Select(each => TeamOf(call, each, floor))] } };
    }

    /// <summary>The same whenever it is asked for.</summary>
    static StageClearTeamListEntity TeamOf(Call call, Resident resident, TowerFloor floor)
    {
        // The seed fixes the team, but only while the draws keep their order: stars, characters,
        // sisters. The two sorts are lazy and run in the initializer below, so swapping its lists
        // would change the teams.
        var taste = new Random(resident.Id ^ floor.Stage.Id);
        int stars = taste.Next(floor.Stage.First.Count);
        // The favorite leads the team; Distinct later drops its second appearance.
        IEnumerable<int> characters = CharacterTable.All.Select(who => who.Id).OrderBy(_ => taste.Next()).Prepend(resident.Favorite);
        IEnumerable<int> sisters = SisterTable.All.Select(who => who.Id).OrderBy(_ => taste.Next());
        int level = floor.Stage.Level + 3 * stars;
        return new StageClearTeamListEntity
        {
            user_rank = resident.Rank,
            rank = TowerFloor.FirstRank + stars,
            unit_list = [.. characters.Distinct().Take(Team.MostCharacters).Select(id => Character(call, id, level))],
            sister_unit_list = [.. sisters.Take(Team.MostSisters).Select(id => Sister(call, id))],
        };
    }

    static StageClearUnitEntity Character(Call call, int id, int level)
    {
        // Counts the caps that the level exceeds. With caps of 20, 30 and 40, level 30 needs one
        // release and level 33 two.
        int releases = CharacterGrowth.Values.Caps.Count(cap => cap < level);
        var unit = WireRecords.Widen<StageClearUnitEntity>(
            (OwnedCharacter.Fresh(id) with { Level = level, Releases = releases }).AsEntity([])
        );
        // Depends on the player who asks, not on the resident.
        unit.is_have = (call.Player.Get<Roster>().Find(id) is not null).AsFlag();
        return unit;
    }

    static StageClearSisterEntity Sister(Call call, int id)
    {
        var sister = WireRecords.Widen<StageClearSisterEntity>(call.Describe(new OwnedSister { Id = id }));
        sister.is_have = (call.Player.Get<Sisterhood>().Find(id) is not null).AsFlag();
        return sister;
    }
}
