namespace VEM.Rules.Battle;

// The one barrier of a side. A new one replaces the old.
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

    /// <summary>Whether a barrier stops a hit. An HP barrier pays for it here, and what exceeds its HP is lost.</summary>
    internal bool CheckBarrierSkill(long damage)
    {
        if (BarrierSkill is not { } barrier)
            return false;
        if (barrier.IsHpBarrier && damage >= 1)
            Wear(barrier, damage);
        return true;
    }

    /// <summary>A barrier that counts hits spends one.</summary>
    internal void UpdateCountBarrierSkill()
    {
        if (BarrierSkill is not { IsHpBarrier: false } barrier)
            return;

        // A spent barrier is gone before it counters; two counters would answer each other for ever.
        Wear(barrier, 1);
        SkillRun.FollowUp(fight, barrier.Note, barrier.Counter);
    }

    /// <summary>Either kind takes a blow.</summary>
    internal void StrikeBarrier(long damage)
    {
        if (IsCountBarrierSkill)
            UpdateCountBarrierSkill();
        else
            CheckBarrierSkill(damage);
    }

    /// <summary>A skill shatters it.</summary>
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
