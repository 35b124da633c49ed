using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Light;

/// <summary>The edges of a silhouette, as far as they lie in a place.</summary>
sealed class Edges : IDisposable
{
    public Edges(Print silhouette, SKRectI place)
    {
        using Paper dark = new(place, Paper.Coarse),
            sun = new(place, Paper.Coarse);
        silhouette.Stamp(dark.Canvas, SKColors.Black);
        // The shade deepens towards the edge in steps. In a single one, a narrow leg on the dark side would look like a leg of another colour.
        foreach ((float far, float share) in ((float, float)[])[(16, 0.35f), (36, 0.55f), (64, 1)])
            silhouette.Stamp(dark.Canvas, SKColors.Black.Alpha(share), -far, -0.38f * far, 12, SKBlendMode.DstOut);
        silhouette.Stamp(sun.Canvas, SKColors.Black.Alpha(0.95f));
        silhouette.Stamp(sun.Canvas, SKColors.Black, 30, 34, 16, SKBlendMode.DstOut);
        Dark = dark.Print();
        Bright = sun.Print();
        Rim = Line(1, 1.2f);
        Sky = Line(-1, -0.3f);

        // A thin line along the edges from which x and y point away. Its steps leave out gaps between the ends of hair, which would all shine.
        Print Line(float x, float y)
        {
            using Paper line = new(place);
            silhouette.Stamp(line.Canvas, SKColors.Black, 1.6f * x, 1.6f * y);
            for (float step = 4.5f; step < 18; step += 5)
                silhouette.Stamp(line.Canvas, SKColors.Black, step * x, step * y, blend: SKBlendMode.DstOut);
            return line.Print();
        }
    }

    /// <summary>The broad, soft edge that lies in the shade.</summary>
    public Print Dark { get; }

    /// <summary>The broad, soft edge that faces the lamp.</summary>
    public Print Bright { get; }

    /// <summary>The line that the lamp draws along the edges that face it.</summary>
    public Print Rim { get; }

    /// <summary>The line that the sky draws along the dark edges.</summary>
    public Print Sky { get; }

    public void Dispose()
    {
        Dark.Dispose();
        Bright.Dispose();
        Rim.Dispose();
        Sky.Dispose();
    }
}
