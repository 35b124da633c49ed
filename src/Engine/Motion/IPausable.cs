namespace VEM.Engine;

/// <summary>Something that moves by itself and can be paused: a timeline, an animator, particles, a figure.</summary>
public interface IPausable
{
    void Pause();

    /// <summary>Continues after a pause. Otherwise it does nothing.</summary>
    void Resume();
}

public static class PausableExtensions
{
    /// <summary>Pauses an object and everything below it that can be paused, such as a whole effect or movie.</summary>
    public static void PauseAll(this SceneObject scene) => scene.GetAllInChildren<IPausable>().ForEach(each => each.Pause());

    public static void ResumeAll(this SceneObject scene) => scene.GetAllInChildren<IPausable>().ForEach(each => each.Resume());
}
