using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles of stampedes. Normal stages fill a gauge, which summons a boss with medals as the reward.</summary>
sealed class StampedeFamily() : EventFamily(EventKind.Stampede)
{
    /// <exception cref="Refusal">It is the stage of a boss who isn't there.</exception>
    public void DemandPresent(Call call, long id)
    {
        var (visit, stage) = call.VisitStage(id, Kind);
        if (IsAbsent(visit, stage))
            throw Refusal.Notice("ゲリラボスは出現していません。");
    }

    public override BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        DemandPresent(call, order.stage_id);
        return base.EnterStage(call, order, isPractice);
    }

    public override void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        EventStage stage = EventTable.FindStage(battle.Start.Stage)!;
        var visit = new EventVisit(call, stage.Event);
        // If the run has ended during the battle, its boss doesn't exist in the next one.
        if (IsAbsent(visit, stage))
            return;
        base.Settle(call, battle, result);
        if (!battle.IsWon)
            return;
        GuerrillaGauge gauge = visit.Gauge();
        if (stage.IsGuerrillaBoss())
        {
            visit.Progress.Count += result
                .get_reward_list.drop.Where(drop => stage.Event.Collects(new Reward((RewardKind)drop.reward_type, drop.reward_id)))
                .Sum(drop => drop.reward_count);
            gauge.Empty();
        }
        else
        {
            gauge.IsNews |= gauge.Rise(call.Chance, stage);
        }
    }

    /// <summary>
    /// Skips runs of a stage, up to the one that summons a boss. The remaining runs are not charged. The answer announces the boss, so the
    /// top screen doesn't.
    /// </summary>
    public override StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        var (visit, stage) = call.VisitStage(order.stage_id, Kind);
        var (runs, hasCalled) = (0, false);
        for (; runs < order.exec_count && !hasCalled; runs++)
            hasCalled = visit.Gauge().Rise(call.Chance, stage);
        var made = new BattleSkipRequestEntity
        {
            stage_id = order.stage_id,
            team_id = order.team_id,
            exec_count = runs,
        };
        return base.Skip(call, made) with { CallsBoss = hasCalled, CancelledRuns = order.exec_count - runs };
    }

    protected override bool HasRanks => false;

    protected override void Adjust(EventVisit visit, EventStage stage, BattleStartRequestEntity order, BattleStartResultEntity setup)
    {
        base.Adjust(visit, stage, order, setup);
        setup.guerrilla_boss_flag = stage.IsGuerrillaBoss().AsFlag();
    }

    static bool IsAbsent(EventVisit visit, EventStage stage) => stage.IsGuerrillaBoss() && visit.Gauge().Boss != stage.Id;
}
