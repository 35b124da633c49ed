namespace VEM.ContentBuilding.Portraits;

/// <summary>Ears and tails of the beast-folk.</summary>
static class Beasts
{
    static void Ear(Draft d, int side, string tip, Action<Sheet> draw)
    {
        string name = side < 0 ? "ear_r" : "ear_l";
        d.Flow(name, "head", Curve.OnSide(tip, side));
        d.Figure.Draw(new("ears", "head", name) { Flows = [name] }, s => draw(side < 0 ? s.Placed(0, 0, -1, 1) : s));
    }

    /// <summary>Draws a tail, which follows the hips. It has a name of its own, because hair can have a "tail" too.</summary>
    static void Tail(Draft d, string joints, Action<Sheet> draw)
    {
        const string Name = "beast_tail";
        SKPoint aside = d.Stance.Body(new SKPoint(0, 630)) - new SKPoint(0, 630);
        d.Figure.AddFlow(Name, "hips", [.. Curve.Read(joints).Select(knot => knot.At + aside)]);
        d.Figure.Draw(new("tail", "hips", Name) { Flows = [Name] }, draw, at => at + aside);
    }

    public static void FoxEars(Draft d)
    {
        Tone fur = d.Hair.Tone,
            inner = Dye.Cloth("#ffe9d8"),
            dark = Dye.Cloth("#7a4a32");
        foreach (int side in (int[])[-1, 1])
        {
            Ear(d, side, "64,20 82,-30 96,-76", s =>
            {
                s.Part("22,22! 30,-30 60,-78 102,-116! 120,-70 120,-20 94,54! 70,50", fur, 2.5f, 9);
                s.Part("66,-86! 102,-116! 112,-84 116,-62! 100,-70! 92,-60! 80,-74!", dark, 1.9f, 0);
                s.Part("46,24! 52,-20 70,-52 92,-74! 102,-40 102,-8 88,50!", inner, 1.8f, 5);
                s.Part("44,16! 46,-14! 56,-2! 62,-26! 72,-6! 80,-22! 84,4! 94,-6! 92,30! 70,44", Dye.Cloth("#fffaf2"), 1.7f, 4);
            });
        }
    }

    public static void RaccoonEars(Draft d)
    {
        Tone fur = d.Hair.Tone,
            dark = Dye.Cloth("#5a3a34"),
            inner = Dye.Cloth("#ffe0cc");
        foreach (int side in (int[])[-1, 1])
        {
            Ear(d, side, "62,24 78,-10 88,-40", s =>
            {
                s.Part("30,18! 34,-22 58,-52 92,-52 112,-24 106,16 86,54! 66,46", dark, 2.5f, 8);
                s.Part("46,20! 50,-8 66,-28 88,-28 98,-6 84,44!", inner, 1.8f, 5);
                s.Part("44,18! 52,2! 62,12! 72,-2! 80,12! 90,4! 84,40! 68,40", fur, 1.7f, 4);
            });
        }
    }

    /// <summary>A thick tail with a dark tip.</summary>
    public static void RaccoonTail(Draft d) => Tail(d, "50,620 150,640 214,560 226,460 200,390", s =>
        {
            Tone fur = Dye.Cloth(Tone.Mix(d.Hair.Tone.Base, SKColor.Parse("#ffe2b4"), 0.5f)),
                dark = Dye.Cloth("#6e463c");
            using SKPath tail = s.Closed(
                "30,600! 90,612 128,580 138,520 132,450 150,390 196,362 246,376 278,430 280,510 252,590 200,650 130,686 70,684 30,650!"
            );
            s.Piece(tail, fur, 2.6f, 14);
            s.Inside(tail, () =>
            {
                // The rings have tufts of fur along their edges.
                s.Part("92,590! 108,620! 112,650! 124,700! 178,690! 160,650! 158,628! 140,560!", dark, 1.6f, 4);
                s.Part("132,540! 176,572! 204,580! 250,640! 300,560! 246,546! 220,522! 130,490!", dark, 1.6f, 4);
                s.Part("120,452! 160,470! 190,456! 220,474! 250,460! 300,476! 300,340! 110,340!", dark, 1.6f, 6);
            });
            s.Outline(tail, fur.Line, 2.6f);
        });

