namespace VEM.ContentBuilding.Cutins;

/// <summary>A character with her poses.</summary>
/// <param name="Way">-1 when she is turned to the left and attacks there, 1 for the right.</param>
/// <param name="Tip">How far the tip of her weapon is from her hand.</param>
/// <param name="Transforms">Whether she has an awakened look.</param>
/// <param name="Gaze">The direction in which she looks; none for the player.</param>
sealed record Performer(
    CharacterRecipe Who,
    int Way,
    float Tip,
    bool Transforms,
    Dictionary<Act, Pose> Poses,
    Dictionary<Act, Expression> Faces,
    SKPoint? Gaze = null
);
