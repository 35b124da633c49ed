using VEM.ContentBuilding.Cutins;
using Curve = VEM.Engine.Curve;

namespace VEM.ContentBuilding.Entrances;

/// <summary>A cut-in of the draw's movie as single frames: characters in slanted panels that fly in and out.</summary>
sealed record FlipBook(int Id, IReadOnlyList<FlipBook.Panel> Panels)
{
    const int Pages = 35;
    const float PagesASecond = 30;
    const float Density = 0.75f;
    const float Rim = 7;

    static readonly SKSize size = new(1280, 380);
    static readonly SKColor gold = SKColor.Parse("#ffe39a");

    /// <param name="Outline">An SVG path, centred on the panel.</param>
    /// <param name="Animation">The animation of her "ex" skeleton.</param>
    /// <param name="X">The keys of its horizontal position; <paramref name="Height"/>: of how far it is open.</param>
    public sealed record Panel(int Who, string Outline, string Animation, float Zoom, string X, string Height);

    public IEnumerable<ContentPiece> Pieces(string folder, string fingerprint, Performer[] actors, CutinTable cutins, Parts parts)
    {
        var pages = new Lazy<byte[][]>(() => Draw(actors, cutins, parts));
        return from page in Enumerable.Range(0, Pages)
            let key = $"{folder}FHD_c5_01_ci-{Id}_png/FHD_c5_0{Id}_ci-{Id}_{page:00000}.png"
            select new ContentPiece(key, $"{fingerprint} {page}", () => pages.Value[page]) { PixelsPerUnit = Density };
    }

    byte[][] Draw(Performer[] actors, CutinTable cutins, Parts parts)
    {
        var info = new SKImageInfo((int)(size.Width * Density), (int)(size.Height * Density));
        SKSurface[] pages = [.. Enumerable.Range(0, Pages).Select(_ => SKSurface.Create(info))];
        foreach ((Panel panel, Performer actor) in Panels.Zip(actors))
        {
            using var stage = new Stage(CutinKit.Pack("ex", actor, cutins, parts).Files);
            using SKImage backdrop = parts.Draw("Backdrop", actor.Who, Density);
            for (int page = 0; page < Pages; page++)
                DrawPanel(pages[page].Canvas, panel, stage, backdrop, page / PagesASecond);
        }
        return [.. pages.Select(Finish)];
    }

    static void DrawPanel(SKCanvas canvas, Panel panel, Stage stage, SKImage backdrop, float time)
    {
        using SKPath outline = SKPath.ParseSvgPathData(panel.Outline);
        outline.Transform(SKMatrix.CreateScale(1, Curve.Parse(panel.Height).At(time)));
        using var rim = new SKPaint
        {
            Color = gold,
            IsStroke = true,
            StrokeWidth = Rim,
            IsAntialias = true,
        };
        canvas.Save();
        canvas.Scale(Density);
        canvas.Translate(size.Width / 2 + Curve.Parse(panel.X).At(time), size.Height / 2);
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        canvas.Scale(1 + time / 8);
        canvas.DrawImage(backdrop, SKRect.Create(-720, -400, 1440, 800), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Scale(panel.Zoom);
        stage.DrawRoot(canvas, Figure.AllSkins, time, panel.Animation);
        canvas.Restore();
        canvas.DrawPath(outline, rim);
        canvas.Restore();
    }

    static byte[] Finish(SKSurface page)
    {
        using (page)
        using (SKImage image = page.Snapshot())
            return image.Png();
    }
}
