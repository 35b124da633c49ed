using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles of all towers. They cost no stamina, so only a floor's first clear brings coins and experience.</summary>
sealed class TowerFamily : IClearTeamSource
{
    /// <summary>A first clear yields as much as a stage of this stamina.</summary>
    const int Worth = 6;

    /// <summary>Wherever its enemies come from, a floor is fought inside the tower.</summary>
    const string Ground = "battle_bg_10";
    const string Music = "BGM_B006";

    /// <summary>So many floors are behind the residents in a run's first minute.</summary>
    const int HeadStart = 8;

    public bool Has(int stage) => TowerTable.FindFloor(stage) is not null;

    public Engagement Admit(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        TowerFloor floor = call.EnterFloor(order.stage_id);
        Tower tower = floor.Tower;
        if (!tower.HasRanks && !isPractice)
            TakeChallenge(call, floor);
        // The extra tower lends sisters for nothing.
        BattleTeam team = call.SendOut(tower.Teams, order.team_id, isPractice || tower.Extra is not null);
        Encounter indoors = EncounterTable.Get(floor.Stage.Encounter) with { Ground = Ground, Music = Music };
        return new Engagement(tower.Name, $"{floor.Number}F", indoors.At(floor.Stage.Level), team);
    }

    /// <summary>Only the extra tower has them. Its residents climb as its run goes by.</summary>
    public ClearedStage? ClearsOf(Call call, StageClearTeamListRequestEntity request)
    {
        if (call.EnterFloor(request.stage_id) is not { Tower.Extra: { } extra } floor)
            return null;
        Run run = call.RunOf(extra.Period);
        IEnumerable<Resident> ahead = Residents.All.Where(each =>
            HeadStart + each.Effort(run, call.Now) * (floor.Tower.Height - HeadStart + 2) >= floor.Number
        );
        return new(floor.Stage.Level, ahead, floor.Stage.First.Count);
    }

    static void TakeChallenge(Call call, TowerFloor floor)
    {
        Ascent ascent = call.AscentOf(floor.Tower);
        if (ascent.Stages.IsCleared(floor.Stage.Id))
            throw Refusal.Notice("このフロアはクリア済みです。");
        if (call.ChallengesLeft(floor.Tower) < 1)
            throw Refusal.Notice("本日の挑戦回数が残っていません。");
        ascent.Challenges.Add(call.Today);
    }

    public void Settle(Call call, EndedBattle battle, BattleEndBattleResultDataEntity result)
    {
        TowerFloor floor = TowerTable.FindFloor(battle.Start.Stage)!;
        result.retry_data.is_challenge_limit = (!floor.Tower.HasRanks).AsFlag();
        result.retry_data.rest_challenge_count = result.remain_challenge_count = call.ChallengesLeft(floor.Tower);
        // A battle that was left open can outlast its run, and opens nothing in the next.
        if (battle.IsWon && call.AscentOf(floor.Tower).IsOpen(floor))
            Win(call, floor, battle, result);
    }

    static void Win(Call call, TowerFloor floor, EndedBattle battle, BattleEndBattleResultDataEntity result)
    {
        StageResults results = call.AscentOf(floor.Tower).Stages;
        bool isFirst = !results.IsCleared(floor.Stage.Id);
        Boosts boosts = floor.Tower == TowerTable.Normal ? call.BoostsFor(QuestKind.Tower) : new();
        Stage stage = floor.Stage with { Stamina = isFirst ? Worth : 0 };
        call.Win(new Clearing(stage, results, floor.RankOf(result.stage_score), boosts), battle, result);
        result.max_stage_rank_condition_list = [];
        result.get_reward_list.drop = [.. result.get_reward_list.drop.Where(drop => drop.reward_count > 0)];
        if (isFirst)
            call.Did(DeedKind.TowerFloorCleared, floor.Tower.Id);
        AwardTrophies(call, floor.Tower);
    }

    /// <summary>A trophy that is held already takes the better record.</summary>
    static void AwardTrophies(Call call, Tower tower)
    {
        Ascent ascent = call.AscentOf(tower);
        var feat = new TrophyFeat
        {
            Stars = ascent.Stars(),
            MaxStars = tower.MostStars,
            Floor = ascent.Cleared(),
            MaxFloor = tower.Height,
        };
        foreach (var (_, trophy) in (tower.Extra?.Trophies ?? []).Where(each => each.Key <= feat.Floor))
            call.AwardTrophy(trophy, feat);
    }
}
