namespace VEM.ContentBuilding.Cutins;

/// <summary>A pose of a cut-in. All angles are in degrees, clockwise from straight up. The armed arm is on the viewer's left.</summary>
sealed record Pose
{
    public required ArmPose Armed { get; init; }
    public required ArmPose Free { get; init; }

    /// <summary>The direction of the weapon.</summary>
    public float Weapon { get; init; }

    /// <summary>The rotation of the whole figure around her face.</summary>
    public float Lean { get; init; }

    /// <summary>The rotation of the hips relative to the chest.</summary>
    public float Arch { get; init; }
    public float Head { get; init; }

    /// <summary>How far the armed arm swings to get into this pose.</summary>
    public float Swing { get; init; }

    /// <summary>The effect that the move leaves behind.</summary>
    public Trail? Trail { get; init; }

    /// <summary>How far the face is moved sideways and up, so that the weapon has room in the picture.</summary>
    public float X { get; init; }
    public float Y { get; init; }
}

/// <param name="Fore">The direction of the forearm. It is not used with the hand "hip", which lies on the body.</param>
/// <param name="Near">
/// How much larger the hand and what it holds are than at the shoulder: above 1 it reaches towards the viewer, below 1 away from him. Both make
/// the arm look shorter.
/// </param>
sealed record ArmPose(float Upper, float Fore, string Hand = "none", float Near = 1);

/// <summary>Each is drawn from the part of the same name.</summary>
enum Trail
{
    /// <summary>The path of the weapon's tip around the shoulder.</summary>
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
