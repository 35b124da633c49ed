namespace VEM.Rules.Battle;

// The countdown: how fixed steps and count ticks change a note.
public sealed partial class ZORBattleNote
{
    /// <summary>Whether the note has reached its action, and that turn has not been counted yet.</summary>
    bool isTurnUpdate;

    /// <summary>The number of cells to the action line.</summary>
    public int NoteCount { get; private set; }
    public NoteMoveStatus MoveStatus { get; private set; }
    public bool IsArrive => NoteCount == 0 && MoveStatus == NoteMoveStatus.Action && !IsStun;
    public bool IsWait => MoveStatus == NoteMoveStatus.Wait;

    /// <summary>Whether its next attack is charged.</summary>
    public bool IsCharge { get; private set; }

    /// <summary>The count ticks since the unit entered the battle.</summary>
    public int CT { get; private set; }
    public int TurnCount { get; private set; }

    /// <summary>The count at the last step. It is still 0 for notes that have just acted and been placed again.</summary>
    internal int PrevNoteCount { get; private set; }

    /// <summary>The count ticks until the note can act.</summary>
    public int GetArriveCount() => NoteCount + StunWT;

    /// <summary>Updates the note for one fixed step of the timeline. Every fifth step is a count tick.</summary>
    internal void NoteUpdate(bool isCountTick)
    {
        if (!HasUnit)
        {
            if (isCountTick)
                UpdateBombNote();
            return;
        }
        IsDefeat = false;
        IsStunNow = false;
        PrevNoteCount = NoteCount;

        // Read before the tick: an effect that expires now still stops the note in this step.
        bool isParalysed = IsParalysis;
        bool isCharmed = IsCharm;
        bool isBackwards = Effects.Has(SkillType.NoteMoveInvert);
        if (isCountTick)
            CountTick();
        if (isParalysed)
            return;
        if (IsStun && isCountTick)
            CountStunDown();
        else if (!IsStun && !isCharmed && !Team.IsFrozen && MoveStatus == NoteMoveStatus.Move)
            Advance(isCountTick, isBackwards);
    }

    void CountTick()
    {
        CT++;
        CountCoolTimesDown();
        TakeSlipDamage(SkillType.Poison);
        TakeSlipDamage(SkillType.Burn);
        Effects.CountTick();
        UpdateBombNote();
        TriggerAbilities([
            TriggerType.StartCTAfter,
            TriggerType.EveryCT,
            TriggerType.StartCT,
            TriggerType.AllyBadStatus,
            TriggerType.AllyNotBadStatus,
        ]);
        SpecificSkillData.CheckSubCondition(SubCondition.Ct);
    }

    void Advance(bool isCountTick, bool isBackwards)
    {
        if (isCountTick)
            PrevNoteCount = NoteCount = isBackwards ? Math.Min(NoteCount + 1, GridMax) : Math.Max(NoteCount - 1, 0);
        fight.Listener?.NoteGlided(this, isBackwards);
        ArriveIfDue();
        TriggerAbilities([TriggerType.AllyNotePosition]);
        ArmBombBetween(NoteCount, NoteCount);
    }

    void ArriveIfDue()
    {
        if (NoteCount == 0 && !IsStun)
            (MoveStatus, isTurnUpdate) = (NoteMoveStatus.Action, true);
    }

    void ResetTimeline()
    {
        NoteCount = PrevNoteCount = CT = TurnCount = knockBackCount = 0;
        IsCharge = isTurnUpdate = IsReserveBombSkill = false;
        MoveStatus = NoteMoveStatus.None;
    }
}
