using SkiaSharp;

namespace VEM.Engine;

/// <summary>A position in the drawing order, which shows one picture at a time on a bone.</summary>
internal sealed record SkeletonSlot(int Index, string Name, SkeletonBone Bone, SKBlendMode Blend);
