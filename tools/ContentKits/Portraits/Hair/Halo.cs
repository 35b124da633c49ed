namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The ring of light round a head. It is one band, broken where the hair parts, and its edges run out along the hair. So it is drawn over all
/// locks at once.
/// </summary>
sealed class Halo
{
    /// <summary>How far the ring reaches to both sides.</summary>
    const float Reach = 84;

    readonly HairBrush hair;
    readonly (float X, SKPoint Way)[] flow;
    readonly SKPoint root;
    readonly Random dice;

    /// <param name="locks">All locks on which the ring lies.</param>
    public Halo(HairBrush hair, IReadOnlyList<Blade> locks)
    {
        this.hair = hair;
        flow = [.. locks.Select(Crossing).OfType<(float, SKPoint)>()];
        root = locks[^1].At(0.5f, 0);
        dice = new Random((int)(root.X * 100) + flow.Length);
    }

    /// <summary>The ring's height. It hangs lower at the sides, because the head is round.</summary>
    static float Ring(float x) => 54 + x * x * 0.0042f;

    /// <summary>Where a lock crosses the ring, and in which direction; null if it ends above.</summary>
    static (float X, SKPoint Way)? Crossing(Blade blade)
    {
        for (float t = 0.05f; t < 0.8f; t += 0.025f)
        {
            SKPoint at = blade.At(0.5f, t);
            if (at.Y >= Ring(at.X))
                return (at.X, Curve.Unit(blade.At(0.5f, t + 0.05f) - blade.At(0.5f, t - 0.05f)));
        }
        return null;
    }

    /// <summary>The direction of the hair at the ring, mostly that of the nearest locks.</summary>
    SKPoint WayAt(float x)
    {
        SKPoint sum = default;
        foreach ((float from, SKPoint way) in flow)
            sum += Curve.Scaled(way, 1 / (30 + (x - from) * (x - from)));
        // In a parting the hair of both sides runs apart, and the light still falls across it.
        return Curve.Unit(new SKPoint(sum.X, MathF.Max(sum.Y, 0.8f * MathF.Abs(sum.X) + 0.0001f)));
    }

    /// <param name="within">The outline of the hair.</param>
    public void Draw(Sheet sheet, SKPath within)
    {
        if (flow.Length < 2)
            return;
        using var band = new SKPathBuilder();
        var gaps = new List<float>();
        for (float x = -Reach; x < Reach; x = gaps[^1] + 3)
        {
            float end = MathF.Min(x + 16 + 22 * dice.NextSingle(), Reach);
            AddPatch(band, x, end);
            gaps.Add(end + 5 * dice.NextSingle());
        }
        using SKPath light = band.Detach();
        sheet.Inside(within, () =>
        {
            foreach (float gap in gaps)
                Part(sheet, gap);
            Shine(sheet, light);
        });
    }

    /// <summary>Adds rays side by side, which are longest in the middle of the patch.</summary>
    void AddPatch(SKPathBuilder band, float from, float to)
    {
        float step;
        for (float x = from; x < to; x += step)
        {
            step = 2.6f + 2.6f * dice.NextSingle();
            float tall = (0.45f + 0.55f * MathF.Sin(MathF.PI * (x - from) / (to - from))) * (1 - 0.55f * MathF.Abs(x) / 90),
                up = tall * (6 + 3 * dice.NextSingle()),
                down = tall * (9 + 12 * dice.NextSingle());
            SKPoint way = WayAt(x),
                middle = new(x, Ring(x));
            SKPoint On(float along, float aside) =>
                middle + Curve.Scaled(way, along) + Curve.Scaled(new SKPoint(way.Y, -way.X), aside * step * 0.72f);
            band.AddPoly(
                [On(-up, 0), On(-up * 0.2f, 1), On(down * 0.4f, 0.7f), On(down, 0), On(down * 0.4f, -0.7f), On(-up * 0.2f, -1)],
                true
            );
        }
    }

    /// <summary>Draws the dark line along which the hair parts, from the crown through a gap of the ring.</summary>
    void Part(Sheet sheet, float x)
    {
        SKPoint way = WayAt(x),
            middle = new(x, Ring(x)),
            high = Curve.Between(root, middle - Curve.Scaled(way, 20), 0.35f);
        using SKPath line = Curve.Path(
            [new(high, false), new(middle - Curve.Scaled(way, 16), false), new(middle + Curve.Scaled(way, 34), false)],
            closed: false
        );
        sheet.Stroke(line, hair.Shaded(0.3f, 0.5f), 7, 0.02f, 0.02f);
        sheet.Stroke(line, hair.Shaded(1, 0.6f), 2, 0.02f, 0.02f);
    }

    /// <summary>Fills the band, most brightly on the side of the lamp.</summary>
    void Shine(Sheet sheet, SKPath light)
    {
        sheet.Haze(light, hair.Glint(0.55f), 7);
        hair.Tone.Base.ToHsl(out _, out _, out float lightness);
        SKColor bright = Tone.Mix(hair.Tone.Light, SKColors.White, lightness / 160);
        sheet.Fill(
            light,
            SKShader.CreateLinearGradient(
                new SKPoint(-90, 0),
                new SKPoint(90, 0),
                [bright.Alpha(0.55f), bright.Alpha(0.95f), bright.Alpha(0.75f), bright.Alpha(0.3f)],
                [0, 0.3f, 0.6f, 1],
                SKShaderTileMode.Clamp
            )
        );
    }
}
