namespace VEM.Engine;

/// <summary>A state of the <see cref="Animator"/> on the same object. Tracks and markers refer to it by its name.</summary>
public sealed class AnimatorState : Component
{
    public string Name { get; set; } = "";

    /// <summary>
    /// The condition for this state, from any other: a trigger (<c>isWarning</c>) or the value of a parameter (<c>GaugeStatus=0</c>).
    /// </summary>
    public string When { get; set; } = "";

    /// <summary>The state after this one. If it is empty, the last frame stays.</summary>
    public string Next { get; set; } = "";
    public bool Loop { get; set; }

    /// <summary>The length in seconds; 0 uses the last key or marker.</summary>
    public float Length { get; set; }
}
