namespace VEM.Events;

public enum ThemeEventPattern
{
    None = 0,
    Nomal = 1,
    Hero = 2,

    /// <summary>An event with a second tab, for damage challenges.</summary>
    DamageChallenge = 3,
}
