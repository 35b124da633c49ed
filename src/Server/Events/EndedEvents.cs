using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Sends rewards that the player has reached in an event but not received. The event's top screen gives them until the next run, even after
/// the end.
/// </summary>
sealed class EndedEvents : IHomePart
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        foreach (GameEvent each in EventTable.All)
            WindUp(new EventVisit(call, each));
    }

    public static void WindUp(EventVisit visit)
    {
        PerRun<EventProgress>? kept = visit.Call.Player.Get<EventBook>().Runs.GetValueOrDefault(visit.Event.Id);
        if (kept is not { Value.Count: > 0 } || kept.Number >= visit.Run.Number)
            return;
        var last = new EventVisit(visit.Call, visit.Event) { Run = visit.Run.Row.Numbered(kept.Number) };
        foreach (RewardTrack track in visit.Event.Tracks)
            last.SendSteps(track, $"「{visit.Event.Name}」の未受取報酬");
    }
}
