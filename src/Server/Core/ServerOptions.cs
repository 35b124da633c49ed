namespace VEM.Server;

/// <summary>The settings of a <see cref="GameServer"/>.</summary>
public sealed record ServerOptions
{
    /// <summary>The file with all accounts. It is created when it is missing.</summary>
    public required string WorldFile { get; init; }

    /// <summary>
    /// A world that is copied to <see cref="WorldFile"/> first, and isn't changed itself. Null to go on with
    /// <see cref="WorldFile"/>.
    /// </summary>
    public string? Original { get; init; }

    /// <summary>The folder of bundles that clients can download; null for a server without content.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    /// <summary>What new accounts start with.</summary>
    public Start Start { get; init; }

    /// <summary>Whether a tester can choose the characters of a draw. It only works in builds with the development tools.</summary>
    public bool AllowsDebugDraw { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>The seed of the world's <see cref="Chance"/>, for the same results in every run.</summary>
    public int? Seed { get; init; }

    /// <summary>Called on the thread that works on a request, before it does. The result, if any, is disposed of afterwards.</summary>
    public Func<IDisposable?> BeginWork { get; init; } = () => null;

    /// <summary>Additional features, for tests.</summary>
    public IReadOnlyList<IFeature> Extras { get; init; } = [];

    /// <summary>Tests replace them to simulate a later version.</summary>
    internal IReadOnlyList<Upgrade> Upgrades { get; init; } = Server.Upgrades.All;
}
