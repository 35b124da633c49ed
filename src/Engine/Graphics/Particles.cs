using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Small pictures that move through the object's rectangle endlessly, such as petals, snow or sparks. When they leave it on one side, they
/// come back on the other.
/// </summary>
public sealed class Particles : PictureSwarm
{
    public Particles() => Count = 20;

    /// <summary>Units per second, y up. Each particle is up to a third slower or faster.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>How far the particles sway to the sides, in units, and how many seconds that takes.</summary>
    public float Sway { get; set; }
    public float SwayTime { get; set; } = 4;

    /// <summary>The highest rotation speed in degrees per second.</summary>
    public float Spin { get; set; }

    /// <summary>The smallest and the largest size, relative to the size of the picture.</summary>
    public Vector2 Sizes { get; set; } = new(0.5f, 1);

    /// <summary>The seconds between two flashes; 0 for constant light.</summary>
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
