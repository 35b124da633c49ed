using VEM.ContentBuilding.Stills;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>A picture of the stage's size from which several files are cut. It is painted once, and only if one of them is new.</summary>
/// <param name="Sources">A text that changes when the picture does.</param>
sealed record Painting(string Sources, Lazy<SKImage> Picture)
{
    public static Painting Of(Still still, StillPainter painter) =>
        new($"{StillKit.Code} {painter.SourcesOf(still)}", new(() => painter.Paint(still)));

    public static Painting Of(ContentPiece piece) => new(piece.Fingerprint, new(() => SKImage.FromEncodedData(piece.Make())));

    public ContentPiece As(string key) => new(key, Sources, () => Picture.Value.Png());
}
