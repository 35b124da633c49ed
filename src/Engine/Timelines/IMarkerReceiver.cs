namespace VEM.Engine;

/// <summary>A component beside a <see cref="ClipPlayer"/> that hears of the markers which it passes.</summary>
public interface IMarkerReceiver
{
    void OnNotify(Marker marker);
}
