namespace VEM.Server;

/// <summary>An event as one player finds it now: in the run that is on, or that has ended last.</summary>
public sealed class EventVisit(Call call, GameEvent of)
{
    const int Running = 1;
    const int Ended = 2;

    public Call Call => call;
    public GameEvent Event => of;
    public Run Run { get; init; } = call.RunOf(of.Period);
    public bool IsRunning => Run.Includes(call.Today);

    /// <summary>The wire's <c>event_status</c>.</summary>
    public int Status => IsRunning ? Running : Ended;
    public EventProgress Progress
    {
        get
        {
            // Before a new run takes the place of the last one's.
            EndedEvents.WindUp(this);
            return call.Player.Get<EventBook>().Runs.Of(of.Id, Run);
        }
    }

    /// <summary>What the player has to do before entering; null for an event that is open.</summary>
    public string? Lock => call.LockOf(of.Needs is null ? null : Unlocks.Find(of.Needs));

    /// <exception cref="Refusal">It has ended.</exception>
    public void DemandRunning()
    {
        if (!IsRunning)
            throw Refusal.Notice("このイベントは終了しました。");
    }

    /// <summary>A damage challenge is not won: its first step is what has to be reached.</summary>
    public bool IsCleared(EventStage stage) =>
        stage.IsDamageChallenge ? this.BestDamage(stage) >= stage.Steps[0].Need : Progress.Stages.IsCleared(stage.Id);

    /// <summary>What the player has to do first; null for one that is open.</summary>
    public string? LockOf(EventTab tab)
    {
        string? text = LockAfter(tab.After);
        // A tab has little room for the text, so one that waits for a whole other tab names that.
        EventTab? whole = Array.Find(of.Tabs, each => each.Stages.Length > 1 && each.Stages[^1].No == tab.After);
        return text is null || whole is null ? text : $"{whole.Name}クリアで解放";
    }

    /// <inheritdoc cref="LockOf(EventTab)"/>
    public string? LockOf(EventStage stage)
    {
        EventTab tab = of.TabOf(stage);
        return LockOf(tab) ?? LockAfter(stage.After ?? tab.Stages.TakeWhile(each => each.No != stage.No).LastOrDefault()?.No ?? 0);
    }

    string? LockAfter(int number) => number > 0 && of.StageAt(number) is var key && !IsCleared(key) ? $"「{key.Name}」クリアで解放" : null;

    /// <summary>The open stages of a tab and the next locked one, the first one first.</summary>
    public EventStage[] Reached(EventTab tab) =>
        [.. tab.Stages.Where(stage => LockOf(stage) is null || stage == tab.Stages.First(each => LockOf(each) is not null))];

    public long HpLeft(EventStage stage) => Progress.Wounds.HpLeft(stage.Id, stage.MaxHp);

    /// <summary>Tops up the daily tickets, once a day.</summary>
    internal void TopUp()
    {
        if (of.TopUp.Length > 0 && IsRunning && call.Player.Get<EventBook>().TakeTopUp(of.Id, call.Today))
            call.Quietly().Grant(of.TopUp.Select(full => full with { Count = Math.Max(0, full.Count - call.Held(full)) }));
    }
}
