namespace VEM.Engine;

/// <summary>
/// Stays out of the window's first frames. Where many things appear at once, what each of them needs to be drawn for the first
/// time then falls on a frame of its own. It can be touched at once.
/// </summary>
public sealed class Latecomer : Component
{
    /// <summary>How many frames are still drawn without it.</summary>
    public int Frames { get; set; }

    internal bool TryWait() => Frames > 0 && Frames-- > 0;
}
