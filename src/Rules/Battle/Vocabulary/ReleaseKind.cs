namespace VEM.Rules.Battle;

/// <summary>Which releases can remove a lasting effect. It is the effect's fourth value.</summary>
public enum ReleaseKind
{
    Ordinary = 1,
    Passive = 2,
    Kept = 3,
}
