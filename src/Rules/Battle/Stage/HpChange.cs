namespace VEM.Rules.Battle;

public enum HpChange
{
    /// <summary>A loss after which the trailing bar waits for the end of the action.</summary>
    Hit,

    /// <summary>A loss after which the trailing bar follows immediately.</summary>
    Drop,
    Heal,

    /// <summary>The action is over, so the trailing bar can follow.</summary>
    Settled,

    /// <summary>The final blow of a time-up empties the bar, but not the HP.</summary>
    KnockedOut,
}
