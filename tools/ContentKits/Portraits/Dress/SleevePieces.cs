namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws what is worn on an arm over a long sleeve or instead of one: puffs, cuffs, gloves and armour.</summary>
static class SleevePieces
{
    /// <summary>The wide armhole of a sleeveless coat.</summary>
    public static void Cap(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 0);
        at.Part("-20,-14! -4,-22 14,-21 27,-10! 31,16! 6,24 -20,14!", d.Main, 2.3f, 7);
        at.Band("-20,12 6,21 31,13", d.Second, 8, 1.7f);
    }

    public static void Puff(Sheet s, Draft d, Arm arm, Tone tone, Tone band, float size)
    {
        Sheet at = arm.Along(s, 0, size, size);
        using SKPath puff = at.Closed("-16,-17 0,-24 18,-19 31,0 33,26 25,50! 0,56 -24,50! -31,26 -28,0");
        at.Piece(puff, tone, 0, 9);
        at.Drape(puff, tone);
        using SKPath joint = SetInSleeve.Joint(d, arm);
        s.Outside(joint, () => at.Outline(puff, tone.Line, 2.3f));
        foreach (float x in (float[])[-15, -5, 6, 16])
            at.Fold($"{x},52 {x * 1.35f},34 {x * 1.2f},16", tone.Deep.Alpha(0.8f), 2, 0.9f, 0.05f);
        foreach (float x in (float[])[-8, 4, 14])
            at.Fold($"{x},-20 {x * 1.3f},-8 {x * 1.6f},4", tone.Shade, 2.2f, 0.9f, 0.05f);
        at.Band("-24,52 0,58 24,52", band, 9, 1.9f);
    }

    public static void LongPuff(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 1.62f);
        foreach (float x in (float[])[-14, -5, 5, 14])
            at.Fold($"{x},2 {x * 1.1f},-16 {x * 1.2f},-34", d.Main.Deep.Alpha(0.7f), 1.8f, 0.9f, 0.05f);
        Ornaments.Frill(at, "-18,1 0,4 18,1", d.Second, 17, 7, 1.7f);
        at.Band("-20,0 0,4 20,0", d.Accent, 7, 1.7f);
        // A raised forearm is in front of the puff.
        using SKPath fore = arm.IsRaised ? arm.Forearm(9, 0, 1.5f, 10) : new SKPath();
        s.Outside(fore, () => Puff(s, d, arm, d.Main, d.Accent, 0.9f));
    }

    /// <summary>A wide half sleeve with a turned-up hem.</summary>
    public static void Rolled(Sheet s, Draft d, Arm arm)
    {
        var cut = new SetInSleeve(d.Main, 6, 0.74f, 3);
        Sheet at = arm.Along(s, cut.To);
        using SKPath below = at.Closed(SetInSleeve.Below);
        s.Outside(below, () => cut.DrawUpper(s, d, arm));
        // Wider than the sleeve, its ends would stick out on both sides of a raised forearm.
        float width = (arm.RadiusAt(cut.To) + cut.Ease + cut.Flare) / arm.SizeAt(cut.To) + 2;
        at.Band($"{-width},-3 0,2 {width},-3", d.Accent, 13, 2);
        at.Fold("-14,-14 -4,-24 4,-28", d.Main.Deep, 2, 0.9f, 0.1f);
    }

    /// <summary>Where rolled-up shirtsleeves end. Nearer to the elbow, their cuffs would touch the upper arm when it is bent.</summary>
    public const float RolledTo = 1.4f;

    /// <summary>The cuffs of shirtsleeves that are rolled up to below the elbow.</summary>
    public static void RolledUp(Sheet s, Arm arm, Tone cloth)
    {
        Sheet at = arm.Along(s, RolledTo);
        float width = (arm.RadiusAt(RolledTo) + 7.5f) / arm.SizeAt(RolledTo);
        float thick = 9 * arm.SizeAt(RolledTo);
        at.Band($"{-width},-5 0,-1 {width},-5", cloth, thick, 1.9f);
        at.Band($"{-width},3 0,7 {width},3", cloth, thick, 1.9f);
    }

    public static void Cuff(Sheet s, Arm arm, Tone tone) => arm.Along(s, CuffAt(arm)).Band("-16,0 0,3 16,0", tone, 12, 1.9f);

    /// <summary>Where a buttoned cuff is. On a short forearm it would hide the wrist behind the closed hand.</summary>
    public static float CuffAt(Arm arm) => arm.Hand == "none" && arm.Length(1, 2) < 70 * arm.Limb ? 1.58f : 1.84f;

    public static void Cuffed(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 1.5f);
        using SKPath cuff = at.Closed("-21,0! 0,5 21,0! 27,36! 0,43 -27,36!");
        at.Piece(cuff, d.Accent, 2.2f, 6);
        at.Band("-26,34 0,41 26,34", d.Metal, 4.5f, 1.4f);
        foreach (float y in (float[])[13, 25])
            Ornaments.Button(at.Placed(-10, y), d.Metal, 4);
    }

    public static void Epaulette(Sheet s, Draft d, Arm arm)
    {
        Sheet shoulder = arm.Along(s, 0);
        using SKPath board = shoulder.Closed("-26,-12! -8,-24 14,-24 30,-10! 30,2 0,8 -26,2!");
        shoulder.Piece(board, d.Metal, 2, 5);
        Ornaments.Frill(shoulder, "-25,2 0,8 29,2", d.Metal, 16, 11, 1.4f);
    }

    public static void Detached(Sheet s, Draft d, Arm arm)
    {
        const float From = 0.62f;
        Sheet low = arm.Along(s, 1.74f),
            high = arm.Along(s, From + 0.02f);
        using SKPath raised = arm.IsRaised ? arm.Forearm(6, From, 1.8f, 7) : new SKPath();
        bool isFolded = Hides(raised, arm, From);
        using SKPath sleeve = isFolded ? new SKPath(raised) : arm.Shape(6, From, 1.8f, 7),
            below = low.Closed(SetInSleeve.Below),
            above = high.Closed(SetInSleeve.Above),
            end = above.Op(raised, SKPathOp.Difference) ?? new SKPath();
        s.Outside(below, () => s.Outside(end, () => s.Piece(sleeve, d.Main, 2.2f, 8)));
        Creases.Elbow(s, arm, d.Main, 6);
        Ornaments.Frill(low, "-22,-2 0,2 22,-2", d.Second, 24, 8, 1.8f);
        low.Band("-22,-2 0,2 22,-2", d.Accent, 8, 1.7f);
        if (isFolded)
            return;
        s.Outside(raised, () =>
        {
            Ornaments.Frill(high, "21,2 0,-2 -21,2", d.Second, 13, 8, 1.6f);
            high.Band("-21,2 0,6 21,2", d.Accent, 7, 1.7f);
        });
    }

    /// <summary>
    /// Whether a forearm lies on the upper arm where a sleeve or a glove begins. Only the part on the forearm is drawn then: the ends of the hidden
    /// edge would look like splinters beside it.
    /// </summary>
    static bool Hides(SKPath fore, Arm arm, float edge)
    {
        SKPoint middle = arm.At(edge);
        return fore.Contains(middle.X, middle.Y);
    }

    public static void Gloves(Sheet s, Draft d, Arm arm, Tone cloth, float from)
    {
        Sheet top = arm.Along(s, from);
        using SKPath folded = arm.Forearm(12, hasTip: false);
        bool isFolded = Hides(folded, arm, from);
        using SKPath glove = isFolded ? arm.Forearm(2.5f, 0, 1.98f) : arm.Shape(2.5f, from, 1.98f),
            fore = arm.Forearm(4),
            above = top.Closed(SetInSleeve.Above),
            end = above.Op(fore, SKPathOp.Difference) ?? new SKPath();
        s.Outside(end, () => s.Piece(glove, cloth, 2.1f, 6));
        if (Sleeves.Hand(d) == cloth)
            ArmArtist.Hand(s, d, arm, 2.5f);
        if (!isFolded)
            s.Outside(folded, () => top.Band("-17,-2 0,2 17,-2", d.Accent, 7, 1.7f));
        Creases.Elbow(s, arm, cloth, 2.5f);
    }

    public static void Pauldron(Sheet s, Draft d, Arm arm, float size)
    {
        // On a turned trunk, the far shoulder is nearer to the neck.
        float far = MathF.Max(0, d.Stance.Turn * arm.Side);
        Sheet at = arm.Along(s, 0, size * (1 - 0.06f * far), size).Placed(6 * far, 0);
        for (int i = 2; i >= 0; i--)
        {
            float y = i * 20;
            using SKPath plate = at.Closed(
                $"-31,{y - 2}! -22,{y - 24} 0,{y - 33} 24,{y - 26} 35,{y - 4}! 34,{y + 20}! 2,{y + 29} -30,{y + 19}!"
            );
            at.Piece(plate, d.Main, 2.3f, 8);
            at.Band($"-29,{y + 16} 2,{y + 25} 33,{y + 16}", d.Metal, 5, 1.5f);
        }
        at.Trim("-14,-18 2,-25 16,-20", SKColors.White.Alpha(0.8f), 4.5f, 0.1f, 0.1f);
        Ornaments.Jewel(at.Placed(2, -2), d, 6);
    }

    /// <summary>Plates on the forearm and on the tip of the elbow.</summary>
    public static void Vambrace(Sheet s, Draft d, Arm arm)
    {
        Sheet top = arm.Along(s, 1.26f),
            wrist = arm.Along(s, 1.88f);
        float length = arm.Length(1.26f, 1.88f) / arm.Limb;
        top.Part($"-20,-6! 0,4 20,-6! 20,{length * 0.4f} 15,{length}! 0,{length + 5} -15,{length}! -20,{length * 0.4f}", d.Main, 2.3f, 7);
        top.Stroke($"3,8 4,{length * 0.5f} 2,{length - 4}", d.Main.Deep.Alpha(0.6f), 2, 0.5f, 0.2f);
        wrist.Band("-17,0 0,4 17,0", d.Metal, 7, 1.7f);

        SKPoint up = arm.Shoulder - arm.Elbow,
            down = arm.Wrist - arm.Elbow,
            tip = Curve.Scaled(up, -1 / MathF.Max(up.Length, 1)) - Curve.Scaled(down, 1 / MathF.Max(down.Length, 1));
        // A straight arm shows the plate from the front.
        float bent = MathF.Min(tip.Length, 1),
            degrees = bent < 0.4f ? 0 : Curve.Tilt(tip);
        SKPoint at = arm.Elbow + Curve.Scaled(tip, 5 * arm.Limb);
        Sheet elbow = s.Placed(at.X, at.Y, arm.Limb, arm.Limb, degrees);
        // A plate with a ridge down to its point, in a narrow rim.
        elbow.Part("0,-17! 12,-13 17,-3! 10,9 0,20! -10,9 -17,-3! -12,-13", d.Metal, 2.3f, 3);
        elbow.Part("0,-12! 8,-9 12,-2! 7,6 0,14! -7,6 -12,-2! -8,-9", d.Main, 1.5f, 4);
        elbow.Stroke("0,-11 0.6,2 0,13", d.Main.Line, 1.5f, 0.5f, 0.3f);
    }
}
