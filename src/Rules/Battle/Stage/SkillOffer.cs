namespace VEM.Rules.Battle;

/// <summary>The offer to follow a normal attack with an EX skill. The choice of skills is fixed when the offer opens.</summary>
public sealed class SkillOffer
{
    readonly bool[] isReady;
    int? picked;

    internal SkillOffer(ZORBattleNote note)
    {
        Note = note;
        isReady = [note.IsSkillReady(0), note.IsSkillReady(1)];
    }

    public ZORBattleNote Note { get; }
    public bool IsOpen { get; private set; } = true;

    public bool CanSelect(int slot) => (slot is 0 or 1) && isReady[slot];

    /// <summary>Selects a skill. Returns false if it can't be used, another one was selected, or the offer is closed.</summary>
    public bool SelectSkill(int slot)
    {
        if (!IsOpen || picked != null || !CanSelect(slot))
            return false;
        picked = slot;
        return true;
    }

    /// <summary>
    /// Returns the skill to use, if any. It is checked again, because the blow has landed since, and a counter may have drained the gauge.
    /// </summary>
    internal int? Close(bool isAuto)
    {
        IsOpen = false;
        return (picked ?? (isAuto ? Note.SelectSkillID : null)) is { } slot && Note.IsSkillReady(slot) ? slot : null;
    }
}
