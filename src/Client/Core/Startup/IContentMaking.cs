namespace VEM.Core;

/// <summary>
/// The creation of the downloadable content, which a freshly built game does while its title is already open. Players can only enter the
/// game when it is finished.
/// </summary>
public interface IContentMaking
{
    /// <summary>The finished part, from 0 to 1.</summary>
    float Part { get; }

    /// <summary>Completes when the server has all content; with false if it could not be made.</summary>
    Task<bool> Done { get; }
}
