namespace VEM.Engine;

/// <summary>
/// Triggers something at certain times of a clip. Markers with data derive from this class. When one is reached, every
/// <see cref="IMarkerReceiver"/> on the player's object is called.
/// </summary>
public abstract class Marker : ClipPart
{
    /// <summary>One or more times in seconds.</summary>
    [FromTemplate]
    public float[] At { get; set; } = [];

    /// <summary>The name for <see cref="ClipPlayer.CountMarkers"/>.</summary>
    public string Track { get; set; } = "";

    internal override float Length => At.Length == 0 ? 0 : At.Max();

    protected internal virtual void Pass(ClipPlayer player)
    {
        IReadOnlyList<Component> components = player.Object.Components;
        for (int i = 0; i < components.Count; i++)
            (components[i] as IMarkerReceiver)?.OnNotify(this);
    }
}
