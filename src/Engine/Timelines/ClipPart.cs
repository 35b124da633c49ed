namespace VEM.Engine;

/// <summary>A track or a marker. It belongs to the nearest <see cref="ClipPlayer"/> on its object or above it.</summary>
public abstract class ClipPart : Component
{
    /// <summary>The clips, or states of an animator, in which it takes part; without any it takes part in all.</summary>
    public string[] In { get; set; } = [];

    /// <summary>Seconds that are added to all its times.</summary>
    public float Delay { get; set; }

    /// <summary>The last of its own times.</summary>
    internal abstract float Length { get; }

    internal bool IsIn(string clip) => In.Length == 0 || Array.IndexOf(In, clip) >= 0;
}
