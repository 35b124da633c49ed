namespace VEM.Engine;

/// <summary>Something that moves by itself and can be held where it is: a timeline, an animator, particles, a figure.</summary>
public interface IPausable
{
    void Pause();

    /// <summary>Goes on after a pause; does nothing without one.</summary>
    void Resume();
}
