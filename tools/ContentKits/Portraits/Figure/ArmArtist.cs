namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the arms: the free one in the character's pose, and the other both at rest and with the weapon.</summary>
static class ArmArtist
{
    /// <summary>The scale of a hand on an arm of normal thickness.</summary>
    public const float HandSize = 1.45f;

    /// <summary>The size of claws and gauntlets compared with the hand, so that those on both hands don't touch.</summary>
    const float WornWeaponSize = 0.9f;

    /// <summary>The distance from the wrist to what thumb and fingers hold between them, on a hand that isn't scaled.</summary>
    const float ToPinch = 17;

    /// <summary>
    /// The distance from the wrist to the middle of what the hand closes around, on an arm of normal thickness. It is short enough for the fist
    /// to touch the cuff.
    /// </summary>
    public const float WristToGrip = 13 * HandSize;

    public static void Draw(Draft d)
    {
        Posture pose = Poses.Of(d.Who.Pose);
        Hold? load = d.Who.Carries is { } thing ? Keepsakes.HoldOf(thing) : null;
        // What both hands hold decides how the free arm is held.
        string word = load is { InBoth: true, Pose: { } both } ? both : pose.Free;
        Arm free = Arm.Of(d, 1, word);
        DrawAtRest(d, pose, free, load);
        DrawArmed(d, pose, free, word);
    }

    /// <summary>Draws both arms as they are while no weapon is shown.</summary>
    static void DrawAtRest(Draft d, Posture pose, Arm free, Hold? load)
    {
        // The thing that both hands hold is drawn with the right arm, and lies on the fingers of the left one.
        Limb(d, free, load is { InBoth: true } ? "arm_r" : free.Bone + pose.Layer, free.Bone);
        if (load is null)
            Limb(d, Arm.Of(d, -1, pose.Other), "arm_r", "arm_r");
        else
            Carry(d, d.Who.Carries!, load, free);
    }

    /// <summary>Draws the weapon, and the arm that takes it. The free arm stays as it is.</summary>
    /// <param name="word">How the free arm is held. The other one is held alike if the weapon is worn on both hands.</param>
    static void DrawArmed(Draft d, Posture pose, Arm free, string word)
    {
        Hold hold = Weapons.HoldOf(d.Who.Weapon);
        if (hold.InBoth && free.Hand != "hold")
            throw new InvalidDataException(
                $"The weapon '{d.Who.Weapon}' lies on both hands, so it doesn't go with the pose '{d.Who.Pose}', unless she also carries it."
            );
        Arm armed = Arm.Of(d, -1, hold.Pose ?? word);
        string layer =
            hold.Pose is null ? armed.Bone + pose.Layer
            : hold.Layer == "weapon_over" ? "arm_r_over"
            : "arm_r";
        Limb(d, armed, layer, "arm_r_hold", hidden: true);
        if (hold.Pose is null)
        {
            foreach ((Arm arm, string slot) in ((Arm, string)[])[(armed, "weapon"), (free, "weapon_l")])
                d.Figure.Draw(new("hands", arm.Bone, slot) { Hidden = true }, s =>
                    Weapons.Draw(HandSheet(s, arm).Placed(0, 2, WornWeaponSize, WornWeaponSize), d, d.Who.Weapon)
                );
            return;
        }
        SKPoint grip = GripOf(d, armed, hold);
        d.Figure.Bone("weapon", "arm_r", grip);
        d.Figure.Draw(new(hold.Layer, "weapon", "weapon") { Hidden = true }, s =>
        {
            Weapons.Draw(s.Placed(grip.X, grip.Y, 1, 1, hold.Degrees), d, d.Who.Weapon);
            if (hold.InBoth)
                Thumbs(s, d, [armed, free], s => Keepsakes.Cover(s.Placed(grip.X, grip.Y, 1, 1, hold.Degrees), d.Who.Weapon));
        });
        if (!hold.Grip)
            return;
        d.Figure.Draw(new(hold.Layer == "weapon_over" ? "arm_l_over" : "hands", "arm_r", "hand_r") { Hidden = true }, s =>
            Hands.Grip(GripSheet(s, armed, grip, hold.Degrees), Sleeves.Hand(d))
        );
    }

