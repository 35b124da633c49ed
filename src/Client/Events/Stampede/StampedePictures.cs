namespace VEM.Events;

/// <summary>The paths of a stampede's own pictures.</summary>
static class StampedePictures
{
    public static string Boss(int eventId) => Path("img", eventId);

    public static string GaugeBase(int eventId) => Path("base", eventId);

    public static string GaugeFrame(int eventId, bool isFull) => Path(isFull ? "maxframe" : "frame", eventId);

    public static string GaugeWave(int eventId) => Path("gauge", eventId);

    static string Path(string part, int eventId) => $"{EventDataModel.AssetPath}StampedeEvent/guerrillaboss_{part}_{eventId}.png";
}
