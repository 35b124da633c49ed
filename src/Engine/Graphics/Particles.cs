using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Small pictures that drift through the object's rectangle without an end, such as petals, snow or sparks. What leaves on one
/// side comes back on the other.
/// </summary>
public sealed class Particles : PictureSwarm
{
    public Particles() => Count = 20;

    /// <summary>Units a second, y up; each goes up to a third slower or faster.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>How far each particle sways to the sides, in units, and the seconds that this takes.</summary>
    public float Sway { get; set; }
    public float SwayTime { get; set; } = 4;

    /// <summary>The fastest rotation, in degrees a second.</summary>
    public float Spin { get; set; }

    /// <summary>The smallest and the largest, compared with the picture's own size.</summary>
    public Vector2 Sizes { get; set; } = new(0.5f, 1);

    /// <summary>Seconds from one flash to the next; 0 for a steady light.</summary>
    public float Twinkle { get; set; }

    protected override Copy At(int copy, Sprite sprite)
    {
        SKRect area = Place.Rect.ToDrawing();
        float size = float.Lerp(Sizes.X, Sizes.Y, Chance(copy, 1));
        float margin = Math.Max(sprite.Size.X, sprite.Size.Y) * Sizes.Y / 2 + Sway;
        double pace = Time * (0.67 + 0.66 * Chance(copy, 2));
        float swing = Sway * (float)Math.Sin((Time / SwayTime + Chance(copy, 3)) * 2 * Math.PI);
        float x = Wrap(Chance(copy, 4), pace * Speed.X, area.Left - margin, area.Width + margin * 2) + swing;
        float y = Wrap(Chance(copy, 5), pace * -Speed.Y, area.Top - margin, area.Height + margin * 2);
        double turn = (Chance(copy, 6) * 360 + Time * Spin * (Chance(copy, 7) * 2 - 1)) * (Spin == 0 ? 0 : Math.PI / 180);
        float light = Twinkle <= 0 ? 1 : 0.5f + 0.5f * (float)Math.Sin((Time / Twinkle + Chance(copy, 8)) * 2 * Math.PI);
        return new Copy(new SKPoint(x, y), size, (float)turn, Color, light);
    }

    static float Wrap(float start, double way, float from, float length)
    {
        double part = start + way / length;
        return from + (float)(part - Math.Floor(part)) * length;
    }
}
