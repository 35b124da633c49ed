/*
 * Gives each arm a pose and draws it as one piece: skin, then hand, then sleeve over them.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the arms: the free one in the character's pose, the other at rest and with the weapon.</summary>
static class ArmArtist
{
    public static void Draw(Draft d)
    {
        string pose = d.Who.Pose;
        // Four poses are shared by both arms; "wave" puts this one on the hip, and others, such as
        // "cheek", leave it down.
        string rest = pose switch { "paws" or "clasped" or "sleeves" or "back" => pose, "wave" => "hip", _ => "down" };
        Limb(d, Arm.Of(d, -1, rest), rest, "arm_r", "arm_r");
        Limb(d, Arm.Of(d, 1, pose), pose, "arm_l", "arm_l");
    }

    static void Limb(Draft d, Arm arm, string pose, string bone, string name)
    {
        // Only the slot changes, for example to arm_l_back; the bone stays arm_l.
        string slot = pose switch { "back" => bone + "_back", "cheek" => bone + "_over", _ => bone };
        d.Figure.Draw(slot, bone, s =>
        {
            using SKPath limb = arm.Shape();
            s.Piece(limb, d.Skin, 2, 4);
            Hands.Draw(s.Placed(arm.Wrist.X, arm.Wrist.Y, -arm.Side * arm.Limb, arm.Limb, arm.Degrees), arm.Hand, Sleeves.Hand(d));
            Sleeves.Draw(s, d, arm);
        }, name);
    }
}
