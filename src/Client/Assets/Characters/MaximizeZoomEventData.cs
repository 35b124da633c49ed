namespace VEM.Assets;

/// <summary>One step of a zoom.</summary>
public sealed class MaximizeZoomEventData
{
    /// <summary>The change of the distance between the fingers since the last frame.</summary>
    public float PinchData { get; set; }

    /// <summary>The point midway between the fingers, on the canvas and on the screen.</summary>
    public Vector2 CenterPosition { get; set; }
    public Vector2 CenterPosition_Screen { get; set; }

    public void Reset() => (PinchData, CenterPosition, CenterPosition_Screen) = (0, default, default);
}
