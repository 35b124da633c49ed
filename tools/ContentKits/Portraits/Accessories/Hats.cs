namespace VEM.ContentBuilding.Portraits;

static class Hats
{
    /// <summary>A wide brim that dips over the brow, and a long crooked tip.</summary>
    public static void Witch(Draft d)
    {
        d.Flow("hat_tip", "head", "10,-70 34,-130 84,-176 138,-170");
        d.Figure.Draw(new("hat_back", "head", "brim"), s =>
            s.Part("-176,52! -120,6 0,-14 120,6 176,52! 130,56 0,44 -130,56", Dye.Cloth(d.Main.Shade), 2.5f, 0)
        );
        d.OnHead(new("hat", "head", "witch_hat") { Flows = ["hat_tip"] }, s =>
        {
            s.Part(
                "-84,32! -62,-30 -34,-92 0,-146 44,-190 92,-204 140,-180! 128,-158! 104,-172 78,-150 66,-112 72,-50 86,32! 0,20",
                d.Main,
                2.6f,
                14
            );
            s.Fold("62,-104 40,-98 16,-110", d.Main.Deep, 3);
            s.Fold("-44,-66 -12,-60 18,-70", d.Main.Deep, 2.6f);
            s.Part("-178,54! -132,20 -84,12 0,4 84,12 132,20 178,54! 150,60 96,46 0,38 -96,46 -150,60", d.Main, 2.6f, 8);
            s.Band("-172,54 -96,41 0,33 96,41 172,54", d.Metal, 5, 1.5f);
            s.Part("-86,14! 0,2 86,14! 78,-18! 0,-30 -78,-18!", d.Accent, 2.2f, 6);
            Ornaments.Brooch(s.Placed(0, -12, 1.9f, 1.9f), d);
            using SKPath charm = Ornaments.Sign(s.Placed(136, -146, 1.3f, 1.3f), "star");
            s.Stroke("136,-176 137,-158", d.Metal.Line, 2.6f, 0.8f, 0.8f);
            s.Piece(charm, d.Metal, 2, 4);
            Ornaments.Rose(s.Placed(-58, 2), Dye.Cloth(d.Gem.Base), 17);
        });
    }

    public static void Tricorne(Draft d)
    {
        Tone feather = Dye.Cloth("#fffaf0");
        d.Figure.Draw(new("hat_back", "head", "feather"), s =>
        {
            s.Part("96,14! 128,-40 168,-70 196,-62! 186,-54! 200,-40! 182,-36! 188,-18! 166,-14 130,18!", feather, 2.2f, 8);
            s.Stroke("104,10 140,-30 184,-54", feather.Line, 2, 0.8f, 0.1f);
        });
        d.OnHead(new("hat", "head", "tricorne"), s =>
        {
            s.Part("-82,34! -76,-20 -40,-46 0,-52 40,-46 76,-20 82,34! 0,16", d.Main, 2.5f, 10);
            s.Part("0,46! -60,38 -108,54 -148,30! -136,4 -96,-26 -50,-26 0,-2 50,-26 96,-26 136,4 148,30! 108,54 60,38", d.Main, 2.6f, 10);
            s.Band("-142,28 -132,6 -96,-20 -50,-20 0,5 50,-20 96,-20 132,6 142,28", d.Metal, 6, 1.6f);
            Ornaments.Brooch(s.Placed(0, 20, 1.35f, 1.35f), d);
            s.Both(half => half.Stroke("40,24 76,12 104,20", d.Main.Deep, 2.4f, 0.1f, 0.1f));
        });
    }

