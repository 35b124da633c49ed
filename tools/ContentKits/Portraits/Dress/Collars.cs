namespace VEM.ContentBuilding.Portraits;

/// <summary>What is worn around the neck and on the shoulders.</summary>
static class Collars
{
    static readonly Words<Collar> collars = new("collar")
    {
        ["kerchief"] = new(Kerchief, OnShoulders: true),
        ["crossed"] = new(Crossed),
        ["bell"] = new(Bell),
        ["gorget"] = new(Gorget),
        ["choker"] = new(Brooch),
        ["stand"] = new(Stand),
        ["jabot"] = new(Jabot),
        ["big_ribbon"] = new(BigRibbon),
        ["round_frill"] = new(RoundFrill),
        ["scarf"] = new(Scarf, OnShoulders: true),
        ["ruff"] = new(Rose),
        ["lapel"] = new(Cravat),
        ["bandana"] = new(Bandana, OnShoulders: true),
        ["hood_down"] = new(Hood, OnShoulders: true),
        ["fur"] = new(Fur, OnShoulders: true),
        ["mandarin"] = new(Mandarin),
        ["bow_tie"] = new(BowTie),
        ["wide_white"] = new(WideWhite, OnShoulders: true),
        ["capelet"] = new(Capelet, OnShoulders: true),
        ["sailor"] = new(Sailor, OnShoulders: true, HasBrooch: true),
    };

    public static Collar Of(string word) => collars[word];

    public static void Draw(Draft d) =>
        d.OnBody(new(d.Collar.OnShoulders ? "mantle" : "collar", "chest") { Flows = ["spine"] }, s => d.Collar.Draw(s, d));

    static void Choker(Sheet s, Tone tone) => s.Band("-21,272 -12,280 0,283 12,280 21,272", tone, 9, 1.8f);

    static void Brooch(Sheet s, Draft d)
    {
        Choker(s, d.Main);
        Ornaments.Brooch(s.Placed(0, 298, 0.8f, 0.8f), d);
    }

    static void Rose(Sheet s, Draft d)
    {
        Choker(s, d.Accent);
        Ornaments.Rose(s.Placed(0, 294), d.Main, 10);
    }

    static void Bell(Sheet s, Draft d)
    {
        Choker(s, d.Accent);
        Sheet at = s.Placed(0, 298);
        using SKPath bell = at.Oval(0, 0, 10.5f, 10.5f);
        at.Piece(bell, d.Metal, 2, 4);
        at.Stroke("-10,1 0,4 10,1", d.Metal.Line, 1.7f, 0.9f, 0.9f);
        at.Stroke("0,4 0,9", d.Metal.Line, 2.4f, 0.9f, 0.9f);
    }

    /// <summary>A large bow on the chest. A strapless top hangs from the choker, by bands that end under the bow.</summary>
    static void BigRibbon(Sheet s, Draft d)
    {
        if (d.Top.IsStrapless)
            s.Both(half => half.Band("17,280 23,308 37,344", d.Accent, 9, 1.7f));
        Choker(s, d.Accent);
        Ornaments.Bow(s.Placed(0, 352), d.Accent, 34);
        Ornaments.Brooch(s.Placed(0, 352), d);
    }

    static void Kerchief(Sheet s, Draft d)
    {
        s.Both(half => half.Part("2,338! 10,312 20,284! 34,284 52,300 48,324 30,350 8,352!", d.Accent, 2.1f, 5));
        Ornaments.Bow(s.Placed(0, 346), d.Accent, 21);
        Ornaments.Brooch(s.Placed(0, 347, 1.05f, 1.05f), d);
    }

    static void Crossed(Sheet s, Draft d)
    {
        s.Band("-20,279 -14,298 -1,322", d.Second, 7, 1.6f);
        s.Band("20,279 14,298 -2,327", d.Second, 7, 1.6f);
    }

    static void Gorget(Sheet s, Draft d)
    {
        s.Part("-27,262! 0,274 27,262! 33,288 48,306! 22,324 0,332 -22,324 -48,306! -33,288", d.Main, 2.3f, 6);
        s.Band("-27,264 0,276 27,264", d.Metal, 5, 1.5f);
        Ornaments.Jewel(s.Placed(0, 306), d, 6.5f, 1.2f);
    }

