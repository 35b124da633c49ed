using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>One figure: the data of a skeleton with a pose, a skin and a colour.</summary>
public sealed class Skeleton
{
    readonly SkeletonPose pose;
    readonly Matrix3x2[] transforms;
    readonly ShownAttachment[] shown;
    readonly Dictionary<int, string?> chosen = [];
    bool transformsStale = true;
    SkeletonSkin? skin;

    public Skeleton(SkeletonData data)
    {
        Data = data;
        pose = new SkeletonPose(data.Setup);
        transforms = new Matrix3x2[data.Bones.Length];
        shown = new ShownAttachment[data.Slots.Length];
    }

    public SkeletonData Data { get; }

    /// <summary>The number of the frame in which it was last drawn.</summary>
    internal long LastDrawn { get; set; } = -1;

    /// <summary>The number of the frame in which it was last faded as a whole.</summary>
    internal long LastFaded { get; set; } = -1;

    /// <summary>Multiplied with the colours of all slots.</summary>
    public SKColorF Color { get; set; } = new(1, 1, 1, 1);

    /// <summary>The skin whose pictures the slots use. Missing ones are taken from the skin "default".</summary>
    public SkeletonSkin? Skin
    {
        get => skin;
        set
        {
            skin = value;
            Array.Clear(shown);
        }
    }

    /// <returns>False if the skin doesn't exist. The current one is kept.</returns>
    public bool SetSkin(string? name)
    {
        if (Data.FindSkin(name) is not { } found)
            return false;
        Skin = found;
        return true;
    }

    /// <summary>Chooses the picture that a slot shows unless an animation changes it. Null empties the slot.</summary>
    /// <exception cref="ArgumentException">The skeleton has no such slot.</exception>
    public void SetAttachment(string slot, string? attachment)
    {
        int index = Data.Slots.FirstOrDefault(each => each.Name == slot)?.Index
            ?? throw new ArgumentException($"The skeleton '{Data.Name}' has no slot '{slot}'.", nameof(slot));
        pose.Slots[index].Attachment = chosen[index] = attachment;
    }

    /// <summary>Also resets the chosen pictures.</summary>
    public void SetSlotsToSetupPose()
    {
        chosen.Clear();
        pose.CopySlotsFrom(Data.Setup);
    }

    public void SetToSetupPose()
    {
        chosen.Clear();
        StartPose();
    }

    /// <summary>The setup pose, to which the tracks apply their animations.</summary>
    internal SkeletonPose StartPose()
    {
        transformsStale = true;
        pose.CopyFrom(Data.Setup);
        foreach ((int slot, string? attachment) in chosen)
            pose.Slots[slot].Attachment = attachment;
        return pose;
    }

    internal Vector4 ColorVector => new(Color.Red, Color.Green, Color.Blue, Color.Alpha);

    internal ReadOnlySpan<int> Order => pose.Order;

    internal Vector4 ColorOf(int slot) => pose.Slots[slot].Color;

    /// <summary>The current transforms of the bones, in the skeleton's coordinates (y up).</summary>
    internal ReadOnlySpan<Matrix3x2> Transforms
    {
        get
        {
            if (transformsStale)
                UpdateTransforms();
            return transforms;
        }
    }

    /// <summary>The picture that a slot shows; null for none.</summary>
    internal SkeletonAttachment? VisibleOn(int slot)
    {
        string? name = pose.Slots[slot].Attachment;
        if (name == null || pose.Slots[slot].Color.W <= 0)
            return null;
        ref ShownAttachment last = ref shown[slot];
        if (!ReferenceEquals(last.Name, name))
            last = new ShownAttachment(name, skin?.Find(slot, name) ?? Data.DefaultSkin?.Find(slot, name));
        return last.Attachment;
    }

    void UpdateTransforms()
    {
        // Parents come before their children.
        foreach (SkeletonBone bone in Data.Bones)
        {
            Matrix3x2 local = pose.Bones[bone.Index].Transform();
            transforms[bone.Index] = bone.Parent is { } parent ? local * transforms[parent.Index] : local;
        }
        transformsStale = false;
    }

    /// <summary>The picture with this name. It is kept until the slot shows another one or the skin changes.</summary>
    readonly record struct ShownAttachment(string Name, SkeletonAttachment? Attachment);
}
