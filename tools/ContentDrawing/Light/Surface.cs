using SkiaSharp;

namespace VEM.ContentBuilding.Light;

/// <summary>How a part of a figure looks in the light and in the shade.</summary>
/// <param name="Shade">What its colours are multiplied with in the shade.</param>
public sealed record Surface(SKColor Shade)
{
    /// <summary>Skin, whose shade is rosy.</summary>
    public static readonly Surface Skin = new(SKColor.Parse("#e5abb3")) { Depth = 0.25f, Density = 0.55f };

    /// <summary>Everything else, whose shade is that of the sky.</summary>
    public static readonly Surface Other = new(SKColor.Parse("#aa97d6"));

    /// <summary>How much fuller its colours get in the shade. It is low for skin, which would get orange.</summary>
    public float Depth { get; init; } = 0.6f;

    /// <summary>How dark it gets in the shade. It is low for skin, because light shines through it.</summary>
    public float Density { get; init; } = 0.74f;

    /// <summary>How far the shadows of the parts in front of it fall. They fall less far if these parts lie close to it.</summary>
    public float Reach { get; init; } = 1;

    /// <summary>The shades of those of its colours that would look dirty in the common one.</summary>
    public IReadOnlyList<OwnShade> OwnShades { get; init; } = [];

    /// <summary>Returns the colour of the light along the edges of a part from the part's average colour; null if its edges don't shine.</summary>
    public Func<SKColor, SKColor>? Sun { get; init; }

    /// <summary>Whether it moves too far to throw a shadow on the parts behind it.</summary>
    public bool Swings { get; init; }

    /// <summary>Whether its own picture contains its shadow on the body, so that both move and change together. Only for parts that swing.</summary>
    public bool TakesShadowAlong { get; init; }

    /// <summary>Whether such a shadow falls on it.</summary>
    public bool IsBody { get; init; }
}

/// <summary>The shade of a single colour of a surface.</summary>
/// <param name="Share">How a pixel's red, green and blue and a constant add up to how much it is this colour.</param>
public sealed record OwnShade(SKColor Shade, float[] Share)
{
    /// <summary>Whether this shade also covers the ink beside the colour. Otherwise a dotted line of the common shade can remain there.</summary>
    public bool CoversInk { get; init; }
}
