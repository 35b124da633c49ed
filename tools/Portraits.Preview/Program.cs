using SkiaSharp;
using VEM.ContentBuilding;
using VEM.ContentBuilding.Portraits;

// Usage: FILE.png sheet|heads|big|frames|layers [numbers or all] [face] [weapon animation] [evolved]
//        FOLDER all        writes every piece of content there
CharacterTable table = CharacterTable.Read("content");
CharacterRecipe[] all = [.. table.Characters, .. table.Sisters];
string mode = args.ElementAtOrDefault(1) ?? "sheet";
if (mode == "all")
{
    Parallel.ForEach(new PortraitKit().Pieces("content"), piece =>
    {
        string path = Path.Combine(args[0], piece.Key);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, piece.Make());
    });
    return;
}
int[] which = args.ElementAtOrDefault(2) is { } list and not "all"
    ? [.. list.Split(',').Select(int.Parse)]
    : [.. Enumerable.Range(0, all.Length)];
string skin = args.ElementAtOrDefault(3) ?? "face1",
    weapon = args.ElementAtOrDefault(4) ?? "weapon_0";
bool evolved = args.Contains("evolved");
(int w, int h, float scale, float face, int columns) = mode switch
{
    "heads" => (460, 500, 1.5f, 190, 4),
    "big" => (900, 1350, 1.2f, 270, 3),
    "bust" => (760, 980, 1.75f, 215, 3),
    "faces" => (300, 320, 1.25f, 130, 9),
    "frames" => (460, 760, 0.7f, 260, 6),
    "layers" => (500, 760, 0.65f, 290, 6),
    _ => (330, 520, 0.46f, 260, 7),
};
float[] times = mode switch
{
    "frames" => [0, 0.8f, 1.6f, 2.4f, 3.2f, 4f],
    "faces" => new float[9],
    _ => [1f],
};
int cells = which.Length * times.Length,
    rows = (cells + columns - 1) / columns;
using SKSurface surface = SKSurface.Create(new SKImageInfo(w * Math.Min(columns, cells), h * rows));
SKCanvas canvas = surface.Canvas;
canvas.Clear(SKColor.Parse("#cfdcf2"));
SkeletonPack[] packs = [.. which.Select(i => new SkeletonPack("preview", () => SkeletonSource.Body(evolved ? all[i].Evolve() : all[i])))];
Parallel.ForEach(packs, pack => _ = pack.Files);
for (int i = 0; i < cells; i++)
{
    CharacterRecipe who = all[which[i / times.Length]];
    using var stage = new Stage(packs[i / times.Length].Files);
    canvas.Save();
    canvas.ClipRect(SKRect.Create(i % columns * w, i / columns * h, w, h));
    canvas.Translate(i % columns * w + w / 2, i / columns * h);
    canvas.Scale(scale);
    canvas.Translate(0, face);
    if (mode == "layers")
    {
        Layer(Card.Draw(who), 250);
        Layer(Motes.Draw(who, front: false), 840, "eff_1");
    }
    stage.DrawFace(
        canvas,
        mode == "faces" ? $"face{i % 9 + 1}" : skin,
        times[i % times.Length],
        args.Contains("battle") ? "battle" : "wait",
        weapon
    );
    if (mode == "layers")
        Layer(Motes.Draw(who, front: true), 840, "eff_1");
    canvas.Restore();
}
using SKImage image = surface.Snapshot();
using FileStream file = File.Create(args[0]);
image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);

void Layer(SkeletonSource source, float down, params ReadOnlySpan<string> effects)
{
    using var layer = new Stage(new SkeletonPack("layer", () => source).Files);
    canvas.Save();
    canvas.Translate(0, down);
    layer.DrawRoot(canvas, "default", 1, ["wait", .. effects]);
    canvas.Restore();
}
