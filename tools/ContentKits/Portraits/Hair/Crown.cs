namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The outline of the hair on top of a head: it bulges over each mass of hair and has a notch between two, at other places for each head.
/// </summary>
/// <param name="phase">Moves the notches.</param>
sealed class Crown(float phase)
{
    /// <summary>The height of the skull's middle. Below it, hair hangs.</summary>
    public const float Middle = 101;

    /// <summary>Half of the hair's width there.</summary>
    public const float Width = 104;

    /// <summary>The height down to which the hair on the skull covers the forehead, where the fringe doesn't.</summary>
    const float Hairline = 114;

    const float Masses = 2.3f;

    /// <param name="angle">0 is the top of the head, positive angles lie to the right.</param>
    float Reach(float angle) =>
        Width + MathF.Max(0, MathF.Cos(angle)) * (7 * MathF.Pow(MathF.Abs(MathF.Sin(Masses * angle + phase)), 0.7f) + 2);

    /// <summary>A point of the outline, or one that is further out or in.</summary>
    public SKPoint At(float angle, float further = 0)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        float far = Reach(angle) + further;
        return new SKPoint(sin * far, Middle - cos * far);
    }

    /// <summary>Moves a point that is outside to the outline.</summary>
    public SKPoint Under(SKPoint p)
    {
        float y = p.Y - Middle,
            far = MathF.Sqrt(p.X * p.X + y * y),
            reach = Reach(MathF.Atan2(p.X, -y));
        return far <= reach ? p : new SKPoint(p.X * reach / far, Middle + y * reach / far);
    }

    /// <summary>
    /// The hair that lies on the skull, down to the hairline. The fringe lies on it. Where the fringe parts, the hairline rises to a point, so
    /// that no strip of bare skin runs up to the crown: the wider the gap, the higher its point.
    /// </summary>
    /// <param name="fringe">The outline of the fringe.</param>
    public SKPath Shape(SKPath fringe)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(Edge(), false);
        path.LineTo(92, Hairline);
        float? from = null;
        for (float x = 80; x >= -80; x--)
        {
            bool isBare = x > -80 && !fringe.Contains(x, Hairline);
            if (isBare)
                from ??= x;
            if (isBare || from is not { } right)
                continue;
            from = null;
            float wide = right - x,
                middle = (right + x) / 2,
                high = Hairline - Math.Clamp(12 + wide * 0.6f, 14, 42),
                lean = middle * 0.8f;
            path.LineTo(right + 3, Hairline + 2);
            path.QuadTo(
                Curve.Between(new(right, Hairline), new(lean, high), 0.5f) + new SKPoint(wide * 0.12f, -wide * 0.1f),
                new(lean, high)
            );
            path.QuadTo(
                Curve.Between(new(x, Hairline), new(lean, high), 0.5f) + new SKPoint(-wide * 0.12f, -wide * 0.1f),
                new(x - 3, Hairline + 2)
            );
        }
        path.LineTo(-92, Hairline);
        path.Close();
        return path.Detach();
    }

    /// <summary>All that lies outside the outline, and below the temples. What is worn round the head isn't visible there.</summary>
    public SKPath Beside()
    {
        SKPath beside = Curve.Straight(Edge());
        beside.FillType = SKPathFillType.InverseWinding;
        return beside;
    }

    /// <summary>Draws the outline. At each notch, its line goes on between the masses.</summary>
    public void Ink(Sheet sheet, SKColor color, float width)
    {
        using SKPath edge = Curve.Straight(Edge(), closed: false);
        sheet.Stroke(edge, color, width, 0.03f, 0.03f);
        for (int notch = -8; notch <= 8; notch++)
        {
            float angle = (notch * MathF.PI - phase % MathF.PI) / Masses;
            if (MathF.Abs(angle) is < 0.25f or > 1.2f)
                continue;
            using SKPath seam = Curve.Path(
                [new(At(angle), false), new(At(angle * 0.86f, -4), false), new(At(angle * 0.6f, -13), false)],
                closed: false
            );
            sheet.Fold(seam, color, width * 0.9f, 0.8f, 0.02f);
        }
    }

    SKPoint[] Edge() =>
        [new(-101, 152), new(-104, 126), .. Enumerable.Range(-45, 91).Select(i => At(i * MathF.PI / 90)), new(104, 126), new(101, 152)];
}
