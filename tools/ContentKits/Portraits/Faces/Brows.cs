namespace VEM.ContentBuilding.Portraits;

/// <summary>The shape of a brow, whose length, height and strength are part of a character's looks. Heights are given upwards.</summary>
/// <param name="From">Where it begins, measured from the middle of the eye; <paramref name="To"/>: where it ends.</param>
/// <param name="Peak">Its highest point, which lies beyond its middle.</param>
/// <param name="Start">The width at the inner end, as a fraction of <paramref name="Width"/>; <paramref name="End"/>: at the outer one.</param>
sealed record Brows(float From, float To, float Inner, float Peak, float Outer, float Width, float Start, float End)
{
    static Brows Of(string word) =>
        word switch
        {
            "soft" => new(-21, 21, 0, 5, 0, 4.2f, 0.55f, 0.1f),
            "thick" => new(-19, 20, 3, 6, 1.5f, 5.4f, 0.6f, 0.12f),
            "bushy" => new(-24, 21, 3, 6, -3, 11, 0.7f, 0.45f),
            "short" => new(-14, 12, 4.5f, 6.5f, 3, 5.4f, 0.65f, 0.3f),
            "round" => new(-14, 10, 4.5f, 7, 4, 6.4f, 0.75f, 0.6f),
            "straight" => new(-19, 22, 2, 3, 0, 4.2f, 0.5f, 0.12f),
            "arched" => new(-17, 24, 4.5f, 8, 0, 3.8f, 0.4f, 0.06f),
            "drooping" => new(-20, 20, 8, 6.5f, -5, 4.6f, 0.65f, 0.12f),
            "fine" => new(-18, 24, 2, 6, -1, 3.4f, 0.4f, 0.1f),
            "stern" => new(-20, 23, -1, 4, 3, 5, 0.6f, 0.06f),
            "keen" => new(-19, 21, 3, 6, 1.5f, 4.6f, 0.5f, 0.06f),
            _ => throw new InvalidDataException($"No brows are called '{word}'."),
        };

    /// <summary>Draws the right brow, above the eye and above a fringe that hangs over it.</summary>
    public static void Draw(Sheet half, Draft d, Expression e)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        Brows brow = Of(d.Who.Face.Brows);
        float x = d.Head.EyeX,
            // Men's brows lie lower, which makes their eyes firm.
            y = d.Head.EyeY - (eye.Hairs == 0 ? 10 : 13) - eye.Height * 0.5f,
            lift = eye.Lift * 0.3f;
        SKPoint from = new(x + brow.From, y - brow.Inner - e.BrowInner),
            peak = new(x + brow.From + (brow.To - brow.From) * 0.56f, y - brow.Peak - (e.BrowInner + e.BrowOuter) * 0.5f - lift * 0.8f),
            to = new(x + brow.To, y - brow.Outer - e.BrowOuter - lift);
        float start = brow.Width * brow.Start * 0.5f,
            middle = brow.Width * 0.5f,
            end = brow.Width * brow.End * 0.5f;
        // The inner end is round, and so is the outer one unless it is thin.
        string tip = brow.End < 0.2f ? $"{to.X},{to.Y}!" : $"{to.X - end},{to.Y - end} {to.X},{to.Y} {to.X - end},{to.Y + end}";
        using SKPath shape = half.Closed(
            $"{from.X},{from.Y} {from.X + start},{from.Y - start} {peak.X},{peak.Y - middle} {tip} {peak.X},{peak.Y + middle} {from.X + start},{from.Y + start}"
        );
        half.Fill(shape, Tone.Mix(d.Hair.Tone.Line, d.Hair.Tone.Deep, 0.4f).Alpha(0.85f));
    }
}
