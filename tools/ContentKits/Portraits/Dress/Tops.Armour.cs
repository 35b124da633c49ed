namespace VEM.ContentBuilding.Portraits;

static partial class Tops
{
    static void Plate(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, d.Second);
        // From the waist up, so that the breastplate covers the waist plates.
        for (int i = 2; i >= 0; i--)
        {
            float y = 452 + i * 22,
                w = 58 - i * 3;
            s.MirroredPart($"0,{y}! {w * 0.6f},{y - 4} {w},{y - 10}! {w - 2},{y + 20}! {w * 0.5f},{y + 27} 0,{y + 33}!", d.Main, 2, 5);
        }
        s.MirroredPart("0,338! 16,318 40,310 62,318 72,344 72,384 66,424 54,448 28,458 0,470!", d.Main, 2.4f, 8);
        s.Both(half =>
        {
            half.Trim("8,440 34,432 56,408 62,372", d.Main.Shade, 5, 0.1f, 0.1f);
            half.Trim("26,352 38,342 52,346", SKColors.White, 5, 0.1f, 0.1f);
            half.Band("0,340 16,320 40,312 62,320 71,344", d.Metal, 5.5f, 1.5f);
            half.Band("0,468 28,456 54,446 66,424", d.Metal, 5, 1.5f);
        });
        s.Stroke("0,346 0,400 0,462", d.Main.Line, 2, 0.4f, 0.8f);
        s.Both(half =>
        {
            half.Part("6,386! 22,378 34,362 44,362! 40,378! 46,378! 38,392! 42,394! 26,406 8,404!", d.Metal, 1.7f, 3);
        });
        Ornaments.Jewel(s.Placed(0, 392), d, 7.5f, 1.35f);
    }

    static void DarkPlate(Sheet s, Draft d)
    {
        s.MirroredPart("0,284! 21,280 26,286 48,295 70,303 83,318 76,342 69,366 69,398 62,440 58,500 62,516! 0,520!", d.Second);
        for (int i = 2; i >= 0; i--)
        {
            float y = 446 + i * 24,
                w = 62 - i * 2;
            s.MirroredPart($"0,{y}! {w * 0.5f},{y - 2} {w},{y - 12}! {w - 1},{y + 20}! {w * 0.5f},{y + 25} 0,{y + 37}!", d.Main, 2, 5);
        }
        s.MirroredPart("0,326! 22,312 50,308 70,318 76,350 74,392 64,424 40,440 18,446 0,466!", d.Main, 2.5f, 9);
        s.Both(half =>
        {
            half.Trim("10,432 40,420 60,396 66,352", d.Main.Deep, 4, 0.1f, 0.1f);
            half.Trim("24,340 38,330 54,332", d.Main.Light, 6, 0.1f, 0.1f);
            half.Band("2,464 19,444 41,438 65,422 74,392", d.Metal, 4.5f, 1.5f);
            half.Part("8,372! 30,356 56,352! 48,372 36,388! 34,378! 22,396! 20,384! 8,394!", d.Accent, 1.8f, 4);
        });
        Ornaments.Jewel(s.Placed(0, 380), d, 9, 1.3f);
    }
}
