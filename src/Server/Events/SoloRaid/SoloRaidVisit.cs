namespace VEM.Server;

/// <summary>A solo raid as one player finds it now.</summary>
public sealed class SoloRaidVisit
{
    public SoloRaidVisit(EventVisit visit)
    {
        (Visit, Raid) = (visit, SoloRaid.Of(visit.Event.Id));
        // Before a new run takes the place of the last one's scores, by which all are ranked.
        foreach (Player each in Call.World.Accounts.All)
            EndedSoloRaids.WindUp(Call.For(each), Raid);
        Progress = Call.Player.Get<SoloRaidBook>().Runs.Of(Raid.Quest, visit.Run);
    }

    public EventVisit Visit { get; }
    public SoloRaid Raid { get; }
    public SoloRaidProgress Progress { get; }
    public Call Call => Visit.Call;

    public int ClearsLeft => SoloRaid.DailyClears - Progress.Clears.On(Call.Today);
    public int ChallengesLeft => SoloRaid.DailyChallenges - Progress.Challenges.On(Call.Today);

    public bool IsFought(EventStage stage) => Progress.Fights.ContainsKey(stage.Id);

    /// <summary>The one that is due, from 1.</summary>
    public int RoundNumber(EventStage stage) => Progress.Fights.GetValueOrDefault(stage.Id, 1);

    /// <param name="number">May come straight from a request.</param>
    /// <exception cref="Refusal">The stage has no such round.</exception>
    public EventStage Round(EventStage stage, int number) =>
        (number > 0 ? Raid.RoundsOf(stage).ElementAtOrDefault(number - 1) : null) ?? throw Refusal.Notice("そのラウンドは見つかりません。");

    /// <summary>The ranking with the player's best attempt in it, or with another.</summary>
    public SoloRaidRanking Ranking(ScoredRound[]? own = null) => new(Call, Raid, Visit.Run, own ?? Progress.Best, Progress.HasEntered);

    /// <summary>Begins the fight of a phase or an attempt at the challenge stage, for one of the day's counts.</summary>
    /// <exception cref="Refusal">None is left, or another phase is being fought.</exception>
    public void Release(EventStage stage)
    {
        if (Raid.IsChallenge(stage))
        {
            Take(Progress.Challenges, ChallengesLeft, 1);
            Progress.HasEntered = true;
        }
        else
        {
            TakeClears(1);
        }
        Progress.Fights[stage.Id] = 1;
    }

    /// <inheritdoc cref="Release" path="/exception"/>
    public void TakeClears(int count)
    {
        if (Progress.Fights.Keys.Any(fought => fought != Raid.Challenge.Id))
            throw Refusal.Notice("すでに解放中のボスがいます。");
        Take(Progress.Clears, ClearsLeft, count);
    }

    void Take(DailyCount used, int left, int count)
    {
        if (left < count)
            throw Refusal.Notice("本日の挑戦回数が残っていません。");
        used.Add(Call.Today, count);
    }

    /// <summary>A phase's count comes back, unless a new day has brought all of them back already.</summary>
    /// <exception cref="Refusal">It is not being fought.</exception>
    public void Retire(EventStage stage)
    {
        if (!IsFought(stage))
            throw Refusal.Notice("このボスは解放されていません。");
        if (!Raid.IsChallenge(stage) && ClearsLeft < SoloRaid.DailyClears)
            Progress.Clears.Add(Call.Today, -1);
        EndFight(stage);
    }

    /// <summary>Goes on from a round that was won.</summary>
    /// <returns>Whether it was the last.</returns>
    public bool Advance(EventStage stage)
    {
        bool wasLast = Progress.Fights[stage.Id]++ == Raid.RoundsOf(stage).Length;
        if (wasLast)
            EndFight(stage);
        return wasLast;
    }

    void EndFight(EventStage stage)
    {
        Progress.Fights.Remove(stage.Id);
        Visit.Progress.Wounds.Heal(stage.Id);
        if (Raid.IsChallenge(stage))
            Progress.Attempt = [];
    }
}
