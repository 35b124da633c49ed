namespace VEM.Server;

/// <summary>What a solo raid has beyond its <see cref="GameEvent"/>: <c>content/World/SoloRaids.json</c>.</summary>
/// <param name="Vanguard">The rounds before the boss's. The first phase has none of them, and each later stage one more.</param>
/// <param name="FinisherTrophy">For all rounds of the challenge stage in one run.</param>
/// <param name="WinnerTrophy">For the first rank at the end.</param>
/// <param name="Bands">The best first; the last holds everybody.</param>
public sealed record SoloRaid(
    int Quest,
    [KeyOf(typeof(EncounterTable))] string[] Vanguard,
    int FinisherTrophy,
    int WinnerTrophy,
    RankBand[] Bands
)
{
    public const int DailyClears = 5;
    public const int DailyChallenges = 3;

    static readonly SoloRaid[] all = Tables.Read<SoloRaid[]>("World/SoloRaids");

    public static IEnumerable<SoloRaid> All => all;

    public GameEvent Event => EventTable.Get(Quest);

    /// <summary>The stage that is scored and ranked.</summary>
    public EventStage Challenge => Event.Stages.Last();

    public static SoloRaid Of(int quest) => all.First(raid => raid.Quest == quest);

    public bool IsChallenge(EventStage stage) => stage.Id == Challenge.Id;

    /// <summary>Each is the stage with that round's encounter.</summary>
    public EventStage[] RoundsOf(EventStage stage) => [.. Vanguard.Take(stage.No - 1).Select(key => stage with { Encounter = key }), stage];
}

/// <summary>A rank, or the top percent of all players, and its reward.</summary>
public sealed record RankBand(Reward[] Rewards, int Rank = 0, int Percent = 0)
{
    public string Text => Rank > 0 ? $"{Rank}位" : $"～{Percent}%";

    public int LastRank(int ranked) => Rank > 0 ? Rank : (int)Math.Ceiling(ranked * Percent / 100.0);
}
