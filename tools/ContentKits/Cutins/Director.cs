namespace VEM.ContentBuilding.Cutins;

/// <summary>Turns a shot into one figure's animation.</summary>
sealed class Director(ActionFigure actor, Shot shot)
{
    readonly Movement movement = new(shot.Beats[^1].At);

    public AnimationRow Film(bool isTransformed)
    {
        Place();
        ShowActs();
        MoveWeapon(limbs => limbs.Armed, pose => pose.Armed);
        if (actor.IsWeaponWorn)
            MoveWeapon(limbs => limbs.Free, pose => pose.Free);
        AddWind();
        if (isTransformed)
            movement.Show(ActionFigure.Aura, (0, ActionFigure.Aura)).Swing(ActionFigure.Aura, 5, shot.Gusts);
        return movement.For(actor.Figure);
    }

    void Place()
    {
        int way = actor.Performer.Way;
        Move(ActionFigure.View, (beat, pose) =>
            new(beat.X * way + pose.X * beat.Room * beat.Zoom, beat.Y + pose.Y * beat.Room * beat.Zoom)
        );
        Size(ActionFigure.View, (beat, _) => beat.Zoom);
        Turn(ActionFigure.View, (beat, pose) => pose.Lean * (0.5f + beat.Done / 2));
        Turn("root", (_, pose) => pose.Arch);
        Turn("waist", (_, pose) => -pose.Arch / 2);
        Turn("chest", (_, pose) => -pose.Arch / 2);
        Turn("head", (beat, pose) => pose.Head * beat.Done);
        Turn("arm_r", (beat, pose) => pose.Swing * (beat.Done - 1));
        Turn("arm_l", (beat, pose) => pose.Swing * (1 - beat.Done) / 3);
    }

    bool Has(string slot, Act act) => actor.Figure.Parts.Any(part => part.Slot == slot && part.Place.Variant == $"{act}");

    void ShowActs()
    {
        foreach (string slot in actor.Figure.Parts.Where(part => part.Place.Variant is not null).Select(part => part.Slot).Distinct())
            movement.Show(slot, [.. shot.Beats.Select(beat => (beat.At, Has(slot, beat.Act) ? $"{beat.Act}" : null))]);
        foreach (Act act in shot.Beats.Select(beat => beat.Act).Distinct().Where(act => actor.Performer.Poses[act].Trail is not null))
        {
            string trail = ActionFigure.TrailOf(act);
            movement.Show(trail, [.. shot.Beats.Select(beat => (beat.At, beat.Act == act ? trail : null))]);
            movement.Fade(trail, [.. shot.Beats.Select(beat => (beat.At, $"ffffff{(int)(beat.Trail * 255):x2}"))]);
            if (actor.Performer.Poses[act].Trail == Trail.Arc)
                Turn(trail, (beat, pose) => pose.Swing * (beat.Done - 1));
            else
                Size(trail, (beat, _) => 0.3f + 0.7f * beat.Done * beat.Done);
        }
    }

    void MoveWeapon(Func<Limbs, Arm> armOf, Func<Pose, ArmPose> poseOf)
    {
        bool isWorn = actor.IsWeaponWorn;
        string bone = ActionFigure.WeaponOn(armOf(actor.LimbsOf(actor.Performer.Poses[Act.Ready])));
        Move(bone, (_, pose) =>
        {
            Limbs limbs = actor.LimbsOf(pose);
            SKPoint way = (isWorn ? armOf(limbs).Wrist : limbs.Grip) - armOf(limbs).Shoulder;
            return new SKPoint(way.X, -way.Y);
        });
        Turn(bone, (_, pose) => isWorn ? poseOf(pose).Fore : pose.Weapon);
        Size(bone, (_, pose) => poseOf(pose).Near * (isWorn ? 1.35f / ActionFigure.WornSize : Limbs.WeaponSize));
    }

    /// <summary>The chain of the skirt on the side from which the wind comes.</summary>
    string Windward => actor.Performer.Way > 0 ? "skirt_l" : "skirt_r";

    void AddWind()
    {
        float late = 0;
        foreach ((string name, Flow flow) in actor.Figure.Flows.Where(flow => flow.Key != "spine"))
        {
            // The wind presses a skirt against the leg on its side, which it would uncover otherwise.
            float aside = name == Windward ? 0 : Looseness.Of(name).Wind * shot.Wind;
            late += 0.13f;
            if (name.StartsWith("wing"))
                movement.Stretch(flow.Bones[0], (0, shot.Wings, 1));
            for (int i = 0; i < flow.Bones.Count; i++)
                movement.Swing(flow.Bones[i], 1.5f + aside * 0.2f, shot.Gusts, late + 0.2f * i, -aside * actor.Performer.Way);
        }
    }

    // The angles of poses are clockwise, those of bones counter-clockwise.
    void Turn(string bone, Func<Beat, Pose, float> degrees) => movement.Turn(bone, [.. Keys(degrees).Select(key => (key.At, -key.Value))]);

    void Move(string bone, Func<Beat, Pose, SKPoint> to) =>
        movement.Move(bone, [.. Keys(to).Select(key => (key.At, key.Value.X, key.Value.Y))]);

    void Size(string bone, Func<Beat, Pose, float> size) =>
        movement.Stretch(bone, [.. Keys(size).Select(key => (key.At, key.Value, key.Value))]);

    IEnumerable<(float At, T Value)> Keys<T>(Func<Beat, Pose, T> value) =>
        shot.Beats.Select(beat => (beat.At, value(beat, actor.Performer.Poses[beat.Act])));
}
