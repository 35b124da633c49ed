namespace VEM.Server;

/// <summary>Where the server keeps its world, and how it speaks.</summary>
public sealed record ServerOptions
{
    /// <summary>The file that holds all accounts; it is made when it is missing.</summary>
    public required string WorldFile { get; init; }

    /// <summary>The world of which <see cref="WorldFile"/> is made anew as a copy; it stays as it is.</summary>
    public string? Original { get; init; }

    /// <summary>The folder of bundles that clients may download; without one there is no content.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    /// <summary>What new accounts begin with.</summary>
    public Start Start { get; init; }

    /// <summary>Lets a tester name the characters of a draw; only builds with the development tools heed it.</summary>
    public bool AllowsDebugDraw { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Makes the world's <see cref="Chance"/> the same in every run.</summary>
    public int? Seed { get; init; }

    /// <summary>Features beside the server's own, for tests.</summary>
    public IReadOnlyList<IFeature> Extras { get; init; } = [];

    /// <summary>Tests bring their own, to play a later version.</summary>
    internal IReadOnlyList<Upgrade> Upgrades { get; init; } = Server.Upgrades.All;
}
