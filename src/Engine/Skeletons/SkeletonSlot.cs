using SkiaSharp;

namespace VEM.Engine;

/// <summary>A place in the drawing order where one picture at a time hangs on a bone.</summary>
internal sealed record SkeletonSlot(int Index, string Name, SkeletonBone Bone, SKBlendMode Blend);
