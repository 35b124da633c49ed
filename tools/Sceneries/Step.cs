using SkiaSharp;

namespace VEM.ContentBuilding.Sceneries;

/// <summary>One line of a recipe: a wash of colour, or a motif that is placed, lined up, scattered or laid as a floor.</summary>
public sealed record Step
{
    /// <summary>Colours from the top of the area to its bottom, as <c>#rrggbb</c> or <c>#rrggbbaa</c>.</summary>
    public string? Wash { get; init; }

    public string? Motif { get; init; }

    /// <summary>In the place of the motif's own, in their order.</summary>
    public string? Colors { get; init; }

    /// <summary>Where the motif's origin goes; several places may follow each other.</summary>
    public string? At { get; init; }

    public string? Area { get; init; }

    /// <summary>So many are strewn over the area, the lower ones larger and in front.</summary>
    public int Scatter { get; init; }

    /// <summary>So many stand evenly from the area's upper left corner to its lower right one.</summary>
    public int Row { get; init; }

    /// <summary>The height of the horizon towards which the motif, a tile, is laid over the area.</summary>
    public float? Floor { get; init; }

    /// <summary>One size, or those of the first and the last.</summary>
    public string Size { get; init; } = "1";

    /// <summary>Width and height, compared with the motif's own shape; a negative width flips it.</summary>
    public string Stretch { get; init; } = "1 1";

    /// <summary>How far to each side of the middle nothing is scattered.</summary>
    public float Clear { get; init; }

    /// <summary>Draws everything once more, mirrored in the middle.</summary>
    public bool Mirror { get; init; }

    public float Turn { get; init; }

    /// <summary>How much of the air's colour lies on it, from 0 to 1.</summary>
    public float Haze { get; init; }
    public float Blur { get; init; }
    public float Alpha { get; init; } = 1;

    /// <summary>Light is added to what the layer holds already.</summary>
    public bool Light { get; init; }

    /// <summary>Another number strews it in another way.</summary>
    public int Seed { get; init; }

    public static SKRect RectOf(string? area) =>
        Numbers.Read(area) is [var x, var y, var width, var height]
            ? SKRect.Create(x, y, width, height)
            : throw new InvalidDataException($"\"{area}\" is no area.");

    /// <summary>Where each copy of the motif goes, from back to front. The same step always gives the same places.</summary>
    /// <param name="middle">Of the scenery.</param>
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

    /// <summary>Each gets a column of its own, so that chance leaves neither heaps nor gaps.</summary>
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
