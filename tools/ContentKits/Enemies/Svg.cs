using System.Text.RegularExpressions;

namespace VEM.ContentBuilding.Enemies;

/// <summary>Reads the geometry of the few SVG elements that enemies are drawn with.</summary>
static partial class Svg
{
    public static readonly SKMatrix Mirror = SKMatrix.CreateScale(-1, 1);

    /// <summary>The number of segments of a tapering limb.</summary>
    const int LimbSteps = 48;

    public static string? Text(this XElement element, string name) => (string?)element.Attribute(name);

    public static float Number(this XElement element, string name, float usual = 0) => (float?)element.Attribute(name) ?? usual;

    public static bool Is(this XElement element, string style) => element.Text("class")?.Split(' ').Contains(style) == true;

    public static SKMatrix Transform(this XElement element) =>
        Steps()
            .Matches(element.Text("transform") ?? "")
            .Select(step =>
                (step.Groups[1].Value, Numbers.Read(step.Groups[2].Value)) switch
                {
                    ("translate", [var x, var y]) => SKMatrix.CreateTranslation(x, y),
                    ("scale", [var both]) => SKMatrix.CreateScale(both, both),
                    ("scale", [var x, var y]) => SKMatrix.CreateScale(x, y),
                    ("rotate", [var degrees]) => SKMatrix.CreateRotationDegrees(degrees),
                    ("rotate", [var degrees, var x, var y]) => SKMatrix.CreateRotationDegrees(degrees, x, y),
                    _ => throw new InvalidDataException($"The transform {step.Value} is not known."),
                }
            )
            .Aggregate(SKMatrix.Identity, (whole, step) => whole.PreConcat(step));

    /// <summary>The area of a shape, before its own transform.</summary>
    public static SKPath Geometry(this XElement element)
    {
        SKPath path = Plain(element);
        if (element.Is("limb"))
            path = Limb(path, element.Number("stroke-width"), element.Number("data-tip", element.Number("stroke-width")));
        if (!element.Is("half"))
            return path;
        using var other = new SKPath(path);
        // The halves overlap slightly, so that no seam is visible between them.
        other.Transform(Mirror.PostConcat(SKMatrix.CreateTranslation(0.02f, 0)));
        return path.Op(other, SKPathOp.Union);
    }

    static SKPath Plain(XElement element)
    {
        using var path = new SKPathBuilder();
        switch (element.Name.LocalName)
        {
            case "path":
                return SKPath.ParseSvgPathData(element.Text("d")) ?? throw new InvalidDataException($"No path: {element}");
            case "g":
                return element.Elements().Select(Geometry).Aggregate((whole, shape) => whole.Op(shape, SKPathOp.Union));
            case "circle":
                path.AddCircle(element.Number("cx"), element.Number("cy"), element.Number("r"));
                return path.Detach();
            case "ellipse":
                path.AddOval(
                    SKRect.Inflate(
                        SKRect.Create(element.Number("cx"), element.Number("cy"), 0, 0),
                        element.Number("rx"),
                        element.Number("ry")
                    )
                );
                return path.Detach();
            case "rect":
                SKRect box = SKRect.Create(element.Number("x"), element.Number("y"), element.Number("width"), element.Number("height"));
                path.AddRoundRect(box, element.Number("rx"), element.Number("rx"));
                return path.Detach();
            default:
                throw new InvalidDataException($"<{element.Name.LocalName}> is not drawn.");
        }
    }

    /// <summary>The outline of a tapering line with round ends.</summary>
    static SKPath Limb(SKPath line, float root, float tip)
    {
        using var measure = new SKPathMeasure(line);
        using var stroke = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = root,
        };
        if (root == tip)
            return Merged(stroke.GetFillPath(line));
        var edge = new SKPoint[2 * (LimbSteps + 1)];
        using var ends = new SKPathBuilder();
        for (int step = 0; step <= LimbSteps; step++)
        {
            float radius = float.Lerp(root, tip, (float)step / LimbSteps) / 2;
            measure.GetPositionAndTangent(measure.Length * step / LimbSteps, out SKPoint at, out SKPoint way);
            var side = new SKPoint(way.Y * radius, -way.X * radius);
            (edge[step], edge[^(step + 1)]) = (at + side, at - side);
            if (step is 0 or LimbSteps)
                ends.AddCircle(at.X, at.Y, radius);
        }
        using var body = new SKPathBuilder();
        body.AddPoly(edge);
        SKPath limb = body.Detach();
        return limb.Op(ends.Detach(), SKPathOp.Union) ?? limb;
    }

    static SKPath Merged(SKPath path) => path.Simplify() ?? path;

    [GeneratedRegex(@"(\w+)\(([^)]*)\)")]
    private static partial Regex Steps();
}
