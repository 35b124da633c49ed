namespace VEM.Server;

/// <summary>
/// Sends rewards that the player has reached in an event but not received. The event's top screen gives them until the next run, even after
/// the end.
/// </summary>
sealed class EndedEvents : IRunEnd
{
    public void Settle(Call call)
    {
        foreach (EventVisit visit in EventTable.All.Select(each => new EventVisit(call, each)))
        {
            PerRun<EventProgress>? kept = call.Player.Get<EventBook>().Runs.GetValueOrDefault(visit.Event.Id);
            if (kept is not { Value.Count: > 0 } || kept.Number >= visit.Run.Number)
                continue;
            var last = new EventVisit(call, visit.Event) { Run = visit.Run.Row.Numbered(kept.Number) };
            Array.ForEach(visit.Event.Tracks, track => last.SendSteps(track, RunEnds.Unclaimed(visit.Event.Name)));
        }
    }
}
