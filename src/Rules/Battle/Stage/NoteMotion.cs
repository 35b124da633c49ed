namespace VEM.Rules.Battle;

/// <summary>How a note has moved to its new cell.</summary>
public enum NoteMotion
{
    Jump,
    Deploy,
    Charge,

    /// <summary>It stays at the action line and waits for a partner.</summary>
    UnisonWait,
    KnockBack,
    StartDash,
}
