using System.Text.RegularExpressions;
using SkiaSharp;
using VEM.ContentBuilding;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.EventLooks;
using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Posters;
using VEM.ContentBuilding.Sceneries;
using VEM.ContentBuilding.Stills;

// Draws enemies or sceneries side by side, straight from their recipes. Run it in the project's root folder.
const string Content = "content";
const int SheetWidth = 1920;
if (args is not [var kind and ("enemies" or "pictures"), var pattern, var file])
{
    Console.Error.WriteLine("enemies PATTERN FILE.png    whole figures whose id matches, such as 31 or .");
    Console.Error.WriteLine(
        "pictures PATTERN FILE.png   sceneries, stills, events, posters, guide pages and thumbnails by their keys, such as bg_02.png or L/enemy"
    );
    return 2;
}
SKImage[] cells = [.. kind == "enemies" ? Figures() : Pictures()];
if (cells.Length == 0)
{
    Console.Error.WriteLine($"Nothing matches {pattern}.");
    return 1;
}
int columns = (int)Math.Ceiling(Math.Sqrt(cells.Length));
float scale = Math.Min(1, (float)SheetWidth / columns / cells.Max(cell => cell.Width));
var room = new SKSize(cells.Max(cell => cell.Width) * scale, cells.Max(cell => cell.Height) * scale);
using SKSurface sheet = SKSurface.Create(
    new SKImageInfo((int)(room.Width * columns), (int)(room.Height * Math.Ceiling((float)cells.Length / columns)))
);

// A single picture keeps its transparency, so that it can be laid on another.
if (cells.Length > 1)
    sheet.Canvas.Clear(SKColor.Parse("#8fa3b8"));
foreach ((int i, SKImage cell) in cells.Index())
{
    SKRect place = SKRect.Create(i % columns * room.Width, i / columns * room.Height, cell.Width * scale, cell.Height * scale);
    sheet.Canvas.DrawImage(cell, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
File.WriteAllBytes(file, sheet.Snapshot().Png());
return 0;

IEnumerable<SKImage> Pictures() =>
    new IContentKit[]
    {
        new SceneryKit(),
        new EnemyKit(),
        new StillKit(),
        new LookKit(),
        new PanelKit(),
        new CastKit(),
        new PosterKit(),
        new PageKit(),
    }
        .SelectMany(kit => kit.Pieces(Content))
        .Where(piece => piece.Key.EndsWith(".png") && Regex.IsMatch(piece.Key, pattern))
        .Select(piece => SKImage.FromEncodedData(piece.Make()));

IEnumerable<SKImage> Figures()
{
    const float Zoom = 1.5f;
    Enemy[] chosen =
    [
        .. EnemyKit.Sources(Content).Where(source => Regex.IsMatch($"{source.Id}", pattern)).Select(source => source.Enemy.Value),
    ];
    SKRect frame = SKRect.Inflate(chosen.Select(enemy => enemy.Body).Aggregate(SKRect.Empty, SKRect.Union), 10, 14);
    foreach (Enemy enemy in chosen)
    {
        using SKSurface cell = SKSurface.Create(new SKImageInfo((int)(frame.Width * Zoom), (int)(frame.Height * Zoom)));
        cell.Canvas.Scale(Zoom);
        cell.Canvas.Translate(-frame.Left, -frame.Top);
        enemy.Draw(cell.Canvas);
        yield return cell.Snapshot();
    }
}
