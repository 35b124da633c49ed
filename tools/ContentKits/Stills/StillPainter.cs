using VEM.ContentBuilding.Cutins;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Sceneries;

namespace VEM.ContentBuilding.Stills;

/// <summary>Paints a still from the motifs of sceneries, the figures of cut-ins, and enemies.</summary>
sealed class StillPainter(string contentFolder)
{
    const string Animation = "still";
    const float HaloWidth = 7;

    /// <summary>Figures are drawn larger than they are shown, so that they stay sharp when they are rotated.</summary>
    const float Oversize = 1.5f;

    static readonly SKImageInfo size = new(1280, 720);

    readonly Motifs motifs = new(contentFolder);
    readonly CutinTable cutins = CutinTable.Read(contentFolder);
    readonly Parts parts = Parts.Read(contentFolder);
    readonly Dictionary<int, CharacterRecipe> characters = CharacterRecipes.Read(contentFolder).Characters.ToDictionary(who => who.Id);
    readonly Dictionary<int, EnemySource> enemies = EnemyKit.Sources(contentFolder).ToDictionary(enemy => enemy.Id);

    /// <summary>Everything from which the picture is made, as one text.</summary>
    public string SourcesOf(Still still)
    {
        IEnumerable<string> used = still.Planes.SelectMany(plane => plane.Steps).Select(step => step.Motif).OfType<string>().Distinct();
        IEnumerable<object> cast = still
            .Planes.SelectMany(plane => plane.Cast ?? [])
            .Select(figure => enemies.TryGetValue(figure.Who, out EnemySource? enemy) ? enemy.Recipe : (object)PerformerOf(figure));
        return JsonSerializer.Serialize((object[])[still, parts, .. used.Select(motifs.Text), .. cast]);
    }

    public SKImage Paint(Still still)
    {
        (SKColor air, SKColor light) = (SKColor.Parse(still.Air), SKColor.Parse(still.Light));
        using SKSurface surface = SKSurface.Create(size);
        using var tint = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate);
        using var halo = SKImageFilter.CreateDropShadow(0, 0, HaloWidth, HaloWidth, air);
        using var lit = new SKPaint { ColorFilter = tint, ImageFilter = halo };
        SKCanvas canvas = surface.Canvas;
        var scenery = new LayerPainter(canvas, motifs, size.Rect, air);
        foreach (Still.Plane plane in still.Planes)
        {
            Array.ForEach(plane.Steps, scenery.Paint);
            foreach (Still.Figure figure in plane.Cast ?? [])
            {
                canvas.SaveLayer(lit);
                canvas.Translate(figure.X, figure.Y);
                canvas.Scale(figure.Zoom);
                if (enemies.TryGetValue(figure.Who, out EnemySource? enemy))
                    Draw(canvas, enemy, figure.Floats);
                else
                    Draw(canvas, figure);
                canvas.Restore();
            }
        }
        return surface.Snapshot();
    }

    static void Draw(SKCanvas canvas, EnemySource enemy, bool floats)
    {
        // Stills are painted in parallel, and several of them can show the same enemy.
        lock (enemy)
            enemy.Enemy.Value.Draw(canvas, floats);
    }

    void Draw(SKCanvas canvas, Still.Figure figure)
    {
        var pack = new SkeletonPack(Animation, () =>
        {
            var actor = new ActionFigure(PerformerOf(figure), parts);
            if (!figure.Armed)
                actor.Disarm();
            var shot = new Shot([new Beat(0, Act.Ready, Room: 0), new Beat(1, Act.Ready, Room: 0)], figure.Wind);
            AnimationRow held = new Director(actor, shot).Film(isTransformed: false);
            return new SkeletonSource(actor.Figure, new Dictionary<string, AnimationRow> { [Animation] = held }, figure.Zoom * Oversize);
        });
        using var stage = new Stage(pack.Files);
        stage.DrawRoot(canvas, Figure.AllSkins, time: 0, Animation);
    }

    /// <summary>The direction from a face to a point. Its length is below 1 if the point is near.</summary>
    static SKPoint Towards(string place, SKPoint face)
    {
        const float Far = 300;
        if (Numbers.Read(place) is not [var x, var y])
            throw new InvalidDataException($"'{place}' is no place to look at.");
        SKPoint way = new SKPoint(x, y) - face;
        float length = MathF.Max(way.Length, Far);
        return new SKPoint(way.X / length, way.Y / length);
    }

    Performer PerformerOf(Still.Figure figure)
    {
        CharacterRecipe who = characters[figure.Who];
        Performer inBattle = cutins.Of(who);
        Pose pose = cutins.Poses[figure.Pose!] with { Trail = null };
        // The hand that grips a weapon is drawn with the weapon.
        if (!figure.Armed && pose.Armed.Hand == "none")
            pose = pose with { Armed = pose.Armed with { Hand = "fist" } };
        return inBattle with
        {
            Who = figure.Transformed ? inBattle.Who : who,
            Way = figure.Way,
            Transforms = false,
            Depth = Performer.CalmDepth,
            Gaze = figure.LooksAt is { } place ? Towards(place, new SKPoint(figure.X, figure.Y)) : null,
            Poses = new() { [Act.Ready] = pose },
            Faces = new() { [Act.Ready] = cutins.Faces[figure.Face!] },
        };
    }
}
