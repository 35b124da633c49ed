namespace VEM.Rules.Battle;

// The single hits of one skill effect are collected, and reach the side as one blow with one number.
public sealed partial class ZORBattleTeam
{
    bool isCollecting;
    (long Damage, long Stopped, long Rate, int Count) collected;

    /// <summary>Opens a collection, which is applied when the scope ends; inside an open one it only joins that.</summary>
    /// <param name="targetCount">For the weak gauge, which a blow on many wears faster.</param>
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
