using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The stages of one kind of event: their details, battles and skips. Subclasses override what is different.</summary>
abstract partial class EventFamily(EventKind kind) : IQuestFamily
{
    public EventKind Kind => kind;

    public virtual int StaminaForGivingUp => 1;

    public bool Has(int stage) => EventTable.FindStage(stage)?.Event.Kind == kind;

    /// <param name="id">Can come directly from a request.</param>
    /// <typeparam name="T">If it has the fields of a damage challenge, these are filled too.</typeparam>
    public T Detail<T>(Call call, long id)
        where T : QuestStageDetailResultEntity, new()
    {
        var (visit, stage) = call.VisitStage(id, kind);
        visit.DemandRunning();
        var detail = call.AsDetail<T>(stage.AsStage(), visit.Progress.Stages);
        detail.cost_item_data = call.AsCost(stage.Cost);
        detail.enemy_list = stage.Opposition().Enemies();
        if (HasSkip(stage))
            FillSkip(detail, SkipLock(visit, stage));
        else
            LeaveOutSkip(detail);
        if (detail is EnchantQuestStageDetailEntity challenge)
            FillChallenge(challenge, visit, stage);
        if (stage.IsDamageChallenge && detail is EventStageDetailEntity limited)
            limited.battle_ct = stage.Counts;
        if (stage.IsDamageChallenge || !HasRanks)
            detail.stage_rank_condition_list = [];
        return detail;
    }

    /// <param name="reason">Why the stage can't be skipped yet. Null if it can.</param>
    static void FillSkip(QuestStageDetailResultEntity detail, string? reason)
    {
        detail.unlock_skip = (reason is null).AsFlag();
        detail.lock_skip_popup_text = reason ?? "";
        if (detail.skip_data is not { } skip || detail.cost_item_data is not { item_id: > 0 } ticket)
            return;
        skip.item_illust_id = ticket.illust_id;
        skip.cost_count = ticket.cost_count;
        skip.have_count = ticket.have_count;
    }

    static void LeaveOutSkip(QuestStageDetailResultEntity detail)
    {
        detail.is_skip = 0;
        detail.unlock_skip = 0;
        detail.skip_data = null;
        detail.lock_skip_popup_text = "";
    }

    static void FillChallenge(EnchantQuestStageDetailEntity detail, EventVisit visit, EventStage stage)
    {
        detail.highest_total_damage = visit.BestDamage(stage);
        detail.hp_step_data = visit.HpSteps(stage);
        detail.hp_step_reward_list = visit.StepRewards(stage);
    }

