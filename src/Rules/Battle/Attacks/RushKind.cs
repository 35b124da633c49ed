namespace VEM.Rules.Battle;

/// <summary>The kinds of blows that count towards a rush.</summary>
enum RushKind
{
    Normal,
    Skill,

    /// <summary>One hit of several. Their counts are shown together after the last.</summary>
    Series,
    Unison,
    Rumble,
}
