namespace VEM.Server;

/// <summary>The methods to get an event for a player. All of them give the daily tickets.</summary>
public static class EventVisits
{
    /// <param name="quest">Can come directly from a request.</param>
    /// <param name="kind">Null for any kind.</param>
    /// <exception cref="Refusal">There is no such event, or it is locked.</exception>
    public static EventVisit VisitEvent(this Call call, int quest, EventKind? kind = null)
    {
        if (EventTable.Find(quest) is not { } found || found.Kind != (kind ?? found.Kind))
            throw Refusal.Notice("そのイベントは見つかりません。");
        var visit = new EventVisit(call, found);
        if (visit.Lock is { } text)
            throw Refusal.Notice(text);
        visit.TopUp();
        return visit;
    }

    /// <param name="id">Can come directly from a request.</param>
    /// <exception cref="Refusal">The kind has no such stage, or it is locked.</exception>
    public static (EventVisit Visit, EventStage Stage) VisitStage(this Call call, long id, EventKind kind)
    {
        EventStage stage = EventTable.FindStage(id) ?? throw Refusal.Notice("そのステージは見つかりません。");
        EventVisit visit = call.VisitEvent(stage.Quest, kind);
        return visit.LockOf(stage) is { } text ? throw Refusal.Notice(text) : (visit, stage);
    }

    /// <summary>The current events of a kind, for example for a listener of deeds.</summary>
    public static IEnumerable<EventVisit> RunningEvents(this Call call, EventKind kind) =>
        EventTable.Of(kind).Select(each => new EventVisit(call, each)).Where(visit => visit.IsRunning);
}