    public static void NightCap(Draft d)
    {
        d.Flow("hat_tip", "head", "40,-40 110,-30 146,40 150,120");
        d.OnHead(new("hat", "head", "night_cap") { Flows = ["hat_tip"] }, s =>
        {
            s.Part("-92,54! -88,0 -50,-48 10,-66 70,-58 122,-18 156,50 166,130! 150,138! 134,70 108,26 92,54! 0,20", d.Main, 2.6f, 13);
            Ornaments.Scatter(s, d, [(-40, -16, 0.9f), (20, -34, 0.7f), (76, -26, 0.9f), (124, 24, 0.7f), (-6, 4, 0.5f)]);
            s.Fold("92,-6 78,-20 60,-24", d.Main.Deep, 2.6f);
            using SKPath brim = s.Closed("-102,66 -84,36 -44,16 0,10 44,16 84,36 102,66 98,88 84,72 44,48 0,42 -44,48 -84,72 -98,88");
            s.Piece(brim, d.Second, 2.4f, 8);
            using SKPath star = Ornaments.Sign(s.Placed(158, 146, 1.7f, 1.7f, 12), "star");
            s.Piece(star, d.Metal, 2.2f, 5);
        });
    }

    /// <summary>A veil that frames the face and hangs behind the shoulders.</summary>
    public static void Veil(Draft d, float hem, float width)
    {
        float side = MathF.Min(hem - 10, 292);
        d.Hanging("veil", $"0,200 0,{200 + (hem - 200) * 0.5f} 0,{hem}");
        d.Figure.Draw(new("hair_tails", "head", "veil_back") { Flows = ["veil"] }, s =>
        {
            using SKPath cloth = s.Mirrored(
                $"0,-14 62,-2 108,50 120,130 {width * 0.94f},{hem * 0.7f} {width},{hem}! {width * 0.5f},{hem + 16} 0,{hem + 6}!"
            );
            s.Piece(cloth, d.Main, 2.5f, 8);
            using SKPath dark = s.Mirrored($"0,60 60,80 96,160 {width * 0.72f},{hem}! 0,{hem + 20}!");
            s.Inside(cloth, () => s.Fill(dark, d.Main.Shade));
        });
        d.OnHead(new("hat", "head", "veil"), s =>
        {
            // The sides fold back into the cloth behind, so each ends in a slant.
            using SKPath below = s.Closed(
                $"-136,{side + 26}! -88,{side - 52}! 88,{side - 52}! 136,{side + 26}! 136,{side + 99}! -136,{side + 99}!"
            );
            s.Outside(below, () => Front(s));
            s.Both(half => half.Stroke($"106,{side - 23} 114,{side - 10} 123,{side + 5}", d.Main.Line, 2.4f, 0.2f, 0.5f));
            Ornaments.Brooch(s.Placed(0, 20, 1.4f, 1.4f), d);
        });

        void Front(Sheet s)
        {
            // The slant cuts off what is too long.
            float end = side + 30;
            using SKPath front = s.Closed(
                $"0,-16 56,-8 100,34 117,104 122,172 {122 + side * 0.02f},{end}! 106,{end}! 107,172 100,110 76,52 40,26 0,20 -40,26 -76,52 -100,110 -107,172 -106,{end}! -{122 + side * 0.02f},{end}! -122,172 -117,104 -100,34 -56,-8"
            );
            s.Fill(front, Sheet.Gradient(-16, 160, d.Main.Light, d.Main.Base));
            s.Stroke(
                $"-{122 + side * 0.02f},{end} -122,172 -117,104 -100,34 -56,-8 0,-16 56,-8 100,34 117,104 122,172 {122 + side * 0.02f},{end}",
                d.Main.Line,
                2.8f,
                0.7f,
                0.7f
            );
            string lining = $"-105,{end} -107,172 -101,110 -77,54 -40,28 0,22 40,28 77,54 101,110 107,172 105,{end}";
            s.Trim(lining, d.Second.Line, 17, 0.1f, 0.1f);
            s.Trim(lining, d.Second.Base, 12.5f, 0.06f, 0.06f);
        }
    }

