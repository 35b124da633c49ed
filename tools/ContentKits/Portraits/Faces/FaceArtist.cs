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
            d.OnFace(new(slot, "eyes") { Variant = "half" }, s => Eye(s, d, side).Draw(Eyes.Half));
            d.OnFace(new(slot, "eyes") { Variant = "closed" }, s => Eye(s, d, side).Draw(Eyes.Closed));
            d.OnFace(new(slot, "eyes") { Variant = "glance" }, s => Eye(s, d, side, 8 * d.Stance.Look).Draw(Eyes.Open));
        }
    }

    /// <summary>Draws the face without eyes, brows and mouth.</summary>
    public static void Blank(Draft d) => d.OnFace(new("face", "head"), s => Complexion.Draw(s, d));

    /// <summary>How much lower the eyes are than those for which marks, blushes and fringes are drawn.</summary>
    public static float Drop(Draft d) => d.Head.EyeY - 175;

    public static bool IsMale(Draft d) => d.Who.Build is "lad" or "boy" or "man" or "giant";

    /// <param name="aside">How far the eye looks to the side of the player.</param>
    static EyePainter Eye(Sheet s, Draft d, int side, float aside = 0) =>
        // A character who turns her head still looks at the player.
        Eye(s, d, side, (d.Stance.Gaze ?? new SKPoint(-4.2f * d.Stance.Look, 0)) + new SKPoint(aside, 0));

    /// <param name="glance">The direction of the gaze.</param>
    public static EyePainter Eye(Sheet s, Draft d, int side, SKPoint glance)
    {
        SKColor lash = Tone.Mix(d.Hair.Tone.Line, Tone.Ink, 0.5f);
        // The eyes of girls and women leave nearly an eye's width between them, or they would stare.
        Sheet place = IsMale(d)
            ? s.Placed(d.Head.EyeX * side, d.Head.EyeY, side, 1)
            : s.Placed((d.Head.EyeX + 2) * side, d.Head.EyeY + 3, 0.82f * side, 0.94f);
        return new EyePainter(place, EyeShape.Of(d.Who.Face.Eyes), SKColor.Parse(d.Who.Face.EyeColor), lash, d.Skin, side, glance);
    }

    public static void Express(Draft d, Expression e)
    {
        d.OnFace(Lids("eye_r", e.Right, e.Skin), s => Eye(s, d, -1).Draw(e.Right));
        d.OnFace(Lids("eye_l", e.Left, e.Skin), s => Eye(s, d, 1).Draw(e.Left));
        d.OnFace(new("mouth", "mouth") { Skin = e.Skin }, s => Mouths.Draw(
                s.Placed(-d.Stance.Look, d.Head.Mouth, d.Head.MouthSize, d.Head.MouthSize),
                e.Mouth ?? d.Who.Face.Smile,
                red: IsMale(d) ? 0.3f
                    : d.Who.Build == "tall_girl" ? 1.6f
                    : 1
            ));
        d.OnFace(new("brows", "brows") { Skin = e.Skin }, s => Brows.Draw(s, d, e, d.Fringe));
        d.OnFace(new("cheeks", "head") { Skin = e.Skin }, s => Cheeks(s.Placed(0, Drop(d)), e, IsMale(d) ? 0.45f : 1));
        if (e.Extra == "tear")
            d.OnFace(new("tear", "head") { Skin = e.Skin }, s => Tears(s, d, e));
    }

    /// <summary>Returns the place of an eye. Laughing eyes don't blink, and only those of a calm face look around.</summary>
    static Place Lids(string slot, Eyes eyes, string skin) =>
        new(slot, "eyes")
        {
            Skin = skin,
            Serves =
                eyes == Eyes.Joy ? ["half", "closed", "glance"]
                : skin == Figure.CalmSkin ? []
                : ["glance"],
        };

    static void Cheeks(Sheet s, Expression e, float strength)
    {
        SKColor red = SKColor.Parse("#ff7f86");
        s.Both(half =>
        {
            half.Glow(50, 208, 21, 12, red.Alpha(Math.Min(e.Blush * strength * 0.8f, 1)));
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
        Ornaments.Dot(at, -2.2f, 3.6f, 1.6f, 2.4f, SKColors.White);
    }
}
