namespace VEM.Core;

/// <summary>
/// The creation of the downloadable content. A game that was just built from its source does this while its title screen is already open.
/// Players can only enter the game when the content is finished.
/// </summary>
public interface IContentMaking
{
    /// <summary>How much of the content is finished, from 0 to 1.</summary>
    float Part { get; }

    /// <summary>Completes when the server has all content; with false if it could not be made.</summary>
    Task<bool> Done { get; }
}
