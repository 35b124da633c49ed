namespace VEM.Server;

/// <summary>A value of the player's state that a mission checks, instead of counting deeds.</summary>
public enum Measure
{
    None,
    Rank,
    Characters,
    Sisters,

    /// <summary>The highest level among the player's characters.</summary>
    CharacterLevel,

    /// <summary>1 when the main stage in <see cref="Mission.Subject"/> is cleared.</summary>
    MainStage,

    /// <summary>The number of other missions in the same list that are achieved.</summary>
    Others,
}

/// <summary>One mission. It counts a <see cref="Deed"/>, or checks a <see cref="Measure"/>.</summary>
/// <param name="Rewards">At most three.</param>
public sealed record Mission(int Id, string Name, Reward[] Rewards)
{
    public DeedKind? Deed { get; init; }
    public Measure Measure { get; init; }

    /// <summary>The id that the deed must have as its subject; 0 for any.</summary>
    public int Subject { get; init; }

    /// <summary>If set, all subjects from <see cref="Subject"/> to this one count, for example all stages of a quest family.</summary>
    public int LastSubject { get; init; }
    public int Target { get; init; } = 1;

    /// <summary>Where its challenge button leads.</summary>
    public Link Link { get; init; } = Link.None;

    /// <summary>The unlock that the link requires; that of the mission itself when it has no link.</summary>
    [KeyOf(typeof(Unlocks))]
    public string? Needs { get; init; }

    /// <summary>The mission of the same list whose reward must be received first; 0 for none.</summary>
    public int After { get; init; }

    /// <summary>The day of the campaign on which it becomes available; each day is a tab.</summary>
    public int Day { get; init; } = 1;

    /// <summary>The text behind a campaign mission's information button.</summary>
    public string Info { get; init; } = "";

    internal IEnumerable<string> Faults()
    {
        if (Rewards.Length is < 1 or > 3)
            yield return $"It needs 1 to 3 \"rewards\", not {Rewards.Length}.";
        if (Deed is null == (Measure == Measure.None))
            yield return "It needs either a \"deed\" or a \"measure\".";
        if (Target < 1)
            yield return $"The \"target\" must be at least 1, not {Target}.";
        if (LastSubject > 0 && LastSubject < Subject)
            yield return $"The \"lastSubject\" {LastSubject} comes before the \"subject\" {Subject}.";
    }

    internal bool Counts(Deed deed) =>
        deed.Kind == Deed && (Subject == 0 || (deed.Subject >= Subject && deed.Subject <= Math.Max(Subject, LastSubject)));
}
