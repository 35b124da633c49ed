namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the face, its small marks, and all its expressions.</summary>
static class FaceArtist
{
    public static void Draw(Draft d)
    {
        Blank(d);
        foreach (Expression e in Expression.All)
            Express(d, e);
        foreach ((string slot, int side) in ((string, int)[])[("eye_r", -1), ("eye_l", 1)])
        {
            d.OnHead(new(slot, "eyes") { Variant = "half" }, s => Eye(s, d, side).Draw(Eyes.Half));
            d.OnHead(new(slot, "eyes") { Variant = "closed" }, s => Eye(s, d, side).Draw(Eyes.Closed));
            d.OnHead(new(slot, "eyes") { Variant = "glance" }, s => Eye(s, d, side, 5 * d.Stance.Look).Draw(Eyes.Open));
        }
    }

    /// <summary>Draws the face without eyes, brows and mouth.</summary>
    public static void Blank(Draft d) => d.OnHead(new("face", "head"), s => Skin(s, d));

    /// <summary>How much lower the eyes are than those for which glasses and marks are drawn.</summary>
    public static float Drop(Draft d) => d.Head.EyeY - 175;

    static void Skin(Sheet s, Draft d)
    {
        Tone skin = d.Skin;
        using SKPath face = s.Closed(d.Head.Outline(d.Stance.Look));
        s.Fill(face, Sheet.Gradient(60, 254, skin.Light, skin.Base));
        s.Inside(face, () =>
        {
            using var scratch = new SKPictureRecorder();
            foreach (
                SKPath shadow in HairArtist.Fringe(new Sheet(scratch.BeginRecording(new SKRect(-500, -500, 500, 500)), d.Stance.Head), d)
            )
            {
                shadow.Transform(SKMatrix.CreateTranslation(3, 9));
                s.Haze(shadow, skin.Shade.Alpha(0.72f), 1.1f);
                shadow.Dispose();
            }
            s.Soften(face, skin.Shade.Alpha(0.75f), 8, 3);
            s.Soften(face, skin.Shade.Alpha(0.4f), -4, 1);
            if (d.Who.Build != "giant")
            {
                Sheet bridge = Nose(s, d);
                using SKPath side = bridge.Closed("2,-16! 6,-6 5,1 -1,2!");
                bridge.Haze(side, skin.Shade.Alpha(0.55f), 1.8f);
                bridge.Glow(-0.5f, -5.5f, 1.8f, 2.1f, SKColors.White.Alpha(0.7f));
            }
        });
        s.Outline(face, skin.Line, 2f);
        Sheet nose = Nose(s, d);
        if (d.Who.Build == "giant")
            nose.Stroke("-9,0 -8,7 -1,10 8,7 11,0 6,-7", skin.Line.Alpha(0.75f), 2.8f, 0.3f, 0.2f);
        else
            nose.Stroke(
                d.Who.Build is "boy" or "man" ? "2,-12 5.5,-1 0,1.5" : "1.5,-4 4,0 0.5,1.4",
                skin.Line.Alpha(0.75f),
                2,
                0.15f,
                0.3f
            );
        // On the cheek that is turned towards the player.
        Mark(s.Placed(0, d.Who.Face.Mark == "beard" ? 0 : Drop(d), d.Stance.Look > 0 ? -1 : 1, 1), d);
    }

    /// <summary>The nose stands off the face, so it turns further than the rest.</summary>
    static Sheet Nose(Sheet s, Draft d) => s.Placed(3 * d.Stance.Look, d.Head.Nose, d.Stance.Look < 0 ? -1 : 1, 1);

