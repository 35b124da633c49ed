namespace VEM.ContentBuilding.Stills;

/// <summary>A picture of a story's event. Places count from the upper left of 1280 x 720.</summary>
/// <param name="Air">The colour into which far things fade.</param>
/// <param name="Light">The colour of the light on the figures.</param>
/// <param name="Planes">The farthest first.</param>
sealed record Still(int Id, string Air, string Light, Still.Plane[] Planes)
{
    /// <summary>Steps of a scenery, and who stands before them.</summary>
    public sealed record Plane(Step[] Steps, Figure[]? Cast = null);

    /// <param name="Who">A character or an enemy.</param>
    /// <param name="X">With <paramref name="Y"/>, where a character's face is, or an enemy's feet.</param>
    /// <param name="Pose">Of the cut-ins, as <paramref name="Face"/> is; an enemy has neither.</param>
    /// <param name="Way">-1 when she is turned to the left, 1 for the right.</param>
    /// <param name="Transformed">Whether she is in her second form.</param>
    /// <param name="Armed">Whether her weapon is seen.</param>
    /// <param name="Wind">As in a <see cref="Shot"/>.</param>
    /// <param name="LooksAt">The place in the picture to which she turns her face; none when she looks at the player.</param>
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
        string? LooksAt = null
    );
}
