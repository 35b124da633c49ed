using SkiaSharp;

namespace VEM.Harness;

/// <summary>Draws the pages of a scenario as pictures, so that its writers can check them.</summary>
public static class ScenarioSheet
{
    const int Columns = 5;
    const int Width = 400;
    const int Height = 225;
    const int MostPages = 100;

    /// <param name="only">The only page to draw, in full size; the first one is 1. Null draws all pages on one sheet.</param>
    public static void Draw(PlayHost play, string label, string file, int? only)
    {
        string chapter = Chapters.All().FirstOrDefault(each => each.Value.Scenarios.ContainsKey(label)).Key
            ?? throw new FileNotFoundException($"There is no scenario {label}.");
        play.Read(chapter, label, loadVoice: false);
        play.Novel.Config.MessageSpeed = 1;
        var pages = new List<SKImage>();
        for (int page = 1; page <= (only ?? MostPages) && (page == 1 || play.TurnPage()); page++)
        {
            play.Host.Run(0.5);
            if (only is null)
                pages.Add(play.Host.Picture(Width, Height));
        }
        if (only is null)
            Save(pages, file);
        else
            play.Host.Save(file);
    }

    static void Save(List<SKImage> pages, string file)
    {
        using var sheet = SKSurface.Create(new SKImageInfo(Columns * Width, (pages.Count + Columns - 1) / Columns * Height));
        foreach ((int i, SKImage page) in pages.Index())
        {
            sheet.Canvas.DrawImage(page, i % Columns * Width, i / Columns * Height, SKSamplingOptions.Default);
            page.Dispose();
        }
        using SKImage whole = sheet.Snapshot();
        using SKData png = whole.Encode();
        File.WriteAllBytes(file, png.ToArray());
    }
}
