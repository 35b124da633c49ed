namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The ring of light round a head: a band with soft edges, from which a few long points run down along the hair. Its height, width,
/// strength, breaks and points are others for each person.
/// </summary>
sealed class Halo
{
    /// <summary>How far the ring reaches to both sides.</summary>
    const float Reach = 84;

    readonly HairBrush hair;
    readonly Random dice;
    readonly float height;
    readonly float width;
    readonly float strength;
    readonly (float X, SKPoint Way)[] flow;

    /// <param name="locks">All locks on which the ring lies.</param>
    /// <param name="person">A number that only this person has.</param>
    public Halo(HairBrush hair, IReadOnlyList<Blade> locks, int person)
    {
        this.hair = hair;
        // Random begins alike for neighbouring numbers, so they are spread first.
        dice = new Random(person * 1_640_531_527);
        height = Between(48, 64);
        width = Between(8, 14);
        strength = Between(0.75f, 1.05f) * hair.Lustre;
        flow = [.. locks.Select(Crossing).OfType<(float, SKPoint)>()];
    }

    float Between(float least, float most) => least + (most - least) * dice.NextSingle();

    /// <summary>The ring's height. It hangs lower at the sides, because the head is round.</summary>
    float Ring(float x) => height + x * x * 0.0042f;

    /// <summary>Where a lock crosses the ring, and in which direction; null if it ends above.</summary>
    (float X, SKPoint Way)? Crossing(Blade blade)
    {
        for (float t = 0.05f; t < 0.8f; t += 0.025f)
        {
            SKPoint at = blade.At(0.5f, t);
            if (at.Y >= Ring(at.X))
                return (at.X, Curve.Unit(blade.At(0.5f, t + 0.05f) - blade.At(0.5f, t - 0.05f)));
        }
        return null;
    }

    /// <summary>A point that lies on the ring, or further down along the hair. The hair has mostly the direction of the nearest locks.</summary>
    SKPoint On(float x, float down)
    {
        SKPoint sum = default;
        foreach ((float from, SKPoint way) in flow)
            sum += Curve.Scaled(way, 1 / (120 + (x - from) * (x - from)));
        // In a parting the hair of both sides runs apart, and the light still falls across it.
        sum = Curve.Unit(new SKPoint(sum.X, MathF.Max(sum.Y, 0.8f * MathF.Abs(sum.X) + 0.0001f)));
        return new SKPoint(x, Ring(x)) + Curve.Scaled(sum, down);
    }

    /// <param name="within">The outline of the hair.</param>
    public void Draw(Sheet sheet, SKPath within)
    {
        if (flow.Length < 2)
            return;
        sheet.Inside(within, () =>
        {
            for (float from = -Reach + Between(0, 16); from < Reach - 20; )
            {
                float to = MathF.Min(from + Between(34, 100), Reach);
                Patch(sheet, from, to);
                from = to + Between(1, 9);
            }
        });
    }

    /// <summary>Draws the light between two breaks. It is brightest on the side of the lamp.</summary>
    void Patch(Sheet sheet, float from, float to)
    {
        // The points' lengths are multiples of half the band's height.
        var points = new List<(float X, float Half, float Long)>();
        for (float x = from + Between(4, 10); x < to - 4; x += Between(7, 17))
            points.Add((x, Between(6, 11), Between(0.9f, 2.4f) * (dice.Next(3) == 0 ? 2.4f : 1)));
        float[] places = [.. Enumerable.Range(0, (int)to - (int)from + 1).Select(i => from + i)];

        // Half of the band's height at a place: nothing at both ends.
        float Thick(float x) => width / 2 * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * (x - from) / (places[^1] - from))), 0.6f);
        float Point(float x) => points.Max(point => point.Long * MathF.Pow(MathF.Max(0, 1 - MathF.Abs(x - point.X) / point.Half), 1.3f));
        SKPath Band(float thick, float far) =>
            Curve.Straight([
                .. places.Select(x => On(x, -Thick(x) * (thick + 0.2f * far * Point(x)))),
                .. places.Reverse().Select(x => On(x, Thick(x) * (thick + far * Point(x)))),
            ]);

        using SKPath light = Band(1, 1),
            core = Band(0.7f, 0.4f);
        float bright = strength * (1 - 0.5f * Math.Clamp(((from + to) / 2 + 30) / Reach, 0, 1));
        sheet.Haze(light, hair.Glint(0.4f * bright), 6);
        sheet.Haze(light, hair.Glint(0.8f * bright), 1.1f);
        SKColor shine = hair.Glint(0.62f * bright);
        sheet.Haze(core, Tone.Mix(shine, SKColors.White.WithAlpha(shine.Alpha), 0.6f), 1.1f);
    }
}
