/*
 * Answers a request for a stage's clear teams with made-up teams of residents. List asks the
 * stage's family who has cleared it and picks up to MostShown of them; TeamOf then derives each
 * team from a seed instead of storing it. The is_have flags refer to the calling player, not to
 * the resident.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows the teams with which residents have cleared a stage.</summary>
sealed class ClearTeams : IEndpoints
{
    const int MostShown = 8;

    public void Add(EndpointTable table) =>
        table.On<StageClearTeamListRequestEntity, StageClearTeamListResultEntity>(ApiName.StageClearTeamList, List);

    static StageClearTeamListResultEntity List(Call call, StageClearTeamListRequestEntity request)
    {
        // Refuses both a family that isn't an IClearTeamSource and a source that returns null.
        if ((call.FamilyOf(request.stage_id) as IClearTeamSource)?.ClearsOf(call, request) is not { } stage)
            throw Refusal.Notice("このステージにクリア編成はありません。");
        IEnumerable<Resident> shown = call.Chance.Shuffled(stage.By).Take(MostShown);
        return new() { stage_clear_team_list = [.. shown.Select(each => TeamOf(call, each, stage, request.stage_id ^ request.wave))] };
    }

    /// <summary>The same team for every request.</summary>
    static StageClearTeamListEntity TeamOf(Call call, Resident resident, ClearedStage stage, int seed)
    {
        // The seed combines resident, stage and wave, so the order of the draws below is part of
        // the result: an added or moved draw changes the teams.
        var taste = new Random(resident.Id ^ seed);
        // With 3 stars this gives 0 to 2. Math.Max makes it 0 for a stage without stars.
        int stars = taste.Next(Math.Max(1, stage.Stars));
        // The favourite comes first, and Distinct later drops her second appearance. Both sorts
        // draw their numbers only when the lists below are filled, characters before sisters.
        IEnumerable<int> characters = CharacterTable.All.Select(who => who.Id).OrderBy(_ => taste.Next()).Prepend(resident.Favorite);
        IEnumerable<int> sisters = SisterTable.All.Select(who => who.Id).OrderBy(_ => taste.Next());
        // Each star adds three levels: level 40 with 2 stars gives 46.
        int level = stage.Level + 3 * stars;
        return new StageClearTeamListEntity
        {
            user_rank = resident.Rank,
            rank = stage.Stars > 0 ? TowerFloor.FirstRank + stars : 0,
            unit_list = [.. characters.Distinct().Take(Team.MostCharacters).Select(id => Character(call, id, level, taste.Next(98, 112)))],
            sister_unit_list = [.. sisters.Take(Team.MostSisters).Select(id => Sister(call, id))],
        };
    }

    /// <param name="percent">Her power, in percent of an average character at that level. Her equipment isn't shown.</param>
    static StageClearUnitEntity Character(Call call, int id, int level, int percent)
    {
        // Counts the caps that she must have passed. With caps at 40 and 50, level 50 needs one
        // release and level 51 needs two.
        int releases = CharacterGrowth.Values.Caps.Count(cap => cap < level);
        var unit = WireRecords.Widen<StageClearUnitEntity>(
            (OwnedCharacter.Fresh(id) with { Level = level, Releases = releases }).AsEntity([])
        );
        // Multiplies before dividing, because the division drops the fraction: 1234 at 98 percent
        // gives 1209.
        unit.power = Norm.At(level).Power * percent / 100;
        unit.is_have = (call.Player.Get<CharacterBook>().Find(id) is not null).AsFlag();
        return unit;
    }

    static StageClearSisterEntity Sister(Call call, int id)
    {
        var sister = WireRecords.Widen<StageClearSisterEntity>(call.Describe(new OwnedSister { Id = id }));
        sister.is_have = (call.Player.Get<SisterBook>().Find(id) is not null).AsFlag();
        return sister;
    }
}
