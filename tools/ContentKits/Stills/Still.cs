using VEM.ContentBuilding.Sceneries;

namespace VEM.ContentBuilding.Stills;

/// <summary>A picture of an event in a story. Coordinates start at the upper left of 1280 x 720.</summary>
/// <param name="Air">The colour that tints distant things.</param>
/// <param name="Light">The colour of the light on the figures.</param>
/// <param name="Planes">From back to front.</param>
sealed record Still(int Id, string Air, string Light, Still.Plane[] Planes)
{
    /// <summary>The steps of a scenery, and the figures in front of them.</summary>
    public sealed record Plane(Step[] Steps, Figure[]? Cast = null);

    /// <param name="Who">A character or an enemy.</param>
    /// <param name="X">With <paramref name="Y"/>, the position of a character's face, or of an enemy's feet.</param>
    /// <param name="Pose">The name of a cut-in's pose, as <paramref name="Face"/> is that of a cut-in's face. An enemy has neither.</param>
    /// <param name="Way">The direction in which she faces: -1 is left, 1 is right.</param>
    /// <param name="Transformed">Whether she is in her second form.</param>
    /// <param name="Armed">Whether her weapon is visible.</param>
    /// <param name="Wind">As in a <see cref="Shot"/>.</param>
    /// <param name="Floats">Whether an enemy is in the air, where it throws no shadow on the ground.</param>
    /// <param name="LooksAt">The point of the picture that she turns her face to; null if she looks at the player.</param>
    public sealed record Figure(
        int Who,
        float X,
        float Y,
        float Zoom,
        string? Pose = null,
        string? Face = null,
        int Way = 1,
        bool Transformed = false,
        bool Armed = false,
        float Wind = 0.4f,
        string? LooksAt = null,
        bool Floats = false
    );
}
