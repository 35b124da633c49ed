namespace VEM.ContentBuilding.Portraits;

/// <summary>How a weapon or a keepsake is held.</summary>
/// <param name="Pose">The pose of the arm; null if it is worn on the hands.</param>
/// <param name="Degrees">How it leans, clockwise from upright.</param>
/// <param name="Layer">The layer on which it is drawn, usually in front of the body.</param>
/// <param name="Grip">Whether the hand closes around it. Otherwise, it lies on the fingers.</param>
/// <param name="InBoth">Whether it lies on the fingers of both hands.</param>
sealed record Hold(string? Pose, float Degrees = 0, string Layer = "weapon", bool Grip = true, bool InBoth = false);
