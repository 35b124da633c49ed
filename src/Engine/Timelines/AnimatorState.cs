namespace VEM.Engine;

/// <summary>A state of the <see cref="Animator"/> on its object. Tracks and markers take part in it by its name.</summary>
public sealed class AnimatorState : Component
{
    public string Name { get; set; } = "";

    /// <summary>What leads here, from any state: a trigger (<c>isWarning</c>) or a parameter's value (<c>GaugeStatus=0</c>).</summary>
    public string When { get; set; } = "";

    /// <summary>The state that follows at its end; without one its last picture stays.</summary>
    public string Next { get; set; } = "";
    public bool Loop { get; set; }

    /// <summary>In seconds; without it the last key or marker decides.</summary>
    public float Length { get; set; }
}