    static void Stand(Sheet s, Draft d)
    {
        s.Both(half =>
        {
            half.Part("20,322! 17,298 26,262! 44,268 56,292 48,312 34,330!", d.Main, 2.3f, 6);
            half.Band("20,320 18,298 27,264", d.Accent, 4.5f, 1.4f);
        });
        s.Stroke("-19,290 -8,316 0,326 8,316 19,290", d.Metal.Base, 2.6f, 0.8f, 0.8f);
        using SKPath fang = Ornaments.Sign(s.Placed(0, 336, 0.75f, 0.75f), d.Dress.Motif);
        s.Piece(fang, d.Metal, 1.7f, 2);
    }

    static void Jabot(Sheet s, Draft d)
    {
        s.Part("-23,268! 0,280 23,268! 27,288 0,300 -27,288", d.Second, 2, 4);
        Ornaments.Frill(s, "13,344 0,348 -13,344", d.Second, 34, 4, 1.7f);
        Ornaments.Frill(s, "17,318 0,322 -17,318", d.Second, 32, 5, 1.7f);
        Ornaments.Frill(s, "13,296 0,300 -13,296", d.Second, 26, 4, 1.7f);
        Ornaments.Jewel(s.Placed(0, 298), d, 7);
    }

    static void RoundFrill(Sheet s, Draft d)
    {
        Ornaments.Frill(s, "30,306 16,313 0,316 -16,313 -30,306", d.Second, 21, 8, 1.7f);
        s.Both(half => half.Part("2,312! 8,296 20,278! 36,288 50,298 40,318 18,328!", d.Main, 2, 4));
        Ornaments.Bow(s.Placed(0, 320), d.Accent, 20, 1.4f);
        Ornaments.Brooch(s.Placed(0, 320, 0.85f, 0.85f), d);
    }

    static void Scarf(Sheet s, Draft d)
    {
        s.Part("-50,262! -20,256 20,256 50,262! 66,290 52,318 10,334 -24,332 -58,314 -64,286", d.Accent, 2.4f, 9);
        s.Stroke("-56,276 -20,300 30,298 58,282", d.Accent.Line, 2.2f, 0.2f, 0.3f);
        s.Stroke("-52,300 -14,320 20,318", d.Accent.Deep, 2.2f, 0.2f, 0.1f);
        s.Stroke("-30,262 0,280 38,272", d.Accent.Deep, 2, 0.2f, 0.1f);
    }

    static void Cravat(Sheet s, Draft d)
    {
        Ornaments.Frill(s, "-17,300 0,306 17,300", d.Second, 44, 5, 1.7f);
        Ornaments.Frill(s, "-16,288 0,294 16,288", d.Second, 30, 4, 1.7f);
        s.Part("-22,272! 0,282 22,272! 22,290 0,298 -22,290", d.Second, 1.9f, 3);
        Ornaments.Jewel(s.Placed(0, 304), d, 6.5f);
    }

    static void Bandana(Sheet s, Draft d)
    {
        s.Part("-40,280! -14,288 14,288 40,280! 50,304 22,336 0,362! -22,336 -50,304", d.Accent, 2.2f, 6);
        s.Stroke("-34,296 0,310 34,296", d.Accent.Deep, 2, 0.2f, 0.2f);
        foreach ((float x, float y) in ((float, float)[])[(-22, 312), (0, 326), (22, 312), (0, 344)])
            Ornaments.Dot(s, x, y, 3.4f, 3.4f, d.Second.Base);
    }

    static void Hood(Sheet s, Draft d)
    {
        s.Both(half =>
        {
            half.Part("0,344! 8,318 16,286! 34,262 58,266 84,292 96,326 70,336 36,340 10,360!", d.Second, 2.3f, 8);
            half.Band("3,348 14,318 20,290 36,268", d.Metal, 5, 1.4f);
            half.Stroke("44,286 62,306 84,320", d.Second.Deep, 2.2f, 0.2f, 0.2f);
        });
        Ornaments.Brooch(s.Placed(0, 350, 1.25f, 1.25f), d);
    }