    /// <summary>Draws the resting arm and what it holds as one part, because the arm with the weapon replaces both.</summary>
    static void Carry(Draft d, string thing, Hold hold, Arm free)
    {
        Arm arm = Arm.Of(d, -1, hold.Pose!);
        SKPoint grip = GripOf(d, arm, hold);
        Arm[] holding = hold.InBoth ? [arm, free] : [arm];
        d.Figure.Draw(
            new("arm_r", "arm_r") { Skinned = hold.Grip ? Skin(d, arm, (grip, hold.Degrees)) : SkinBeside(d, holding, Cover) },
            s =>
            {
                Paint(s, d, arm);
                Keepsakes.Draw(Held(s), d, thing);
                if (hold.Grip)
                    Hands.Grip(GripSheet(s, arm, grip, hold.Degrees), Sleeves.Hand(d));
                else
                    Thumbs(s, d, holding, Cover);
            }
        );

        Sheet Held(Sheet s) => s.Placed(grip.X, grip.Y, 1, 1, hold.Degrees);
        SKPath Cover(Sheet s) => Keepsakes.Cover(Held(s), thing);
    }

    /// <summary>Draws the thumbs in front of what lies on the fingers.</summary>
    static void Thumbs(Sheet s, Draft d, Arm[] holding, Func<Sheet, SKPath> coverOf)
    {
        foreach (Arm arm in holding)
        {
            // Beside the thing, the thumb rises out of the hand. In front of the thing, it is solid from its root on, so that the thing doesn't
            // show through. Both halves meet beyond the thing's outline.
            using SKPath cover = coverOf(s),
                edge = new(cover);
            edge.Transform(SKMatrix.CreateTranslation(1.8f * arm.Side, 0.9f));
            using SKPath front = Solid.Join(cover, edge);
            Sheet at = HandSheet(s, arm);
            Hands.Thumb(at, arm.Hand, Sleeves.Hand(d), rise: 0.22f);
            if (arm.Side > 0)
            {
                // The left hand is another part, which moves a little by itself, so the thumb runs out before its root.
                using SKPath root = at.Oval(2, 3, 10, 10);
                s.Fade(root, 3);
            }
            s.Inside(front, () => Hands.Thumb(at, arm.Hand, Sleeves.Hand(d), rise: 0.01f));
        }
    }

    /// <summary>Returns where skin is seen beside a thing that lies on the fingers, and in front of it.</summary>
    static SKPath? SkinBeside(Draft d, Arm[] holding, Func<Sheet, SKPath> coverOf)
    {
        using SKPath? skin = Skin(d, holding[0]);
        if (skin is null)
            return null;
        var sheet = Sheet.ForShapes();
        using SKPath cover = coverOf(sheet);
        return Solid.JoinOwned([
            skin.Op(cover, SKPathOp.Difference) ?? new SKPath(),
            .. holding.Select(arm => Hands.ThumbShape(HandSheet(sheet, arm), arm.Hand)),
        ]);
    }

    /// <summary>Returns where a thing is held: in the hand, or between both hands in front of the body.</summary>
    static SKPoint GripOf(Draft d, Arm arm, Hold hold)
    {
        if (hold.InBoth)
            return Curve.Between(arm.Wrist, Arm.Of(d, 1, hold.Pose!).Wrist, 0.5f) - new SKPoint(0, 12);
        if (arm.Hand == "pinch")
            return arm.Wrist + SKMatrix.CreateRotationDegrees(arm.Degrees).MapVector(0, ToPinch * arm.HandSize);
        return arm.At(2 + WristToGrip / MathF.Max(arm.Length(1, 2), 1));
    }

    /// <summary>A raised hand shows its palm, so its thumb is on the other side.</summary>
    static Sheet HandSheet(Sheet s, Arm arm)
    {
        bool isPalm =
            (arm.Hand is "open" or "offer" or "fist" or "paw" or "pinch" or "point" or "peace")
            && MathF.Cos(float.DegreesToRadians(arm.Degrees)) < 0.3f;
        float size = arm.HandSize,
            wider = size / arm.SizeAt(2);
        if (arm.Hand is "none" or "hidden")
            return arm.Along(s, 2, wider, wider);
        return s.Placed(arm.Wrist.X, arm.Wrist.Y, (isPalm ? 1 : -1) * arm.Side * size, size, arm.Degrees);
    }

    static void Limb(Draft d, Arm arm, string layer, string slot, bool hidden = false) =>
        d.Figure.Draw(new(layer, arm.Bone, slot) { Hidden = hidden, Skinned = Skin(d, arm) }, s => Paint(s, d, arm));

