using System.Globalization;
using SkiaSharp;
using VEM.ContentBuilding.SmallFigures.Preview;

// Draws the small figures as the game will: FILE.png [ANIMATION [SECONDS,SECONDS,... [ZOOM [ID]]]]
string file = args[0];
string animation = args.ElementAtOrDefault(1) ?? "stand";
float[] times = [.. (args.ElementAtOrDefault(2) ?? "0").Split(',').Select(Number)];
float zoom = Number(args.ElementAtOrDefault(3) ?? "1");

using var sheet = new ContactSheet("content", args.ElementAtOrDefault(4) ?? "");
using SKImage picture = sheet.Draw(animation, times, zoom);
using FileStream stream = File.Create(file);
picture.Encode(SKEncodedImageFormat.Png, 100).SaveTo(stream);

static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
