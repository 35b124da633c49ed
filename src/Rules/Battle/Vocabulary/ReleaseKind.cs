namespace VEM.Rules.Battle;

/// <summary>Which releases can take a lasting effect away: its fourth value.</summary>
public enum ReleaseKind
{
    Ordinary = 1,
    Passive = 2,
    Kept = 3,
}
