namespace VEM.Rules.Battle;

public enum HpChange
{
    /// <summary>A loss whose trailing bar waits for the end of the action.</summary>
    Hit,

    /// <summary>A loss whose trailing bar follows at once.</summary>
    Drop,
    Heal,

    /// <summary>The action is over: the trailing bar may catch up.</summary>
    Settled,

    /// <summary>The time-up blow empties the bar, though not the HP.</summary>
    KnockedOut,
}
