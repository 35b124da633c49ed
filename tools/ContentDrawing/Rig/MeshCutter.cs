using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Rig;

/// <summary>Divides a part into a mesh that bends with its chains of bones.</summary>
sealed class MeshCutter(Figure figure)
{
    static readonly SKSize flowCell = new(66, 66);

    readonly Dictionary<string, FigureBone> bones = figure.Bones.ToDictionary(bone => bone.Name);

    /// <param name="isEmpty">Whether nothing is drawn in an area of the region, given in fractions of its size.</param>
    public AttachmentRow Cut(FigurePart part, SKRect area, Func<SKRect, bool> isEmpty)
    {
        Bending bending = part.Place.Bending ?? new Bending(flowCell, at => FlowWeights(part, at));
        int columns = Math.Max(1, (int)MathF.Round(area.Width / bending.Cell.Width)),
            rows = Math.Max(1, (int)MathF.Round(area.Height / bending.Cell.Height));
        var uvs = new List<float>();
        var triangles = new List<int>();
        var vertices = new List<object[]>();
        var numbers = new Dictionary<(int, int), int>();
        int Vertex(int column, int row)
        {
            if (numbers.TryGetValue((column, row), out int known))
                return known;
            float u = (float)column / columns,
                v = (float)row / rows;
            uvs.Add(MathF.Round(u, 4));
            uvs.Add(MathF.Round(v, 4));
            vertices.Add(Corner(bending, new SKPoint(area.Left + u * area.Width, area.Top + v * area.Height)));
            return numbers[(column, row)] = vertices.Count - 1;
        }

        for (int row = 0; row < rows; row++)
        {
            for (int column = 0; column < columns; column++)
            {
                if (isEmpty(SKRect.Create((float)column / columns, (float)row / rows, 1f / columns, 1f / rows)))
                    continue;
                int a = Vertex(column, row),
                    b = Vertex(column + 1, row),
                    c = Vertex(column + 1, row + 1),
                    d = Vertex(column, row + 1);
                triangles.AddRange([a, b, c, a, c, d]);
            }
        }
        return new AttachmentRow(Atlas.RegionName(part))
        {
            Type = "mesh",
            Uvs = [.. uvs],
            Triangles = [.. triangles],
            Vertices = [.. vertices],
        };
    }

    IEnumerable<(string Bone, float Weight)> FlowWeights(FigurePart part, SKPoint at)
    {
        var weights = new Dictionary<string, float>();
        float total = 0;
        foreach (string name in part.Place.Flows)
        {
            Flow flow = figure.Flows[name];
            (float along, float distance) = Project(flow, at);
            float share = 1 / (distance * distance + 400);
            total += share;
            Spread(flow, along, share, weights);
        }
        return weights.Select(each => (each.Key, each.Value / total));
    }

    object[] Corner(Bending bending, SKPoint at)
    {
        var pulls = new List<object>();
        foreach ((string name, float weight) in bending.Weights(at).Where(pull => pull.Weight > 0.01f))
        {
            SKPoint bone = bones[name].At;
            pulls.AddRange([name, MathF.Round(at.X - bone.X, 2), MathF.Round(bone.Y - at.Y, 2), MathF.Round(weight, 4)]);
        }
        return Normal(pulls);
    }

    /// <summary>
    /// The weights must still add up to 1 after some were rounded or dropped: otherwise the part shrinks towards the origin.
    /// </summary>
    static object[] Normal(List<object> pulls)
    {
        float sum = 0;
        for (int i = 3; i < pulls.Count; i += 4)
            sum += (float)pulls[i];
        for (int i = 3; i < pulls.Count; i += 4)
            pulls[i] = (float)pulls[i] / sum;
        return [.. pulls];
    }

    /// <summary>Projects a point onto the chain: 0 is its root, 1 the second joint and so on. Points before the root are below 0.</summary>
    static (float Along, float Distance) Project(Flow flow, SKPoint at)
    {
        (float Along, float Distance) best = (0, float.MaxValue);
        for (int i = 0; i < flow.Joints.Count - 1; i++)
        {
            SKPoint from = flow.Joints[i],
                way = flow.Joints[i + 1] - from,
                to = at - from;
            float t = (way.X * to.X + way.Y * to.Y) / (way.X * way.X + way.Y * way.Y);
            float clamped = Math.Clamp(t, i == 0 ? -4 : 0, i == flow.Joints.Count - 2 ? 4 : 1);
            float distance = SKPoint.Distance(at, from + Curve.Scaled(way, clamped));
            if (distance < best.Distance)
                best = (i + clamped, distance);
        }
        return best;
    }

    /// <summary>Splits a weight between the two bones with the nearest middles, so that the chain bends smoothly.</summary>
    void Spread(Flow flow, float along, float share, Dictionary<string, float> weights)
    {
        float place = Math.Clamp(along - 0.5f, -1, flow.Bones.Count - 1);
        int first = (int)MathF.Floor(place);
        float rest = place - first;
        Add(first, 1 - rest);
        if (rest > 0)
            Add(first + 1, rest);

        void Add(int index, float weight)
        {
            string name = index < 0 ? bones[flow.Bones[0]].Parent! : flow.Bones[index];
            weights[name] = weights.GetValueOrDefault(name) + weight * share;
        }
    }
}
