namespace VEM.Rules.Battle;

public enum NoteMoveStatus
{
    /// <summary>An empty lane.</summary>
    None,
    Move,

    /// <summary>At the action line, ready to act.</summary>
    Action,

    /// <summary>At the action line, waiting for a partner.</summary>
    Wait,
}
