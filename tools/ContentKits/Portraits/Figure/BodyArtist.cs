namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the body itself: neck, shoulders, and legs with stockings and shoes.</summary>
static class BodyArtist
{
    /// <summary>The inner and the outer edge of the right leg. It is narrowest above the knee.</summary>
    static readonly (float Y, float Inner, float Outer)[] leg =
    [
        (670, 2, 83),
        (740, 6, 81.5f),
        (830, 11.5f, 76.5f),
        (910, 18, 69),
        (965, 22, 63.5f),
        (1010, 21, 64.5f),
        (1060, 24, 64),
    ];

    const string TrunkHalf = "0,232! 19,236! 19.5,266 25,284 48,296 70,304 82,318 74,338 63.5,360 60.5,396 54,440 48,500 54,540! 0,560!";

    /// <summary>What is worn on the legs.</summary>
    /// <param name="From">The height from which it covers both legs.</param>
    sealed record Legwear(Action<Sheet, Draft> Draw, float From = 1100);

    static readonly Words<Legwear> legwear = new("legwear")
    {
        ["bare"] = new((_, _) => { }),
        ["trousers"] = new((_, _) => { }),
        ["thigh_socks"] = new((s, d) => s.Both(half => Sock(half, d, d.Second, d.Main, 856)), 856),
        ["knee_socks"] = new((s, d) => s.Both(half => Sock(half, d, d.Main, d.Accent, 880)), 880),
        ["one_stocking"] = new((s, d) => Sock(s, d, d.Main, d.Accent, 800)),
        ["tights"] = new((s, d) => s.Both(half => Tights(half, d)), 0),
        ["striped_socks"] = new((s, d) => s.Both(half => Striped(half, d)), 850),
        ["wrapped_boots"] = new((s, d) => s.Both(half => Wrapped(half, d)), 800),
        ["high_boots"] = new((s, d) => s.Both(half => Sock(half, d, Materials.DarkLeather, d.Metal, 900, 8)), 900),
        ["greaves"] = new((s, d) => s.Both(half => Sock(half, d, d.Main, d.Metal, 880, 5)), 880),
    };

    /// <summary>The colour of lit skin, or of a close-fitting glove, which body, arms and hands share so that they join.</summary>
    public static SKColor Flesh(Tone tone) => Tone.Mix(tone.Base, tone.Light, 0.3f);

    static (float Inner, float Outer) LegAt(float y)
    {
        int next = Math.Clamp(Array.FindIndex(leg, at => at.Y >= y), 1, leg.Length - 1);
        float t = Math.Clamp((y - leg[next - 1].Y) / (leg[next].Y - leg[next - 1].Y), 0, 1);
        return (
            leg[next - 1].Inner + (leg[next].Inner - leg[next - 1].Inner) * t,
            leg[next - 1].Outer + (leg[next].Outer - leg[next - 1].Outer) * t
        );
    }

    /// <summary>Returns how far the legs are apart at a height of the mannequin.</summary>
    public static float Gap(float y) => 2 * LegAt(y).Inner;

    public static void Draw(Draft d)
    {
        Legwear worn = legwear[d.Dress.Legs];
        d.OnBody(new("body", "hips") { Flows = ["spine"] }, s =>
        {
            // Long skirts hide the legs, which would shine through where the drawing fades out.
            if (d.Skirt.Hem is not null)
            {
                float covered = worn.From + 9;
                s.Both(half =>
                {
                    // The skin ends just below the edge of a stocking. Further down it would shine through, or look out beside the stocking when the
                    // hips sway.
                    using SKPath whole = Leg(half),
                        under = half.Closed($"-20,{covered - 2}! 45,{covered + 7} 120,{covered - 2}! 120,1200! -20,1200!"),
                        skin = whole.Op(under, SKPathOp.Difference) ?? new SKPath();
                    half.Fill(skin, Flesh(d.Skin));
                    half.Outline(skin, d.Skin.Line, 2);
                    half.Inside(skin, () =>
                    {
                        Round(half, d.Skin);
                        Shadow(half, d, d.Skin.Shade);
                    });
                });
            }
            using SKPath trunk = Trunk(d);
            s.Fill(trunk, Flesh(d.Skin));
            s.Outline(trunk, d.Skin.Line, 2);
            s.Inside(trunk, () => Neck(s, d.Skin));
        });
        if (d.Skirt.Hem is not null)
            d.OnBody(new("legs", "hips"), s => worn.Draw(s, d));
    }

