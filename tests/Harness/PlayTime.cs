using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// The server's clock in a test that plays the game. It begins at the same noon in every run and on every machine, and runs with the game's
/// clock.
/// </summary>
public sealed class PlayTime(GameLoop loop) : TimeProvider
{
    static readonly TimeSpan zone = TimeSpan.FromHours(9);

    DateTimeOffset start = new(2026, 4, 1, 12, 0, 0, zone);

    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("JST", zone, "JST", "JST");

    public override DateTimeOffset GetUtcNow() => start.AddSeconds(loop.RealTime.Now).ToUniversalTime();

    /// <summary>Moves the server's clock forward, but not the game's.</summary>
    public void Advance(TimeSpan time) => start += time;
}
