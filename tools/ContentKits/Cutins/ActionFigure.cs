namespace VEM.ContentBuilding.Cutins;

/// <summary>
/// A character in the poses of her cut-ins. Her body and her weapon are drawn once. Each act has its own arms, face and trail, as variants
/// of their slots.
/// </summary>
sealed class ActionFigure
{
    /// <summary>The bone that positions the whole figure. It lies in the middle of her face.</summary>
    public const string View = "view";
    public const string Aura = "aura";

    const float Turn = 2.1f;
    const float LowestSeen = 920;
    const float ArcRadius = 300;
    const float PartDensity = 1;

    /// <summary>The scale at which claws and gauntlets are drawn, because they are often shown enlarged.</summary>
    public const float WornSize = 2;

    static readonly SKPoint face = new(0, 160);

    readonly Parts parts;

    public ActionFigure(Performer performer, Parts parts)
    {
        (Performer, this.parts) = (performer, parts);
        int way = performer.Way;
        // Neighbours in a picture hold their heads differently.
        float tilt = (performer.Who.Id / 1000 % 5) switch
        {
            0 => 9,
            1 => -6,
            2 => 5,
            3 => -9,
            _ => 1,
        };
        Stance = new Stance(Turn * way, 1.25f * way, -30 * way, 0.08f, tilt, Knee: 60, Depth: performer.Depth)
        {
            Build = Build.Of(performer.Who.Build),
        };
        if (performer.Gaze is { } gaze)
            Stance = Stance.LookingTowards(gaze);
        Figure = FigureArtist.Draw(new Draft(performer.Who, Stance), DrawArms, DrawFaces);
        Figure.Remove(part => part.Place.Hidden);
        Figure.Bottom = Math.Min(Figure.Bottom, LowestSeen);
        Surfaces.LightEdges(Figure, AttributeColors.Of(performer.Who.Attribute), way);
        // The root must rotate around the hips: bare legs are attached to the root, and stockings to the hips.
        Figure.Bones[0] = Figure.Bones[0] with { Parent = View, At = Figure.Bones[1].At };
        Figure.Bones.InsertRange(0, [new("picture", null, face), new(View, "picture", face)]);
        foreach ((Act act, Pose pose) in performer.Poses)
            DrawTrail(act, pose);
        if (performer.Transforms)
            AddBehind(Aura, "Aura", new SKPoint(0, 300), degrees: 0, size: 2.6f);
    }

    public Performer Performer { get; }
    public Stance Stance { get; }
    public Figure Figure { get; }

    /// <summary>Whether the weapon is worn, one on each hand, as claws and gauntlets are.</summary>
    public bool IsWeaponWorn => Weapons.HoldOf(Performer.Who.Weapon).Pose is null;

    public static string TrailOf(Act act) => $"trail_{act}";

    public Limbs LimbsOf(Pose pose) => new(Stance, Performer, pose);

    /// <summary>Takes her weapon away, with the fist that holds it.</summary>
    public void Disarm() => Figure.Remove(part => part.Slot.EndsWith("_weapon"));

    void DrawArms(Draft d)
    {
        foreach ((Act act, Pose pose) in Performer.Poses)
        foreach (Arm arm in (Arm[])[LimbsOf(pose).Armed, LimbsOf(pose).Free])
        {
            d.Figure.Draw(new(arm.Bone, arm.Bone) { Variant = $"{act}", Skinned = ArmArtist.Skin(d, arm) }, s =>
                ArmArtist.Paint(s, d, arm)
            );
            // Collars and short capes cover the arms, but not a hand that lies on the chest.
            if (IsOnChest(d, arm))
                d.Figure.Draw(new($"{arm.Bone}_front", arm.Bone) { Variant = $"{act}", Skinned = ArmArtist.Skin(d, arm) }, s =>
                {
                    using SKPath elbow = arm.Along(s, 1.15f).Closed("-90,0! 90,0! 90,-300! -90,-300!"),
                        upper = Solid.Tube(arm.Shoulder, Curve.Between(arm.Shoulder, arm.Elbow, 0.9f), 2.4f * arm.RadiusAt(0.5f));
                    s.Outside(elbow, () => ArmArtist.Paint(s, d, arm));
                    // With a hard edge, a seam would show on the sleeve.
                    s.Fade(upper, 3);
                });
        }

        Limbs any = LimbsOf(Performer.Poses[Act.Ready]);
        foreach (Arm arm in IsWeaponWorn ? [any.Armed, any.Free] : (Arm[])[any.Armed])
        {
            string bone = WeaponOn(arm);
            d.Figure.Bone(bone, arm.Bone, arm.Shoulder);
            d.Figure.Draw(new(IsWeaponWorn ? "weapon_over" : "weapon", bone, bone), arm.Shoulder, s => DrawWeapon(s, d, arm));
            // A part of its own, because the shade along the edge of a weapon is too broad for fingers.
            if (!IsWeaponWorn && Weapons.HoldOf(d.Who.Weapon).Grip)
                d.Figure.Draw(new("hands", bone, $"{arm.Bone}_fist_weapon"), arm.Shoulder, s =>
                    Hands.Grip(s.Placed(0, 0, -arm.HandSize / arm.Near, arm.HandSize / arm.Near), Sleeves.Hand(d))
                );
        }
    }

