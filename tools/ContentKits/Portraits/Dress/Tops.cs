namespace VEM.ContentBuilding.Portraits;

/// <summary>What is worn from the throat to the waist.</summary>
static partial class Tops
{
    /// <summary>The right half of a close-fitting bodice with a small neckline.</summary>
    const string Bodice = "0,322! 24,295 48,295 70,303 83,318 75,342 66.5,366 65,398 58,440 51,500 54,516! 0,520!";

    /// <summary>The same bodice, closed up to the throat.</summary>
    const string HighBodice = "0,291 13,287 22,275! 31,287 48,295 70,303 83,318 75,342 66.5,366 65,398 58,440 51,500 54,516! 0,520!";

    /// <summary>The same, with a neckline for a crossed collar.</summary>
    const string CrossedBodice = "0,326! 12,304 21,283! 31,289 48,295 70,303 83,318 75,342 66.5,366 65,398 58,440 51,500 54,516! 0,520!";

    /// <summary>The same, cut out at the shoulders.</summary>
    const string Sleeveless = "0,291 13,287 22,275! 31,287 43,296! 42,330 46,352 58,376 65,398 58,440 51,500 54,516! 0,520!";

    static readonly Words<Top> tops = new("top")
    {
        ["jacket"] = new(Jacket),
        ["shrine"] = new(Shrine) { Sheen = Sheen.Silk, IsWoven = true },
        ["happi"] = new(Happi) { WaistWidth = 72 },
        ["plate"] = new(Plate) { Sheen = Sheen.Metal },
        ["corset"] = new(Corset) { Sheen = Sheen.Silk },
        ["open_coat"] = new(OpenCoat) { WaistWidth = 58 },
        ["vest"] = new(Vest),
        ["stage"] = new(Stage) { Sheen = Sheen.Silk, IsStrapless = true },
        ["babydoll"] = new(Babydoll) { Waist = 408, WaistWidth = 70 },
        ["ninja_wrap"] = new(NinjaWrap),
        ["gown"] = new(Gown) { Sheen = Sheen.Silk, IsStrapless = true },
        ["captain"] = new(Captain),
        ["overalls"] = new(Overalls),
        ["star_robe"] = new(StarRobe) { Sheen = Sheen.Silk, WaistWidth = 66 },
        ["dark_plate"] = new(DarkPlate) { Sheen = Sheen.Metal },
        ["mandarin"] = new(Mandarin)
        {
            Sheen = Sheen.Silk,
            IsWoven = true,
            HasShoulderSeams = true,
        },
        ["fire_coat"] = new(FireCoat),
        ["smock"] = new(Smock) { IsWoven = true, WaistWidth = 52 },
        ["baker"] = new(Baker),
        ["habit"] = new(Habit) { WaistWidth = 58 },
        ["habit_short"] = new(HabitShort),
        ["habit_apron"] = new(HabitApron) { HasApron = true },
    };

    public static Top Of(string word) => tops[word];

    public static void Draw(Draft d) => d.OnBody(new("top", "hips") { Flows = ["spine"] }, s => d.Top.Draw(s, d));

    /// <summary>Weaves the sign into a part of the top, which is given by its right half.</summary>
    static void Weave(Sheet s, Draft d, string half)
    {
        using SKPath cloth = s.Mirrored(half);
        s.Inside(cloth, () => Ornaments.Weave(s, d, d.Main, new SKRect(-94, 284, 94, 522)));
    }