    public static void Beret(Sheet front, Draft d)
    {
        Sheet s = front.Placed(0, 13);
        s.Part("-108,34! -112,-6 -70,-40 0,-50 66,-42 104,-12 98,40! 50,16 0,12 -56,20", d.Main, 2.5f, 12);
        s.Band("-104,36 -56,21 0,13 50,17 96,40", d.Second, 8, 1.9f);
        s.Trim("4,-48 2,-60 8,-66", d.Main.Line, 5, 0.9f, 0.6f);
        s.Trim("-84,-4 -40,-22 10,-24", d.Main.Light.Alpha(0.6f), 5, 0.1f, 0.1f);
        Ornaments.Brooch(s.Placed(58, 6, 1.4f, 1.4f), d);
    }

    /// <summary>A soft, white, puffy cap.</summary>
    public static void BakerCap(Sheet s, Draft d)
    {
        Tone linen = Dye.Cloth("#fffaf0");
        s.Part("-86,30! -112,4 -122,-34 -96,-70 -52,-74 -22,-98 24,-96 48,-74 92,-74 122,-36 110,4 86,30! 0,4", linen, 2.6f, 12);
        s.Both(half =>
        {
            half.Fold("60,18 66,-14 84,-42", linen.Deep, 2.6f);
            half.Fold("26,12 26,-22 38,-54", linen.Deep, 2.4f);
        });
        s.Part("-90,34! -84,8 -44,-4 0,-8 44,-4 84,8 90,34! 48,16 0,11 -48,16", d.Accent, 2.3f, 6);
        Ornaments.Brooch(s.Placed(0, 1, 1.25f, 1.25f), d);
    }

    /// <summary>A flat cap of eight pieces with a short peak, worn askew.</summary>
    public static void NewsCap(Sheet front, Draft d)
    {
        Sheet s = front.Placed(0, 10, 1, 1, -5);
        s.Part("-112,40! -126,6 -100,-38 -50,-58 4,-64 60,-56 106,-34 126,8 108,42! 54,14 0,8 -54,14", d.Main, 2.6f, 13);
        foreach (string seam in (string[])["2,-62 -6,-24 -4,8", "4,-62 52,-34 66,14", "0,-62 -60,-32 -72,16", "6,-62 88,-38 106,20"])
            s.Stroke(seam, d.Main.Deep, 2.4f, 0.3f, 0.6f);
        Ornaments.Button(s.Placed(3, -63), d.Accent, 8);
        s.Part("-88,34! -50,8 0,2 50,8 88,34! 66,58 30,50 0,47 -30,50 -66,58", d.Second, 2.5f, 7);
        s.Stroke("-70,44 -34,32 0,28 34,32 70,44", d.Second.Deep, 2, 0.2f, 0.2f);
    }

    public static void MiniHat(Sheet s, Draft d)
    {
        Sheet at = s.Placed(48, 2, 1, 1, 18);
        at.Part("-23,4! -26,-42! 0,-48 26,-42! 23,4! 0,10", d.Accent, 2.3f, 7);
        at.Part("-24,-8! 0,-2 24,-8! 23,4! 0,10 -23,4!", d.Second, 2, 3);
        at.Part("-42,4! 0,-3 42,4! 30,16 0,20 -30,16", d.Accent, 2.3f, 5);
        using SKPath star = Ornaments.Sign(at.Placed(-14, -8, 1.2f, 1.2f), "star");
        at.Piece(star, d.Metal, 1.9f, 3);
    }

    public static void Mortarboard(Sheet front, Draft d)
    {
        // The cap under the board sits on the hair, and not on the top of the head.
        Sheet s = front.Placed(0, 14, 1.08f, 1.08f);
        s.Part("-88,38! -80,-4! 80,-4! 88,38! 46,20 0,14 -46,20", d.Main, 2.4f, 8);
        s.Part("0,-52! 122,-16! 0,18! -122,-16!", d.Main, 2.5f, 7);
        s.Trim("0,-18 60,-12 100,10 104,60", d.Metal.Line, 5, 0.8f, 0.8f);
        s.Trim("0,-18 60,-12 100,10 104,60", d.Metal.Base, 2.8f, 0.8f, 0.8f);
        s.Part("99,58! 109,58! 113,90! 95,90!", d.Metal, 1.9f, 3);
        Ornaments.Button(s.Placed(0, -18), d.Metal, 5);
    }
}
