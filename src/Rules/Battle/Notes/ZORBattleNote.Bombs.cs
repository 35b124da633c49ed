namespace VEM.Rules.Battle;

// A bomb is placed on a cell of the lane. It explodes after the note has reached or crossed that cell.
public sealed partial class ZORBattleNote
{
    /// <summary>
    /// The first value is the cell. The second and the third are the numbers of the effects in its owner's skill that the explosion
    /// applies.
    /// </summary>
    public ZORBattleSkillData? Bomb { get; internal set; }
    internal bool IsReserveBombSkill { get; private set; }

    internal void ApplyBombSkill()
    {
        if (!IsReserveBombSkill)
            return;

        // Remove the bomb first: otherwise an explosion that moves the note would trigger it again.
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
