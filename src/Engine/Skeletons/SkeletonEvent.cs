namespace VEM.Engine;

/// <summary>A named moment of an animation, such as the one in which a blow lands.</summary>
public sealed record SkeletonEvent(string Name, float Time, int Int, float Float, string String);