    static void Mark(Sheet s, Draft d)
    {
        SKColor line = d.Skin.Line;
        switch (d.Who.Face.Mark)
        {
            case null:
                break;
            case "mole":
                s.Fill(Ornaments.Oval(s, 34, 219, 1.7f, 1.7f), line);
                break;
            case "freckles":
                foreach ((float x, float y) in ((float, float)[])[(44, 206), (52, 202), (58, 208), (50, 211)])
                {
                    s.Fill(Ornaments.Oval(s, x, y, 1.6f, 1.4f), line.Alpha(0.45f));
                    s.Fill(Ornaments.Oval(s, -x, y, 1.6f, 1.4f), line.Alpha(0.45f));
                }
                break;
            case "whiskers":
                s.Both(half =>
                {
                    half.Stroke("46,208 57,206 68,202", line.Alpha(0.75f), 2.4f);
                    half.Stroke("44,216 54,216 64,213", line.Alpha(0.75f), 2.4f);
                });
                break;
            case "scales":
                foreach ((float x, float y) in ((float, float)[])[(58, 202), (64, 208), (56, 211)])
                {
                    using SKPath scale = Ornaments.Sign(s.Placed(x, y, 0.3f, 0.3f), "drop");
                    s.Fill(scale, d.Gem.Base.Alpha(0.95f));
                }
                break;
            case "plaster":
                Plaster(s);
                break;
            case "beard":
                Beard(s, d);
                break;
            case "scar":
                s.Stroke("50,132 54,150", line.Alpha(0.8f), 2.6f, 0.4f, 0.3f);
                s.Stroke("57,198 60,216", line.Alpha(0.8f), 2.8f, 0.3f, 0.2f);
                break;
            default:
                throw new InvalidDataException($"No mark is called '{d.Who.Face.Mark}'.");
        }
    }

    /// <summary>A short full beard that grows out of the sideburns and leaves the mouth free.</summary>
    static void Beard(Sheet s, Draft d)
    {
        Tone hair = Dye.Cloth(d.Hair.Tone.Base);
        s.MirroredPart(
            "0,249! 18,250 36,242 52,222 64,196 71,166 73,130 74,90! 92,90! 90,140 88,182 84,212! 80,222! 72,238! 66,247! 52,261! 44,268! 26,277! 16,281! 0,285!",
            hair,
            2.2f,
            6
        );
        s.Both(half =>
        {
            half.Stroke("68,236 60,226 62,210", hair.Deep, 2, 0.8f, 0.1f);
            half.Stroke("46,262 40,252 42,244", hair.Deep, 2, 0.8f, 0.1f);
            half.Stroke("18,276 16,266 19,258", hair.Deep, 2, 0.8f, 0.1f);
        });
    }

    static void Plaster(Sheet s)
    {
        Tone tone = Dye.Cloth("#f3c58f");
        Sheet at = s.Placed(0, 194, 1, 1, -6);
        using SKPath strip = at.Closed("-14,-4! 14,-4! 17,0 14,4! -14,4! -17,0");
        at.Piece(strip, tone, 1.6f, 2);
        using SKPath pad = at.Closed("-4.5,-4! 4.5,-4! 4.5,4! -4.5,4!");
        at.Fill(pad, tone.Shade);
    }

    /// <param name="aside">How far the eye looks to the side of the player.</param>
    static EyePainter Eye(Sheet s, Draft d, int side, float aside = 0)
    {
        SKColor lash = Tone.Mix(d.Hair.Tone.Line, Tone.Ink, 0.5f);
        return new EyePainter(
            s.Placed(d.Head.EyeX * side, d.Head.EyeY, side, 1),
            EyeShape.Of(d.Who.Face.Eyes),
            SKColor.Parse(d.Who.Face.EyeColor),
            lash,
            d.Skin,
            side,
            // A character who turns her head still looks at the player.
            (d.Stance.Gaze ?? new SKPoint(-2.2f * d.Stance.Look, 0)) + new SKPoint(aside, 0)
        );
    }

