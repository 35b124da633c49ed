namespace VEM.Widgets;

public static class ColorExtensions
{
    /// <summary>Half as bright, as all that is locked is shown.</summary>
    public static SKColor Darker(this SKColor color) =>
        new((byte)(color.Red / 2), (byte)(color.Green / 2), (byte)(color.Blue / 2), color.Alpha);
}
