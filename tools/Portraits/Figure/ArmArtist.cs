using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

static class ArmArtist
{
    public static void Draw(Draft draft)
    {
        Arm free = Arm.Of(draft, 1, draft.Who.Pose), rest = Arm.Of(draft, -1, "down");
        DrawArm(draft, free, "arm_l");
        DrawArm(draft, rest, "arm_r");
    }

    static void DrawArm(Draft draft, Arm arm, string slot) => draft.Figure.Draw(slot, "chest", s =>
    {
        using SKPath limb = arm.Shape();
        s.Piece(limb, draft.Skin, 2, 4);
        Hands.Draw(s.Placed(arm.Wrist.X, arm.Wrist.Y, -arm.Side, 1, arm.Degrees), arm.Hand, draft.Skin);
        using SKPath sleeve = arm.Shape(9, 0, 0.42f, 6);
        s.Piece(sleeve, draft.Main, 2.2f, 7);
    });
}
