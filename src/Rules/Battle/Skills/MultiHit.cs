/*
 * Plays one skill effect out as a series of damage hits, through StrikeOne on a single target or
 * through StrikeAll on a group. Each hit is rolled by Roll, classified by ResultOf and applied by
 * Deliver, while CountRush raises the rush count that the next Roll reads. Finish then reports the
 * rushes and the shown hits, and checks for a stun. The fields gather the state of one series and
 * are not cleared, so each series needs its own instance.
 */
namespace VEM.Rules.Battle;

/// <summary>A series of hits. The rushes that they add make the later hits stronger.</summary>
sealed class MultiHit(Fight fight, ZORBattleSkillData effect, SkillCast cast)
{
    readonly ZORBattleNote attacker = cast.Attacker;
    readonly List<Hit> shown = [];
    /// <summary>
    /// The attacker's total rush after each counted rush, not the increments. Finish passes the
    /// whole list on.
    /// </summary>
    readonly List<int> rushes = [];
    /// <summary>
    /// The growth since the cast began. It is kept here because cast.RushCount stays at its
    /// starting value.
    /// </summary>
    int addedRush;

    /// <summary>The HP of the target's team after the hits so far.</summary>
    long hpLeft;
    bool hasLanded;
    /// <summary>
    /// Stays true after the first warned hit. From then on StrikeAll shows no further rounds, and
    /// Finish checks for a stun even if nothing landed.
    /// </summary>
    bool hasMetWarning;

    enum HitResult
    {
        /// <summary>The hit lowers the weak gauge instead of the HP.</summary>
        Warned,

        /// <summary>The HP can't fall below the marker of a weak gauge.</summary>
        Held,
        /// <summary>
        /// The damage is below 1, or a barrier is up. StrikeOne also turns a landed hit into this
        /// if a barrier is up once the rush has been counted.
        /// </summary>
        Blocked,
        Landed,
    }

    /// <summary>
    /// Both strike methods read this once, before the first hit, so a gauge that changes during the
    /// series doesn't change its length. With SkillValue2 = 3, a used gauge of 200 and SkillValue4
    /// = 100, MultiAttackExGaugeRate gives 3 + 2 = 5 hits.
    /// </summary>
    int HitCount =>
        effect.Type switch
        {
            SkillType.MultiAttackRushRate => effect.SkillValue3,
            SkillType.MultiAttackExGaugeRate => effect.SkillValue2 + IntegerMath.Quotient(cast.Team.UseSkillGauge, effect.SkillValue4),
            _ => effect.SkillValue2,
        };

    /// <summary>Hits one target. Returns the HP that the target has drained.</summary>
    public long StrikeOne(ZORBattleNote target)
    {
        hpLeft = target.Team.HP;
        bool isMain = target.LaneId == cast.DefenderIndex;
        // The over-heal is paid once for the whole series, and the same bonus goes into each hit.
        // SkillValue2 is both the factor and the number of hits here: a payment of 30 with
        // SkillValue2 = 4 adds 120 to each of 4 hits.
        long bonus = effect.Type == SkillType.MultiAttackCostOverHeal ? cast.Team.PayOverHeal(effect.SkillValue4) * effect.SkillValue2 : 0;
        long drained = 0;
        for (int index = 0, count = HitCount; index < count; index++)
        {
            var hit = Roll(target, index, bonus, out long drain);
            drained += drain;
            var result = ResultOf(target, hit);
            // The order matters, because CountRush changes state. Blocked hits and hits beside the
            // main lane count no rush, while warned and held ones do. The barrier is read again
            // only after the rush, since the rush triggers abilities.
            if (
                result != HitResult.Blocked
                && isMain
                && CountRush(target, cast.IsCollapse)
                && result == HitResult.Landed
                && target.Team.IsBarrierSkill
            )
                result = HitResult.Blocked;
            // The barrier takes the full damage, so this comes before Deliver replaces the hit
            // with its blocked form.
            if (result == HitResult.Blocked)
                target.Team.StrikeBarrier(hit.Damage);
            hit = Deliver(target, hit, result);
            if (result != HitResult.Warned)
                shown.Add(hit);
        }
        // MultiAttackRushRate uses SkillValue3 as its number of hits, so its stun value is fixed
        // at 1.
        int stun = effect.Type == SkillType.MultiAttackRushRate ? 1 : effect.SkillValue3;
        Finish(target, isMain ? stun : 0);
        return drained;
    }

