using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace VEM.Engine;

/// <summary>When and where the player has pressed a button of the mouse, or put a finger on the screen.</summary>
public sealed class PointerPress
{
    /// <summary>
    /// The longest interval of a double click, in seconds: 0.3, and what two clicks can seem further apart because they are reported late.
    /// </summary>
    public const double DoubleClick = 0.32;

    /// <summary>The distance, in units, up to which two presses are in the same place.</summary>
    const float SamePlace = 50;

    /// <summary>The shortest pause, in seconds, between two series of presses. Steady clicks come up to 0.6 seconds apart.</summary>
    const double SeriesPause = 0.7;

    /// <summary>Stands for a press before the first one. It was infinitely long ago, and no other press is in its place.</summary>
    internal static readonly PointerPress None = new();

    /// <summary>
    /// The time in seconds that tells how far two presses are apart. <see cref="Time"/> can't, because it advances by less than a long frame
    /// takes.
    /// </summary>
    readonly double moment;

    PointerPress() => moment = Time = SeriesStart = double.NegativeInfinity;

    internal PointerPress(Vector2 position, double time, double moment, PointerPress previous)
    {
        (Position, Time, this.moment) = (position, time, moment);
        double pause = PauseAfter(previous);
        SeriesStart = pause < SeriesPause ? previous.SeriesStart : time;
        IsDouble = pause < DoubleClick;
    }

    /// <summary>The position in units of the stage.</summary>
    public Vector2 Position { get; }

    /// <summary>The time by the clock of <see cref="Clock.RealNow"/>. It is more exact than the frames.</summary>
    public double Time { get; }

    /// <summary>
    /// The time at which the series of this press began. Presses belong to one series while the player makes them in the same place without
    /// a pause.
    /// </summary>
    public double SeriesStart { get; }

    /// <summary>Whether this press follows another one as fast as the second half of a double click.</summary>
    public bool IsDouble { get; }

    /// <summary>Returns whether an earlier press was in the same place. Without an earlier one, it returns false.</summary>
    public bool IsInPlaceOf([NotNullWhen(true)] PointerPress? earlier) =>
        earlier is not null && earlier != None && Vector2.Distance(Position, earlier.Position) < SamePlace;

    /// <summary>Returns whether this press continues the series of an earlier one, or is the same.</summary>
    public bool IsInSeriesOf([NotNullWhen(true)] PointerPress? earlier) => IsInPlaceOf(earlier) && SeriesStart <= earlier.Time;

    /// <summary>Returns the seconds since an earlier press in the same place; infinity if there was none, or only elsewhere.</summary>
    public double PauseAfter(PointerPress? earlier) => IsInPlaceOf(earlier) ? moment - earlier.moment : double.PositiveInfinity;
}
