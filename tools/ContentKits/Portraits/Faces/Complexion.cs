namespace VEM.ContentBuilding.Portraits;

/// <summary>Paints the skin of the face, its ear and its nose: all that no expression changes.</summary>
static class Complexion
{
    /// <summary>What shines through thin skin.</summary>
    public static readonly SKColor Blood = SKColor.Parse("#ff8078");

    /// <summary>The side of the face that is turned towards the player.</summary>
    static int Near(Draft d) => d.Stance.Look > 0 ? -1 : 1;

    public static void Draw(Sheet s, Draft d)
    {
        Tone skin = d.Skin;
        using SKPath face = d.Head.Outline(d.Stance);
        // Beasts have theirs on the crown.
        if (!d.HasAnimalEars)
            Ear(s.Unbent.Placed(Near(d) * (79 - 6 * MathF.Abs(d.Stance.Look)), d.Head.EyeY + 9, Near(d), 1.1f), d);
        s.Fill(face, Sheet.Gradient(90, 254, Tone.Mix(skin.Light, skin.Base, 0.6f), Tone.Mix(skin.Light, skin.Base, 0.35f), skin.Base));
        s.Inside(face, () => Model(s, d, face));
        s.Outline(face, skin.Line, 2f);
        Nose(s.Placed(7 * d.Stance.Look, d.Head.Nose, -Near(d), 1), d);
        Marks.Draw(s.Placed(0, d.Who.Face.Mark == "beard" ? 0 : FaceArtist.Drop(d), Near(d), 1), d);
    }

    /// <summary>Gives the face its roundness: warm cheeks, a light on the near one, and shades below the lip and along the jaw.</summary>
    static void Model(Sheet s, Draft d, SKPath face)
    {
        Tone skin = d.Skin;
        float warm = FaceArtist.IsMale(d) ? 0.5f : 1;
        s.Both(half => half.Glow(56, d.Head.EyeY + 36, 34, 28, Blood.Alpha(0.14f * warm)));
        s.Glow(-30, d.Head.EyeY + 40, 24, 15, SKColors.White.Alpha(0.25f));
        s.Glow(0, d.Head.Mouth + 13, 11, 4, skin.Shade.Alpha(0.6f));
        if (d.Who.Build is "boy" or "man" or "giant")
            Cheekbones(s, d);
        s.Soften(face, skin.Shade.Alpha(0.5f), 6, 5);
        s.Soften(face, skin.Shade.Alpha(0.3f), -5, 2);
    }

    /// <summary>Shades the cheekbones of grown men, and their eyes, on which the brows throw a shadow.</summary>
    static void Cheekbones(Sheet s, Draft d)
    {
        SKColor shade = d.Skin.Shade;
        s.Both(half =>
        {
            half.Glow(60, d.Head.Mouth - 10, 17, 30, shade.Alpha(0.5f));
            half.Glow(22, d.Head.EyeY - 12, 11, 10, shade.Alpha(0.5f));
        });
        // The side away from the lamp is dark from the temple down to the jaw.
        Sheet far = s.Unbent.Placed(0, d.Head.EyeY);
        using SKPath plane = far.Closed("90,-40! 66,-10 62,18 66,30 50,52 38,78 34,110! 110,110!");
        far.Haze(plane, shade.Alpha(0.6f), 4);
    }

    static void Ear(Sheet s, Draft d)
    {
        bool isPointed = d.Who.Accessories.Contains("dragon_horns") || d.Who.Accessories.Contains("fairy_wings");
        s.Part(isPointed ? "-6,-12! 8,-22 34,-40! 28,-14 13,8 2,18 -6,16!" : "-6,-14! 3,-21 13,-19 15,-6 10,8 3,18 -6,16!", d.Skin, 2, 4);
        s.Stroke(isPointed ? "2,-10 14,-18 22,-27" : "0,-11 6,-14 10,-9 7,0", d.Skin.Line.Alpha(0.7f), 2.2f, 0.3f, 0.2f);
        s.Glow(3, -2, 7, 10, Blood.Alpha(0.2f));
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
        s.Glow(0, -3, 7, 5, Blood.Alpha(isMan ? 0.12f : 0.28f));
        s.Glow(-0.4f, -5.4f, 2, 2.3f, SKColors.White.Alpha(0.85f));
        s.Stroke(tip, line, 2.7f, 0.1f, 0.35f);
    }
}
