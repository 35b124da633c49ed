using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a player has done in solo raids.</summary>
[Document("soloRaids")]
public sealed class SoloRaidBook
{
    /// <summary>By their quests.</summary>
    public Dictionary<int, PerRun<SoloRaidProgress>> Runs { get; set; } = [];
}

/// <summary>A round of the challenge stage whose score is fixed.</summary>
public sealed record ScoredRound(BattleEndScoreDetailEntity[] Rows, TrophyTeam Team)
{
    internal int Score => Rows.Sum(row => row.point);
}

/// <summary>What a player has done in one run of a solo raid, beside the clears and wounds of its <see cref="EventProgress"/>.</summary>
public sealed class SoloRaidProgress
{
    /// <summary>The stages that are being fought, each with the round that is due.</summary>
    public Dictionary<int, int> Fights { get; set; } = [];
    public DailyCount Clears { get; set; } = new();
    public DailyCount Challenges { get; set; } = new();

    /// <summary>The rounds of the attempt at the challenge stage that is under way.</summary>
    public ScoredRound[] Attempt { get; set; } = [];

    /// <summary>The attempt with the highest total, finished or not.</summary>
    public ScoredRound[] Best { get; set; } = [];

    /// <summary>The challenge stage has been begun, which earns a band's rewards after the end.</summary>
    public bool HasEntered { get; set; }
    public bool IsRewarded { get; set; }
}
