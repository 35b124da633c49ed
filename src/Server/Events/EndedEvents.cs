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
        foreach (var (number, progress) in call.Player.Get<EventBook>().Runs.Latest(visit.Event.Id))
        {
            if (progress.Count == 0 || number >= visit.Run.Number)
                continue;
            var last = new EventVisit(call, visit.Event) { Run = visit.Run.Row.Numbered(number) };
            Array.ForEach(visit.Event.Tracks, track => last.SendSteps(track, RunEnds.Unclaimed(visit.Event.Name)));
        }
    }
}