    public static void RabbitEars(Draft d)
    {
        Tone fur = Dye.Cloth("#fbf1e6"),
            inner = Dye.Cloth("#ffc2bd");
        Ear(d, -1, "44,10 52,-70 58,-150", s =>
        {
            s.Part("24,14! 20,-40 28,-110 52,-166 72,-150 80,-90 72,-30 66,18!", fur, 2.5f, 9);
            s.Part("38,4! 34,-44 42,-108 54,-142 64,-108 64,-60 56,4!", inner, 1.8f, 5);
        });
        Ear(d, 1, "44,10 54,-60 100,-96", s =>
        {
            s.Part("24,14! 22,-30 32,-84 62,-118 92,-104! 84,-62 72,-24 66,18!", fur, 2.5f, 9);
            s.Part("38,6! 38,-30 46,-76 60,-94! 68,-60 56,6!", inner, 1.8f, 5);
            s.Part("58,-116! 92,-122 126,-98 134,-62 130,-24! 108,-36 94,-60 76,-74!", fur, 2.4f, 8);
        });
    }

    public static void FoxTail(Draft d) => Tail(d, "48,632 144,648 197,566 202,474 171,408", s =>
        {
            Tone fur = d.Hair.Tone,
                tip = Dye.Cloth("#fff6e6");
            using SKPath tail = s.Closed(
                "30,615! 83,629 114,600 123,552 125,501 139,451 174,409 236,383! 227,416 241,448 254,482! 246,492 253,532 236,590 197,648 136,690 74,690 30,657!"
            );
            s.Piece(tail, fur, 2.6f, 16);
            s.Inside(tail, () =>
            {
                using SKPath white = s.Closed(
                    "150,413! 153,444! 162,433 178,423! 180,444 176,466! 192,453 208,444! 208,464 206,489! 222,476 236,466! 238,487 241,509! 268,491! 268,366! 144,366!"
                );
                s.Piece(white, tip, 2.2f, 9);
            });
            s.Outline(tail, fur.Line, 2.6f);
            s.Stroke("144,648 197,599 215,532", fur.Deep, 3, 0.1f, 0.1f);
            s.Stroke("100,648 153,615 180,557", fur.Deep, 2.6f, 0.1f, 0.1f);
        });

    public static void DragonTail(Draft d) => Tail(d, "-30,640 -140,720 -230,680 -250,580 -220,500", s =>
        {
            Tone scales = d.Second,
                belly = Dye.Cloth("#f6edc8");
            for (int i = 0; i < 7; i++)
            {
                float t = i / 6f,
                    x = -70 - 176 * MathF.Sin(t * 1.45f),
                    y = 752 - 20 * t - 190 * t * t;
                s.Placed(x, y, 1, 1, -150 + 95 * t).Part("-11,2! 0,-26! 11,2!", d.Accent, 2, 4);
            }
            using SKPath tail = s.Closed(
                "-10,600! -60,660 -130,690 -186,670 -214,620 -222,560 -206,480! -260,540 -268,620 -246,700 -190,750 -110,760 -30,730 0,690!"
            );
            s.Piece(tail, scales, 2.6f, 12);
            s.Inside(tail, () => s.Band("-10,640 -70,684 -140,708 -198,690 -230,630 -234,560 -212,490", belly, 20, 1.8f));
            s.Outline(tail, scales.Line, 2.6f);
            s.Part("-228,522! -250,478 -240,430 -204,392! -206,420 -196,434 -176,430! -176,468 -190,500 -206,520!", d.Accent, 2.3f, 6);
        });
}
