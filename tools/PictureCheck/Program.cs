using SkiaSharp;

// Checks that screenshots of the game's window show something: a dead window has only one colour, or nearly so.
const int LeastColours = 200;
int worst = 0;
foreach (string file in args)
{
    using SKBitmap? picture = SKBitmap.Decode(file);
    int colours = picture is null ? 0 : picture.Pixels.Distinct().Count();
    Console.WriteLine($"{Path.GetFileName(file)}: {colours} colours");
    if (colours < LeastColours)
        worst = 1;
}
return worst;