    /// <summary>The shadow of the chin, the two cords of the neck that meet between the collar bones, and the collar bones.</summary>
    static void Neck(Sheet s, Tone skin)
    {
        using SKPath shadow = s.Closed("-40,230! 40,230! 30,262 22,276 6,284 -10,272 -22,260 -40,250!");
        s.Haze(shadow, skin.Shade.Alpha(0.55f), 2.2f);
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
        if (d.Skirt.Hem is not { } hem)
            return;
        using SKPath shadow = half.Closed($"-10,{hem - 80}! 110,{hem - 90}! 110,{hem + 12}! 50,{hem + 30} -10,{hem + 36}!");
        half.Haze(shadow, color, 2.5f);
    }

    /// <summary>Makes a leg round: shade on both sides, light along its front, and the beginning of the knee.</summary>
    static void Round(Sheet half, Tone tone)
    {
        using SKPath inner = half.Closed("-4,600! 10,640 18,800 28,940 31,1070! -4,1070!"),
            outer = half.Closed("96,600! 79,640 74,780 67,900 60,1010 61,1070! 96,1070!"),
            knee = half.Closed("30,1010 42,1000 54,1008 50,1030 36,1032");
        half.Haze(inner, tone.Shade.Alpha(0.55f), 6);
        half.Haze(outer, tone.Shade.Alpha(0.2f), 5);
        half.Haze(knee, tone.Shade.Alpha(0.5f), 4);
        using SKPath front = half.Closed("56,700 58,800 51,940 45,990 43,900 47,780");
        half.Haze(front, tone.Light.Alpha(0.5f), 3);
    }

    /// <param name="ease">How much wider than the leg it is on each side.</param>
    static SKPath Leg(Sheet half, float ease = 0)
    {
        IEnumerable<string> outer = leg.Select(at => $"{at.Outer + ease},{at.Y}"),
            inner = leg.Select(at => $"{at.Inner - ease},{at.Y}").Reverse();
        return half.Closed($"{string.Join(' ', outer)}! {string.Join(' ', inner)}!");
    }

    static SKPath Below(Sheet half, float top, float ease = 0)
    {
        using SKPath whole = Leg(half, ease),
            below = half.Closed($"{Edge(top, ease)} 110,1080! -10,1080!");
        return whole.Op(below, SKPathOp.Intersect) ?? new SKPath();
    }

    /// <summary>The upper edge of a stocking or a boot, which bends round the leg.</summary>
    static string Edge(float y, float ease)
    {
        (float inner, float outer) = LegAt(y);
        return $"{inner - ease - 1},{y + 1}! {(inner + outer) / 2},{y + 6} {outer + ease + 1},{y - 3}!";
    }

    static void Cuff(Sheet half, Tone trim, float y, float width, float ease = 0) => half.Band(Edge(y, ease), trim, width);

    static void Sock(Sheet half, Draft d, Tone tone, Tone? band, float top, float ease = 0)
    {
        using SKPath sock = Below(half, top, ease);
        half.Piece(sock, tone, 2, 0);
        half.Inside(sock, () =>
        {
            Round(half, tone);
            Shadow(half, d, tone.Shade);
        });
        if (band is { } trim)
            Cuff(half, trim, top, 11, ease);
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
        Cuff(half, d.Accent, 850, 10);
    }

    static void Wrapped(Sheet half, Draft d)
    {
        using SKPath wrap = Below(half, 800);
        half.Piece(wrap, d.Main, 2, 0);
        half.Inside(wrap, () =>
        {
            for (int y = 800; y < 1060; y += 30)
                half.Trim($"4,{y + 16} 40,{y + 8} 84,{y - 10}", d.Second.Base, 4, 0.8f, 0.8f);
        });
        Cuff(half, d.Accent, 801, 9);
    }
}
