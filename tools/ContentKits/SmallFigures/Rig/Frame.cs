namespace VEM.ContentBuilding.SmallFigures;

/// <param name="X">The position relative to the parent. <paramref name="Y"/> points up.</param>
readonly record struct Joint(string Name, string? Parent, float X, float Y);

/// <summary>
/// The bones of a small figure. All figures have the same ones, so that they share their animations. Only some positions differ.
/// </summary>
sealed class Frame
{
    readonly List<Joint> joints =
    [
        new("root", null, 0, 0),
        new("shadow", "root", 0, 0),
        new("hips", "root", 0, 52),
        new("leg_l", "hips", -8.5f, 0),
        new("leg_r", "hips", 8.5f, 0),
        new("skirt_l", "hips", -13, -6),
        new("skirt_r", "hips", 13, -6),
        new("tail_1", "hips", 8, 2),
        new("tail_2", "tail_1", 24, 6),
        new("body", "hips", 0, 0),
        new("cape_1", "body", 0, 40),
        new("cape_2", "cape_1", 0, -36),
        new("wing_l", "body", -6, 34),
        new("wing_r", "body", 6, 34),
        new("arm_l", "body", -15, 47),
        new("fore_l", "arm_l", 0, -17),
        new("arm_r", "body", 15, 47),
        new("fore_r", "arm_r", 0, -17),
        new("hand_r", "fore_r", 0, -16),
        new("head", "body", 0, 58),
        new("hair_1", "head", 0, 20),
        new("hair_2", "hair_1", 0, -44),
        new("lock_l1", "head", -38, 62),
        new("lock_l2", "lock_l1", 0, -36),
        new("lock_r1", "head", 38, 62),
        new("lock_r2", "lock_r1", 0, -36),
        new("side_l", "head", -38, 50),
        new("side_r", "head", 38, 50),
        new("ear_l", "head", -24, 82),
        new("ear_r", "head", 24, 82),
        new("ahoge", "head", 2, 90),
        new("flash", "root", 0, 78),
    ];

    public IReadOnlyList<Joint> Joints => joints;

    /// <summary>The position on the whole figure. No bone is rotated in the setup pose.</summary>
    public SKPoint Place(string name)
    {
        Joint joint = joints[IndexOf(name)];
        SKPoint parent = joint.Parent == null ? SKPoint.Empty : Place(joint.Parent);
        return new SKPoint(parent.X + joint.X, parent.Y + joint.Y);
    }

    public void Move(string name, float x, float y)
    {
        int index = IndexOf(name);
        joints[index] = joints[index] with { X = x, Y = y };
    }

    int IndexOf(string name)
    {
        int index = joints.FindIndex(joint => joint.Name == name);
        return index >= 0 ? index : throw new ArgumentException($"There is no joint '{name}'.", nameof(name));
    }
}