    public static void Express(Draft d, Expression e)
    {
        bool grown = d.Who.Build is "boy" or "man" or "giant";
        d.OnHead(Lids("eye_r", e.Right, e.Skin), s => Eye(s, d, -1).Draw(e.Right));
        d.OnHead(Lids("eye_l", e.Left, e.Skin), s => Eye(s, d, 1).Draw(e.Left));
        d.OnHead(new("mouth", "mouth") { Skin = e.Skin }, s =>
            Mouths.Draw(s.Placed(1.5f * d.Stance.Look, d.Head.Mouth, d.Head.MouthSize, d.Head.MouthSize), e.Mouth ?? d.Who.Face.Smile)
        );
        d.OnHead(new("brows", "brows") { Skin = e.Skin }, s => s.Both(half => Brow(half, d, e)));
        d.OnHead(new("cheeks", "head") { Skin = e.Skin }, s => Cheeks(s.Placed(0, Drop(d)), e, grown ? 0.45f : 1));
        if (e.Extra == "tear")
            d.OnHead(new("tear", "head") { Skin = e.Skin }, s => Tear(s.Placed(52, 204 + Drop(d))));
    }

    /// <summary>Laughing eyes don't blink, and only the eyes of a calm face look around.</summary>
    static Place Lids(string slot, Eyes eyes, string skin) =>
        new(slot, "eyes")
        {
            Skin = skin,
            Serves =
                eyes == Eyes.Joy ? ["half", "closed", "glance"]
                : skin == Expression.All[0].Skin ? []
                : ["glance"],
        };

    /// <summary>One brow. Its length, height and strength are part of a character's looks.</summary>
    static void Brow(Sheet half, Draft d, Expression e)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        // The positions of both ends, the height of the arch between them, and the widths.
        (float from, float to, float inner, float arch, float outer, float width, float start, float end) = d.Who.Face.Brows switch
        {
            "soft" => (20, 61, 0, 6, 0, 4.2f, 0.6f, 0.1f),
            "thick" => (21, 60, -1, 5, -2, 5.4f, 0.7f, 0.12f),
            "bushy" => (18, 62, -3, 5, 3, 11f, 0.7f, 0.45f),
            "short" => (25, 52, -1, 4, -2, 6f, 0.7f, 0.35f),
            "round" => (29, 48, -5, 3, -5, 8.5f, 0.75f, 0.75f),
            "straight" => (19, 62, 1, 1.5f, 0, 4.8f, 0.7f, 0.15f),
            "arched" => (21, 64, 2, 10, 0, 4f, 0.7f, 0.1f),
            "drooping" => (22, 60, -4, 4, 5, 4.4f, 0.7f, 0.15f),
            string word => throw new InvalidDataException($"No brows are called '{word}'."),
        };
        float y = d.Head.EyeY - 13 - eye.Height * 0.5f,
            lift = eye.Lift * 0.6f,
            middle = (inner + outer) * 0.5f;
        half.Stroke(
            $"{from},{y + inner - e.BrowInner} {(from + to) * 0.5f},{y + middle - arch - (e.BrowInner + e.BrowOuter) * 0.5f - lift} {to},{y + outer - e.BrowOuter - lift}",
            d.Hair.Tone.Line.Alpha(0.75f),
            width * 0.85f,
            start,
            end
        );
    }

    static void Cheeks(Sheet s, Expression e, float strength)
    {
        SKColor red = SKColor.Parse("#ff7f86");
        s.Both(half =>
        {
            half.Glow(50, 208, 24, 13.5f, red.Alpha(Math.Min(e.Blush * strength * 0.85f, 1)));
            if (e.Extra != "flush")
                return;
            foreach (float x in (float[])[42, 49, 56])
                half.Stroke($"{x + 2},204 {x - 1},211", SKColor.Parse("#e0545e").Alpha(0.8f), 2, 0.5f, 0.5f);
        });
    }

    static void Tear(Sheet at)
    {
        using SKPath tear = Ornaments.Sign(at.Placed(0, 0, 0.62f, 0.66f), "drop");
        at.Fill(tear, SKColor.Parse("#bfe9ff"));
        at.Outline(tear, SKColor.Parse("#4f8fc9"), 1.4f);
        at.Fill(Ornaments.Oval(at, -2, 2, 1.4f, 2), SKColors.White);
    }
}
