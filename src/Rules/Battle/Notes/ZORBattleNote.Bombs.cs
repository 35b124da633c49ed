namespace VEM.Rules.Battle;

// A bomb lies on one cell of the lane, and goes off after the note has touched or crossed it.
public sealed partial class ZORBattleNote
{
    /// <summary>Its first value is the cell; the second and third number the effects of its owner's skill that it sets off.</summary>
    public ZORBattleSkillData? Bomb { get; internal set; }
    internal bool IsReserveBombSkill { get; private set; }

    internal void ApplyBombSkill()
    {
        if (!IsReserveBombSkill)
            return;

        // Off the lane first, or a blast that moves the note would arm it again.
        var bomb = Bomb;
        (Bomb, IsReserveBombSkill) = (null, false);
        if (bomb == null)
            return;
        new BombRun(fight, bomb.Note ?? fight.Nobody, this).Explode(bomb);
        fight.Listener?.BombExploded(this);
    }

    void UpdateBombNote()
    {
        Bomb?.SubTime(SkillTimeType.CT);
        if (Bomb?.Time < 1)
            Bomb = null;
    }

    void ArmBombOnWayTo(int cell)
    {
        if (cell != NoteCount)
            ArmBombBetween(Math.Min(cell, NoteCount), Math.Max(cell, NoteCount));
    }

    void ArmBombBetween(int near, int far) => IsReserveBombSkill |= near <= Bomb?.SkillValue1 && Bomb.SkillValue1 <= far;
}
