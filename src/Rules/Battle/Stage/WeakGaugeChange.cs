namespace VEM.Rules.Battle;

public enum WeakGaugeChange
{
    /// <summary>A wave has started, with or without phases.</summary>
    SetUp,
    Warned,
    Counted,

    /// <summary>A blow has lowered the gauge without emptying it.</summary>
    Worn,

    /// <summary>A blow was stopped at the HP marker.</summary>
    Held,
    Broken,
    Recovered,
    RanOut,
}
