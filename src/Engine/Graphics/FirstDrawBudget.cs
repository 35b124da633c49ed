using System.Diagnostics;

namespace VEM.Engine;

/// <summary>
/// Distributes over several frames what has never been drawn before, because that takes longer: glyphs, pictures and memory in the driver
/// must be prepared. A new screen then appears within two or three fast frames instead of a slow one.
/// </summary>
public sealed class FirstDrawBudget
{
    TimeSpan allowed;
    TimeSpan left;
    bool hasLeftOut;

    /// <summary>How much time a frame may spend on them before the others must wait for the next one.</summary>
    public TimeSpan Time { get; set; } = TimeSpan.MaxValue;

    internal void BeginFrame()
    {
        // The time increases from frame to frame, so that a large screen or a slow machine doesn't take too long.
        allowed = hasLeftOut ? 1.5 * allowed : Time;
        (left, hasLeftOut) = (allowed, false);
    }

    internal bool MustWait(SceneObject scene)
    {
        if (scene.WasDrawn || left >= TimeSpan.Zero)
            return false;
        GameLoop.Current.Textures?.IsIncomplete = true;
        hasLeftOut = true;
        return true;
    }

    /// <param name="since">A timestamp of the stopwatch before the object was drawn.</param>
    internal void Add(SceneObject scene, long since)
    {
        left -= Stopwatch.GetElapsedTime(since);
        scene.WasDrawn = true;
    }
}
