namespace VEM.Server;

/// <summary>What a mission reads of the player, instead of counting deeds.</summary>
public enum Measure
{
    None,
    Rank,
    Characters,
    Sisters,

    /// <summary>That of the character who has come furthest.</summary>
    CharacterLevel,

    /// <summary>1 when the main stage that is the mission's subject is cleared.</summary>
    MainStage,

    /// <summary>How many of the other missions in its list are achieved.</summary>
    Others,
}

/// <summary>One task. It counts a <see cref="Deed"/>, or reads a <see cref="Measure"/>.</summary>
/// <param name="Rewards">At most three.</param>
public sealed record Mission(int Id, string Name, Reward[] Rewards)
{
    public DeedKind? Deed { get; init; }
    public Measure Measure { get; init; }

    /// <summary>What the deed must be done to; 0 for anything.</summary>
    public int Subject { get; init; }

    /// <summary>With it, all subjects from <see cref="Subject"/> to this one count, such as the stages of a family.</summary>
    public int LastSubject { get; init; }
    public int Target { get; init; } = 1;

    /// <summary>The kind of the link behind its challenge button, as in the client's <c>MoveType</c>, and its three values.</summary>
    public int[] Link { get; init; } = [];

    /// <summary>What must be open before the link can be followed.</summary>
    [KeyOf(typeof(Unlocks))]
    public string? Needs { get; init; }

    /// <summary>It is locked until this mission of its list is received.</summary>
    public int After { get; init; }

    /// <summary>The day of its campaign on which it opens; each day is a tab.</summary>
    public int Day { get; init; } = 1;

    /// <summary>What a campaign's information button tells.</summary>
    public string Info { get; init; } = "";

    internal bool Counts(Deed deed) =>
        deed.Kind == Deed && (Subject == 0 || (deed.Subject >= Subject && deed.Subject <= Math.Max(Subject, LastSubject)));
}
