namespace VEM.ContentBuilding.Portraits;

/// <summary>Something around the neck.</summary>
/// <param name="OnShoulders">Whether it also covers the arms.</param>
/// <param name="HasBrooch">Whether it has a brooch on the chest, where a shoulder cape would have the same one.</param>
sealed record Collar(Action<Sheet, Draft> Draw, bool OnShoulders = false, bool HasBrooch = false);
