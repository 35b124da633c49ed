/*
 * Renders characters for a look at them without the game: a sheet in one of several views, the
 * poses of the cut-ins, or the finished files of the portrait kit. The first argument is the
 * target and the others are name=value options. The folder and the poses have their own branches,
 * which return early. Otherwise the cast is chosen, evolved if asked, built into skeletons and
 * drawn cell by cell, with the local functions Draw and Layer sharing the canvas and the view's
 * name.
 */
using SkiaSharp;
using VEM.ContentBuilding;
using VEM.ContentBuilding.Portraits;
using VEM.ContentBuilding.Rig;

// Run in the project's folder:
//   Portraits.Preview FILE.png [view=sheet] [who=0,3,7] [form=2] [face=face2] [weapon=weapon_1] [motion=battle]
//   Portraits.Preview FILE.png view=poses [who=0,3,7]    the poses of the cut-ins, a row for each character
//   Portraits.Preview FOLDER/    writes every finished file of the kit there
string target = args[0];
// An argument without "=" or a name given twice throws here.
Dictionary<string, string> options = args.Skip(1).Select(arg => arg.Split('=')).ToDictionary(arg => arg[0], arg => arg[1]);
string Option(string name, string usual) => options.GetValueOrDefault(name, usual);

// The slash at the end alone chooses this mode; the options are not looked at.
if (target.EndsWith('/'))
{
    WriteAll(target);
    return;
}

CharacterTable table = CharacterTable.Read("content");
// The numbers of "who" count through this joined list from 0: characters first, then sisters, then
// guides.
CharacterRecipe[] all = [.. table.Characters, .. table.Sisters, .. table.Guides];
CharacterRecipe[] cast = options.TryGetValue("who", out string? who) ? [.. who.Split(',').Select(number => all[int.Parse(number)])] : all;
if (Option("view", "") == "poses")
{
    // Only characters get this far: Intersect drops sisters, guides and repeated numbers, and
    // keeps the order asked for.
    File.WriteAllBytes(target, PoseSheet.Draw(cast.Intersect(table.Characters)));
    return;
}
// Must happen before the skeletons are built, which are made from the evolved recipes.
if (Option("form", "1") == "2")
    cast = [.. cast.Select(one => one.Evolve())];
SkeletonFiles[] files = [.. cast.AsParallel().AsOrdered().Select(one => Build(FigureArtist.Skeleton(one)))];

string name = Option("view", "sheet");
View view = View.Of(name);
int cells = cast.Length * view.Times.Count;
// Few cells make a narrower picture. The number of rows is rounded up: 9 cells in 7 columns give
// (9 + 6) / 7 = 2 rows.
int columns = Math.Min(view.Columns, cells);
using SKSurface surface = SKSurface.Create(new SKImageInfo(view.Width * columns, view.Height * ((cells + columns - 1) / columns)));
SKCanvas canvas = surface.Canvas;
canvas.Clear(SKColor.Parse("#cfdcf2"));
for (int cell = 0; cell < cells; cell++)
{
    // The moments of one character lie side by side: with six moments, cell 8 shows character 1 at
    // moment 2.
    int moment = cell % view.Times.Count;
    canvas.Save();
    canvas.Translate(cell % columns * view.Width, cell / columns * view.Height);
    canvas.ClipRect(new SKRect(0, 0, view.Width, view.Height));
    // The order matters: the origin goes to the middle of the cell's top in pixels, and after the
    // zoom the face is moved down in units of the drawing. In the view "sheet" that is 260 * 0.46,
    // or about 120 pixels.
    canvas.Translate(view.Width / 2f, 0);
    canvas.Scale(view.Zoom);
    canvas.Translate(0, view.Face);
    // The view "faces" has nine times, all 0, so its cells differ only in the face, from face1 to
    // face9, and the option is ignored.
    string face = name == "faces" ? $"face{moment + 1}" : Option("face", "face1");
    Draw(cast[cell / view.Times.Count], files[cell / view.Times.Count], face, view.Times[moment]);
    canvas.Restore();
}
using SKImage image = surface.Snapshot();
using FileStream file = File.Create(target);
image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);

void Draw(CharacterRecipe one, SkeletonFiles body, string face, float time)
{
    if (name == "card")
    {
        // A card is stacked from back to front: the card, the motes behind the figure, the figure,
        // and at last the motes before it.
        Layer(Card.Draw(one), 250);
        Layer(Motes.Draw(one, front: false), 840, "eff_1");
    }
    using (var stage = new Stage(body))
        stage.DrawFace(canvas, face, time, Option("motion", "wait"), Option("weapon", "weapon_0"));
    if (name == "card")
        Layer(Motes.Draw(one, front: true), 840, "eff_1");
}

void Layer(SkeletonSource source, float down, params ReadOnlySpan<string> effects)
{
    using var stage = new Stage(Build(source));
    canvas.Save();
    canvas.Translate(0, down);
    stage.DrawRoot(canvas, Figure.AllSkins, 1, ["wait", .. effects]);
    canvas.Restore();
}

static SkeletonFiles Build(SkeletonSource source) => new SkeletonPack("preview", () => source).Files;

static void WriteAll(string folder) => Parallel.ForEach(new PortraitKit().Pieces("content"), piece =>
    {
        // The key holds folders as well as a name, so these are made first; CreateDirectory does
        // no harm where they exist already.
        string path = Path.Combine(folder, piece.Key);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, piece.Make());
    });
