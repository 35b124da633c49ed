namespace VEM.Engine;

/// <summary>A track or a marker. It belongs to the nearest <see cref="ClipPlayer"/> on its object or above.</summary>
public abstract class ClipPart : Component
{
    /// <summary>The clips, or the states of an animator, that it belongs to. If it is empty, it belongs to all of them.</summary>
    public string[] In { get; set; } = [];

    /// <summary>A delay in seconds for all its times.</summary>
    public float Delay { get; set; }

    /// <summary>The last of its times, without the delay.</summary>
    internal abstract float Length { get; }

    internal bool IsIn(string clip) => In.Length == 0 || Array.IndexOf(In, clip) >= 0;
}
