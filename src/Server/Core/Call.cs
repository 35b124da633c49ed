using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// One request on its way through the server. What features share hangs on it: <c>call.Grant</c>, <c>call.Pay</c> and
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

    /// <summary>Who asks.</summary>
    /// <exception cref="Refusal">Nobody is signed in.</exception>
    public Player Player => player ?? throw Refusal.NotSignedIn();
    public bool IsSignedIn => player is not null;

    /// <summary>The server's local time; it stands still for the length of the request.</summary>
    public DateTimeOffset Now { get; }
    public DateOnly Today => DateOnly.FromDateTime(Now.DateTime);
    public Chance Chance => World.Chance;

    /// <summary>What is done in a quiet call is no deed of the player's.</summary>
    internal bool IsQuiet { get; init; }

    /// <summary>Those that this call has made.</summary>
    internal Tokens? NewTokens { get; private set; }
    internal MissionProgressDataEntity[] Progress => [.. progress];

    /// <summary>The same moment for another account. What is done to it is kept or dropped with this request.</summary>
    public Call For(Player other) => new(World, other, Now) { IsQuiet = IsQuiet };

    /// <summary>The same player at another moment.</summary>
    internal Call At(DateTimeOffset moment) => new(World, player, moment) { IsQuiet = IsQuiet };

    /// <summary>The same call, for what is done to the player and is no deed.</summary>
    internal Call Quietly() => new(World, player, Now) { IsQuiet = true };

    internal Tokens SignIn(Player account)
    {
        player = account;
        return NewTokens = World.Accounts.SignIn(account);
    }

    /// <summary>From now on nobody asks: the answer tells nothing of the account, which the device no longer has.</summary>
    internal void SignOut() => player = null;

    /// <summary>Announces a mission's progress with the answer, in the place of what this call has said of it before.</summary>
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
