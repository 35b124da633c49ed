namespace VEM.Server;

/// <summary>A solo raid with the player's progress.</summary>
public sealed class SoloRaidVisit
{
    public SoloRaidVisit(EventVisit visit)
    {
        (Visit, Raid) = (visit, SoloRaid.Of(visit.Event.Id));
        Progress = Call.Player.Get<SoloRaidBook>().Runs.Of(Raid.Quest, visit.Run, Call.Today);
        // The clock was ahead for a while: the run isn't over yet. A day or two can also be a flight, after which nothing is paid again.
        if (visit.IsRunning && visit.Run.Includes(Call.Today.LastCounted()))
            Progress.IsRewarded = false;
        // Only the last fight of a scored round counts, so it begins with full HP. Earlier versions saved the damage.
        visit.Progress.Wounds.Heal(Raid.Challenge.Id);
    }

    public EventVisit Visit { get; }
    public SoloRaid Raid { get; }
    public SoloRaidProgress Progress { get; }
    public Call Call => Visit.Call;

    public int ClearsLeft => SoloRaid.DailyClears - Progress.Clears.On(Call.Today);
    public int ChallengesLeft => SoloRaid.DailyChallenges - Progress.Challenges.On(Call.Today);

    public bool IsFought(EventStage stage) => Progress.Fights.ContainsKey(stage.Id);

    /// <summary>The number of the next round, from 1.</summary>
    public int RoundNumber(EventStage stage) => Progress.Fights.GetValueOrDefault(stage.Id, 1);

    /// <param name="number">Can come directly from a request.</param>
    /// <exception cref="Refusal">The stage has no such round.</exception>
    public EventStage Round(EventStage stage, int number) =>
        (number > 0 ? Raid.RoundsOf(stage).ElementAtOrDefault(number - 1) : null) ?? throw Refusal.Notice("そのラウンドは見つかりません。");

    /// <summary>The ranking with the player's best attempt, or with another one.</summary>
    public SoloRaidRanking Ranking(ScoredRound[]? own = null) => new(Call, Raid, Visit.Run, own ?? Progress.Best, Progress.HasEntered);

    /// <summary>Starts a phase or an attempt at the challenge stage, for one of the daily counts.</summary>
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

    /// <summary>Gives back the count for a phase, unless the counts have been reset by a new day.</summary>
    /// <exception cref="Refusal">It is not being fought.</exception>
    public void Retire(EventStage stage)
    {
        if (!IsFought(stage))
            throw Refusal.Notice("このボスは解放されていません。");
        if (!Raid.IsChallenge(stage) && ClearsLeft < SoloRaid.DailyClears)
            Progress.Clears.Add(Call.Today, -1);
        EndFight(stage);
    }

    /// <summary>Continues after a round was won.</summary>
    /// <returns>Whether it was the last round.</returns>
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
