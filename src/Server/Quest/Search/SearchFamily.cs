using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles of patrols and practices. Only a win uses up a daily count, as the battle's menu says.</summary>
sealed class SearchFamily : IQuestFamily
{
    public int StaminaForGivingUp => 0;

    public bool Has(int stage) => SearchTable.Find(stage) is not null;

    public BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        SearchStage search = Enter(call, order.stage_id, runs: isPractice ? 0 : 1);
        BattleTeam team = call.SendOut(TeamSet.Ordinary, order.team_id, isPractice);
        EncounterAtLevel usual = search.Stage.Opposition();
        EncounterAtLevel opposition = usual with { Encounter = usual.Encounter with { Ground = search.Ground } };
        return new BattlePlan(search.QuestName, search.Grade, opposition, team, Reward.Stamina(search.StaminaCost));
    }

    public void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        SearchStage search = SearchTable.Find(battle.Start.Stage)!;
        // The quest's name is included, because all quests use the same names for their stages.
        result.stage_name = $"{search.QuestName} {search.Grade}";
        // A win after midnight uses a count of the day on which the battle began. Worlds of the first version don't know that day.
        DateOnly day = battle.Start.Day == default ? call.Today : battle.Start.Day;
        // The player may have used up the counts by skipping while the battle was still open.
        bool isPaid = search.Kind.Limit != DailyLimit.Challenges || call.Searches().Left(search.Kind, day) > 0;
        if (battle.IsWon && isPaid)
            call.Win(call.CountRuns(search, StageRules.Values.RankOf(search.Stage, battle.Victory), day: day), battle, result);
        if (search.Kind.Limit != DailyLimit.Challenges)
            return;
        BattleEndRetryDataEntity retry = result.retry_data;
        retry.cost_name = "挑戦回数";
        retry.is_challenge_limit = 1;
        retry.rest_challenge_count = call.CountsLeft(search.Kind);
    }

    public StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        SearchStage search = Enter(call, order.stage_id, order.exec_count);
        if (!search.Stage.CanBeSkipped(call.Searches().Stages))
            throw Refusal.Notice(StageEntities.SkipLockText);
        BattleTeam team = call.SendOut(TeamSet.Ordinary, order.team_id);
        call.Pay(Reward.Stamina(search.StaminaCost).Times(order.exec_count));
        return call.CountRuns(search, StageRules.Values.TopRank, order.exec_count) with { Characters = team.Growing };
    }

    static SearchStage Enter(Call call, int stage, int runs)
    {
        SearchStage search = call.EnterSearch(stage);
        if (search.Kind.Limit == DailyLimit.Challenges)
            call.DemandCounts(search.Kind, runs);
        return search;
    }
}
