namespace VEM.ContentBuilding.Sceneries;

/// <summary>One step of a recipe: a gradient, or a motif that is placed, lined up, scattered or tiled as a floor.</summary>
public sealed record Step
{
    /// <summary>Colours from the top of the area to its bottom, as <c>#rrggbb</c> or <c>#rrggbbaa</c>.</summary>
    public string? Wash { get; init; }

    public string? Motif { get; init; }

    /// <summary>Replaces the motif's own colours, in the same order.</summary>
    public string? Colors { get; init; }

    /// <summary>The positions of the motif's origin.</summary>
    public string? At { get; init; }

    public string? Area { get; init; }

    /// <summary>How many copies are scattered over the area. Lower ones are larger and in front.</summary>
    public int Scatter { get; init; }

    /// <summary>How many copies stand in a row, evenly from the area's upper left corner to its lower right one.</summary>
    public int Row { get; init; }

    /// <summary>The height of the horizon, if the motif is a tile that covers the area like a floor.</summary>
    public float? Floor { get; init; }

    /// <summary>One size for all copies, or the sizes of the first and the last.</summary>
    public string Size { get; init; } = "1";

    /// <summary>The scale of the width and the height. A negative width mirrors the motif.</summary>
    public string Stretch { get; init; } = "1 1";

    /// <summary>The distance from the middle, to both sides, that is kept free of scattered copies.</summary>
    public float Clear { get; init; }

    /// <summary>Whether everything is drawn a second time, mirrored at the middle.</summary>
    public bool Mirror { get; init; }

    public float Turn { get; init; }

    /// <summary>How strongly it is tinted with the colour of the air, from 0 to 1.</summary>
    public float Haze { get; init; }
    public float Blur { get; init; }
    public float Alpha { get; init; } = 1;

    /// <summary>Whether it is added as light to what the layer already contains.</summary>
    public bool Light { get; init; }

    /// <summary>Changes the random positions of scattered copies.</summary>
    public int Seed { get; init; }

    public static SKRect RectOf(string? area) =>
        Numbers.Read(area) is [var x, var y, var width, var height]
            ? SKRect.Create(x, y, width, height)
            : throw new InvalidDataException($"\"{area}\" is no area.");

    /// <summary>The position of each copy, from back to front. The same step always gives the same positions.</summary>
    /// <param name="middle">The middle of the layer, around which copies are mirrored and kept away.</param>
    public IEnumerable<SKMatrix> Places(float middle)
    {
        float[] sizes = Numbers.Read(Size),
            stretch = Numbers.Read(Stretch);
        foreach ((SKPoint at, float share, float vary) in Scatter > 0 ? Scattered(middle) : Lined())
        {
            float size = float.Lerp(sizes[0], sizes[^1], share);
            SKMatrix place = SKMatrix
                .CreateTranslation(at.X, at.Y)
                .PreConcat(SKMatrix.CreateRotationDegrees(Turn))
                .PreConcat(SKMatrix.CreateScale(size * stretch[0] * vary, size * stretch[1] * Math.Abs(vary)));
            yield return place;
            if (Mirror)
                yield return place.PostConcat(SKMatrix.CreateScale(-1, 1, middle, 0));
        }
    }

    IEnumerable<(SKPoint At, float Share, float Vary)> Lined()
    {
        SKPoint[] points =
            Row > 0 ? [.. Enumerable.Range(0, Row).Select(Along)] : [.. Numbers.Read(At).Chunk(2).Select(at => new SKPoint(at[0], at[1]))];
        return points.Select((at, i) => (at, i / Math.Max(points.Length - 1f, 1), 1f));

        SKPoint Along(int i)
        {
            SKRect area = RectOf(Area);
            float share = i / Math.Max(Row - 1f, 1);
            return new SKPoint(area.Left + area.Width * share, area.Top + area.Height * share);
        }
    }

    /// <summary>Each copy gets a column of its own, so that there are no clusters or gaps.</summary>
    IEnumerable<(SKPoint At, float Share, float Vary)> Scattered(float middle)
    {
        SKRect area = RectOf(Area);
        var chance = new Random(Seed + Motif!.Sum(letter => letter) * Scatter + (int)area.Top);
        return Enumerable
            .Range(0, Scatter)
            .Select(column =>
            {
                float x = area.Left + area.Width * (column + chance.NextSingle()) / Scatter,
                    share = chance.NextSingle(),
                    vary = (0.8f + 0.4f * chance.NextSingle()) * (chance.Next(2) * 2 - 1);
                return (At: new SKPoint(x, area.Top + area.Height * share), Share: share, Vary: vary);
            })
            .Where(copy => Math.Abs(copy.At.X - middle) >= Clear)
            .OrderBy(copy => copy.Share);
    }
}