    static bool IsOnChest(Draft d, Arm arm)
    {
        SKPoint heart = d.Stance.Body(new SKPoint(0, 400));
        return arm.Hand is "flat" or "fist"
            && arm.IsRaised
            && MathF.Abs(arm.Wrist.X - heart.X) < 75
            && MathF.Abs(arm.Wrist.Y - heart.Y) < 75;
    }

    /// <summary>The bone of an arm's weapon. It is at the shoulder in the setup pose, and animations move it to the hand.</summary>
    public static string WeaponOn(Arm arm) => $"{arm.Bone}_weapon";

    void DrawWeapon(Sheet s, Draft d, Arm arm) =>
        Weapons.Draw(IsWeaponWorn ? s.Placed(0, 0, arm.Side * WornSize, WornSize, 180) : s, d, d.Who.Weapon);

    void DrawFaces(Draft d)
    {
        FaceArtist.Blank(d);
        List<FigurePart> all = d.Figure.Parts;
        foreach ((Act act, Expression expression) in Performer.Faces)
        {
            int first = all.Count;
            FaceArtist.Express(d, expression);
            for (int i = first; i < all.Count; i++)
                all[i] = all[i] with { Place = all[i].Place with { Skin = Figure.AllSkins, Serves = [], Variant = $"{act}" } };
        }
    }

    void DrawTrail(Act act, Pose pose)
    {
        Limbs limbs = LimbsOf(pose);
        (string slot, string part) = (TrailOf(act), $"{pose.Trail}");
        SKPoint reach = limbs.Tip - limbs.Armed.Shoulder;
        switch (pose.Trail)
        {
            case Trail.Arc:
                float degrees = float.RadiansToDegrees(MathF.Atan2(reach.X, -reach.Y));
                AddBehind(slot, part, limbs.Armed.Shoulder, degrees, reach.Length / ArcRadius, isFlipped: pose.Swing < 0);
                break;
            case Trail.Thrust or Trail.Impact:
                AddBehind(slot, part, limbs.Tip, pose.Weapon, size: 1.6f);
                break;
            case Trail.Flare or Trail.Sigil:
                AddBehind(slot, part, pose.Trail == Trail.Flare ? limbs.Tip : limbs.Free.At(2.25f), degrees: 0, size: 1.45f);
                break;
        }
    }

    /// <summary>Puts the middle of a part on a point behind the figure, with a bone and a slot of its own.</summary>
    void AddBehind(string slot, string part, SKPoint at, float degrees, float size, bool isFlipped = false)
    {
        using SKImage image = parts.Draw(part, Performer.Who, PartDensity);
        (float width, float height) = (image.Width / PartDensity, image.Height / PartDensity);
        SKRect area = SKRect.Create(at.X - width / 2, at.Y - height / 2, width, height);
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(area);
        canvas.Scale(isFlipped ? -1 : 1, 1, at.X, at.Y);
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear));
        SKRect drawn = canvas
            .TotalMatrix.PreConcat(SKMatrix.CreateScaleTranslation(1 / PartDensity, 1 / PartDensity, area.Left, area.Top))
            .MapRect(Painted(image));
        Figure.Bones.Add(new FigureBone(slot, "chest", at, -degrees, size));
        Figure.Parts.Insert(0, new FigurePart(new(slot, slot) { Hidden = true, Soft = slot == Aura }, recorder.EndRecording(), drawn));
    }

    /// <summary>The bounds of the pixels that are not empty. An arc fills only a corner of its drawing.</summary>
    static SKRect Painted(SKImage image)
    {
        using SKPixmap pixels = image.PeekPixels();
        SKRect painted = SKRect.Empty;
        for (int y = 0; y < image.Height; y++)
        for (int x = 0; x < image.Width; x++)
        {
            if (pixels.GetPixelAlpha(x, y) > 0)
                painted = painted.IsEmpty ? SKRect.Create(x, y, 1, 1) : SKRect.Union(painted, SKRect.Create(x, y, 1, 1));
        }
        return painted;
    }
}
