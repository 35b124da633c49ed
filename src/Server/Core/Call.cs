using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// One request while the server handles it. What features share are extension methods of it: <c>call.Grant</c>, <c>call.Pay</c> and
/// <c>call.Describe</c> for things, <c>call.Did</c> for deeds, <c>call.RunOf</c> for the calendar.
/// </summary>
public sealed class Call
{
    readonly List<MissionProgressDataEntity> progress = [];
    Player? player;

    internal Call(World world, Player? player, DateTimeOffset now)
    {
        World = world;
        Now = now;
        this.player = player;
    }

    public World World { get; }

    /// <summary>The player who has sent the request.</summary>
    /// <exception cref="Refusal">Nobody is signed in.</exception>
    public Player Player => player ?? throw Refusal.NotSignedIn();
    public bool IsSignedIn => player is not null;

    /// <summary>The server's local time. It stays the same during the request.</summary>
    public DateTimeOffset Now { get; }
    public DateOnly Today => DateOnly.FromDateTime(Now.DateTime);
    public Chance Chance => World.Chance;

    /// <summary>Whether the call reports no deeds, so that it doesn't count towards missions.</summary>
    internal bool IgnoresDeeds { get; init; }

    /// <summary>The tokens of a sign-in; null when this call isn't one.</summary>
    internal Tokens? NewTokens { get; private set; }
    internal MissionProgressDataEntity[] Progress => [.. progress];

    /// <summary>A call for another account at the same time. Its changes are saved or dropped together with this request's.</summary>
    public Call For(Player other) => new(World, other, Now) { IgnoresDeeds = IgnoresDeeds };

    /// <summary>A call for the same player at another time.</summary>
    internal Call At(DateTimeOffset moment) => new(World, player, moment) { IgnoresDeeds = IgnoresDeeds };

    /// <summary>A call for the same player that doesn't count towards missions; see <see cref="IgnoresDeeds"/>.</summary>
    internal Call WithoutDeeds() => new(World, player, Now) { IgnoresDeeds = true };

    internal Tokens SignIn(Player account)
    {
        player = account;
        return NewTokens = World.Accounts.SignIn(account);
    }

    /// <summary>Removes the player from the call, so that the answer says nothing about an account that the device no longer has.</summary>
    internal void SignOut() => player = null;

    /// <summary>Adds a mission's progress to the answer. It replaces what this call has announced for the same mission before.</summary>
    public void Announce(string mission, int now, int max)
    {
        progress.RemoveAll(earlier => earlier.title == mission);
        progress.Add(
            new MissionProgressDataEntity
            {
                title = mission,
                now_progress = now,
                max_progress = max,
            }
        );
    }
}
