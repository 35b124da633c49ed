namespace VEM.ContentBuilding.Enemies;

/// <summary>An enemy's drawing with ink and bones.</summary>
public sealed class Enemy
{
    /// <summary>The size of the drawing's unit in hundredths of the battle's unit.</summary>
    const float BattleScale = 3.6f;

    /// <summary>The height of the root above the feet, in units of the drawing. The battle's places for enemies are in mid-air.</summary>
    const float RootHeight = 125;

    /// <summary>How much lower than others a boss stands, so that its head stays in the picture.</summary>
    const float BossSinking = 24;

    const string HurtSkin = "face8",
        HurtVariant = "hurt";

    readonly Motions motions;
    readonly Figure figure = new();

    /// <summary>The slots of parts that throw shadows.</summary>
    readonly HashSet<string> solid = [];

    internal Enemy(EnemyDrawing drawing, Motions motions)
    {
        Drawing = drawing;
        this.motions = motions;
        AddBones();
        foreach ((int index, Run run) in drawing.Runs.Index())
            AddParts(run, $"{run.Bone}.{index}");
        Lighting.Apply(figure, part => solid.Contains(part.Slot) ? Surface.Other : null);
    }

    internal EnemyDrawing Drawing { get; }

    /// <summary>Its bounds, in units of the drawing.</summary>
    public SKRect Body => Drawing.Body;

    /// <summary>Draws it at rest, with its feet at the canvas's origin.</summary>
    /// <param name="floats">Whether it is in the air. Its shadow on the ground is left out then: the only part that hangs on no joint.</param>
    public void Draw(SKCanvas canvas, bool floats = false)
    {
        foreach (FigurePart part in figure.Parts.Where(part => !part.Hidden && part.Place.Skin == Figure.AllSkins))
            if (!floats || part.Place.Bone != EnemyDrawing.Stand)
                canvas.DrawPicture(part.Picture);
    }

    internal SkeletonSource Skeleton(float density) =>
        new(figure, motions.Animations.Keys.ToDictionary(name => name, Animation), density) { IsShared = true };

    AnimationRow Animation(string name)
    {
        Movement movement = motions.Play(name, Drawing.Joints, bone =>
            figure.Parts.Where(part => part.Place.Bone == bone).Select(part => part.Slot)
        );
        foreach (FigurePart eye in figure.Parts.Where(part => part.Place.Variant == HurtVariant))
            movement.Show(eye.Slot, (0, motions.Animations[name].Hurts ? HurtVariant : eye.Slot));
        return movement.For(figure);
    }

    void AddBones()
    {
        figure.Bone("root", null, InBattle(0, -RootHeight));
        figure.Bone("camera1", "root", InBattle(Drawing.Face.MidX, Drawing.Face.MidY));
        figure.Bone("camera2", "root", InBattle(0, Drawing.Body.MidY));
        figure.Bone("camera3", "root", InBattle(0, Drawing.Body.Bottom - Drawing.Body.Height / 5));
        figure.Bone("boss_position", "root", InBattle(Drawing.Face.MidX, Drawing.Face.MidY - BossSinking));
        figure.Bones.Add(new FigureBone(EnemyDrawing.Stand, "root", SKPoint.Empty, Scale: BattleScale));
        foreach (Joint joint in Drawing.Joints)
            figure.Bone(joint.Name, joint.Parent, joint.Pivot);

        static SKPoint InBattle(float x, float y) => new(x * BattleScale, y * BattleScale);
    }

    void AddParts(Run run, string slot)
    {
        var place = new Place(slot, run.Bone)
        {
            Hidden = Drawing.Joints.Exists(joint => joint.Name == run.Bone && motions.Hides(joint)),
            Soft = run.Marks.TrueForAll(mark => mark.Finish == Finish.Glow),
        };
        FigurePart part = Inker.Paint(place, run.Marks);
        figure.Parts.Add(part);
        if (run.Marks.Exists(mark => mark.IsSolid))
            solid.Add(slot);
        if (run.Hurt is null)
            return;
        FigurePart hurt = Inker.Paint(place with { Variant = HurtVariant }, run.Hurt);
        figure.Parts.AddRange(
            hurt,
            part with
            {
                Place = place with { Skin = Figure.CalmSkin },
            },
            hurt with
            {
                Place = place with { Skin = HurtSkin },
            }
        );
    }
}
