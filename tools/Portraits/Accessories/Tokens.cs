using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Two small keepsakes that animations can put on any character: a pin in the hair and a rosette on the chest.</summary>
static class Tokens
{
    public static void Draw(Draft d)
    {
        d.Figure.Draw("hat", "head", s =>
        {
            Sheet at = s.Placed(-84, 76, 1, 1, -14);
            Ornaments.Bow(at, d.Second, 16, 1.8f);
            Ornaments.Brooch(at.Placed(0, 0, 1.3f, 1.3f), d);
        }, "acce1", hidden: true);
        d.Figure.Draw("mantle", "chest", s =>
        {
            Sheet at = s.Placed(44, 372);
            Headwear.Piece(at, "-9,4! 9,4! 14,44! 2,36! -10,46!", d.Accent, 2, 4);
            Ornaments.Frill(at, "0,-9 7,-6 9,0 7,6 0,9 -7,6 -9,0 -7,-6 -0.1,-9", d.Second, -9, 10, 1.5f);
            Ornaments.Brooch(at, d);
        }, "acce2", hidden: true, bend: d.Stance.Body, flows: ["spine"]);
    }
}
