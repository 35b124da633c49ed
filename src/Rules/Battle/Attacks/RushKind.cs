namespace VEM.Rules.Battle;

/// <summary>The kind of blow that counts towards a rush.</summary>
enum RushKind
{
    Normal,
    Skill,

    /// <summary>One hit of several, whose counts are shown together after the last.</summary>
    Series,
    Unison,
    Rumble,
}
