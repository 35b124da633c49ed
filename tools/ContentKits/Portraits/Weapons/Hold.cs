namespace VEM.ContentBuilding.Portraits;

/// <summary>How a weapon is held.</summary>
/// <param name="Pose">The pose of the arm; null if the weapon is worn on the hands.</param>
/// <param name="Degrees">How the weapon leans, clockwise from upright.</param>
/// <param name="Layer">The layer on which it is drawn, usually in front of the body.</param>
/// <param name="Grip">Whether the hand closes around it.</param>
/// <param name="IsThin">Whether it lies between the thumb and the fingers, as paper does, so that only the thumb is seen in front of it.</param>
sealed record Hold(string? Pose, float Degrees = 0, string Layer = "weapon", bool Grip = true, bool IsThin = false);
