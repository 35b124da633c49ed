namespace VEM.Engine;

/// <summary>A named event in an animation, such as the moment when a blow lands.</summary>
public sealed record SkeletonEvent(string Name, float Time, int Int, float Float, string String);