    public virtual BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        var (visit, stage) = call.VisitStage(order.stage_id, kind);
        visit.DemandRunning();
        BattleTeam team = SendOut(visit, order.team_id, isPractice);
        call.Player.Get<EventBook>().BattleBonus = BonusOf(stage, team);
        return new BattlePlan(visit.Event.Name, stage.Name, stage.Opposition(), team, [.. CostOf(stage, order)])
        {
            Adjust = setup => Adjust(visit, stage, order, setup),
        };
    }

    public virtual void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        EventStage stage = EventTable.FindStage(battle.Start.Stage)!;
        var visit = new EventVisit(call, stage.Event);
        // A battle can be finished after the end of its run. It must not unlock anything in the next one.
        if (visit.LockOf(stage) is not null || battle.Report.is_retire.IsSet())
            return;
        long damage = stage.KeepsHp ? visit.Progress.Wounds.Note(battle, stage.MaxHp) : battle.Damage;
        if (battle.IsWon)
            Win(visit, stage, battle, result);
        else if (stage.KeepsHp)
            result.remain_boss_hp = visit.HpLeft(stage);
        if (stage.IsDamageChallenge)
            visit.RecordDamage(stage, damage, result);
        Fought(visit, stage, damage, result);
    }

    public bool RewardsDefeats(int stage) => EventTable.FindStage(stage)!.KeepsHp;

    public virtual StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        var (visit, stage) = call.VisitStage(order.stage_id, kind);
        visit.DemandRunning();
        if ((HasSkip(stage) ? SkipLock(visit, stage) : "このステージはスキップできません。") is { } text)
            throw Refusal.Notice(text);
        BattleTeam team = SkipsFromTop
            ? SendOut(visit, FirstFormed(call, order.team_id), isPractice: true)
            : SendOut(visit, order.team_id, isPractice: false);
        call.Pay(CostOf(stage, new()).Select(price => price.Times(order.exec_count)));
        Cleared(visit, stage, order.exec_count);
        return WinOf(visit, stage, visit.Progress.Stages.Of(stage.Id).Rank, BonusOf(stage, team)) with
        {
            Runs = order.exec_count,
            Characters = team.Growing,
        };
    }

    /// <summary>The price of a battle. For a skip it is called with an empty order.</summary>
    protected virtual IEnumerable<Reward> CostOf(EventStage stage, BattleStartRequestEntity order) =>
        new[] { Reward.Stamina(stage.Stamina), stage.Cost }.OfType<Reward>().Where(price => price.Count > 0);

    /// <summary>The bonus of a team for the drops of a stage, in percent. The sortie screen shows the same value.</summary>
    protected virtual int BonusOf(EventStage stage, BattleTeam team) => stage.Event.Bonus.Of(team);

    /// <summary>Adds data to a battle's set-up that only this kind needs.</summary>
    protected virtual void Adjust(EventVisit visit, EventStage stage, BattleStartRequestEntity order, BattleStartResultEntity setup)
    {
        if (stage.KeepsHp)
            visit.Progress.Wounds.WriteInto(setup, stage.Id);
    }

    /// <summary>Whether a win ends with its score and its rank. Without them the player never learns what a rank asks for.</summary>
    protected virtual bool HasRanks => true;

    protected virtual bool HasSkip(EventStage stage) => !stage.IsDamageChallenge && !stage.KeepsHp;

    /// <summary>What the player must do before a stage can be skipped; null if it can.</summary>
    protected virtual string? SkipLock(EventVisit visit, EventStage stage) =>
        HasRanks
            ? stage.AsStage().CanBeSkipped(visit.Progress.Stages)
                ? null
                : StageEntities.SkipLockText
            : visit.IsCleared(stage)
                ? null
                : "一度クリアすると\nスキップできるようになります。";

    /// <summary>Called when a stage has been won or skipped.</summary>
    protected virtual void Cleared(EventVisit visit, EventStage stage, int runs) { }

    /// <summary>Called when a battle has been fought to its end, won or lost.</summary>
    /// <param name="damage">For a boss that keeps its HP, it is at most what was left.</param>
    protected virtual void Fought(EventVisit visit, EventStage stage, long damage, BattleEndBattleResultDataEntity result) { }

    void Win(EventVisit visit, EventStage stage, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        int bonus = visit.Call.Player.Get<EventBook>().BattleBonus;
        int rank = stage.IsDamageChallenge ? 1 : StageRules.Values.RankOf(stage.AsStage(), battle.Victory);
        visit.Call.Win(WinOf(visit, stage, rank, bonus), battle, result);
        result.get_reward_list.drop = [.. result.get_reward_list.drop.Where(drop => drop.reward_count > 0)];
        foreach (BattleEndDropEntity drop in result.get_reward_list.drop)
            drop.is_effect = (bonus > 0 && visit.Event.Collects(new Reward((RewardKind)drop.reward_type, drop.reward_id))).AsFlag();
        if (stage.IsDamageChallenge)
            (result.stage_rank, result.max_stage_rank_condition_list) = (0, []);
        if (stage.Trophy > 0)
            visit.Call.AwardTrophy(stage.Trophy, FeatOf(visit.Call, battle, battle.ScoreRows()), result);
        Cleared(visit, stage, runs: 1);
    }

    protected TrophyFeat FeatOf(Call call, BattleReport battle, BattleEndScoreDetailEntity[] score)
    {
        TrophyLine[] lines = [.. score.Where(row => row.point > 0).Select(row => new TrophyLine(BattleReport.TitleOf(row), row.point))];
        var team = TrophyTeam.Of(call, battle.Start.Formed);
        return new TrophyFeat { Score = lines.Sum(line => line.Points), Rounds = [new TrophyRound(lines, [team])] };
    }

    static StageWin WinOf(EventVisit visit, EventStage stage, int rank, int bonus) =>
        new(stage.Yielding(bonus), visit.Progress.Stages, rank, visit.Call.BoostsFor(QuestKind.Event)) { Ground = visit.Event.Ground };
}
