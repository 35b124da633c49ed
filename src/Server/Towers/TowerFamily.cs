using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles of all towers. They cost no stamina, so only the first clear of a floor gives coins and experience.</summary>
sealed class TowerFamily : IClearTeamSource
{
    /// <summary>The first clear gives as much as a stage with this stamina cost.</summary>
    const int Worth = 6;

    /// <summary>The background inside the tower, which replaces that of the encounter.</summary>
    const string Ground = "battle_bg_10";
    const string Music = "BGM_B006";

    /// <summary>How many floors the residents have already cleared when a run starts.</summary>
    const int HeadStart = 8;

    public bool Has(int stage) => TowerTable.FindFloor(stage) is not null;

    public BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        TowerFloor floor = call.EnterFloor(order.stage_id);
        Tower tower = floor.Tower;
        if (!tower.HasRanks && !isPractice)
            TakeChallenge(call, floor);
        // In the extra tower, borrowing a sister doesn't use up a rental.
        BattleTeam team = call.SendOut(tower.Teams, order.team_id, isPractice || tower.Extra is not null);
        Encounter indoors = EncounterTable.Get(floor.Stage.Encounter) with { Ground = Ground, Music = Music };
        return new BattlePlan(tower.Name, $"{floor.Number}F", indoors.At(floor.Stage.Level), team);
    }

    /// <summary>Only the extra tower has clear teams. Its residents progress during the run.</summary>
    public ClearedStage? ClearsOf(Call call, StageClearTeamListRequestEntity request)
    {
        if (call.EnterFloor(request.stage_id) is not { Tower.Extra: { } extra } floor)
            return null;
        Run run = call.RunOf(extra.Period);
        IEnumerable<Resident> ahead = Residents.All.Where(each =>
            HeadStart + each.Effort(run, call.Now) * (floor.Tower.Height - HeadStart + 2) >= floor.Number
        );
        return new(floor.Stage.Opposition().RecommendedLevel, ahead, floor.Stage.First.Count);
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

    public void GiveBack(Call call, OpenBattle battle)
    {
        Tower tower = TowerTable.FindFloor(battle.Stage)!.Tower;
        if (!tower.HasRanks)
            call.AscentOf(tower).Challenges.TakeBack(battle.Day);
    }

    public void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        TowerFloor floor = TowerTable.FindFloor(battle.Start.Stage)!;
        result.retry_data.is_challenge_limit = (!floor.Tower.HasRanks).AsFlag();
        result.retry_data.rest_challenge_count = result.remain_challenge_count = call.ChallengesLeft(floor.Tower);
        // A battle may end after its run is over; it must not count for the next run.
        if (battle.IsWon && call.AscentOf(floor.Tower).IsOpen(floor))
            Win(call, floor, battle, result);
    }

    static void Win(Call call, TowerFloor floor, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        StageResults results = call.AscentOf(floor.Tower).Stages;
        bool isFirst = !results.IsCleared(floor.Stage.Id);
        Boosts boosts = floor.Tower == TowerTable.Normal ? call.BoostsFor(QuestKind.Tower) : new();
        Stage stage = floor.Stage with { Stamina = isFirst ? Worth : 0 };
        call.Win(new StageWin(stage, results, floor.RankOf(result.stage_score), boosts), battle, result);
        result.max_stage_rank_condition_list = [];
        result.get_reward_list.drop = [.. result.get_reward_list.drop.Where(drop => drop.reward_count > 0)];
        if (isFirst)
            call.Did(DeedKind.TowerFloorCleared, floor.Tower.Id);
        AwardTrophies(call, floor.Tower, result);
    }

    /// <summary>Awards the trophies for the floors reached, or updates their records.</summary>
    static void AwardTrophies(Call call, Tower tower, BattleEndBattleResultDataEntity result)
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
            call.AwardTrophy(trophy, feat, result);
    }
}
