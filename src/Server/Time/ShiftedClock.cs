namespace VEM.Server;

/// <summary>The system's clock, set to another local time from which it runs on.</summary>
public sealed class ShiftedClock(DateTime localTime) : TimeProvider
{
    TimeSpan shift = new DateTimeOffset(localTime) - System.GetUtcNow();

    public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + shift;

    public void Advance(TimeSpan time) => shift += time;
}
