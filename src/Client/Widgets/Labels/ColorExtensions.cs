namespace VEM.Widgets;

public static class ColorExtensions
{
    /// <summary>Returns the colour half as bright, for things that are locked.</summary>
    public static SKColor Darker(this SKColor color) =>
        new((byte)(color.Red / 2), (byte)(color.Green / 2), (byte)(color.Blue / 2), color.Alpha);
}
