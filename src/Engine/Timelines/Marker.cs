namespace VEM.Engine;

/// <summary>
/// Moments of a clip at which something happens. A kind of marker that carries data derives from this; every
/// <see cref="IMarkerReceiver"/> on the player's object is told when it is passed.
/// </summary>
public abstract class Marker : ClipPart
{
    /// <summary>One or more seconds.</summary>
    [FromTemplate]
    public float[] At { get; set; } = [];

    /// <summary>The name under which <see cref="ClipPlayer.CountMarkers"/> counts it.</summary>
    public string Track { get; set; } = "";

    internal override float Length => At.Length == 0 ? 0 : At.Max();

    protected internal virtual void Pass(ClipPlayer player)
    {
        IReadOnlyList<Component> components = player.Object.Components;
        for (int i = 0; i < components.Count; i++)
            (components[i] as IMarkerReceiver)?.OnNotify(this);
    }
}
