namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the face, its small marks, and all its expressions.</summary>
static class FaceArtist
{
    static readonly SKColor blood = SKColor.Parse("#ff8078");

    public static void Draw(Draft d)
    {
        Blank(d);
        foreach (Expression e in Expression.All)
            Express(d, e);
        foreach ((string slot, int side) in ((string, int)[])[("eye_r", -1), ("eye_l", 1)])
        {
            d.OnFace(new(slot, "eyes") { Variant = "half" }, s => Eye(s, d, side).Draw(Eyes.Half));
            d.OnFace(new(slot, "eyes") { Variant = "closed" }, s => Eye(s, d, side).Draw(Eyes.Closed));
            d.OnFace(new(slot, "eyes") { Variant = "glance" }, s => Eye(s, d, side, 5 * d.Stance.Look).Draw(Eyes.Open));
        }
    }

    /// <summary>Draws the face without eyes, brows and mouth.</summary>
    public static void Blank(Draft d) => d.OnFace(new("face", "head"), s => Skin(s, d));

    /// <summary>How much lower the eyes are than those for which glasses and marks are drawn.</summary>
    public static float Drop(Draft d) => d.Head.EyeY - 175;

    static bool IsMale(Draft d) => d.Who.Build is "lad" or "boy" or "man" or "giant";

    /// <summary>The side of the face that is turned towards the player.</summary>
    static int Near(Draft d) => d.Stance.Look > 0 ? -1 : 1;

    static void Skin(Sheet s, Draft d)
    {
        Tone skin = d.Skin;
        using SKPath face = d.Head.Outline(d.Stance);
        // Beasts have theirs on the crown.
        if (!d.Who.Accessories.Any(word => word.EndsWith("_ears")))
            Ear(s.Unbent.Placed(Near(d) * 79, d.Head.EyeY + 20, Near(d), 1), d);
        s.Fill(face, Sheet.Gradient(90, 254, Tone.Mix(skin.Light, skin.Base, 0.3f), skin.Light, skin.Base));
        s.Inside(face, () =>
        {
            Model(s, d, face);
            using var scratch = new SKPictureRecorder();
            foreach (
                SKPath shadow in HairArtist.Fringe(new Sheet(scratch.BeginRecording(new SKRect(-500, -500, 500, 500)), d.Stance.Head), d)
            )
            {
                shadow.Transform(SKMatrix.CreateTranslation(3, 9));
                s.Haze(shadow, Tone.Mix(skin.Shade, SKColor.Parse("#f0a4b0"), 0.25f).Alpha(0.35f), 1.3f);
                shadow.Dispose();
            }
        });
        s.Outline(face, skin.Line, 2f);
        Nose(s.Placed(4 * d.Stance.Look, d.Head.Nose, -Near(d), 1), d);
        Marks.Draw(s.Placed(0, d.Who.Face.Mark == "beard" ? 0 : Drop(d), Near(d), 1), d);
    }

    /// <summary>Gives the face its roundness: warm cheeks, a light on the near one, and shades below the lip and along the jaw.</summary>
    static void Model(Sheet s, Draft d, SKPath face)
    {
        Tone skin = d.Skin;
        float warm = IsMale(d) ? 0.5f : 1;
        s.Both(half => half.Glow(56, d.Head.EyeY + 36, 34, 28, blood.Alpha(0.2f * warm)));
        s.Glow(-30, d.Head.EyeY + 40, 24, 15, SKColors.White.Alpha(0.4f));
        s.Glow(0, d.Head.Mouth + 13, 11, 4, skin.Shade.Alpha(0.6f));
        if (d.Who.Build is "boy" or "man" or "giant")
        {
            // Grown men have cheekbones, and brows that throw a shadow on the eyes.
            s.Both(half =>
            {
                half.Glow(60, d.Head.Mouth - 10, 17, 30, skin.Shade.Alpha(0.5f));
                half.Glow(22, d.Head.EyeY - 12, 11, 10, skin.Shade.Alpha(0.5f));
            });
            // The side away from the lamp, from the temple over the cheekbone down to the jaw.
            using SKPath plane = s.Unbent.Closed(
                $"90,{d.Head.EyeY - 40}! 66,{d.Head.EyeY - 10} 62,{d.Head.EyeY + 18} 66,{d.Head.EyeY + 30} 50,{d.Head.EyeY + 52} 38,{d.Head.EyeY + 78} 34,{d.Head.EyeY + 110}! 110,{d.Head.EyeY + 110}!"
            );
            s.Haze(plane, skin.Shade.Alpha(0.6f), 4);
        }
        s.Soften(face, skin.Shade.Alpha(0.5f), 6, 5);
        s.Soften(face, skin.Shade.Alpha(0.3f), -5, 2);
    }

    static void Ear(Sheet s, Draft d)
    {
        bool isPointed = d.Who.Accessories.Contains("dragon_horns") || d.Who.Accessories.Contains("fairy_wings");
        s.Part(isPointed ? "-6,-12! 8,-22 34,-40! 28,-14 13,8 2,18 -6,16!" : "-6,-14! 3,-21 13,-19 15,-6 10,8 3,18 -6,16!", d.Skin, 2, 4);
        s.Stroke(isPointed ? "2,-10 14,-18 22,-27" : "0,-11 6,-14 10,-9 7,0", d.Skin.Line.Alpha(0.7f), 2.2f, 0.3f, 0.2f);
        s.Glow(3, -2, 7, 10, blood.Alpha(0.4f));
    }

