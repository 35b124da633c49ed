using SkiaSharp;
using VEM.ContentBuilding.Portraits;

CharacterTable table = CharacterTable.Read("content");
CharacterRecipe[] all = [.. table.Characters, .. table.Sisters];
string mode = args[1];
int[] which = args.Length > 2 ? [.. args[2].Split(',').Select(int.Parse)] : [.. Enumerable.Range(0, all.Length)];
(int w, int h, float scale, float top) = mode switch { "heads" => (360, 400, 1.15f, 70f), "big" => (900, 1350, 1.25f, 90f), _ => (330, 520, 0.46f, 100f) };
int columns = Math.Min(which.Length, mode == "heads" ? 5 : 7), rows = (which.Length + columns - 1) / columns;
using SKSurface surface = SKSurface.Create(new SKImageInfo(w * columns, h * rows));
surface.Canvas.Clear(SKColor.Parse("#cfdcf2"));
for (int i = 0; i < which.Length; i++)
{
    surface.Canvas.Save();
    surface.Canvas.ClipRect(SKRect.Create(i % columns * w, i / columns * h, w, h));
    surface.Canvas.Translate(i % columns * w + w / 2, i / columns * h);
    surface.Canvas.Scale(scale);
    surface.Canvas.Translate(0, top);
    string skin = args.Length > 3 ? args[3] : "face1";
    foreach (FigurePart part in FigureArtist.Draw(all[which[i]]).Parts.Where(p => (p.Skin == skin || p.Skin == "default") && !p.Name.EndsWith("half") && !p.Name.EndsWith("closed"))) surface.Canvas.DrawPicture(part.Picture);
    surface.Canvas.Restore();
}
using SKImage image = surface.Snapshot();
using FileStream file = File.Create(args[0]);
image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
