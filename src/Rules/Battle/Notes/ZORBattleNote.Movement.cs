namespace VEM.Rules.Battle;

// Everything that moves a note apart from the countdown: commands, knockback and skills.
public sealed partial class ZORBattleNote
{
    /// <summary>The knockback during an action. It is applied afterwards.</summary>
    int knockBackCount;

    internal void SetRocketStart(int cells) => MoveTo(NoteCount - cells, NoteMotion.StartDash);

    internal void SetCharge(int wait)
    {
        isTurnUpdate = false;
        HoldCharge();
        SetMoving(wait, NoteMotion.Charge);
        Team.AddExGague(GetChargeExGauge());
    }

    /// <summary>The points that a charge adds to the team's EX gauge.</summary>
    public int GetChargeExGauge() => AfterAtrophy(fight.Calculation.CaluculationSkillGauge(SkillGaugeUpType.ChargeCommand, this));

    internal void HoldCharge()
    {
        IsCharge = true;
        TriggerPassives([ApplyType.EquipChargeAttack]);
    }

    internal void SetUnison()
    {
        (MoveStatus, isTurnUpdate) = (NoteMoveStatus.Wait, false);
        MoveTo(NoteCount, NoteMotion.UnisonWait);
    }

    internal void SetTurnUpdate() => isTurnUpdate = true;

    internal void RumbleWinNote()
    {
        IsCharge = isTurnUpdate = false;
        if (UnitData.RumbleWinWt == -1)
            DeployNote();
        else
            SetMoving(UnitData.RumbleWinWt, NoteMotion.Deploy);
    }

    internal void RumbleLoseNote(int atkCount, int defCount)
    {
        isTurnUpdate = false;
        knockBackCount += IsTutorialPlay
            ? UnitData.RumbleLoseWt
            : ZORBattleCalculationManager.CaluculationRumbleLoseKnockBack(this, atkCount, defCount);
    }

    internal void AddKnockBackValue(int cells, ZORBattleNote attack)
    {
        if (Effects.Has(SkillType.InvalidKnockBack))
            return;
        cells = fight.Field.GetNoteMoveCount(this, cells);
        if (IsStun)
            Collect(cells + PerTenThousand.Ceiling(fight.Field.Value2(FieldEffectType.StunDamageUpKBUp, attack), cells));
        else
        {
            int firmness = fight.Field.Value2(FieldEffectType.NotStunDamageCutKBDown, this) + Effects.Sum(SkillType.EnchantKnockBackDown);
            Collect(cells - PerTenThousand.Floor(firmness, cells));
        }
    }

    /// <summary>Pushes the note. Only a barrier prevents this.</summary>
    internal void AddNoteMoveValue(int cells) => Collect(fight.Field.GetNoteMoveCount(this, cells));

    internal void UpdateKnockBack()
    {
        if (TakeKnockBack() is > 0 and var cells && !Team.IsFrozen)
            SetMoving(Math.Min(NoteCount + cells, GridMax), NoteMotion.KnockBack);
    }

    /// <summary>Applies the previous knockback, then jumps towards a cell without triggering bombs on the way.</summary>
    internal void Warp(int towards, int mostCells)
    {
        int from = TakeKnockBack() is > 0 and var cells ? Math.Min(NoteCount + cells, GridMax) : NoteCount;
        JumpTo(from < towards ? Math.Min(from + mostCells, towards) : Math.Max(from - mostCells, towards));
    }

    internal void MoveSetNote(int cell)
    {
        ArmBombOnWayTo(Math.Min(cell, GridMax));
        JumpTo(cell);
    }

    internal void SetNoteCount(int cell)
    {
        if (Team.IsFrozen)
            return;
        ArmBombOnWayTo(cell);
        SetMoving(cell, NoteMotion.Jump);
    }

    /// <summary>Moves the note forward, but not onto the action line.</summary>
    internal void MoveFrontNote(int cells)
    {
        int cell = Math.Max(NoteCount - cells, 1);
        ArmBombBetween(cell, NoteCount);
        MoveTo(cell, NoteMotion.Jump);
    }

    internal void ForceDeployNote(int cell)
    {
        ArmBombBetween(cell, NoteCount);
        SetMoving(cell, NoteMotion.Deploy);
    }

    /// <summary>Moves the note onto the action line, where it acts when the timeline restarts.</summary>
    internal void NoteForceAction()
    {
        ForceDeployNote(0);
        NoteUpdate(isCountTick: false);
        MoveStatus = NoteMoveStatus.Action;
    }

    internal void NoteForceMove() => (MoveStatus, IsCharge) = (NoteMoveStatus.Move, false);

    void Collect(int cells)
    {
        if (!Team.IsBarrierSkill)
            knockBackCount = Math.Max(knockBackCount + cells, 0);
    }

    int TakeKnockBack()
    {
        int cells = knockBackCount;
        knockBackCount = 0;
        if (cells > 0)
            ArmBombBetween(NoteCount, NoteCount + cells);
        return cells;
    }

    /// <summary>A note that jumps to the action line keeps its status, so a waiting one continues to wait.</summary>
    void JumpTo(int cell)
    {
        if (cell > 0)
            MoveStatus = NoteMoveStatus.Move;
        MoveTo(Math.Min(cell, GridMax), NoteMotion.Jump);
    }

    void SetMoving(int cell, NoteMotion motion)
    {
        MoveStatus = NoteMoveStatus.Move;
        MoveTo(cell, motion);
    }

    void MoveTo(int cell, NoteMotion motion)
    {
        int from = NoteCount;
        NoteCount = Math.Max(cell, 0);
        fight.Listener?.NoteMoved(this, motion, from);
    }
}