    /// <summary>A top that is closed up to the throat, and cut out at the shoulders if the sleeves belong to a shirt under it.</summary>
    static void High(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, Sleeves.OfShirt(d) ? d.Second : d.Main);
        if (Sleeves.OfShirt(d))
            s.MirroredPart(Sleeveless, d.Main);
    }

    static void Jacket(Sheet s, Draft d)
    {
        s.MirroredPart(Bodice, d.Second);
        s.MirroredPart("0,318! 17,312 20,380 17,450 15,514! 0,518!", d.Main, 1.8f, 3);
        foreach (float y in (float[])[404, 436, 466, 494])
            Ornaments.Button(s.Placed(0, y), d.Metal);
        s.Both(half =>
        {
            half.Part("24,295! 46,297 74,305 87,324 79,364 74,402 69,440 63,472! 42,471 24,460! 27,420 23,370 14,330!", d.Main, 2.3f, 7);
            half.Band("14,326 23,370 27,420 25,456 42,468 62,469", d.Metal, 4.5f, 1.3f);
            Creases.Pull(half, d.Main, "74,348 62,360 48,384", 7);
            Creases.Pull(half, d.Main, "75,380 62,392 44,400", 6);
        });
    }

    static void Shrine(Sheet s, Draft d)
    {
        s.MirroredPart(CrossedBodice, d.Main);
        Weave(s, d, CrossedBodice);
        Creases.Bodice(s, d, d.Main);
        Lapels(s, d.Accent);
    }

    /// <summary>The lapels of a wrapped top. The left side lies over the right one, as is the custom, and ends under the sash.</summary>
    static void Lapels(Sheet s, Tone tone)
    {
        s.Part("-18,282! -12,304 0,328 8,341! -4,357! -16,336 -26,310 -32,288!", tone, 1.8f, 3);
        s.Part("32,288! 26,310 14,340 -6,382 -24,430 -34,500! -48,500! -38,426 -18,372 0,332 12,304 18,282!", tone, 1.8f, 3);
    }

    static void Happi(Sheet s, Draft d)
    {
        s.MirroredPart("0,330! 30,318 50,322 66,346 69,364 69,398 60,440 51,500 54,516! 0,520!", d.Second);
        for (int i = 0; i < 5; i++)
        {
            float y = 352 + i * 25,
                tilt = i % 2 == 0 ? 9 : -9;
            s.Stroke($"-52,{y - tilt} 0,{y + 4} 52,{y + tilt}", d.Second.Deep.Alpha(0.75f), 1.8f, 0.5f, 0.5f);
        }
        s.Both(half =>
        {
            half.Part(
                "25,296! 48,295 71,302 85,318 78,364 78,402 72,450 72,516 76,560! 40,566 22,556! 32,500 34,420 28,350!",
                d.Main,
                2.3f,
                8
            );
            half.Band("24,296 31,350 36,420 33,500 24,556", d.Second, 11, 1.8f);
            half.Band("22,553 42,561 75,556", d.Accent, 7, 1.5f);
        });
    }

    static void Corset(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, d.Second);
        s.Both(half => half.Stroke("24,296 40,330 44,372", d.Second.Deep.Alpha(0.7f), 1.8f));
        s.MirroredPart("0,392! 24,378 50,370 70,380 69,400 60,440 51,498 56,522! 26,530 0,548!", d.Main, 2.3f, 7);
        s.Band("-69,382 -50,372 -24,380 0,394 24,380 50,372 69,382", d.Metal, 5, 1.4f);
        for (int i = 0; i < 5; i++)
        {
            float y = 408 + i * 24;
            s.Stroke($"-11,{y} 11,{y + 17}", d.Accent.Base, 2.6f, 0.8f, 0.8f);
            s.Stroke($"11,{y} -11,{y + 17}", d.Accent.Base, 2.6f, 0.8f, 0.8f);
        }
        s.Both(half =>
        {
            half.Stroke("12,392 13,450 13,540", d.Main.Line, 1.8f, 0.7f, 0.7f);
            half.Stroke("38,378 34,440 32,526", d.Main.Deep, 2.2f, 0.6f, 0.6f);
            half.Stroke("58,376 50,440 46,522", d.Main.Deep, 1.8f, 0.6f, 0.6f);
        });
    }

    static void OpenCoat(Sheet s, Draft d)
    {
        s.MirroredPart("0,316! 24,295 48,295 70,303 83,318 76,342 69,366 69,398 64,440 57,500 56,516! 0,520!", d.Second, 2.2f, 8);
        s.Both(half =>
        {
            Creases.Pull(half, d.Second, "10,338 20,374 22,424", 6);
            Creases.Pull(half, d.Second, "12,540 16,504 28,466", 7);
            Creases.Pull(half, d.Second, "30,540 32,512 40,482", 5);
        });
        s.Fold("0,320 1,352 0,380", d.Second.Line, 1.8f, 0.8f, 0.1f);
        s.Both(half =>
        {
            half.Part("22,286! 48,294 71,302 85,318 78,366 80,410 74,460 66,516! 47,520! 40,440 34,370 18,316!", d.Main, 2.4f, 9);
            half.Band("20,314 35,370 41,440 47,520", d.Accent, 5, 1.4f);
            Creases.Pull(half, d.Main, "76,346 64,362 52,396", 8);
            Creases.Pull(half, d.Main, "80,384 70,420 64,470", 7);
        });
    }

    static void Vest(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, d.Second);
        string shoulder = Sleeves.OfShirt(d) ? "30,297 43,300! 42,330 46,352 58,376" : "30,298 60,303 68,312 62,362";
        s.MirroredPart($"0,372! 12,352 24,322 {shoulder} 68,398 62,440 56,500 56,516! 0,522!", d.Main, 2.3f, 7);
        s.Stroke("0,374 0,450 0,536", d.Main.Line, 2, 0.8f, 0.8f);
        foreach (float y in (float[])[396, 428, 460, 492])
            s.Both(half => Ornaments.Button(half.Placed(9, y), d.Metal));
        s.Both(half =>
        {
            half.Band("0,372 12,352 24,322 30,299", d.Accent, 4.5f, 1.4f);
            half.Band("29,490 51,484", d.Main, 6, 1.4f);
            Creases.Pull(half, d.Main, "60,458 46,466 28,462", 6);
            Creases.Pull(half, d.Main, "66,392 54,404 42,428", 6);
        });
        s.Stroke("9,430 20,470 40,487", d.Metal.Base, 2.4f, 0.9f, 0.9f);
    }

    static void Stage(Sheet s, Draft d)
    {
        s.MirroredPart("0,346! 20,338 46,330 63,338! 64,362 61.5,396 55,440 49.5,500 54,516! 0,532!", d.Main);
        s.MirroredPart("0,350! 14,344 20,390 18,450 12,516! 0,528!", d.Accent, 1.8f, 3);
        foreach (float y in (float[])[424, 454, 484])
            Ornaments.Button(s.Placed(0, y), d.Metal, 4.5f);
        s.Both(half =>
        {
            half.Band("20,344 26,400 24,460 18,516", d.Metal, 4, 1.3f);
            half.Stroke("50,334 50,400 40,516", d.Main.Shade, 2, 0.6f, 0.6f);
            Creases.Pull(half, d.Main, "52,496 44,478 44,450", 5);
        });
        Ornaments.Frill(s, "64,337 46,328 20,336 0,345 -20,336 -46,328 -64,337", d.Second, -15, 12);
    }

    /// <summary>A top that ends below the chest.</summary>
    static void Babydoll(Sheet s, Draft d)
    {
        s.MirroredPart("0,310! 26,295 48,295 70,303 83,318 77,342 70,366 70,410! 0,416!", d.Main);
        for (int i = -3; i <= 3; i++)
            s.Stroke($"{i * 15},{344 - Math.Abs(i) * 3} {i * 16},374 {i * 17},406", d.Main.Shade, 2.4f, 0.3f, 0.7f);
        Ornaments.Frill(s, "-42,342 -20,352 0,354 20,352 42,342", d.Second, 12, 9, 1.6f);
    }

    static void NinjaWrap(Sheet s, Draft d)
    {
        s.MirroredPart("0,330! 24,300 50,302 60,316 62,344 69,366 69,398 60,440 51,500 54,516! 0,520!", d.Main);
        Lapels(s, d.Second);
        Creases.Bodice(s, d, d.Main);
    }

    static void Gown(Sheet s, Draft d)
    {
        s.MirroredPart("0,356! 22,346 48,336 66,343 65,364 61.5,396 55,440 49,500 54,516! 22,534 0,560!", d.Main);
        s.MirroredPart("0,358! 16,352 22,400 18,460 8,520! 0,548!", d.Second, 1.8f, 3);
        for (int i = 0; i < 4; i++)
            Ornaments.Bow(s.Placed(0, 408 + i * 31, 1 - i * 0.14f, 1 - i * 0.14f), d.Accent, 13, 0);
        s.Both(half =>
        {
            half.Band("16,354 23,400 19,460 9,524", d.Metal, 4, 1.3f);
            half.Stroke("46,344 42,400 34,520", d.Main.Deep, 2, 0.5f, 0.5f);
        });
        Ornaments.Frill(s, "68,343 48,334 22,345 0,356 -22,345 -48,334 -68,343", d.Second, -17, 12);
    }

    static void Captain(Sheet s, Draft d)
    {
        s.MirroredPart("0,330! 24,295 48,295 70,303 83,318 76,342 69,366 69,398 60,440 51,500 54,516! 0,520!", d.Second);
        s.Fold("0,334 1,380 0,430", d.Second.Line, 1.8f, 0.8f, 0.1f);
        s.Both(half =>
        {
            Creases.Pull(half, d.Second, "10,344 20,380 20,430", 6);
            Creases.Pull(half, d.Second, "10,500 14,464 26,430", 6);
        });
        s.Both(half =>
        {
            half.Part(
                "24,288! 48,294 71,302 85,318 78,366 78,402 68,440 60,500 58,516! 38,516! 36,500 40,440 34,380 16,330!",
                d.Main,
                2.4f,
                9
            );
            half.Part("22,286! 44,296 62,322 56,372 44,420! 40,398! 28,366 16,328!", d.Accent, 2, 4);
            half.Band("41,420 37,500 38,514", d.Metal, 4.5f, 1.4f);
            foreach (float y in (float[])[440, 472, 504])
                Ornaments.Button(half.Placed(52, y), d.Metal, 4.8f);
            Creases.Pull(half, d.Main, "77,356 70,380 66,414", 6);
        });
    }

    static void Overalls(Sheet s, Draft d)
    {
        s.MirroredPart(Bodice, d.Second, 2.2f, 7);
        s.Both(half =>
        {
            Creases.Pull(half, d.Second, "68,352 60,361 50,376", 6);
            Creases.Pull(half, d.Second, "63,376 59,394 57,424", 5);
        });
        s.MirroredPart("0,380! 30,378 44,382! 48,430 56,470 52,500 56,520! 0,524!", d.Main, 2.3f, 6);
        s.Both(half =>
        {
            half.Band("40,394 48,350 52,302", d.Main, 13, 2);
            Ornaments.Button(half.Placed(40, 394), d.Metal, 6);
            half.Stroke("4,386 28,384 38,388 42,430 50,474", d.Main.Light, 1.6f, 0.8f, 0.8f);
        });
        s.Part("-24,420! 0,423 24,420! 24,452 16,464 0,468 -16,464 -24,452", d.Main, 1.9f, 4);
        Ornaments.Brooch(s.Placed(0, 443, 0.9f, 0.9f), d);
    }

    static void StarRobe(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice.Replace("51,500 54,516!", "62,500 66,516!"), d.Main, 2.2f, 7);
        s.MirroredPart("0,300! 18,306 26,380 28,450 30,518! 0,522!", d.Second, 1.9f, 4);
        s.Both(half =>
        {
            half.Band("18,304 27,380 29,450 31,518", d.Metal, 4.5f, 1.4f);
            Ornaments.Scatter(half, d, [(48, 350, 0.36f), (56, 420, 0.26f), (44, 470, 0.32f)]);
        });
        for (int i = 0; i < 3; i++)
            Ornaments.Brooch(s.Placed(0, 396 + i * 38, 0.66f - i * 0.08f, 0.66f - i * 0.08f), d);
    }

    static void Mandarin(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, d.Main);
        Weave(s, d, HighBodice);
        Creases.Bodice(s, d, d.Main);
        s.Part("0,292! 12,294 27,306 42,338 63,374! 65,398 58,440 51,500 54,518! 22,520! 24,440 20,380 6,336 -4,310!", d.Second, 2, 6);
        s.Band("-2,304 10,334 26,380 29,440 27,518", d.Metal, 5, 1.4f);
        foreach ((float x, float y) in ((float, float)[])[(2, 318), (17, 356), (27, 402)])
        {
            s.Trim($"{x - 12},{y + 5} {x},{y} {x + 12},{y - 6}", d.Accent.Base, 5, 0.7f, 0.7f);
            Ornaments.Button(s.Placed(x, y), d.Accent, 4.4f);
        }
    }

    /// <summary>A quilted coat with broad crossed hems. The skirt "coat_hem" is its lower part.</summary>
    static void FireCoat(Sheet s, Draft d)
    {
        s.MirroredPart(
            "0,326! 12,304 21,283! 31,289 48,295 70,303 83,318 76,342 70,366 70,398 62,440 56,500 58,516! 0,520!",
            d.Main,
            2.3f,
            9
        );
        s.Both(half =>
        {
            foreach ((float y, float width) in ((float, float)[])[(352, 69), (384, 68), (416, 64), (448, 59), (480, 54)])
                half.Stroke($"0,{y + 6} {width * 0.5f},{y + 3} {width},{y - 3}", d.Second.Base.Alpha(0.75f), 2, 0.8f, 0.8f);
        });
        s.Part("-20,287! -28,290 -44,298! -30,340 -4,392 24,440 44,500 46,516! 18,519! 16,480 6,440 -6,380", d.Accent, 2, 4);
        s.Part("20,287! 28,290 44,298! 32,340 6,392 -16,440 -20,500 -20,519! -48,515! -46,480 -34,430 -6,370 8,330", d.Accent, 2.2f, 5);
        using SKPath sign = Ornaments.Sign(s.Placed(-26, 452, 1.05f, 1.05f), d.Dress.Motif);
        s.Fill(sign, d.Second.Light);
    }

    /// <summary>A wide shirt that falls straight over a broad chest, laced at the throat.</summary>
    static void Smock(Sheet s, Draft d)
    {
        s.MirroredPart("0,291 13,287 22,275! 31,287 48,295 70,303 83,318 76,342 72,366 69,416 58,470 50,513! 0,520!", d.Second, 2.4f, 12);
        const string Linen = "0,291 13,287 22,275! 31,287 43,296! 43,330 48,356 64,384 70,410 64,450 55,488 50,513! 0,520!";
        s.MirroredPart(Linen, d.Main, 2.3f, 10);
        Weave(s, d, Linen);
        // The armholes are bound with braid, and a row of stitches follows them.
        s.Both(half =>
        {
            half.Band("44,298 44,330 49,354 65,382 70,402", d.Accent, 5, 1.3f);
            half.Stroke("37,298 37,332 43,360 58,388 63,408", d.Second.Base.Alpha(0.7f), 1.6f, 0.8f, 0.8f);
        });
        s.MirroredPart("0,290! 10,292 12,340 9,396 0,404!", d.Second, 1.9f, 3);
        foreach (float y in (float[])[318, 342, 366])
        {
            s.Stroke($"-9,{y} 9,{y + 13}", d.Accent.Base, 2.6f, 0.8f, 0.8f);
            s.Stroke($"9,{y} -9,{y + 13}", d.Accent.Base, 2.6f, 0.8f, 0.8f);
        }
        s.Both(half =>
        {
            Creases.Pull(half, d.Main, "49,512 48,470 54,410", 7);
            Creases.Pull(half, d.Main, "30,514 30,476 38,430", 6);
            Creases.Pull(half, d.Main, "12,516 14,486 16,452", 5);
            Creases.Pull(half, d.Main, "46,350 36,370 22,404", 7);
        });
    }

    /// <summary>A double-breasted jacket.</summary>
    static void Baker(Sheet s, Draft d)
    {
        High(s, d);
        using SKPath jacket = s.Mirrored(Sleeves.OfShirt(d) ? Sleeveless : HighBodice);
        s.Inside(jacket, () => Creases.Bodice(s, d, d.Main));
        s.Part("-26,330! 30,322! 34,400 28,514! -24,514! -30,410", d.Main, 2, 5);
        foreach (float y in (float[])[356, 396, 436, 476])
        foreach (float x in (float[])[-17, 19])
            Ornaments.Button(s.Placed(x, y), Dye.Cloth(d.Accent.Base), 5);
    }

    static void Habit(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice.Replace("51,500 54,516!", "54,500 58,516!"), d.Main, 2.2f, 7);
        Creases.Bodice(s, d, d.Main);
        s.MirroredPart("0,300! 15,300! 17,360 16,440 17,518! 0,520!", d.Second, 1.8f, 3);
        s.Both(half => half.Stroke("12.5,302 14.5,360 13.5,440 14.5,518", d.Metal.Base, 1.8f, 0.9f, 0.9f));
    }

    static void HabitShort(Sheet s, Draft d)
    {
        s.MirroredPart(HighBodice, d.Main);
        Creases.Bodice(s, d, d.Main);
        foreach (float y in (float[])[410, 438, 466, 494])
            s.Both(half => Ornaments.Button(half.Placed(13, y), d.Metal, 4));
    }

    static void HabitApron(Sheet s, Draft d)
    {
        High(s, d);
        s.MirroredPart("0,372! 30,370 42,374! 44,420 40,470 44,516! 0,520!", d.Second, 2, 5);
        Ornaments.Frill(s, "-41,375 0,373 41,375", d.Second, 14, 9, 1.6f);
        Ornaments.Brooch(s.Placed(0, 430), d);
    }
}
