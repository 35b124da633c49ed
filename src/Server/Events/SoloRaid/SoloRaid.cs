namespace VEM.Server;

/// <summary>The data of a solo raid that isn't in its <see cref="GameEvent"/>: <c>content/World/SoloRaids.json</c>.</summary>
/// <param name="Vanguard">The rounds before the boss. The first phase has none of them, and each later one has one more.</param>
/// <param name="FinisherTrophy">For winning all rounds of the challenge stage in one run.</param>
/// <param name="WinnerTrophy">For the first rank at the end.</param>
/// <param name="Bands">The best comes first. The last one includes everybody.</param>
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

    /// <summary>The stage with scores and a ranking.</summary>
    public EventStage Challenge => Event.Stages.Last();

    public static SoloRaid Of(int quest) =>
        Array.Find(all, raid => raid.Quest == quest) ?? throw new KeyNotFoundException($"There is no {quest} in World/SoloRaids.");

    public bool IsChallenge(EventStage stage) => stage.Id == Challenge.Id;

    /// <summary>The stage once for each round, with the encounter of that round.</summary>
    public EventStage[] RoundsOf(EventStage stage) => [.. Vanguard.Take(stage.No - 1).Select(key => stage with { Encounter = key }), stage];
}

/// <summary>The reward for a rank, or for the top percent of all players.</summary>
public sealed record RankBand(Reward[] Rewards, int Rank = 0, int Percent = 0)
{
    public string Text => Rank > 0 ? $"{Rank}位" : $"～{Percent}%";

    public int LastRank(int ranked) => Rank > 0 ? Rank : (int)Math.Ceiling(ranked * Percent / 100.0);
}
