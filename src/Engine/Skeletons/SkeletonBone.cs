namespace VEM.Engine;

/// <summary>
/// A bone in the setup pose. Lengths are in world units, which are those of the drawing multiplied with the skeleton's scale.
/// </summary>
public sealed class SkeletonBone
{
    readonly List<SkeletonBone> children = [];

    internal SkeletonBone(int index, string name, SkeletonBone? parent, BonePose setup)
    {
        Index = index;
        Name = name;
        Parent = parent;
        Setup = setup;
        parent?.children.Add(this);
    }

    internal int Index { get; }
    internal BonePose Setup { get; }

    public string Name { get; }
    public SkeletonBone? Parent { get; }
    public IReadOnlyList<SkeletonBone> Children => children;

    public float X => Setup.X;
    public float Y => Setup.Y;
}
