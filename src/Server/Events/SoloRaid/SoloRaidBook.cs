using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The player's progress in solo raids.</summary>
[Document("soloRaids")]
public sealed class SoloRaidBook
{
    /// <summary>Indexed by quest.</summary>
    public Dictionary<int, PerRun<SoloRaidProgress>> Runs { get; set; } = [];
}

/// <summary>A round of the challenge stage whose score has been confirmed.</summary>
public sealed record ScoredRound(BattleEndScoreDetailEntity[] Rows, TrophyTeam Team)
{
    internal int Score => Rows.Sum(row => row.point);
}

/// <summary>
/// The player's progress in one run of a solo raid, in addition to the clears and the damage in <see cref="EventProgress"/>.
/// </summary>
public sealed class SoloRaidProgress
{
    /// <summary>The stages that are being fought, with the next round of each.</summary>
    public Dictionary<int, int> Fights { get; set; } = [];
    public DailyCount Clears { get; set; } = new();
    public DailyCount Challenges { get; set; } = new();

    /// <summary>The finished rounds of the current attempt at the challenge stage.</summary>
    public ScoredRound[] Attempt { get; set; } = [];

    /// <summary>The attempt with the highest total, even if it isn't finished.</summary>
    public ScoredRound[] Best { get; set; } = [];

    /// <summary>Whether the challenge stage has been started. This is enough for the rewards of a band after the end.</summary>
    public bool HasEntered { get; set; }
    public bool IsRewarded { get; set; }
}
