namespace VEM.Server;

/// <summary>One line of a score.</summary>
public sealed record TrophyLine(string Condition, int Points);

/// <summary>The members of a team at the time of the win.</summary>
public sealed record TrophyTeam(OwnedCharacter[] Characters, OwnedSister[] Sisters)
{
    public static TrophyTeam Of(Call call, Team team) =>
        new(
            [.. call.MembersOf(team).Select(member => member with { })],
            [.. team.Sisters.Select(sister => call.Find(sister)).OfType<OwnedSister>().Select(sister => sister with { })]
        );
}

public sealed record TrophyRound(TrophyLine[] Lines, TrophyTeam[] Teams);

/// <summary>The record with which a trophy was won. Towers use stars and floors, all other events the other values.</summary>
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
