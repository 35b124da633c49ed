namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the body itself: neck, shoulders, and legs with stockings and shoes.</summary>
static class BodyArtist
{
    const string Leg = "80,600! 84,650 82,740 75,860 66,950 62,1060! 19,1060! 15,940 8,780 2,662! 20,640";

    const string TrunkHalf =
        "0,232! 19,236! 19.5,266 25,284 48,296 70,304 82,318 76,340 66,366 66,398 57,440 48,500 66,560 80,606 82,640! 30,664 0,668!";

    /// <summary>What is worn on the legs.</summary>
    static readonly Words<Action<Sheet, Draft>> legwear = new("legwear")
    {
        ["bare"] = (_, _) => { },
        ["trousers"] = (_, _) => { },
        ["thigh_socks"] = (s, d) => s.Both(half => Sock(half, d, d.Second, d.Main, 856)),
        ["one_stocking"] = (s, d) => Sock(s, d, d.Main, d.Accent, 800),
        ["tights"] = (s, d) => s.Both(half => Tights(half, d)),
        ["striped_socks"] = (s, d) => s.Both(half => Striped(half, d)),
        ["wrapped_boots"] = (s, d) => s.Both(half => Wrapped(half, d)),
        ["high_boots"] = (s, d) => s.Both(half => Sock(half, d, Dye.Leather("#6b3f33"), d.Metal, 900, 8)),
        ["greaves"] = (s, d) => s.Both(half => Sock(half, d, d.Main, d.Metal, 880, 5)),
    };

    /// <summary>The colour of lit skin, or of a close-fitting glove, which body, arms and hands share so that they join.</summary>
    public static SKColor Flesh(Tone tone) => Tone.Mix(tone.Base, tone.Light, 0.3f);

    public static void Draw(Draft d)
    {
        d.OnBody(new("body", "hips") { Flows = ["spine"] }, s =>
        {
            // Long skirts hide the legs, which would shine through where the drawing fades out.
            if (Skirts.Hem(d.Dress.Skirt) is not null)
                s.Both(half =>
                {
                    using SKPath leg = half.Closed(Leg);
                    half.Piece(leg, d.Skin, 2, 0);
                    half.Inside(leg, () =>
                    {
                        using SKPath inner = half.Closed("0,640! 18,640! 22,800 30,930 32,1070! 0,1070!");
                        half.Fill(inner, d.Skin.Shade.Alpha(0.7f));
                        Shadow(half, d, d.Skin.Shade);
                    });
                });
            using SKPath trunk = Trunk(d);
            s.Fill(trunk, Flesh(d.Skin));
            s.Outline(trunk, d.Skin.Line, 2);
            s.Inside(trunk, () => Neck(s, d.Skin));
        });
        if (Skirts.Hem(d.Dress.Skirt) is not null)
            d.OnBody(new("legs", "hips"), s => legwear[d.Dress.Legs](s, d));
    }

    /// <summary>The shadow of the chin, the two cords of the neck that meet between the collar bones, and the collar bones.</summary>
    static void Neck(Sheet s, Tone skin)
    {
        using SKPath shadow = s.Closed("-40,230! 40,230! 30,262 22,276 6,284 -10,272 -22,260 -40,250!");
        s.Haze(shadow, skin.Shade, 2.2f);
        s.Fill(shadow, skin.Shade.Alpha(0.75f));
        s.Both(half =>
        {
            using SKPath hollow = half.Closed("10,302 24,298 40,303 52,305 40,309 24,306!");
            half.Haze(hollow, skin.Shade, 2.2f);
            half.Stroke("8,304 22,299 38,302 54,301", skin.Deep, 2.2f, 0.35f, 0.05f);
            half.Stroke("5,302 10,288 17,268", skin.Shade, 2.4f, 0.7f, 0.05f);
        });
        s.Stroke("-4,303 0,307 4,303", skin.Deep.Alpha(0.7f), 1.6f);
    }

    /// <summary>The outline of neck, chest and hips on the finished figure.</summary>
    public static SKPath Trunk(Draft d) =>
        Curve.Path([.. Curve.Mirror(Curve.Read(TrunkHalf)).Select(knot => knot with { At = d.Stance.Body(knot.At) })], closed: true);

    /// <summary>The shadow of the skirt on the legs.</summary>
    static void Shadow(Sheet half, Draft d, SKColor color)
    {
        if (Skirts.Hem(d.Dress.Skirt) is not { } hem)
            return;
        using SKPath shadow = half.Closed($"-10,{hem - 80}! 110,{hem - 90}! 110,{hem + 12}! 50,{hem + 30} -10,{hem + 36}!");
        half.Fill(shadow, color);
    }

    static SKPath Below(Sheet half, float top, float ease = 0)
    {
        using SKPath leg = half.Closed(
            ease == 0
                ? Leg
                : $"80,600! {84 + ease},650 {82 + ease},740 {75 + ease},860 {66 + ease},950 {62 + ease},1060! {19 - ease},1060! {15 - ease},940 {8 - ease * 0.5f},780 2,662! 20,640"
        );
        using SKPath below = half.Closed($"-8,{top + 6}! 100,{top - 6}! 100,1080! -8,1080!");
        return leg.Op(below, SKPathOp.Intersect) ?? new SKPath();
    }

    static void Sock(Sheet half, Draft d, Tone tone, Tone? band, float top, float ease = 0)
    {
        using SKPath sock = Below(half, top, ease);
        half.Piece(sock, tone, 2, 0);
        half.Inside(sock, () =>
        {
            using SKPath dark = half.Closed("0,600! 16,600! 26,800 32,940 32,1070! 0,1070!");
            half.Fill(dark, tone.Shade);
            half.Stroke("62,700 60,860 54,1000", tone.Light.Alpha(0.5f), 7, 0.1f, 0.1f);
            Shadow(half, d, tone.Shade);
        });
        if (band is { } trim)
            half.Band($"{10 - ease},{top + 1} 42,{top + 6} {78 + ease},{top - 3}", trim, 11);
    }

    static void Tights(Sheet half, Draft d)
    {
        SKColor cloth = d.Main.Base.Red > 200 ? d.Second.Base : d.Main.Base;
        Sock(half, d, Dye.Cloth(Tone.Mix(cloth, Tone.Ink, 0.45f)), null, 600);
    }

    static void Striped(Sheet half, Draft d)
    {
        using SKPath sock = Below(half, 850);
        half.Piece(sock, d.Second, 2, 0);
        half.Inside(sock, () =>
        {
            for (int y = 880; y < 1060; y += 36)
                half.Band($"0,{y} 42,{y + 6} 84,{y - 4}", d.Accent, 15, 0);
        });
        half.Outline(sock, d.Second.Line, 2);
        half.Band("10,851 42,856 77,847", d.Accent, 10);
    }

    static void Wrapped(Sheet half, Draft d)
    {
        using SKPath wrap = Below(half, 800);
        half.Piece(wrap, d.Main, 2, 0);
        half.Inside(wrap, () =>
        {
            for (int y = 800; y < 1060; y += 30)
                half.Stroke($"4,{y + 16} 40,{y + 8} 84,{y - 10}", d.Second.Base, 4, 0.8f, 0.8f);
        });
        half.Band("9,802 42,806 80,796", d.Accent, 9);
    }
}
