namespace VEM.ContentBuilding.Portraits;

/// <summary>Things that a character always has with her: a bag, some birds, a set of bells.</summary>
static class Luggage
{
    /// <summary>A canvas bag full of newspapers, its strap across the chest.</summary>
    public static void NewsBag(Draft d) => d.OnBody(new("belt", "hips", "news_bag") { Flows = ["spine"] }, s =>
        {
            Tone canvas = Materials.Canvas;
            // The strap lies over the edge of the shoulder.
            s.Part("50,295! 69,301! 30,383 -17,473 -62,564! -78,556! -35,466 11,376", canvas, 2.1f, 4);
            foreach ((float x, float turn) in ((float, float)[])[(-106, -14), (-86, -4), (-66, 8)])
                s.Placed(x, 584, 1, 1, turn).Part("-11,10! -11,-52! 11,-52! 11,10!", Materials.Paper, 2, 4);
            s.Part("-132,566! -42,566! -46,664 -60,674 -116,674 -128,664!", canvas, 2.4f, 9);
            s.Part("-134,562! -40,562! -44,606 -87,622 -130,606!", Dye.Cloth(canvas.Shade), 2.2f, 6);
            Ornaments.Brooch(s.Placed(-87, 600, 1.3f, 1.3f), d);
        });

    /// <summary>Two sparrows, one on the head and one on the shoulder.</summary>
    public static void Sparrows(Draft d)
    {
        d.Figure.Draw(new("hat", "head", "sparrow"), s => Sparrow(s.Placed(-26, -18, 1.15f, 1.15f)));
        // It sits on the shoulder, but isn't as broad as the shoulders of a giant.
        SKPoint shoulder = d.Stance.Body(new SKPoint(-72, 270));
        d.Figure.Draw(new("mantle", "chest", "sparrow_low") { Flows = ["spine"] }, s =>
            Sparrow(s.Placed(shoulder.X, shoulder.Y, -1.15f, 1.15f))
        );
    }

    static void Sparrow(Sheet s)
    {
        Tone back = Dye.Cloth("#a8683c"),
            belly = Dye.Cloth("#fff2dc");
        s.Part("24,-2! 46,-16! 50,-8! 28,10!", back, 2, 3);
        s.Part("-26,-12 -20,-30 -2,-34 12,-22 26,-6 22,12 6,20 -14,18 -26,4", belly, 2.3f, 5);
        s.Part("-27,-14 -20,-31 -2,-35 13,-22! 4,-18 -12,-20!", back, 1.9f, 3);
        s.Part("2,-12! 20,-12 30,2! 16,10 2,4", back, 1.9f, 3);
        s.Part("-26,-14! -37,-9! -26,-6!", Dye.Metal("#e8a84a"), 1.6f, 0);
        Ornaments.Dot(s, -14, -15, 3.2f, 3.6f, Tone.Ink);
        Ornaments.Dot(s, -15, -16.5f, 1.1f, 1.2f, SKColors.White);
    }

    /// <summary>Six bells on a beam behind the shoulders.</summary>
    public static void Carillon(Draft d) =>
        d.Figure.Draw(
            new("wings", "chest", "carillon"),
            s =>
            {
                s.Trim("-300,250 -220,130 -116,64 0,44 116,64 220,130 300,250", Materials.Wood.Line, 26, 0.9f, 0.9f);
                s.Trim("-298,247 -220,130 -116,64 0,44 116,64 220,130 298,247", Materials.Wood.Base, 20, 0.9f, 0.9f);
                s.Both(half =>
                {
                    foreach (
                        (float x, float y, float size) in ((float, float, float)[])[(156, 92, 0.95f), (228, 148, 1.4f), (296, 256, 1.05f)]
                    )
                        Bell(half.Placed(x, y, size, size), d);
                });
            },
            d.Stance.Behind
        );

    /// <summary>A bell that hangs from the origin.</summary>
    public static void Bell(Sheet s, Draft d)
    {
        s.Trim("0,-4 0,14", d.Metal.Line, 6, 0.9f, 0.9f);
        using SKPath clapper = s.Oval(0, 86, 9, 10);
        s.Piece(clapper, d.Metal, 2.1f, 3);
        s.Part("-14,12 0,8 14,12 26,26 30,52 44,78! 0,88 -44,78! -30,52 -26,26", d.Metal, 2.5f, 9);
        s.Band("-31,54 0,62 31,54", d.Accent, 7, 1.7f);
        s.Trim("-14,24 -20,48", SKColors.White.Alpha(0.85f), 5, 0.3f, 0.3f);
    }
}
