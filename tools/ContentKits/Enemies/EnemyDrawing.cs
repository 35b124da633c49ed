namespace VEM.ContentBuilding.Enemies;

/// <summary>A group of the drawing that has its own bone.</summary>
/// <param name="Motion">The name of its recipe in <see cref="Motions"/>.</param>
/// <param name="IsLeft">Whether it lies left of the middle. Its recipe is mirrored then.</param>
sealed record Joint(string Name, string Parent, SKPoint Pivot, string Motion, bool IsLeft);

/// <summary>Successive shapes on the same bone, which become one picture.</summary>
sealed record Run(string Bone, List<Mark> Marks)
{
    /// <summary>The shapes that replace them while the enemy is hurt; null if nothing changes.</summary>
    public List<Mark>? Hurt { get; set; }
}

/// <summary>An enemy's SVG file, split into bones and the shapes on them. Its feet are at the origin.</summary>
sealed class EnemyDrawing
{
    /// <summary>The parent of all other bones.</summary>
    public const string Stand = "figure";

    /// <summary>The shared part that replaces an eye while the enemy is hurt, and the size of the eye for which it is drawn.</summary>
    const string HurtEye = "hurt";
    const float HurtEyeSize = 25;

    readonly XElement root;
    readonly XElement[] shared;

    /// <param name="parts">The SVG file with the shapes that all drawings may use.</param>
    public EnemyDrawing(string svg, string parts)
    {
        root = XElement.Parse(svg);
        shared = [.. XElement.Parse(parts).Elements()];
        if (Numbers.Read(root.Text("data-face")) is not [var x, var y, var size])
            throw new InvalidDataException("data-face must give the middle and the size of the face.");
        Face = SKRect.Create(x - size / 2, y - size / 2, size, size);
        foreach (XElement element in root.Elements())
            Read(element, new Context(Stand, SKMatrix.Identity, SKColors.Black));
    }

    public List<Joint> Joints { get; } = [];
    public List<Run> Runs { get; } = [];
    public SKRect Face { get; }
    public SKColor Backdrop => SKColor.Parse(root.Text("data-backdrop"));

    /// <summary>The bounds of its solid shapes.</summary>
    public SKRect Body => Bounds(Runs.SelectMany(run => run.Marks).Where(mark => mark.IsSolid));

    public static SKRect Bounds(IEnumerable<Mark> marks) => marks.Select(mark => mark.Shape.TightBounds).Aggregate(SKRect.Union);

    /// <param name="Color">The value of <c>currentColor</c>.</param>
    readonly record struct Context(string Bone, SKMatrix Place, SKColor Color);

    void Read(XElement element, Context outer)
    {
        if (element.Name.LocalName == "title")
            return;
        ReadOnce(element, outer, twin: "");
        if (element.Is("both"))
            ReadOnce(element, outer with { Place = outer.Place.PreConcat(Svg.Mirror) }, twin: "_twin");
    }

    void ReadOnce(XElement element, Context outer, string twin)
    {
        var context = new Context(outer.Bone, outer.Place.PreConcat(element.Transform()), ColorOf(element.Text("color"), outer));
        if (element.Text("data-motion") is { } motion)
            context = context with { Bone = AddJoint(element, context, motion, twin) };
        if (element.Is("eye"))
            ReadEye(element, context);
        else
            ReadContent(element, context);
    }

    void ReadContent(XElement element, Context context)
    {
        if (element.Name.LocalName == "use")
            Read(Find(element.Text("href")!.Split('#')[^1]), context);
        else if (element.Name.LocalName == "g" && !element.Is("merged"))
            element.Elements().ToList().ForEach(child => Read(child, context));
        else
        {
            if (Runs is not [.., { Hurt: null } last] || last.Bone != context.Bone)
                Runs.Add(new Run(context.Bone, []));
            Runs[^1].Marks.Add(MarkOf(element, context));
        }
    }

    string AddJoint(XElement group, Context context, string motion, string twin)
    {
        // The children of a mirrored copy are mirrored copies too.
        string name = group.Text("id") + (context.Bone.EndsWith("_twin") ? "_twin" : twin);
        SKPoint pivot = context.Place.MapPoint(
            Numbers.Read(group.Text("data-pivot")) is [var x, var y] ? new SKPoint(x, y) : SKPoint.Empty
        );
        if (Joints.Exists(joint => joint.Name == name))
            throw new InvalidDataException($"Two groups are named {name}.");
        Joints.Add(new Joint(name, context.Bone, pivot, motion, IsLeft: pivot.X < 0));
        return name;
    }

    /// <summary>An eye has its own picture and bone, so that it can blink and wince.</summary>
    void ReadEye(XElement eye, Context context)
    {
        string name = $"eye{Joints.Count}";
        ReadContent(eye, context with { Bone = name });
        Run open = Runs[^1];
        SKRect area = Bounds(open.Marks.Where(mark => mark.Finish != Finish.Glow));
        var middle = new SKPoint(area.MidX, area.MidY);
        Joints.Add(new Joint(name, context.Bone, middle, "blink", IsLeft: false));
        float scale = Math.Max(area.Width, area.Height) / HurtEyeSize;
        SKMatrix place = SKMatrix.CreateScaleTranslation(middle.X < Face.MidX ? -scale : scale, scale, middle.X, middle.Y);
        open.Hurt = [.. Find(HurtEye).Elements().Select(shape => MarkOf(shape, context with { Place = place }))];
    }

    XElement Find(string id) =>
        Array.Find(shared, element => element.Text("id") == id) ?? throw new InvalidDataException($"No part is named {id}.");

    static Mark MarkOf(XElement element, Context context)
    {
        SKPath shape = element.Geometry();
        Finish finish = Enum.GetValues<Finish>().FirstOrDefault(each => element.Is(each.ToString().ToLowerInvariant()));
        if (element.Text("stroke") is not null && !element.Is("limb"))
        {
            using var pen = new SKPaint
            {
                IsStroke = true,
                StrokeWidth = element.Number("stroke-width"),
                StrokeCap = SKStrokeCap.Round,
                StrokeJoin = SKStrokeJoin.Round,
            };
            shape = pen.GetFillPath(shape, resScale: 4);
            finish = finish == Finish.Solid ? Finish.Flat : finish;
        }
        shape.Transform(context.Place);
        return new Mark(
            shape,
            ColorOf(element.Text("stroke") ?? element.Text("fill"), context).Alpha(element.Number("opacity", 1)),
            finish
        );
    }

    static SKColor ColorOf(string? text, Context context) => text is null or "currentColor" ? context.Color : SKColor.Parse(text);
}
