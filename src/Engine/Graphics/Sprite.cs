using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A picture, or a part of one, with its size on the stage.</summary>
public sealed class Sprite
{
    public Sprite(SKImage image, float pixelsPerUnit = 1, SKRect border = default, SKRectI? region = null)
        : this(new Texture(image), pixelsPerUnit, border, region) { }

    internal Sprite(Texture texture, float pixelsPerUnit, SKRect border, SKRectI? region = null)
    {
        Texture = texture;
        PixelsPerUnit = pixelsPerUnit;
        Border = border;
        Region = region ?? SKRectI.Create(texture.Size);
    }

    public string Name { get; init; } = "";

    /// <summary>The page with the pixels, which several sprites can share. Only for drawing immediately: don't keep it.</summary>
    public SKImage Image => Texture.Image(isReduced: false, mayBeLate: false);

    internal Texture Texture { get; }

    /// <summary>The sprite's part of the page in pixels.</summary>
    public SKRectI Region { get; }

    public float PixelsPerUnit { get; }

    /// <summary>The edges that are not stretched with the picture, in units.</summary>
    public SKRect Border { get; }

    public bool IsSliced => Border != default;

    /// <summary>The visible parts of a large picture, in pixels of the page; empty if all of it is drawn.</summary>
    public IReadOnlyList<SKRectI> Parts { get; init; } = [];

    /// <summary>The rows of a large picture through which nothing can be seen, in pixels of the page; empty if there are few.</summary>
    public SKRectI Opaque { get; init; }

    /// <summary>Where a part of the page is drawn if the sprite fills an area.</summary>
    internal SKRect AreaOf(SKRectI part, SKRect area)
    {
        float wide = area.Width / Region.Width;
        float high = area.Height / Region.Height;
        return new(
            area.Left + (part.Left - Region.Left) * wide,
            area.Top + (part.Top - Region.Top) * high,
            area.Left + (part.Right - Region.Left) * wide,
            area.Top + (part.Bottom - Region.Top) * high
        );
    }

    /// <summary>Width and height in units of the stage.</summary>
    public Vector2 Size => new(Region.Width / PixelsPerUnit, Region.Height / PixelsPerUnit);

    /// <summary>Outlines for exact hit tests, in units from the sprite's centre, y up; empty if the rectangle is sufficient.</summary>
    public IReadOnlyList<Vector2[]> Outlines { get; init; } = [];
}
