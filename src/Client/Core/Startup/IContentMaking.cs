namespace VEM.Core;

/// <summary>
/// The downloads of a game that was just built: they are still being made while its title is already open. The way into the
/// game waits for them.
/// </summary>
public interface IContentMaking
{
    /// <summary>How much is made, from 0 to 1.</summary>
    float Part { get; }

    /// <summary>Ends when the server has them all; with false when they could not be made.</summary>
    Task<bool> Done { get; }
}
