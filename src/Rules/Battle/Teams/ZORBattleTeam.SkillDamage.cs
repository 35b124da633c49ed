namespace VEM.Rules.Battle;

// The hits of one skill effect are collected and applied to the team as one blow with one number.
public sealed partial class ZORBattleTeam
{
    bool isCollecting;
    (long Damage, long Stopped, long Rate, int Count) collected;

    /// <summary>
    /// Starts to collect damage, which is applied when the scope is disposed of. A nested call adds to the outer collection.
    /// </summary>
    /// <param name="targetCount">The number of targets. A weak gauge falls faster if there are more.</param>
    internal SkillDamageScope StartSkillDamage(ZORBattleNote attacker, int targetCount)
    {
        if (isCollecting)
            return default;
        (isCollecting, collected) = (true, default);
        return new SkillDamageScope(this, attacker, targetCount);
    }

    internal void SetSkillDamage(Hit hit, bool ignoreBarrier)
    {
        bool isStopped = !WeakGauge.IsWarning && IsBarrierSkill && !ignoreBarrier;
        collected.Count++;
        collected.Rate += isStopped || WeakGauge.IsWarning ? Hit.BlockedRate : hit.Rate;
        if (isStopped)
            collected.Stopped += hit.Damage;
        else
            collected.Damage += hit.Damage;
    }

    void ApplySkillDamage(ZORBattleNote attacker, int targetCount)
    {
        isCollecting = false;
        var (damage, stopped, rates, count) = collected;
        if (count == 0)
            return;
        if (WeakGauge.IsWarning)
            WeakGauge.CheckAction(attacker, WeakGaugeDecreaseCheckType.Skill, damage, targetCount);
        else if (IsBarrierSkill && damage < 1)
        {
            StrikeBarrier(stopped);
            ShowDamage(new Hit(0, rates / count));
        }
        else
        {
            long taken = SubHP(damage, HpChange.Drop, out bool isInvalid);
            CheckHpAbility();
            if (taken < 1)
                UpdateCountBarrierSkill();
            ShowDamage(new Hit(taken, rates / count), isInvalid);
        }
    }

    internal readonly struct SkillDamageScope(ZORBattleTeam? team, ZORBattleNote attacker, int targetCount) : IDisposable
    {
        public void Dispose() => team?.ApplySkillDamage(attacker, targetCount);
    }
}
