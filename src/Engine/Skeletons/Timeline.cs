/*
 * Writes the state of an animation at a given time into a pose, with one timeline for each
 * animated property. Entry i of a timeline's values belongs to key i of its KeyTimes. Bone values
 * and colours are interpolated between two keys, while attachments and drawing orders switch from
 * one key to the next. Apply replaces the old value and doesn't add to it.
 */
using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// An animated property of a pose. Before the first key, continuous values are those of the first key. Others are not changed until then.
/// </summary>
internal abstract class Timeline(KeyTimes keys)
{
    protected KeyTimes Keys => keys;

    public abstract void Apply(SkeletonPose pose, float time);
}

internal enum BoneChannel
{
    Rotation,
    Place,
    Scale,
}

internal sealed class BoneTimeline(int bone, BoneChannel channel, KeyTimes keys, Vector2[] values) : Timeline(keys)
{
    public override void Apply(SkeletonPose pose, float time)
    {
        (int from, int to, float share) = Keys.At(time);
        // Rotations use only X and are interpolated as plain numbers: halfway from 350 to 10 is
        // 180.
        Vector2 value = Vector2.Lerp(values[from], values[to], share);
        // By reference, because BonePose is a struct and changes to a copy would be lost.
        ref BonePose target = ref pose.Bones[bone];
        switch (channel)
        {
            case BoneChannel.Rotation:
                target.Rotation = value.X;
                break;
            case BoneChannel.Place:
                (target.X, target.Y) = (value.X, value.Y);
                break;
            case BoneChannel.Scale:
                (target.ScaleX, target.ScaleY) = (value.X, value.Y);
                break;
        }
    }
}

internal sealed class ColorTimeline(int slot, KeyTimes keys, Vector4[] values) : Timeline(keys)
{
    public override void Apply(SkeletonPose pose, float time)
    {
        (int from, int to, float share) = Keys.At(time);
        pose.Slots[slot].Color = Vector4.Lerp(values[from], values[to], share);
    }
}

internal sealed class AttachmentTimeline(int slot, KeyTimes keys, string?[] names) : Timeline(keys)
{
    public override void Apply(SkeletonPose pose, float time)
    {
        // A negative index means that no key applies yet, so the attachment stays. A key's name
        // can be null.
        if (Keys.Before(time) is >= 0 and int key)
            pose.Slots[slot].Attachment = names[key];
    }
}

internal sealed class OrderTimeline(KeyTimes keys, int[][] orders) : Timeline(keys)
{
    public override void Apply(SkeletonPose pose, float time)
    {
        // Hands over the array itself, which poses then share.
        if (Keys.Before(time) is >= 0 and int key)
            pose.Order = orders[key];
    }
}
