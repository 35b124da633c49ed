namespace VEM.Rules.Battle;

// A team has one barrier at most. A new one replaces it.
public sealed partial class ZORBattleTeam
{
    public BarrierSkillData? BarrierSkill { get; private set; }
    public bool IsBarrierSkill => BarrierSkill != null;
    public bool IsCountBarrierSkill => BarrierSkill is { IsHpBarrier: false };

    internal void SetBarrierSkill(ZORBattleSkillData effect, ZORBattleNote note)
    {
        var skills = effect.Type == SkillType.SisterCounterBarrier ? fight.Sisters.SkillsBeginningWith(effect.Type) : note.GetSkill();
        BarrierSkill = new BarrierSkillData(effect, note, skills);
        listener?.BarrierChanged(this);
    }

    /// <summary>Returns whether a barrier blocks a hit. It reduces the HP of an HP barrier. Damage above them is lost.</summary>
    internal bool CheckBarrierSkill(long damage)
    {
        if (BarrierSkill is not { } barrier)
            return false;
        if (barrier.IsHpBarrier && damage >= 1)
            Wear(barrier, damage);
        return true;
    }

    /// <summary>Uses up one hit of a barrier that counts hits.</summary>
    internal void UpdateCountBarrierSkill()
    {
        if (BarrierSkill is not { IsHpBarrier: false } barrier)
            return;

        // A used-up barrier is removed before its counterattack. Otherwise two barriers could counter each other forever.
        Wear(barrier, 1);
        SkillRun.FollowUp(fight, barrier.Note, barrier.Counter);
    }

    /// <summary>Hits the barrier, whatever its kind.</summary>
    internal void StrikeBarrier(long damage)
    {
        if (IsCountBarrierSkill)
            UpdateCountBarrierSkill();
        else
            CheckBarrierSkill(damage);
    }

    /// <summary>Removes a barrier that a skill has broken.</summary>
    internal void ReleaseBarrier()
    {
        fight.Defences.ShowBroken(BarrierSkill?.Type ?? SkillType.None, this);
        RemoveBarrierSkill();
    }

    internal void RemoveBarrierSkill()
    {
        if (BarrierSkill == null)
            return;
        BarrierSkill = null;
        listener?.BarrierChanged(this);
    }

    void Wear(BarrierSkillData barrier, long by)
    {
        barrier.Value -= by;
        if (barrier.Value < 1)
            BarrierSkill = null;
        fight.Defences.AddEffectData(barrier.Type, FirstUnit, isSpent: barrier.Value < 1);
        listener?.BarrierChanged(this);
    }
}