    static void Fur(Sheet s, Draft d)
    {
        Tone fur = Dye.Cloth(Tone.Mix(d.Metal.Base, SKColor.Parse("#e9e6f2"), 0.72f));
        s.Both(half =>
        {
            using SKPath ruff = half.Closed(
                "14,330! 18,296 22,270! 40,262! 46,272! 62,268! 66,282! 82,282! 82,296! 98,302! 92,314! 102,328! 86,330! 84,344! 68,336! 58,350! 48,340! 34,352! 28,340!"
            );
            half.Piece(ruff, fur, 2.2f, 7);
            half.Stroke("32,290 44,300 60,300", fur.Deep, 2.2f, 0.2f, 0.1f);
            half.Stroke("44,318 58,322 72,318", fur.Deep, 2.2f, 0.2f, 0.1f);
        });
        s.Trim("-24,322 0,336 24,322", d.Metal.Line, 6, 0.9f, 0.9f);
        s.Trim("-24,322 0,336 24,322", d.Metal.Base, 3.4f, 0.9f, 0.9f);
    }

    static void Mandarin(Sheet s, Draft d)
    {
        s.Part("-23,266! -6,280 0,288! 6,280 23,266! 28,292 8,302 0,306! -8,302 -28,292", d.Second, 2.1f, 4);
        s.Both(half => half.Band("24,268 7,282 1,290", d.Metal, 4, 1.3f));
        Ornaments.Jewel(s.Placed(0, 302), d, 5.5f);
    }

    static void BowTie(Sheet s, Draft d)
    {
        s.Both(half => half.Part("2,300! 12,286 21,270! 34,280 44,298 28,314!", d.Second, 2, 4));
        Ornaments.Bow(s.Placed(0, 308), d.Accent, 22, 0);
    }

    static void WideWhite(Sheet s, Draft d)
    {
        using SKPath collar = s.Closed("-24,272! 0,284 24,272! 62,296 100,330 92,352 50,368 0,376 -50,368 -92,352 -100,330 -62,296");
        s.Piece(collar, d.Second, 2.3f, 8);
        s.Inside(collar, () => s.Band("-110,330 -88,343 -48,358 0,366 48,358 88,343 110,330", d.Metal, 4.5f, 1.3f));
        s.Outline(collar, d.Second.Line, 2.3f);
        Ornaments.Brooch(s.Placed(0, 322, 1.5f, 1.5f), d);
        s.Stroke("-22,276 -12,300 0,310 12,300 22,276", d.Metal.Shade, 2.2f, 0.8f, 0.8f);
    }

    static void Capelet(Sheet s, Draft d)
    {
        s.Both(half =>
        {
            half.Part("0,300! 24,274 60,290 97,318 112,360 122,402! 108,398 94,412 76,402 58,416 40,404 24,412 8,400!", d.Main, 2.4f, 9);
            half.Band("8,391 24,403 40,395 58,407 76,393 94,403 108,389 120,393", d.Second, 7, 1.5f);
            Creases.Pull(half, d.Main, "76,400 74,366 62,326", 11);
            Creases.Pull(half, d.Main, "40,402 42,372 38,334", 10);
            Creases.Pull(half, d.Main, "108,396 104,366 92,332", 9);
        });
        s.Both(half => half.Part("0,306! 12,290 22,270! 40,282 52,296 34,316 12,324!", d.Second, 2, 4));
        Ornaments.Bow(s.Placed(0, 318), d.Accent, 17, 1.2f);
        Ornaments.Brooch(s.Placed(0, 318, 0.85f, 0.85f), d);
    }

    static void Sailor(Sheet s, Draft d)
    {
        s.Both(half =>
        {
            half.Part("2,352! 10,318 22,276! 50,289 82,309 88,336 54,338 26,342 10,360!", d.Second, 2.2f, 6);
            half.Band("80,330 54,330 28,332 10,348", d.Accent, 4, 1.2f);
        });
        Ornaments.Bow(s.Placed(0, 356), d.Accent, 24);
        Ornaments.Brooch(s.Placed(0, 356), d);
    }
}
