namespace VEM.Server;

/// <summary>
/// A player with <see cref="Start.Seasoned"/> has fully cleared the first stage of each current stampede, and the next clear summons the
/// boss.
/// </summary>
sealed class StampedeStart : IStartPart
{
    const int Score = 6480;

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        foreach (EventVisit visit in call.RunningEvents(EventKind.Stampede))
        {
            visit.Progress.Stages.Note(visit.Event.Stages.First().Id, StageRules.Values.TopRank, Score);
            visit.Gauge().Percentage = GuerrillaGauge.Full - GuerrillaGauge.LeastGain;
        }
    }
}
