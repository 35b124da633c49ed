using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Emits particles with a lifetime. A particle's position is a function of the time alone, so they cost nothing
/// while they are not drawn and look the same at every frame rate.
/// </summary>
public class Emitter : PictureSwarm
{
    /// <summary>Its multiples spread any number of directions evenly.</summary>
    const double GoldenPart = 0.381966;

    static readonly Curve fadesLate = Curve.Parse("0.5:1 1:0");

    /// <summary>No particle is emitted after this time.</summary>
    double lastBirth;

    public Emitter() => Count = 20;

    /// <summary>The lifetime of a particle.</summary>
    public float Seconds { get; set; } = 0.6f;

    /// <summary>Seconds before the first particle is emitted.</summary>
    public float Delay { get; set; }

    /// <summary>The seconds over which the particles are emitted one by one; 0 emits all at once.</summary>
    public float Over { get; set; }

    /// <summary>Whether they are born anew until the emitter is stopped.</summary>
    public bool Loop { get; set; }

    /// <summary>Whether it begins anew whenever its object appears.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Width and height of the patch in which they are born.</summary>
    public Vector2 Area { get; set; }

    /// <summary>Where they fly, in degrees counter-clockwise from the right, and how wide the fan around that is.</summary>
    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 360;

    /// <summary>How far out their way begins. With a reach of 0 they gather in the middle.</summary>
    public float From { get; set; }

    /// <summary>How far out the way of the fastest ends; the slowest come half as far.</summary>
    public float Reach { get; set; } = 120;
    public Ease Ease { get; set; } = Ease.Linear;

    /// <summary>How far they sink in their life, faster and faster.</summary>
    public float Fall { get; set; }

    /// <summary>Degrees by which each turns in its life, to either side.</summary>
    public float Spin { get; set; }

    /// <summary>Whether the picture's right side points along the way, as a streak's does.</summary>
    public bool Aligned { get; set; }

    /// <summary>The smallest and the largest, compared with the picture's own size.</summary>
    public Vector2 Sizes { get; set; } = new(0.6f, 1);

    /// <summary>Size and opacity over a life, whose time goes from 0 to 1.</summary>
    public Curve? Grow { get; set; }
    public Curve Fade { get; set; } = fadesLate;

    /// <summary>The colour to which each turns in its life.</summary>
    public SKColor? EndColor { get; set; }

    /// <summary>From <see cref="Play"/> until the last one is gone, pauses included.</summary>
    public bool IsAlive { get; private set; }

    /// <summary>The last one is gone.</summary>
    public event Action? Stopped;

    /// <summary>Seconds from one birth of a particle to its next, in a loop.</summary>
    float Round => Math.Max(Over, Seconds);

    /// <summary>Plays from the beginning, or goes on after a pause.</summary>
    public void Play()
    {
        if (!IsPaused || !IsAlive)
            (Time, lastBirth, IsAlive) = (0, Loop ? double.MaxValue : Delay + Over, true);
        Resume();
    }

    /// <summary>Lets no more be born; those that fly live to their end.</summary>
    public void Stop()
    {
        // One that is stopped before it has moved has shown nothing.
        lastBirth = Math.Min(lastBirth, Time > Delay ? Time : double.MinValue);
        Resume();
    }

    protected internal override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected internal override void OnDisable() => IsAlive = false;

    protected internal override void Update()
    {
        base.Update();
        if (!IsAlive || Time < lastBirth + Seconds)
            return;
        IsAlive = false;
        Stopped?.Invoke();
    }

    protected internal override void Paint(Painter painter)
    {
        if (IsAlive)
            base.Paint(painter);
    }

    protected override Copy At(int copy, Sprite sprite)
    {
        double firstBirth = Delay + Over * copy / Count;
        int round = Loop ? (int)((Time - firstBirth) / Round) : 0;
        double birth = firstBirth + round * (double)Round;
        float life = (float)(Time - birth) / Seconds;
        if (Time < firstBirth || birth > lastBirth || life >= 1)
            return default;

        int one = copy + round * Count;
        float heading = float.DegreesToRadians(Direction + Spread * ((float)((one * GoldenPart + 0.5) % 1) - 0.5f));
        float way = float.Lerp(From, Reach, Easing.At(Ease, life)) * (0.5f + 0.5f * Chance(one, 1));
        (float sin, float cos) = MathF.SinCos(heading);
        Vector2 at = Area * new Vector2(Chance(one, 2) - 0.5f, Chance(one, 3) - 0.5f) + new Vector2(cos, sin) * way;
        at += Place.Rect.Center - new Vector2(0, Fall * life * life);
        float turn = (Aligned ? -heading : 0) + float.DegreesToRadians(Spin * life) * (one % 2 * 2 - 1);
        float size = float.Lerp(Sizes.X, Sizes.Y, Chance(one, 4)) * (Grow?.At(life) ?? 1);
        SKColor color = EndColor is { } last ? Painter.Mix(Color, last, life) : Color;
        return new Copy(new SKPoint(at.X, -at.Y), size, turn, color, Fade.At(life));
    }
}
