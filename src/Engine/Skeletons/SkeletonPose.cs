using System.Numerics;

namespace VEM.Engine;

/// <summary>All properties of a skeleton that an animation can change.</summary>
internal sealed class SkeletonPose(BonePose[] bones, SlotPose[] slots, int[] order)
{
    public SkeletonPose(SkeletonPose source)
        : this([.. source.Bones], [.. source.Slots], source.Order) { }

    public BonePose[] Bones => bones;
    public SlotPose[] Slots => slots;

    /// <summary>The slots from back to front. Poses share these arrays and must not change them.</summary>
    public int[] Order { get; set; } = order;

    public void CopyFrom(SkeletonPose source)
    {
        source.Bones.CopyTo(bones, 0);
        CopySlotsFrom(source);
    }

    public void CopySlotsFrom(SkeletonPose source)
    {
        source.Slots.CopyTo(slots, 0);
        Order = source.Order;
    }

    /// <summary>Blends this pose with another. Pictures and the drawing order stay, because they can't be interpolated.</summary>
    public void Approach(SkeletonPose other, float share)
    {
        for (int i = 0; i < bones.Length; i++)
            bones[i] = BonePose.Between(bones[i], other.Bones[i], share);
        for (int i = 0; i < slots.Length; i++)
            slots[i].Color = Vector4.Lerp(slots[i].Color, other.Slots[i].Color, share);
    }
}

internal struct BonePose
{
    public float X;
    public float Y;
    public float Rotation;
    public float ScaleX;
    public float ScaleY;

    public static BonePose Between(in BonePose a, in BonePose b, float share) =>
        new()
        {
            X = float.Lerp(a.X, b.X, share),
            Y = float.Lerp(a.Y, b.Y, share),
            Rotation = float.Lerp(a.Rotation, b.Rotation, share),
            ScaleX = float.Lerp(a.ScaleX, b.ScaleX, share),
            ScaleY = float.Lerp(a.ScaleY, b.ScaleY, share),
        };

    public readonly Matrix3x2 Transform()
    {
        (float sin, float cos) = MathF.SinCos(Rotation * (MathF.PI / 180));
        return new Matrix3x2(cos * ScaleX, sin * ScaleX, -sin * ScaleY, cos * ScaleY, X, Y);
    }
}

internal struct SlotPose
{
    public string? Attachment;

    /// <summary>Red, green, blue and alpha from 0 to 1.</summary>
    public Vector4 Color;
}
