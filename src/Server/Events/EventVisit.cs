using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>An event with the player's progress, in the current run or, if there is none, in the last one.</summary>
public sealed class EventVisit(Call call, GameEvent of)
{
    const int Running = 1;
    const int Ended = 2;

    public Call Call => call;
    public GameEvent Event => of;
    public Run Run { get; init; } = call.RunOf(of.Period);
    public bool IsRunning => Run.Includes(call.Today);

    /// <summary>The protocol's <c>event_status</c>.</summary>
    public int Status => IsRunning ? Running : Ended;
    public EventProgress Progress => call.Player.Get<EventBook>().Runs.Of(of.Id, Run, call.Today);

    /// <summary>What the player must do before entering; null if the event is open.</summary>
    public string? Lock => call.LockOf(of.Needs is null ? null : Unlocks.Find(of.Needs));

    /// <exception cref="Refusal">The event has ended.</exception>
    public void DemandRunning()
    {
        if (!IsRunning)
            throw Refusal.Notice($"このイベントは{RefusalText.Ended}。");
    }

    /// <summary>
    /// Returns whether a stage is cleared. Damage challenges can't be won, so they count as cleared when the first step has been reached.
    /// </summary>
    public bool IsCleared(EventStage stage) =>
        stage.IsDamageChallenge ? this.BestDamage(stage) >= stage.Steps[0].Need : Progress.Stages.IsCleared(stage.Id);

    /// <summary>What the player must do first; null if the tab is open.</summary>
    public string? LockOf(EventTab tab)
    {
        string? text = LockAfter(tab.After);
        // There is little space for the text. If a whole other tab must be cleared, it contains only that tab's name.
        EventTab? whole = Array.Find(of.Tabs, each => each.Stages.Length > 1 && each.Stages[^1].No == tab.After);
        return text is null || whole is null ? text : $"{whole.Name}クリアで解放";
    }

    /// <inheritdoc cref="LockOf(EventTab)"/>
    public string? LockOf(EventStage stage)
    {
        EventTab tab = of.TabOf(stage);
        return LockOf(tab) ?? LockAfter(stage.After ?? tab.Stages.TakeWhile(each => each.No != stage.No).LastOrDefault()?.No ?? 0);
    }

    string? LockAfter(int number) =>
        number > 0 && of.StageAt(number) is var key && !IsCleared(key)
            ? $"「{(of.ListsBosses ? key.Boss.Name : key.Name)}」クリアで解放"
            : null;

    /// <summary>The open stages of a tab and the next locked one, in the order of play.</summary>
    public EventStage[] Reached(EventTab tab) =>
        [.. tab.Stages.Where(stage => LockOf(stage) is null || stage == tab.Stages.First(each => LockOf(each) is not null))];

    public long HpLeft(EventStage stage) => Progress.Wounds.HpLeft(stage.Id, stage.MaxHp);

    /// <summary>Gives the daily tickets, once a day.</summary>
    internal void TopUp()
    {
        if (of.TopUp.Length > 0 && IsRunning && call.Player.Get<EventBook>().TakeTopUp(of.Id, call.Today))
            call.WithoutDeeds().Grant(of.TopUp.Select(full => full with { Count = Math.Max(0, full.Count - call.Held(full)) }));
    }
}
