namespace VEM.ContentBuilding.Cutins;

/// <summary>Where a pose puts the arms and the weapon on a figure.</summary>
sealed class Limbs(Stance stance, Performer performer, Pose pose)
{
    /// <summary>Compared with the weapon of her portrait.</summary>
    public const float WeaponSize = 1.14f;

    const float UpperLength = 146,
        ForeLength = 128;

    public Arm Armed => ArmOf(-1, pose.Armed);
    public Arm Free => ArmOf(1, pose.Free);
    public SKPoint Grip => Armed.Wrist + Towards(pose.Armed.Fore, ArmArtist.WristToGrip * pose.Armed.Near);
    public SKPoint Tip => Grip + Towards(pose.Weapon, performer.Tip * WeaponSize * pose.Armed.Near);

    static SKPoint Towards(float degrees, float length)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new SKPoint(sin * length, -cos * length);
    }

    Arm ArmOf(int side, ArmPose arm)
    {
        float length = stance.Build.Height / MathF.Sqrt(MathF.Max(arm.Near, 1 / arm.Near));
        SKPoint shoulder = stance.Body(Bones.Shoulder(side)),
            elbow = shoulder + Towards(arm.Upper, UpperLength * length),
            wrist = elbow + Towards(arm.Fore, ForeLength * length);
        float hand = arm.Fore - 180;
        if (arm.Hand == "hip")
        {
            // The hips are pushed to one side, and the hand lies on them.
            wrist = stance.Body(new SKPoint(82 * side, 518));
            hand = Curve.Tilt(wrist - elbow) + 14 * side;
        }
        return new Arm(side, shoulder, elbow, wrist, arm.Hand, hand, stance.Build.Limb * 1.1f) { Near = arm.Near };
    }
}
