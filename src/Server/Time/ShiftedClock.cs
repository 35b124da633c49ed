namespace VEM.Server;

/// <summary>A clock that starts at a given local time and runs on from there.</summary>
public sealed class ShiftedClock(DateTime localTime) : TimeProvider
{
    TimeSpan shift = new DateTimeOffset(localTime) - System.GetUtcNow();

    public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + shift;

    public void Advance(TimeSpan time) => shift += time;
}