    /// <summary>Returns where an arm shows skin beside its sleeve. Null if it is all skin, or if the hand is gloved.</summary>
    /// <param name="grip">The place and the rotation of what the hand closes around.</param>
    public static SKPath? Skin(Draft d, Arm arm, (SKPoint At, float Degrees)? grip = null)
    {
        if (Sleeves.Hand(d) != d.Skin || Sleeves.EndOf(d, arm) is not { } sleeve)
            return null;
        var sheet = Sheet.ForShapes();
        using SKPath wrist = arm.Shape(from: MathF.Min(sleeve.Place, 1.95f)),
            palm = Hands.Shape(HandSheet(sheet, arm), arm.Hand),
            whole = Solid.Join(wrist, palm),
            covered = arm.Along(sheet, sleeve.Place).Placed(0, sleeve.Cuff).Closed("-60,0! 60,0! 60,-90! -60,-90!"),
            hand = whole.Op(covered, SKPathOp.Difference) ?? new SKPath();
        using SKPath? uncovered = Sleeves.Uncovered(sheet, d, arm);
        SKPath seen = uncovered is null ? new SKPath(hand) : hand.Op(uncovered, SKPathOp.Intersect) ?? new SKPath();
        return grip is { } rod ? Solid.JoinOwned(seen, Hands.Shape(GripSheet(sheet, arm, rod.At, rod.Degrees), "grip")) : seen;
    }

    static Sheet GripSheet(Sheet s, Arm arm, SKPoint at, float degrees) => s.Placed(at.X, at.Y, -arm.HandSize, arm.HandSize, degrees);

    /// <summary>Draws one arm with its sleeve and its hand.</summary>
    public static void Paint(Sheet s, Draft d, Arm arm)
    {
        using SKPath limb = arm.Shape(from: Sleeves.BareFrom(d));
        s.Fill(limb, BodyArtist.Flesh(d.Skin));
        s.Shade(limb, d.Skin.Shade, 5);
        Warm(s, arm, limb);
        if (Sleeves.BareFrom(d) > 0)
            s.Outline(limb, d.Skin.Line, 2);
        else
        {
            // On a bare shoulder, the outline is the body's.
            using SKPath joint = SetInSleeve.Joint(d, arm);
            s.Outside(joint, () => s.Outline(limb, d.Skin.Line, 2));
            // A bare shoulder runs out into the body, or into the armhole.
            using SKPath inside = SetInSleeve.Armhole(d, arm);
            s.Fade(inside, 3.5f);
            if (d.Top.IsStrapless)
            {
                // The neckline runs on to the armpit, in front of the arm.
                using SKPath bodice = SetInSleeve.Bodice(d, arm);
                s.Fade(bodice, 0.7f);
            }
        }
        Sleeves.DrawUpper(s, d, arm);
        if (arm.IsRaised)
        {
            using SKPath fore = arm.Forearm(),
                edge = arm.Forearm(hasTip: false);
            s.Haze(fore, d.Skin.Deep.Alpha(0.35f), 3, 1, 4);
            s.Fill(fore, BodyArtist.Flesh(d.Skin));
            s.Shade(fore, d.Skin.Shade, 5);
            Warm(s, arm, fore);
            Bent(s, arm, limb, fore, d.Skin, 2, inner: edge);
        }
        else
            Fold(s, arm, d.Skin);
        Hand(s, d, arm);
        Sleeves.DrawLower(s, d, arm);
        using SKPath? uncovered = Sleeves.Uncovered(s, d, arm);
        if (uncovered is null)
            return;
        using SKPath wrist = arm.Shape(from: 1.5f);
        s.Inside(uncovered, () =>
        {
            s.Fill(wrist, BodyArtist.Flesh(Sleeves.Hand(d)));
            s.Shade(wrist, Sleeves.Hand(d).Shade, 4);
            s.Outline(wrist, Sleeves.Hand(d).Line, 2);
            Hand(s, d, arm);
        });
        // The edge of the sleeve throws a short shadow on the wrist.
        SKPoint way = Curve.Scaled(Curve.Unit(arm.Wrist - arm.Elbow), 7 * arm.Limb);
        using SKPath dark = Curve.Outside(uncovered, way.X, way.Y);
        s.Inside(wrist, () =>
        {
            s.Inside(uncovered, () => s.Haze(dark, Sleeves.Hand(d).Deep.Alpha(0.8f), 3));
            s.Outline(uncovered, d.Main.Line, 2);
        });
    }

    /// <summary>Lets the blood shine through where the skin is thin: at the elbow and on the shoulder.</summary>
    static void Warm(Sheet s, Arm arm, SKPath skin) => s.Inside(skin, () =>
        {
            s.Glow(arm.Elbow.X, arm.Elbow.Y, 21 * arm.Limb, 21 * arm.Limb, Complexion.Blood.Alpha(0.3f));
            s.Glow(arm.Shoulder.X, arm.Shoulder.Y, 20 * arm.Limb, 20 * arm.Limb, Complexion.Blood.Alpha(0.16f));
        });

