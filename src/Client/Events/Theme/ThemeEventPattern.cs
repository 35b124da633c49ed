namespace VEM.Events;

public enum ThemeEventPattern
{
    None = 0,
    Nomal = 1,
    Hero = 2,

    /// <summary>It has a second tab, with stages whose result is damage.</summary>
    DamageChallenge = 3,
}
