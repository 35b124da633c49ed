namespace VEM.Engine;

/// <summary>A bone as the setup pose has it. Lengths are in world units: those of the drawing times the skeleton's scale.</summary>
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
