namespace VEM.Rules.Battle;

/// <summary>The chance to follow a normal attack with an EX skill. What can be picked is settled when the offer opens.</summary>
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

    public bool CanSelect(int slot) => slot is 0 or 1 && isReady[slot];

    /// <summary>False when the skill cannot be used, another was picked, or it is too late.</summary>
    public bool SelectSkill(int slot)
    {
        if (!IsOpen || picked != null || !CanSelect(slot))
            return false;
        picked = slot;
        return true;
    }

    /// <summary>The skill to use, if any. The blow has landed since the offer opened, and a counter may have drained the gauge.</summary>
    internal int? Close(bool isAuto)
    {
        IsOpen = false;
        return (picked ?? (isAuto ? Note.SelectSkillID : null)) is { } slot && Note.IsSkillReady(slot) ? slot : null;
    }
}
