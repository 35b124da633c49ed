namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hair in masses: locks that share a root and an outline, and part towards their tips.</summary>
sealed class HairBrush
{
    readonly HairPlace place;
    readonly SKColor tips;
    readonly SKColor[] colours;

    /// <summary>The colour changes from the crown's to the tips' between these heights.</summary>
    readonly float top,
        bottom;

    HairBrush(HairPlace place, Tone tone, SKColor tips, float top, float bottom)
    {
        Tone = tone;
        this.place = place;
        this.tips = tips;
        this.top = top;
        this.bottom = bottom;
        // Between dark hair and bright tips, an even mixture would be brown.
        SKColor middle = Tone.Mix(tone.Base, tips, 0.4f);
        colours = [tone.Base, Tone.Mix(tone.Base, tone.Light, 0.08f), Tone.Mix(middle, Dye.Hue(middle), 0.25f), tips];
    }

    /// <summary>For the hair on the front of the head.</summary>
    public static HairBrush Front(HairRecipe hair) =>
        new(HairPlace.Crown, Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, 270)
        {
            Loose = Fringes.IsLoose(hair.Front) ? 0.5f : 0.14f,
            Crown = new Crown(hair.Color.Sum(letter => letter) * 0.7f),
        };

    /// <summary>For hair that hangs in front of the body or stands off the head, with its tips at the given height.</summary>
    public static HairBrush Tail(HairRecipe hair, float top, float bottom) =>
        new(HairPlace.Tail, Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), top, bottom);

    /// <summary>For locks that rise from the crown.</summary>
    public static HairBrush Rising(HairRecipe hair) => new(HairPlace.Rising, Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, 270);

    /// <summary>For the hair beside the face.</summary>
    public static HairBrush Beside(HairRecipe hair, float bottom) =>
        new(HairPlace.Beside, Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, bottom) { Loose = 0.3f };

    /// <summary>For the hair behind the head.</summary>
    public static HairBrush Behind(HairRecipe hair, float bottom)
    {
        Tone tone = Dye.Hair(hair.Color);
        SKColor dim = Tone.Mix(tone.Base, tone.Shade, 0.85f);
        return new(
            HairPlace.Behind,
            tone with
            {
                Base = dim,
                Light = Tone.Mix(tone.Light, tone.Base, 0.5f),
                Shade = Tone.Mix(tone.Shade, tone.Deep, 0.5f),
            },
            Tone.Mix(SKColor.Parse(hair.Tips), dim, 0.3f),
            40,
            bottom
        );
    }

    bool IsOnCrown => place is HairPlace.Crown or HairPlace.Rising;

    /// <summary>How far hair on the skull may stand off the head below the temples.</summary>
    float Loose { get; init; }

    /// <summary>The outline of the hair on top of the head.</summary>
    public Crown Crown { get; private init; } = new(0);

    public Tone Tone { get; }

    public SKShader Colour() =>
        SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), colours, [0, 0.35f, 0.7f, 1], SKShaderTileMode.Clamp);

    /// <summary>Draws a single lock along its middle line, from the root to the tip.</summary>
    public void Lock(
        Sheet sheet,
        string points,
        float width,
        float root = 0.3f,
        float belly = 0.5f,
        float tip = 0,
        float shade = 0.35f,
        float line = 2f
    ) => Tuft(sheet, [new(points, width, shade, root, belly, tip)], line);

    /// <summary>Draws locks that have grown together, as hair does: one mass with several ends, and lines only where these part.</summary>
    /// <param name="parting">Where the ends part, as a fraction of their length.</param>
    public void Tuft(Sheet sheet, IReadOnlyList<Strand> locks, float line = 2f, float parting = 0.55f)
    {
        Blade[] blades = [.. locks.Select(l => BladeOf(sheet, l))];
        using SKPath whole = Solid.Join([.. blades.Select(blade => blade.Shape)]);
        float widest = locks.Max(l => l.Width);
        var dice = new Random(locks.Aggregate(7, (sum, l) => l.Line.Aggregate(sum, (all, letter) => all * 31 + letter)));
        // Thin ends grow out of the hair below, without a shadow.
        if (widest > 6)
            sheet.Drop(whole, Tone.Deep.Alpha(0.62f), Math.Clamp(widest * 0.34f, 1.5f, 7));
        sheet.Fill(whole, Colour());
        foreach ((int i, Strand l) in locks.Index())
        {
            Blade blade = blades[i];
            sheet.Inside(whole, () =>
            {
                if (i > 0)
                {
                    using SKPath end = blade.End(parting);
                    sheet.Drop(end, Tone.Deep.Alpha(0.6f), Math.Clamp(l.Width * 0.3f, 1.5f, 6));
                    sheet.Fill(blade.Shape, Colour());
                }
                if (l.Width > 6)
                    sheet.Inside(blade.Shape, () => Paint(sheet, blade, l, dice));
                if (i == 0)
                    return;
                using SKPath seam = blade.Hair(l.Shade > 0 ? 1 : 0, parting, 1);
                sheet.Stroke(seam, Tone.Mix(Tone.Deep, Tone.Line, 0.5f).Alpha(0.9f), line, 0.02f, 0.8f);
            });
        }
        foreach ((int i, Strand l) in locks.Index())
        {
            SKPath[] others = [.. blades.Where((_, other) => other != i).Select(blade => blade.Shape)];
            using SKPath rest = others.Length == 0 ? new SKPath() : Solid.Join(others);
            sheet.Outside(rest, () => Ink(sheet, blades[i], l, line));
        }
        foreach (Blade blade in blades)
            blade.Dispose();
    }

    /// <summary>The outline of the mass that <see cref="Tuft"/> draws.</summary>
    public SKPath Outline(Sheet sheet, IEnumerable<Strand> locks)
    {
        Blade[] blades = [.. locks.Select(l => BladeOf(sheet, l))];
        SKPath whole = Solid.Join([.. blades.Select(blade => blade.Shape)]);
        foreach (Blade blade in blades)
            blade.Dispose();
        return whole;
    }

    /// <summary>Paints the form of a lock: a soft shade and a crisp one make it round.</summary>
    void Paint(Sheet sheet, Blade blade, Strand l, Random dice)
    {
        Fade(sheet, blade, l);
        bool isRight = l.Shade >= 0;
        float share = MathF.Abs(l.Shade);
        void Side(float reach, float begin, SKColor color, float blur = 0)
        {
            using SKPath side = blade.Side(isRight, t => share * reach * Math.Clamp((t - begin) / 0.4f, 0, 1) * (1 - 0.45f * t * t));
            if (blur > 0)
                sheet.Haze(side, color, blur);
            else
                sheet.Fill(side, color);
        }
        // On the crown there is only the soft part of the shade.
        float low = IsOnCrown ? 0.3f : 0;
        Side(2f, IsOnCrown ? 0.05f : 0, Shaded(0, 0.3f), l.Width * 0.16f);
        Side(1.5f, low, Shaded(0, 0.4f));
        Side(0.85f, low, Shaded(0.5f, 0.6f));

        // The side that faces the lamp is bright.
        using (SKPath lit = blade.Side(!isRight, t => 0.42f * Math.Clamp((t - low) / 0.3f, 0, 1) * (1 - 0.6f * t * t)))
            sheet.Fill(lit, Glint(0.36f));

        if (place == HairPlace.Tail && l.Width > 17)
            Gloss(sheet, blade, l, dice);
    }

    /// <summary>Darkens the root, where the lock comes out from under others, and gives the tip the second colour.</summary>
    void Fade(Sheet sheet, Blade blade, Strand l)
    {
        void Run(float from, float to, SKColor color) =>
            sheet.Fill(
                blade.Shape,
                SKShader.CreateLinearGradient(blade.At(0.5f, from), blade.At(0.5f, to), [color, color.WithAlpha(0)], SKShaderTileMode.Clamp)
            );
        // A lock with a pointed root grows out of the hair around it, so it has the same colour there.
        Run(0.05f, 0.4f, Shaded(1, IsOnCrown || l.Root < 0.1f ? 0.12f : 0.4f));
        Run(1, 0.5f, Tone.Mix(tips, Tone.Light, 0.15f).Alpha(0.78f));
    }

    /// <summary>The broad light across a tail, where it bends towards the lamp: a soft sheen, and in it streaks that flow with the hair.</summary>
    void Gloss(Sheet sheet, Blade blade, Strand l, Random dice)
    {
        float middle = 0.2f + 0.07f * dice.NextSingle();
        using SKPath sheen = blade.Streak(0.45f, middle - 0.12f, middle + 0.17f, 0.5f);
        sheet.Haze(sheen, Glint(0.4f), 6);
        int count = Math.Clamp((int)(l.Width / 4.5f), 3, 7);
        for (int i = 0; i < count; i++)
        {
            // The light runs out at both edges of the lock, and in a few long points between them.
            float across = (i + 0.3f + 0.4f * dice.NextSingle()) / count,
                full = 1 - MathF.Abs(across - 0.45f),
                up = full * (0.03f + 0.05f * dice.NextSingle()),
                down = full * (0.05f + 0.12f * dice.NextSingle());
            using SKPath streak = blade.Streak(across, middle - up, middle + down, 0.75f / count, 0.35f);
            sheet.Haze(streak, Glint(0.5f * Lustre), 1.3f);
        }
    }

    /// <summary>Draws the ring of light on all locks of a fringe, and on the crown.</summary>
    /// <param name="person">A number that only this person has. Her ring depends on it.</param>
    public void Shine(Sheet sheet, IEnumerable<Strand> locks, SKPath crown, int person)
    {
        Blade[] blades = [.. locks.Select(l => BladeOf(sheet, l))];
        using SKPath within = Solid.Join([crown, .. blades.Select(blade => blade.Shape)]);
        new Halo(this, blades, person).Draw(sheet, within);
        foreach (Blade blade in blades)
            blade.Dispose();
    }

    /// <summary>A colour of the shade on hair. On bright hair it is weaker, or it would look dirty.</summary>
    /// <param name="deep">0 for the usual shade, 1 for the deepest.</param>
    public SKColor Shaded(float deep, float strength)
    {
        Tone.Base.ToHsl(out _, out _, out float bright);
        return Tone.Mix(Tone.Shade, Tone.Deep, deep).Alpha(strength * (1.1f - 0.55f * bright * bright / 10000));
    }

    /// <summary>The colour of a light on hair. On dark hair it would look like a wire, if it weren't weaker.</summary>
    public SKColor Glint(float strength)
    {
        Tone.Base.ToHsv(out _, out _, out float value);
        return Tone.Light.Alpha(strength * (0.3f + 0.7f * value / 100));
    }

    /// <summary>How strong a shine is on this hair: 1, and hardly anything on white hair, which would look dirty beside it.</summary>
    public float Lustre
    {
        get
        {
            Tone.Base.ToHsl(out _, out _, out float bright);
            return 1 - 0.75f * Math.Clamp((bright - 74) / 14, 0, 1);
        }
    }

    static float Fullness(float t, Strand l)
    {
        if (t < l.Belly)
        {
            float rise = t / l.Belly;
            return l.Root + (1 - l.Root) * rise * (2 - rise);
        }
        float fall = (t - l.Belly) / (1 - l.Belly);
        return l.Tip + (1 - l.Tip) * (1 - fall) * (1 + (l.Tip > 0 ? 0.9f : 0.45f) * fall);
    }

    /// <summary>Keeps hair close to the skull. Below the temples it may stand off.</summary>
    SKPoint OnDome(SKPoint p)
    {
        if (place is not (HairPlace.Crown or HairPlace.Beside))
            return p;
        if (p.Y <= Crown.Middle)
            return Crown.Under(p);
        float wide = Crown.Width + (p.Y - Crown.Middle) * Loose;
        return new SKPoint(MathF.CopySign(Smaller(MathF.Abs(p.X), wide), p.X), p.Y);
    }

    /// <summary>The smaller of two numbers, without a corner where they meet.</summary>
    static float Smaller(float a, float b)
    {
        const float Soft = 14;
        float near = MathF.Max(Soft - MathF.Abs(a - b), 0) / Soft;
        return MathF.Min(a, b) - near * near * Soft / 4;
    }

    Blade BladeOf(Sheet sheet, Strand l)
    {
        using SKPath spine = sheet.Open(l.Line);
        using var measure = new SKPathMeasure(spine);
        var left = new SKPoint[Blade.Steps + 1];
        var right = new SKPoint[Blade.Steps + 1];
        for (int i = 0; i <= Blade.Steps; i++)
        {
            float t = (float)i / Blade.Steps;
            measure.GetPositionAndTangent(measure.Length * t, out SKPoint at, out SKPoint way);
            float h = l.Width * Fullness(t, l);
            left[i] = OnDome(new SKPoint(at.X + way.Y * h, at.Y - way.X * h));
            right[i] = OnDome(new SKPoint(at.X - way.Y * h, at.Y + way.X * h));
        }
        // In a lock that hangs down, the left edge has the smaller x. Edges of locks that rise are swapped to match.
        return left[Blade.Steps / 3].X <= right[Blade.Steps / 3].X ? new(left, right) : new(right, left);
    }

    /// <summary>Draws the outline, from nothing at the root to its full width at the tip.</summary>
    void Ink(Sheet sheet, Blade blade, Strand l, float width)
    {
        // On the head, the locks are one mass until they part over the forehead.
        SKColor color = IsOnCrown ? Tone.Mix(Tone.Line, Tone.Deep, 0.35f) : Tone.Line;
        foreach (int edge in (int[])[0, 1])
        {
            using SKPath line = blade.Hair(edge, IsOnCrown ? 0.4f : 0.125f, 1);
            sheet.Stroke(line, color, width * 0.95f, 0.05f, 0.4f);
        }
        if (l.Tip == 0)
            return;
        using SKPath cut = Curve.Straight([blade.At(0, 1), blade.At(1, 1)], closed: false);
        sheet.Stroke(cut, Tone.Line, width, 0.9f, 0.9f);
    }
}
