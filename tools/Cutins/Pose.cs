namespace VEM.ContentBuilding.Cutins;

/// <summary>A pose of action. All angles are in degrees, clockwise from straight up; the armed arm is on the viewer's left.</summary>
sealed record Pose
{
    public required ArmPose Armed { get; init; }
    public required ArmPose Free { get; init; }

    /// <summary>Where the weapon points.</summary>
    public float Weapon { get; init; }

    /// <summary>Of the whole figure, around her face.</summary>
    public float Lean { get; init; }

    /// <summary>How far the hips are turned against the chest.</summary>
    public float Arch { get; init; }
    public float Head { get; init; }

    /// <summary>How far the armed arm has swung to get here.</summary>
    public float Swing { get; init; }

    /// <summary>What the move leaves in the air.</summary>
    public Trail? Trail { get; init; }

    /// <summary>How far the face stands aside and above, so that the weapon has room in the picture.</summary>
    public float X { get; init; }
    public float Y { get; init; }
}

/// <param name="Near">Above 1 the hand comes towards the viewer: the arm is shorter, and what it holds larger.</param>
sealed record ArmPose(float Upper, float Fore, string Hand = "none", float Near = 1);

/// <summary>Each is drawn from the part of its name.</summary>
enum Trail
{
    /// <summary>The way of the weapon's tip around the shoulder.</summary>
    Arc,

    /// <summary>Along the weapon, up to its tip.</summary>
    Thrust,

    /// <summary>Behind the weapon's tip.</summary>
    Impact,

    /// <summary>Around the weapon's tip.</summary>
    Flare,

    /// <summary>Around the free hand.</summary>
    Sigil,
}
