namespace VEM.Server;

/// <summary>One line of a score.</summary>
public sealed record TrophyLine(string Condition, int Points);

/// <summary>A team as it was when it won.</summary>
public sealed record TrophyTeam(OwnedCharacter[] Characters, OwnedSister[] Sisters)
{
    public static TrophyTeam Of(Call call, Team team) =>
        new(
            [.. call.MembersOf(team).Select(member => member with { })],
            [.. team.Sisters.Select(sister => call.Find(sister)).OfType<OwnedSister>().Select(sister => sister with { })]
        );
}

public sealed record TrophyRound(TrophyLine[] Lines, TrophyTeam[] Teams);

/// <summary>What a trophy was won with. A tower fills stars and floors, any other event the rest.</summary>
public sealed record TrophyFeat
{
    public int Stars { get; init; }
    public int MaxStars { get; init; }
    public int Floor { get; init; }
    public int MaxFloor { get; init; }
    public int Score { get; init; }
    public string Ranking { get; init; } = "";
    public TrophyRound[] Rounds { get; init; } = [];

    internal bool IsBelow(TrophyFeat other) => (Score, Floor, Stars).CompareTo((other.Score, other.Floor, other.Stars)) < 0;
}
