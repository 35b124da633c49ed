namespace VEM.ContentBuilding.SmallFigures;

/// <summary>
/// Paints the colour, the shade and the shine of hair. The colour changes from the crown to the tips of the longest hair.
/// </summary>
sealed class HairInk(Sheet sheet, SmallFigure figure)
{
    const float Crown = -90;

    /// <param name="tips">How much of the tips' colour the lower end of the shape has.</param>
    public void Fill(SKPath shape, float tips, float shade = 3.5f)
    {
        Tone hair = figure.Hair;
        SKRect box = shape.TightBounds;
        SKColor top = Tone.Mix(hair.Base, hair.Light, box.Top < Crown + 30 ? 0.3f : 0);
        sheet.Fill(shape, Sheet.Gradient(box.Top, box.Bottom, top, hair.Base, Tone.Mix(hair.Base, figure.Tips, tips)));
        sheet.Shade(shape, Tone.Mix(Tone.Mix(hair.Base, hair.Shade, 0.85f), figure.Tips, tips * 0.25f), shade);
    }

    /// <summary>The colour of hair in the shadow of the head. Pale hair stays pale.</summary>
    public static SKColor Behind(Tone hair) =>
        Tone.Mix(hair.Base, hair.Shade, 1 - 0.5f * MathF.Pow(hair.Base.Red * hair.Base.Green / 65025f, 2));

    /// <summary>Draws the ring of light around the head: soft, with a bright and broken line on it.</summary>
    public void Shine()
    {
        sheet.Fill(
            "-37,-62! -20,-72 0,-75.5 20,-72 37,-62! 29,-61 27,-57! 23,-64 15,-66 13,-61! 9,-68 0,-69 -5,-68 -8,-62! "
                + "-12,-67 -20,-65 -24,-58! -28,-62",
            figure.Hair.Light.Alpha(0.45f)
        );
        SKColor bright = Tone.Mix(figure.Hair.Light, SKColors.White, 0.35f);
        foreach (string part in (string[])["-35,-62 -27,-67 -18,-70", "-14,-71 -4,-73 6,-73 13,-71.5", "18,-70 24,-68"])
            sheet.Stroke(part, bright.Alpha(0.9f), 3.2f, 0.2f, 0.2f);
    }
}
