namespace VEM.Events;

public enum ThemeEventPattern
{
    None = 0,
    Nomal = 1,
    Hero = 2,

    /// <summary>An event with a second tab, for stages in which the damage counts.</summary>
    DamageChallenge = 3,
}
