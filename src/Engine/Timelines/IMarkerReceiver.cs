namespace VEM.Engine;

/// <summary>A component on the object of a <see cref="ClipPlayer"/> that is called for its markers.</summary>
public interface IMarkerReceiver
{
    void OnNotify(Marker marker);
}
