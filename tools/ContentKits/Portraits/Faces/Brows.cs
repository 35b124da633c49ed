namespace VEM.ContentBuilding.Portraits;

/// <summary>The shape of a brow, whose length, height and strength are part of a character's looks. Heights are given upwards.</summary>
/// <param name="From">Where it begins, measured from the middle of the eye; <paramref name="To"/>: where it ends.</param>
/// <param name="Peak">Its highest point, which lies beyond its middle.</param>
/// <param name="Start">The width at the inner end, as a fraction of <paramref name="Width"/>; <paramref name="End"/>: at the outer one.</param>
/// <param name="Cocked">How much higher the brow on the side of the player is while she wears her own smile.</param>
sealed record Brows(float From, float To, float Inner, float Peak, float Outer, float Width, float Start, float End, float Cocked = 0)
{
    static Brows Of(string word) =>
        word switch
        {
            "soft" => new(-21, 24, 0, 5.5f, -0.5f, 4.2f, 0.45f, 0.08f),
            "kind" => new(-21, 23, 2.5f, 5.5f, -2, 4.2f, 0.45f, 0.08f, 1.5f),
            "dreamy" => new(-19, 23, 7.5f, 9, -1, 3.9f, 0.5f, 0.1f),
            "thick" => new(-20, 24, 2.5f, 6.5f, 1.5f, 5.6f, 0.55f, 0.08f),
            "bushy" => new(-24, 21, 3, 6, -3, 11, 0.7f, 0.45f),
            "short" => new(-15, 14, 4.5f, 7, 3, 5, 0.55f, 0.2f),
            "round" => new(-14, 11, 4.5f, 7, 4, 5.6f, 0.75f, 0.6f),
            "straight" => new(-20, 24, 1.5f, 3, 0.5f, 4.2f, 0.45f, 0.08f),
            "wry" => new(-20, 24, 0.5f, 3.5f, 1.5f, 4.2f, 0.45f, 0.06f, 4),
            "arched" => new(-18, 26, 4, 8.5f, 0, 3.9f, 0.35f, 0.06f),
            "drooping" => new(-20, 22, 8, 7, -5, 4.3f, 0.5f, 0.1f),
            "fine" => new(-19, 25, 2, 6, -1, 3.6f, 0.35f, 0.08f),
            "stern" => new(-20, 23, -1, 4, 3, 6, 0.6f, 0.06f),
            "keen" => new(-20, 24, 2.5f, 6.5f, 2, 4.8f, 0.45f, 0.06f),
            _ => throw new InvalidDataException($"No brows are called '{word}'."),
        };

    /// <summary>Draws both brows, above the eyes and above a fringe that hangs over them.</summary>
    /// <param name="fringe">The outline of the hair through which the brows are only faintly visible; null if none covers them.</param>
    public static void Draw(Sheet s, Draft d, Expression e, SKPath? fringe = null)
    {
        Brows brow = Of(d.Who.Face.Brows);
        int near = d.Stance.Look > 0 ? -1 : 1;
        foreach (int side in (int[])[-1, 1])
            brow.DrawRight(s.Placed(0, side == near && e.Mouth is null ? -brow.Cocked : 0, side, 1), d, e, fringe);
    }

    void DrawRight(Sheet half, Draft d, Expression e, SKPath? fringe)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        float x = d.Head.EyeX,
            // Men's brows lie lower, which makes their eyes firm.
            y = d.Head.EyeY - (eye.Hairs == 0 ? 10 : 13) - eye.Height * 0.5f,
            lift = eye.Lift * 0.3f;
        SKPoint from = new(x + From, y - Inner - e.BrowInner),
            peak = new(x + From + (To - From) * 0.58f, y - Peak - (e.BrowInner + e.BrowOuter) * 0.5f - lift * 0.8f),
            to = new(x + To, y - Outer - e.BrowOuter - lift);
        float start = Width * Start * 0.5f,
            middle = Width * 0.5f,
            end = Width * End * 0.5f;
        // Both ends are round. Corners beside them keep the curves from bulging.
        using SKPath shape = half.Closed(
            $"{from.X - start * 0.8f},{from.Y} {from.X},{from.Y - start}! {peak.X},{peak.Y - middle} {to.X},{to.Y - end}! "
                + $"{to.X + end * 0.8f},{to.Y} {to.X},{to.Y + end}! {peak.X},{peak.Y + middle} {from.X},{from.Y + start}!"
        );
        SKColor color = Tone.Mix(d.Hair.Tone.Line, d.Hair.Tone.Deep, 0.55f);
        if (fringe is null)
        {
            half.Fill(shape, color.Alpha(0.9f));
            return;
        }
        half.Fill(shape, color.Alpha(0.45f));
        half.Outside(fringe, () => half.Fill(shape, color.Alpha(0.82f)));
    }
}
