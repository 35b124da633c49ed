using SkiaSharp;
using VEM.Engine;

namespace VEM.ContentBuilding.SmallFigures.Preview;

/// <summary>Shows figures side by side: all of them at one moment, or each in a row of several moments.</summary>
sealed class ContactSheet : IDisposable
{
    const float CellWidth = 180;
    const float CellHeight = 270;
    const int Columns = 7;

    readonly SkeletonRenderer renderer = new();
    readonly SkeletonData[] figures;

    /// <param name="id">Selects the figures whose ids contain it. An empty text selects all.</param>
    public ContactSheet(string contentFolder, string id)
    {
        Dictionary<string, ContentPiece> pieces = new SmallFigureKit().Pieces(contentFolder).ToDictionary(piece => piece.Key);
        figures =
        [
            .. pieces
                .Keys.Where(key => key.EndsWith("_SkeletonData.asset") && key.Contains(id))
                .AsParallel()
                .AsOrdered()
                .Select(key => Read(pieces, key)),
        ];
    }

    public SKImage Draw(string animation, float[] times, float zoom)
    {
        int count = figures.Length * times.Length;
        int columns = times.Length > 1 ? times.Length : Math.Min(count, Columns);
        int rows = (count + columns - 1) / columns;
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(columns * CellWidth * zoom), (int)(rows * CellHeight * zoom)));
        surface.Canvas.Clear(SKColor.Parse("#b9cdf0"));
        surface.Canvas.Scale(zoom);
        for (int i = 0; i < count; i++)
        {
            surface.Canvas.Save();
            surface.Canvas.Translate((i % columns + 0.5f) * CellWidth, (i / columns + 0.93f) * CellHeight);
            Draw(surface.Canvas, figures[i / times.Length], animation, times[i % times.Length]);
            surface.Canvas.Restore();
        }
        return surface.Snapshot();
    }

    public void Dispose()
    {
        renderer.Dispose();
        foreach (SkeletonData figure in figures)
            figure.Dispose();
    }

    void Draw(SKCanvas canvas, SkeletonData figure, string animation, float time)
    {
        var state = new AnimationState(figure);
        state.SetAnimation(0, animation, loop: false).TrackTime = time;
        var skeleton = new Skeleton(figure);
        state.Apply(skeleton);
        canvas.Scale(1 / figure.Scale);
        renderer.Draw(canvas, skeleton, SKColors.White);
    }

    static SkeletonData Read(Dictionary<string, ContentPiece> pieces, string key)
    {
        string folder = key[..(key.LastIndexOf('/') + 1)];
        byte[] atlas = pieces[key.Replace("_SkeletonData.asset", ".atlas")].Make();
        return SkeletonData.Read(
            pieces[key].Make(),
            SkeletonAtlas.Read(atlas, page => SKImage.FromEncodedData(pieces[folder + page].Make()))
        );
    }
}
