namespace VEM.Rules.Battle;

public enum WeakGaugeChange
{
    /// <summary>A wave has begun, with or without phases.</summary>
    SetUp,
    Warned,
    Counted,

    /// <summary>A blow has worn the gauge without emptying it.</summary>
    Worn,

    /// <summary>A blow has met the HP marker.</summary>
    Held,
    Broken,
    Recovered,
    RanOut,
}
