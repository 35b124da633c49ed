namespace VEM.ContentBuilding.Cutins;

/// <summary>A character with her poses.</summary>
/// <param name="Way">The direction in which she faces and attacks: -1 is left, 1 is right.</param>
/// <param name="Tip">The distance from her hand to the tip of her weapon.</param>
/// <param name="Transforms">Whether she has an awakened look.</param>
/// <param name="Gaze">The direction in which she looks; null when she looks at the player.</param>
/// <param name="Depth">How much smaller her legs are than her face, because she throws herself towards the player.</param>
sealed record Performer(
    CharacterRecipe Who,
    int Way,
    float Tip,
    bool Transforms,
    Dictionary<Act, Pose> Poses,
    Dictionary<Act, Expression> Faces,
    SKPoint? Gaze = null,
    float Depth = 0.5f
)
{
    /// <summary>The depth in a picture, in which she stands with others.</summary>
    public const float CalmDepth = 0.1f;
}
