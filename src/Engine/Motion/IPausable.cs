namespace VEM.Engine;

/// <summary>Something that moves by itself and can be held where it is: a timeline, an animator, particles, a figure.</summary>
public interface IPausable
{
    void Pause();

    /// <summary>Goes on after a pause; does nothing without one.</summary>
    void Resume();
}

public static class PausableExtensions
{
    /// <summary>Holds all that can be paused on an object and below it: a whole effect, a whole movie.</summary>
    public static void PauseAll(this SceneObject scene) => scene.GetAllInChildren<IPausable>().ForEach(each => each.Pause());

    public static void ResumeAll(this SceneObject scene) => scene.GetAllInChildren<IPausable>().ForEach(each => each.Resume());
}
