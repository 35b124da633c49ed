/*
 * Layers the top from back to front as one piece on the body: bodice, centre panel with its
 * buttons, a jacket front and collar for each half, then the bow with the brooch on it. Later
 * shapes cover earlier ones, so the order of the calls decides what shows.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

static class Tops
{
    /// <summary>The right half of a close-fitting bodice, from the throat to the waist.</summary>
    const string Bodice = "0,322! 24,300 62,304 76,320 68,364 68,398 59,440 50,500 52,514! 0,518!";

    public static void Draw(Draft d) => d.OnBody("top", s => Jacket(s, d));

    static void Jacket(Sheet s, Draft d)
    {
        using SKPath bodice = s.Mirrored(Bodice);
        s.Piece(bodice, d.Second, 2.2f, 6);
        using SKPath panel = s.Mirrored("0,318! 17,312 20,380 17,450 15,514! 0,516!");
        s.Piece(panel, d.Main, 1.8f, 3);
        // The buttons keep to the centre line within the panel, which runs from 318 to 516; the
        // fronts begin at x 15 and leave them uncovered.
        foreach (float y in (float[])[400, 432, 464, 494]) Ornaments.Button(s.Placed(0, y), d.Metal);
        s.Both(half =>
        {
            using SKPath front = half.Closed("17,296! 46,296 74,306 86,324 76,364 75,402 67,440 62,470! 42,470 24,458! 27,420 23,370 15,330!");
            half.Piece(front, d.Main, 2.3f, 7);
            half.Band("14,326 23,370 27,420 25,455 42,467 61,467", d.Metal, 4.5f, 1.3f);
            half.Stroke("58,430 50,420 36,416", d.Main.Deep, 1.8f, 0.7f, 0.1f);
            using SKPath collar = half.Closed("12,288! 26,284 44,294 40,322 26,344! 16,326!");
            half.Piece(collar, d.Accent, 2, 4);
        });
        Ornaments.Bow(s.Placed(0, 340), d.Accent, 20);
        Ornaments.Brooch(s.Placed(0, 341), d);
    }
}