    /// <summary>Hits all targets at once. Each round has one number, and counts as one rush and one hit on a barrier.</summary>
    public void StrikeAll(IReadOnlyList<ZORBattleNote> targets, ZORBattleNote main)
    {
        var team = main.Team;
        hpLeft = team.HP;
        for (int index = 0, count = HitCount; index < count; index++)
        {
            var round = StrikeRound(targets, main, index);
            // The round has already been rolled and delivered. A count barrier uses up one count
            // for it, however many targets there are, and the round adds no rush.
            if (team.IsCountBarrierSkill)
            {
                team.UpdateCountBarrierSkill();
                shown.Add(round.Blocked);
                continue;
            }
            CountRush(main, isCollapse: targets.Any(note => note.Effects.Has(SkillType.Collapse)));
            if (!hasMetWarning)
                shown.Add(round);
        }
        Finish(main, effect.SkillValue3);
    }

    /// <summary>
    /// Adds the hits on all targets up to one number. The rate is averaged over all targets,
    /// including stealthed ones that were skipped: with 4 targets, one of them stealthed, and a
    /// rate of 100 per hit, it shows 300 / 4 = 75. The compatibility is that of the last hit.
    /// </summary>
    Hit StrikeRound(IReadOnlyList<ZORBattleNote> targets, ZORBattleNote main, int index)
    {
        Hit sum = default;
        foreach (var aimedAt in targets.Where(note => !note.IsStealth))
        {
            // A provoking main target takes the hits meant for the others too, one for each target
            // that isn't stealthed.
            var target = main.IsSupprProvocation ? main : aimedAt;
            var hit = Roll(target, index, bonus: 0, out _);
            var result = ResultOf(target, hit);
            if (result == HitResult.Blocked)
                target.Team.CheckBarrierSkill(hit.Damage);
            hit = Deliver(target, hit, result);
            sum = new Hit(sum.Damage + hit.Damage, sum.Rate + hit.Rate, sum.IsCritical || hit.IsCritical, hit.Compatibility);
        }
        return sum with { Rate = sum.Rate / targets.Count };
    }

    /// <summary>
    /// The rushes added so far enter the formula here. With a starting rush of 5 and a step of 2,
    /// the hits are calculated with 5, 7 and 9 if each one counts. The bonus is added before the
    /// correction, so defences act on it as well.
    /// </summary>
    Hit Roll(ZORBattleNote target, int index, long bonus, out long drain)
    {
        float value = ZORBattleSkillManager.SkillValue(effect, target, cast);
        var input = new DamageInput(AttackType.Ex, cast.RushCount + addedRush, value, cast.TargetCount) { MultipleCount = index };
        var hit = fight.Calculation.CaluculationNormalDamage(attacker, target, input);
        target.Flinch();
        return hit with { Damage = fight.Attack.GetSkillCorrectionDamage(hit.Damage + bonus, attacker, target, out drain) };
    }

    /// <summary>
    /// Call this once per hit, because a weak gauge in its warning state is worn down here. The
    /// warning comes before the held state, and that before the barrier.
    /// </summary>
    HitResult ResultOf(ZORBattleNote target, Hit hit)
    {
        var gauge = target.Team.WeakGauge;
        if (gauge.IsWarning)
        {
            hasMetWarning = true;
            gauge.CheckAction(attacker, WeakGaugeDecreaseCheckType.Skill, hit.Damage, targetCount: 1);
            return HitResult.Warned;
        }
        return gauge.HoldsAt(hpLeft) ? HitResult.Held
            : hit.Damage < 1 || target.Team.IsBarrierSkill ? HitResult.Blocked
            : HitResult.Landed;
    }

    /// <summary>Applies a hit and returns what the series shows of it.</summary>
    Hit Deliver(ZORBattleNote target, Hit hit, HitResult result)
    {
        // The target receives the full hit unless it was blocked, but the series shows the damage
        // only of landed hits. A held hit is therefore delivered in full and shown as blocked.
        var delivered = result == HitResult.Blocked ? hit.Blocked : hit;
        target.SetSkillDamageValue(delivered with { Compatibility = cast.Compatibility }, attacker, SkillDelivery.Series);
        target.SetSkillDamageExGaugeUp();
        if (result != HitResult.Landed)
            return hit.Blocked;
        hasLanded = true;
        hpLeft -= hit.Damage;
        return hit;
    }

    bool CountRush(ZORBattleNote target, bool isCollapse)
    {
        // Read before AddRushCount, so that the step is the one in force when the rush is made.
        int step = attacker.RushStep;
        if (!fight.Attack.AddRushCount(attacker, target, RushKind.Series, isCollapse))
            return false;
        addedRush += step;
        rushes.Add(cast.RushCount + addedRush);
        target.Team.TriggerAbilities([TriggerType.Rush], rushes[^1]);
        return true;
    }

    void Finish(ZORBattleNote target, int stun)
    {
        if (addedRush >= 1)
            fight.Attack.AddMulitRushCount(attacker.Team, target.Team, rushes);
        if (shown.Count > 0)
            fight.Listener?.SeriesShown(target, shown);
        // A series in which each hit was blocked or held never checks for a stun.
        if (hasLanded || hasMetWarning)
            target.CheckStun(attacker, stun);
    }
}
