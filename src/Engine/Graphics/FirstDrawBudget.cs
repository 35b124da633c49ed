using System.Diagnostics;

namespace VEM.Engine;

/// <summary>
/// Spreads over frames what was never drawn before: each thing then needs its letters, its pictures and room in the driver. A new
/// screen is there after two or three quick frames instead of a slow one.
/// </summary>
public sealed class FirstDrawBudget
{
    TimeSpan allowed;
    TimeSpan left;
    bool hasLeftOut;

    /// <summary>How long a frame may draw them before the others wait for the next one.</summary>
    public TimeSpan Time { get; set; } = TimeSpan.MaxValue;

    internal void BeginFrame()
    {
        // Growing, so that a large screen, or a slow machine, is soon done.
        allowed = hasLeftOut ? 1.5 * allowed : Time;
        (left, hasLeftOut) = (allowed, false);
    }

    internal bool MustWait(SceneObject scene)
    {
        if (scene.WasDrawn || left >= TimeSpan.Zero)
            return false;
        GameLoop.Current.Textures?.IsIncomplete = true;
        return hasLeftOut = true;
    }

    /// <param name="since">A timestamp of the stopwatch, from before it was drawn.</param>
    internal void Add(SceneObject scene, long since)
    {
        left -= Stopwatch.GetElapsedTime(since);
        scene.WasDrawn = true;
    }
}
