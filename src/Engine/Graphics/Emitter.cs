using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Emits particles with a limited lifetime. The position of a particle depends only on the time. So particles cost nothing while they are
/// invisible, and look the same at every frame rate.
/// </summary>
public class Emitter : PictureSwarm
{
    /// <summary>Multiples of this number distribute any number of directions evenly.</summary>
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

    /// <summary>Whether it emits particles repeatedly until it is stopped.</summary>
    public bool Loop { get; set; }

    /// <summary>Whether it restarts each time its object appears.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>The width and height of the area in which particles are created.</summary>
    public Vector2 Area { get; set; }

    /// <summary>The direction of their movement, in degrees counter-clockwise from the right, and the width of the fan around it.</summary>
    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 360;

    /// <summary>The distance from the middle at which they start. With a reach of 0 they move towards the middle.</summary>
    public float From { get; set; }

    /// <summary>The distance that the fastest reach. The slowest get half as far.</summary>
    public float Reach { get; set; } = 120;
    public Ease Ease { get; set; } = Ease.Linear;

    /// <summary>How far they fall during their lifetime, with increasing speed.</summary>
    public float Fall { get; set; }

    /// <summary>How many degrees each rotates during its lifetime, in either direction.</summary>
    public float Spin { get; set; }

    /// <summary>Whether the right side of the picture points in the direction of the movement, for example for streaks.</summary>
    public bool Aligned { get; set; }

    /// <summary>The smallest and the largest size, relative to the size of the picture.</summary>
    public Vector2 Sizes { get; set; } = new(0.6f, 1);

    /// <summary>Size and opacity during the lifetime, which goes from 0 to 1.</summary>
    public Curve? Grow { get; set; }
    public Curve Fade { get; set; } = fadesLate;

    /// <summary>The colour to which particles change during their lifetime.</summary>
    public SKColor? EndColor { get; set; }

    /// <summary>Whether <see cref="Play"/> was called and the last particle is not gone yet. This includes pauses.</summary>
    public bool IsAlive { get; private set; }

    /// <summary>Called when the last particle is gone.</summary>
    public event Action? Stopped;

    /// <summary>In a loop, how many seconds after a particle the next one is emitted in its place.</summary>
    float Round => Math.Max(Over, Seconds);

    /// <summary>Plays from the beginning, or continues after a pause.</summary>
    public void Play()
    {
        if (!IsPaused || !IsAlive)
        {
            Time = 0;
            lastBirth = Loop ? double.MaxValue : Delay + Over;
            IsAlive = true;
        }
        Resume();
    }

    /// <summary>Stops emitting. Existing particles continue until their end.</summary>
    public void Stop()
    {
        // If it is stopped before the first particle has appeared, none is shown.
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

    internal override void AddTo(PictureChanges changes, Painter painter)
    {
        if (IsAlive)
            base.AddTo(changes, painter);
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
