namespace VEM.Rules.Battle;

// The count-down: what a fixed step and a count tick do to a note.
public sealed partial class ZORBattleNote
{
    /// <summary>The note has reached its action, and that turn is still to be counted.</summary>
    bool isTurnUpdate;

    /// <summary>The cells left to the action line.</summary>
    public int NoteCount { get; private set; }
    public NoteMoveStatus MoveStatus { get; private set; }
    public bool IsArrive => NoteCount == 0 && MoveStatus == NoteMoveStatus.Action && !IsStun;
    public bool IsWait => MoveStatus == NoteMoveStatus.Wait;

    /// <summary>Holds a charged attack.</summary>
    public bool IsCharge { get; private set; }

    /// <summary>The count ticks that the unit has lived through.</summary>
    public int CT { get; private set; }
    public int TurnCount { get; private set; }

    /// <summary>The count at the last step. It tells the notes that have just acted, and were placed again, from the others.</summary>
    internal int PrevNoteCount { get; private set; }

    /// <summary>The count ticks until the note can act.</summary>
    public int GetArriveCount() => NoteCount + StunWT;

    /// <summary>One fixed step of the timeline; every fifth is a count tick.</summary>
    internal void NoteUpdate(bool isCountTick)
    {
        if (!HasUnit)
        {
            if (isCountTick)
                UpdateBombNote();
            return;
        }
        (IsDefeat, IsStunNow, PrevNoteCount) = (false, false, NoteCount);

        // Read first: an effect that runs out on this tick still holds the note for it.
        var (isParalysed, isCharmed, isBackwards) = (IsParalysis, IsCharm, Effects.Has(SkillType.NoteMoveInvert));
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
        RaiseAbilities([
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
        RaiseAbilities([TriggerType.AllyNotePosition]);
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
