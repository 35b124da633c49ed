/*
 * Holds the battle rules of subdue events on top of those in EventFamily. EnterStage makes sure
 * that only the boss being fought keeps its damage, Settle pays for damage done in a lost battle,
 * and Cleared counts beaten bosses. The damage challenge is left out of the count, the boost and
 * the skip.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>
/// A ladder of bosses who keep their damage, one at a time, and a separate damage challenge. All beaten bosses are counted.
/// </summary>
sealed class SubdueFamily() : EventFamily(EventKind.Subdue)
{
    /// <summary>
    /// The percentage of a victory's coins that a lost battle gives for damage equal to all of the boss's HP. Less damage gives
    /// proportionally less.
    /// </summary>
    const int WoundsPercent = 50;

    public override BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        // Runs first, so that an exception on entering leaves the damage of the other bosses as it
        // was.
        BattlePlan battle = base.EnterStage(call, order, isPractice);
        var (visit, stage) = call.VisitStage(order.stage_id, Kind);
        if (stage.KeepsHp && !isPractice)
        {
            // Stages are told apart by No over the whole event, not only within the ladder.
            // Practice never gets here and so heals nobody.
            foreach (EventStage other in visit.Event.Stages.Where(each => each.No != stage.No))
                visit.Progress.Wounds.Heal(other.Id);
        }
        return battle;
    }

    public override void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        EventStage stage = EventTable.FindStage(battle.Start.Stage)!;
        var visit = new EventVisit(call, stage.Event);
        // Must be read before the base settles the battle, because the difference afterwards is
        // taken as this battle's damage.
        long before = visit.HpLeft(stage);
        base.Settle(call, battle, result);
        if (!battle.IsWon && before - visit.HpLeft(stage) is > 0 and long wounds)
            PayForWounds(call, stage, wounds, result);
    }

    protected override IEnumerable<Reward> CostOf(EventStage stage, BattleStartRequestEntity order) =>
        base.CostOf(stage, order).Select(price => price.Times(QuestEventBoostConvart.GetCostFactor(order.boost_setting)));

    protected override void Adjust(EventVisit visit, EventStage stage, BattleStartRequestEntity order, BattleStartResultEntity setup)
    {
        base.Adjust(visit, stage, order, setup);
        setup.boost_setting = stage.IsDamageChallenge
            ? QuestEventBoostConvart.None
            : QuestEventBoostConvart.GetMagn(QuestEventBoostConvart.GetBoostType(order.boost_setting));
    }

    protected override bool HasRanks => false;

    protected override bool HasSkip(EventStage stage) => !stage.IsDamageChallenge;

    protected override string? SkipLock(EventVisit visit, EventStage stage) =>
        visit.IsCleared(stage) ? null : "このレベルのボスを討伐すると解放されます";

    protected override void Cleared(EventVisit visit, EventStage stage, int runs)
    {
        // A single call can stand for several runs, so the count grows by that number and not by
        // one.
        if (!stage.IsDamageChallenge)
            visit.Progress.Count += runs;
    }

    static void PayForWounds(Call call, EventStage stage, long wounds, BattleEndBattleResultDataEntity result)
    {
        // First throws if none of the stage's drops is something that the event collects.
        Reward all = stage.Yielding(call.Player.Get<EventBook>().BattleBonus).Drops.Select(drop => drop.Thing).First(stage.Event.Collects);
        // Multiplies before dividing, in long, to keep precision. With 200 coins, 250,000 damage
        // and 1,000,000 HP, 200 * 250,000 * 50 / 100 / 1,000,000 gives 25. Tiny damage would round
        // down to 0, but still pays 1.
        Reward share = all with { Count = (int)Math.Max(1, all.Count * wounds * WoundsPercent / 100 / stage.MaxHp) };
        call.Grant(share);
        result.get_reward_list.drop = [call.AsDrop(share)];
    }
}
