namespace VEM.ContentBuilding.Enemies;

/// <summary>How a shape is painted. Drawings choose it by the shape's class. Filled shapes without a class are solid.</summary>
enum Finish
{
    /// <summary>Lit, shaded and outlined.</summary>
    Solid,

    /// <summary>A solid with a harder shine.</summary>
    Metal,

    /// <summary>A pattern on the previous solid, clipped to its shape and drawn below its shade.</summary>
    On,

    /// <summary>Only its colour.</summary>
    Flat,

    /// <summary>Blurred light.</summary>
    Glow,
}

/// <summary>One shape of a drawing, with all transforms applied.</summary>
sealed record Mark(SKPath Shape, SKColor Color, Finish Finish)
{
    public bool IsSolid => Finish is Finish.Solid or Finish.Metal;
}
