/*
 * Ties the ordinary event battles to the raid's tickets and its shared boss. A stage with a cost
 * must be released before a real battle; the progress remembers the released stage, and Cleared
 * resets it after a win. Fought passes the damage of a battle on to the shared boss, while Skip
 * pays tickets itself and deals the damage of full victories. Each endpoint or battle call first
 * goes through Enter, which finds the visit and the stage.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The battles of the world raid. One ticket is enough until the stage is won. All damage is also done to the shared boss.
/// </summary>
sealed partial class WorldRaidFamily() : EventFamily(EventKind.WorldRaid), IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<WorldRaidEventStageDetailRequest, WorldRaidEventStageDetailEntity>(ApiName.WorldRaidEventStageDetail, Show);
        table.On<WorldRaidTeamUpdateRequestEntity, TeamListItemEntity>(ApiName.WorldRaidEventTeamUpdate, SaveTeam);
    }

    WorldRaidEventStageDetailEntity Show(Call call, WorldRaidEventStageDetailRequest request)
    {
        var (raid, stage) = Enter(call, request.stage_id);
        var detail = Detail<WorldRaidEventStageDetailEntity>(call, stage.Id);
        detail.unlock_item_data = call.AsRaidTicket<CampCostItemDataEntity>();
        detail.is_unlock = IsPaid(raid, stage).AsFlag();
        foreach (QuestStageDetailRewardElementEntity drop in detail.reward_list.drop)
            drop.is_event_item_drop_up = (RaidBoss.Of(stage).DropUp > 0).AsFlag();
        return detail;
    }

    public override BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        var (raid, stage) = Enter(call, order.stage_id);
        raid.DemandOpen(stage);
        // A practice battle needs an open stage but no release.
        if (!isPractice && !IsPaid(raid, stage))
            throw Refusal.Notice("先にボスを解放してください。");
        return base.EnterStage(call, order, isPractice);
    }

    public override StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        var (raid, stage) = Enter(call, order.stage_id);
        raid.DemandOpen(stage);
        raid.DemandNoneReleased();
        StageWin win = base.Skip(call, order);
        // CostOf is empty, so the base class charges nothing and the tickets are paid here, once
        // per run. The cost is not null wherever HasSkip allows skipping.
        call.Pay(stage.Cost!.Times(order.exec_count));
        // Each skipped run counts as the stage's full HP: 3 runs of a stage with 1000 HP do 3000
        // damage.
        raid.Hurt(RaidBoss.Of(stage), stage.MaxHp * order.exec_count);
        return win;
    }

    /// <summary>The ticket is paid for the release or for the skip.</summary>
    protected override IEnumerable<Reward> CostOf(EventStage stage, BattleStartRequestEntity order) => [];

    protected override bool HasSkip(EventStage stage) => stage.Cost is not null;

    protected override bool HasRanks => false;

    /// <summary>
    /// Only a win in the released stage uses up the release. Winning a stage without a cost leaves
    /// the release of another one in place.
    /// </summary>
    protected override void Cleared(EventVisit visit, EventStage stage, int runs)
    {
        if (new RaidVisit(visit).Progress is var progress && progress.Released == stage.Id)
            progress.Released = 0;
    }

    protected override void Fought(EventVisit visit, EventStage stage, long damage, BattleEndBattleResultDataEntity result)
    {
        if (!visit.IsRunning)
            return;
        var (raid, boss) = (new RaidVisit(visit), RaidBoss.Of(stage));
        // Must be read before Hurt lowers the HP. With 3000 HP left, a battle of 5000 damage is
        // reported as 3000.
        result.total_damage = Math.Min(damage, raid.HpOf(boss));
        raid.Hurt(boss, damage);
    }

    static bool IsPaid(RaidVisit raid, EventStage stage) => stage.Cost is null || raid.Released == stage;

    (RaidVisit Raid, EventStage Stage) Enter(Call call, long id)
    {
        var (visit, stage) = call.VisitStage(id, Kind);
        return (new RaidVisit(visit), stage);
    }
}