    /// <summary>Draws the fold on the inner side of a bare elbow, where the forearm presses against the upper arm. A sleeve that covers the elbow is drawn over it.</summary>
    static void Fold(Sheet s, Arm arm, Tone skin)
    {
        SKPoint up = Curve.Unit(arm.Shoulder - arm.Elbow),
            inwards = up + Curve.Unit(arm.Wrist - arm.Elbow);
        if (arm.Bend < 0.3f)
            return;
        inwards = Curve.Scaled(inwards, arm.RadiusAt(1) / inwards.Length);
        // The inner edges of both halves meet here.
        SKPoint corner = arm.Elbow + Curve.Scaled(inwards, 1 / MathF.Sqrt(1 - arm.Bend * arm.Bend)),
            end = arm.Elbow + Curve.Scaled(inwards, 0.25f) + Curve.Scaled(up, 0.35f * arm.RadiusAt(1));
        using SKPath line = Curve.Straight([corner, end], closed: false),
            hollow = Solid.Tube(corner, end, 4);
        s.Haze(hollow, skin.Deep.Alpha(0.3f), 2.5f, 0, 2);
        s.Fold(line, skin.Line.Alpha(0.35f), 1.5f, 0.9f, 0.05f);
    }

    /// <summary>Darkens the opening of a sleeve where it leads up the arm.</summary>
    public static void Hollow(Sheet s, Arm arm, SKPath opening, SKColor dark)
    {
        using var around = new SKPath(opening) { FillType = SKPathFillType.InverseWinding };
        SKPoint way = Curve.Scaled(Curve.Unit(arm.Wrist - arm.Elbow), 9 * arm.Limb);
        s.Inside(opening, () => s.Haze(around, dark, 6, way.X, way.Y));
    }

    /// <summary>
    /// Outlines the forearm where it covers the upper arm. The elbow is part of the whole arm's outline.
    /// </summary>
    /// <param name="inner">
    /// The forearm without the elbow's tip. The upper end of the tip would show as a corner where the line between both halves runs out.
    /// </param>
    public static void Bent(Sheet s, Arm arm, SKPath whole, SKPath fore, Tone tone, float line, float ease = 0, SKPath? inner = null)
    {
        SKPoint up = arm.Shoulder - arm.Elbow,
            down = arm.Wrist - arm.Elbow;
        // 1 when the forearm lies on the upper arm, 0 at a right angle.
        float folded = MathF.Max(0, (up.X * down.X + up.Y * down.Y) / MathF.Max(up.Length * down.Length, 1)),
            radius = (arm.RadiusAt(1) + ease) * (2.9f - 1.2f * folded);
        using SKPath elbow = s.Oval(arm.Elbow.X, arm.Elbow.Y, radius, radius);
        s.Outside(elbow, () => s.Outline(fore, tone.Line, line));
        // Towards the elbow the line between both halves runs out.
        using SKPath back = Behind(arm);
        foreach (float size in (float[])[0.8f, 0.62f])
        {
            using SKPath near = s.Oval(arm.Elbow.X, arm.Elbow.Y, radius * size, radius * size),
                clear = Solid.Join(near, back);
            s.Inside(elbow, () => s.Outside(clear, () => s.Outline(inner ?? fore, tone.Line.Alpha(0.35f), line * 0.8f)));
        }
        s.Inside(elbow, () => s.Outline(whole, tone.Line, line));
    }

    /// <summary>The half of the forearm, and all beside it, that is turned away from the upper arm.</summary>
    static SKPath Behind(Arm arm)
    {
        SKPoint up = arm.Shoulder - arm.Elbow,
            way = Curve.Scaled(Curve.Unit(arm.Wrist - arm.Elbow), 300);
        var aside = new SKPoint(-way.Y, way.X);
        if (aside.X * up.X + aside.Y * up.Y > 0)
            aside = Curve.Scaled(aside, -1);
        return Curve.Straight([arm.Elbow - way, arm.Elbow + way, arm.Elbow + way + aside, arm.Elbow - way + aside]);
    }

    /// <summary>Draws the hand together with the end of the forearm, so that no line lies between them.</summary>
    /// <param name="ease">How much wider than the bare arm the wrist is, in a glove.</param>
    public static void Hand(Sheet s, Draft d, Arm arm, float ease = 0)
    {
        const float From = 1.75f;
        using SKPath wrist = arm.Shape(ease, From - 0.35f),
            above = arm.Along(s, From).Closed("-60,0! 60,0! 60,-180! -60,-180!");
        s.Outside(above, () => Hands.Draw(HandSheet(s, arm), arm.Hand, Sleeves.Hand(d), arm.Hand == "hidden" ? null : wrist));
    }
}
