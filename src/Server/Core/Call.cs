using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>One request on its way through the server.</summary>
public sealed class Call(World world, Player? player)
{
    readonly List<MissionProgressDataEntity> progress = [];

    public World World => world;

    /// <summary>Who asks.</summary>
    /// <exception cref="Refusal">Nobody is signed in.</exception>
    public Player Player { get; internal set; } = player!;
    public DateTimeOffset Now { get; } = world.Now;

    /// <summary>From now on nobody asks: the answer tells nothing of the account, which the device no longer has.</summary>
    internal void SignOut() => Player = null!;

    /// <summary>Announces a mission's progress with the answer.</summary>
    public void Announce(string mission, int now, int max) =>
        progress.Add(
            new MissionProgressDataEntity
            {
                title = mission,
                now_progress = now,
                max_progress = max,
            }
        );

    internal MissionProgressDataEntity[] Progress => [.. progress];
}
