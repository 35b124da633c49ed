using SkiaSharp;
using VEM.ContentBuilding;
using VEM.ContentBuilding.SmallFigures;
using VEM.Engine;

// Writes contact sheets of the small figures: SmallFigures.Preview FOLDER [ANIMATION TIME...] [--only ID] [--zoom FACTOR]
string folder = args[0];
string animation = args.Length > 1 ? args[1] : "stand";
float[] times = args.Length > 2 ? [.. args[2].Split(',').Select(float.Parse)] : [0];
string only = args.Length > 3 ? args[3] : "";
float zoom = args.Length > 4 ? float.Parse(args[4]) : 1;

Dictionary<string, ContentPiece> pieces = new SmallFigureKit().Pieces("content").ToDictionary(piece => piece.Key);
SkeletonData[] figures =
[
    .. pieces
        .Values.Where(piece => piece.Key.EndsWith(".asset") && piece.Key.Contains(only))
        .AsParallel()
        .AsOrdered()
        .Select(piece =>
        {
            string start = piece.Key.Replace("_SkeletonData.asset", "");
            return SkeletonData.Read(
                piece.Make(),
                SkeletonAtlas.Read(pieces[start + ".atlas"].Make(), page => SKImage.FromEncodedData(pieces[start + ".png"].Make()))
            );
        }),
];
int count = figures.Length * times.Length;
int columns = Math.Min(count, times.Length > 1 ? times.Length : 7);
int rows = (count + columns - 1) / columns;
float w = 180 * zoom,
    h = 240 * zoom;
using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(columns * w), (int)(rows * h)));
surface.Canvas.Clear(SKColor.Parse("#b9cdf0"));
using var renderer = new SkeletonRenderer();
for (int i = 0; i < count; i++)
{
    SkeletonData data = figures[i / times.Length];
    var state = new AnimationState(data);
    state.SetAnimation(0, animation, true).TrackTime = times[i % times.Length];
    var skeleton = new Skeleton(data);
    state.Apply(skeleton);
    surface.Canvas.Save();
    surface.Canvas.Translate((i % columns + 0.5f) * w, (i / columns + 0.93f) * h);
    surface.Canvas.Scale(100 * zoom);
    renderer.Draw(surface.Canvas, skeleton, SKColors.White);
    surface.Canvas.Restore();
}
using SKImage image = surface.Snapshot();
using FileStream file = File.Create(folder);
image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
