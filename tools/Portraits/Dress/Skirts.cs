/*
 * Draws a pleated skirt in a fixed order: the cloth, a band clipped to it, then the accent band
 * and the button on top.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

static class Skirts
{
    public static void Draw(Draft d) => d.OnBody("skirt", s =>
    {
        var cut = new SkirtCut(506, 770, 51, 128, 13);
        using SKPath cloth = cut.Draw(s, d.Second, pleats: true);
        s.Inside(cloth, () => s.Band(cut.Row(0.9f), d.Main, 7, 1.2f));
        s.Band(cut.Row(0.02f), d.Accent, 15);
        Ornaments.Button(s.Placed(0, 512), d.Metal, 8);
    });
}
