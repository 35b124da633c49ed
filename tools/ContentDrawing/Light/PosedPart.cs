using SkiaSharp;
using VEM.ContentBuilding.Rig;

namespace VEM.ContentBuilding.Light;

/// <summary>A part in the first pose.</summary>
/// <param name="Pose">Leads from the part's drawing to the pose.</param>
sealed record PosedPart(FigurePart Part, Surface? Surface, SKMatrix Pose) : IDisposable
{
    readonly Lazy<Print> print = new(() => Draw(Part.Picture, Pose, Bounds(Part, Pose)));

    public SKRectI Place { get; } = Bounds(Part, Pose);

    public Print Print => print.Value;

    /// <summary>Whether it throws shadows, and belongs to the figure's outline.</summary>
    public bool IsSolid => Surface is { Swings: false } && !Part.Hidden && Part.Place.Skin is Figure.AllSkins or Figure.CalmSkin;

    static SKRectI Bounds(FigurePart part, SKMatrix pose) => SKRectI.Ceiling(SKRect.Inflate(pose.MapRect(part.Area), 2, 2));

    static Print Draw(SKPicture picture, SKMatrix pose, SKRectI place)
    {
        using var paper = new Paper(place);
        paper.Canvas.Concat(pose);
        paper.Canvas.DrawPicture(picture);
        return paper.Print();
    }

    /// <summary>Lays what was painted in the pose on the part's drawing.</summary>
    public void Lay(SKCanvas canvas, Print layer, SKBlendMode blend)
    {
        using var paint = new SKPaint { BlendMode = blend };
        canvas.Save();
        canvas.Concat(Pose.Invert());
        canvas.DrawImage(layer.Image, layer.Place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.Restore();
    }

    public void Dispose()
    {
        if (print.IsValueCreated)
            print.Value.Dispose();
    }
}
