namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws what somebody's skin shows besides the features: moles, freckles, scars, a beard.</summary>
static class Marks
{
    public static void Draw(Sheet s, Draft d)
    {
        SKColor line = d.Skin.Line;
        switch (d.Who.Face.Mark)
        {
            case null:
                break;
            case "mole":
                Ornaments.Dot(s, 34, 219, 1.7f, 1.7f, line);
                break;
            case "freckles":
                foreach ((float x, float y) in ((float, float)[])[(44, 206), (52, 202), (58, 208), (50, 211)])
                {
                    Ornaments.Dot(s, x, y, 1.6f, 1.4f, line.Alpha(0.45f));
                    Ornaments.Dot(s, -x, y, 1.6f, 1.4f, line.Alpha(0.45f));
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
                s.Stroke("50,136 54,152", line.Alpha(0.5f), 2.6f, 0.4f, 0.3f);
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
        using SKPath beard = s.Mirrored(
            "0,249! 18,250 36,242 52,222 64,196 71,166 73,130 74,90! 92,90! 90,140 88,182 86,206! 82,214! 83,224! 76,232! 76,244! 66,250! 62,262! 48,267! 42,277! 28,279! 20,288! 10,284! 0,291!"
        );
        // The skin shows through where the beard begins.
        s.Haze(beard, hair.Base.Alpha(0.45f), 4, 0, -2);
        s.Piece(beard, hair, 2.2f, 6);
        s.Inside(beard, () =>
        {
            for (int i = 0; i < 26; i++)
            {
                // The hairs follow the jaw from ear to ear, each a little different from the last.
                float way = (i + 0.5f) / 26 * 2 - 1,
                    uneven = i * 7 % 5 - 2;
                (float sin, float cos) = MathF.SinCos(way * 1.45f);
                float x = sin * 74,
                    y = 196 + cos * 58;
                s.Stroke(
                    $"{x},{y} {x + sin * 7 + uneven},{y + 9 + cos * 6} {x + sin * 9},{y + 18 + cos * 10 + uneven * 2}",
                    i % 3 == 0 ? hair.Light.Alpha(0.5f) : hair.Deep.Alpha(0.6f),
                    2.6f,
                    0.1f,
                    0.1f
                );
            }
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
}
