namespace VEM.ContentBuilding.Enemies;

/// <summary>How a shape is painted. A drawing names it as the shape's class; without one a filled shape is solid.</summary>
enum Finish
{
    /// <summary>Lit, shaded and outlined.</summary>
    Solid,

    /// <summary>A solid with a harder shine.</summary>
    Metal,

    /// <summary>A pattern on the solid before it: cut to its shape, under its shade.</summary>
    On,

    /// <summary>Its colour and nothing else.</summary>
    Flat,

    /// <summary>Blurred light.</summary>
    Glow,
}

/// <summary>One shape of a drawing, in its final place.</summary>
sealed record Mark(SKPath Shape, SKColor Color, Finish Finish)
{
    public bool IsSolid => Finish is Finish.Solid or Finish.Metal;
}