    /// <summary>The nose of a face that is turned to the right.</summary>
    static void Nose(Sheet s, Draft d)
    {
        Tone skin = d.Skin;
        SKColor line = skin.Line.Alpha(0.8f);
        if (d.Who.Build == "giant")
        {
            s.Stroke("-9,0 -8,7 -1,10 8,7 11,0 6,-7", line, 2.8f, 0.3f, 0.2f);
            return;
        }
        bool isMan = d.Who.Build is "boy" or "man";
        // Children have a button, grown women a short bridge, and men a long one.
        (string shade, string tip) =
            isMan ? ("3,-30! 8,-8 6,1 -2,3! 2,-8", "3.5,-14 7.2,-3 5,0.6 0.5,2")
            : d.Who.Build == "tall_girl" ? ("2.5,-24! 6.4,-6 5,1 -1.5,2.6!", "3.6,-7 5.6,-1.6 4,0.8 0.2,1.8")
            : d.Who.Build == "petite" ? ("2,-8! 4.6,-4 3.8,1 -1.5,2!", "2.4,0.8 0.2,1.9 -2.2,1")
            : ("2,-15! 5.5,-5 4.5,1 -1.5,2.4!", "3.4,-3.2 4.4,-0.6 0.4,1.6");
        using SKPath side = s.Closed(shade);
        s.Haze(side, skin.Shade.Alpha(0.75f), 1.5f);
        s.Glow(0, -3, 7, 5, blood.Alpha(isMan ? 0.12f : 0.28f));
        s.Glow(-0.4f, -5.4f, 2, 2.3f, SKColors.White.Alpha(0.85f));
        s.Stroke(tip, line, 2.7f, 0.1f, 0.35f);
    }

    /// <param name="aside">How far the eye looks to the side of the player.</param>
    static EyePainter Eye(Sheet s, Draft d, int side, float aside = 0) =>
        // A character who turns her head still looks at the player.
        Eye(s, d, side, (d.Stance.Gaze ?? new SKPoint(-2.2f * d.Stance.Look, 0)) + new SKPoint(aside, 0));

    /// <param name="glance">The direction of the gaze.</param>
    public static EyePainter Eye(Sheet s, Draft d, int side, SKPoint glance)
    {
        SKColor lash = Tone.Mix(d.Hair.Tone.Line, Tone.Ink, 0.5f);
        return new EyePainter(
            s.Placed(d.Head.EyeX * side, d.Head.EyeY, side, 1),
            EyeShape.Of(d.Who.Face.Eyes),
            SKColor.Parse(d.Who.Face.EyeColor),
            lash,
            d.Skin,
            side,
            glance
        );
    }

    public static void Express(Draft d, Expression e)
    {
        d.OnFace(Lids("eye_r", e.Right, e.Skin), s => Eye(s, d, -1).Draw(e.Right));
        d.OnFace(Lids("eye_l", e.Left, e.Skin), s => Eye(s, d, 1).Draw(e.Left));
        d.OnFace(new("mouth", "mouth") { Skin = e.Skin }, s => Mouths.Draw(
                s.Placed(-d.Stance.Look, d.Head.Mouth, d.Head.MouthSize, d.Head.MouthSize),
                e.Mouth ?? d.Who.Face.Smile,
                IsMale(d) ? 0.3f
                    : d.Who.Build == "tall_girl" ? 1.6f
                    : 1
            ));
        d.OnFace(new("brows", "brows") { Skin = e.Skin }, s => s.Both(half => Brows.Draw(half, d, e)));
        d.OnFace(new("cheeks", "head") { Skin = e.Skin }, s => Cheeks(s.Placed(0, Drop(d)), e, IsMale(d) ? 0.45f : 1));
        if (e.Extra == "tear")
            d.OnFace(new("tear", "head") { Skin = e.Skin }, s => Tears(s, d, e));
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

    static void Tears(Sheet s, Draft d, Expression e)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        float x = d.Head.EyeX + eye.Width * 0.45f,
            y = d.Head.EyeY + eye.Height * (e.Left is Eyes.Joy or Eyes.Closed ? 0.2f : 0.42f);
        Tear(s.Placed(x, y + 13));
        Tear(s.Placed(-x, y + 8, 0.72f, 0.72f));
    }

    /// <summary>A tear that has just left the lid.</summary>
    static void Tear(Sheet at)
    {
        using SKPath tear = at.Closed("-1,-13! 2.5,-4 6.4,3 5.6,9.4 0,12.4 -5.6,9.4 -6.4,3 -3.4,-4");
        at.Fill(tear, Sheet.Gradient(tear, SKColor.Parse("#f2fbff").Alpha(0.75f), SKColor.Parse("#9fd6f8").Alpha(0.95f)));
        at.Outline(tear, SKColor.Parse("#5b9bd0"), 1.5f);
        at.Fill(Ornaments.Oval(at, -2.2f, 3.6f, 1.6f, 2.4f), SKColors.White);
    }
}
