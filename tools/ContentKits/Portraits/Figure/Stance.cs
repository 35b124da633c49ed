namespace VEM.ContentBuilding.Portraits;

/// <summary>The build and the posture of a figure.</summary>
/// <remarks>
/// Everything is drawn on one mannequin that stands straight and looks ahead: chin at 254, shoulders at 300, waist at 500, hips at 610,
/// knees below 1000, y down, the middle line at x = 0. The methods map its coordinates to those of the character.
/// </remarks>
/// <param name="Turn">How far the trunk is turned: 1 to the right and -1 to the left, as in portraits; <paramref name="Look"/>: the head.</param>
/// <param name="Hip">How far the hips are pushed to the side of the leg that carries the weight.</param>
/// <param name="Tilt">How steeply the shoulders sink towards that side. The hips rise there as steeply.</param>
/// <param name="HeadTilt">In degrees, counter-clockwise.</param>
/// <param name="Rise">How far the face is turned upwards.</param>
/// <param name="Knee">How far the knee of the free leg points outwards, as the bold stand; negative: inwards, to the other knee.</param>
/// <param name="Depth">How much farther from the viewer the knees are than the head: 0.3 when seen from above, negative when seen from below.</param>
sealed record Stance(float Turn, float Look, float Hip, float Tilt, float HeadTilt, float Rise = 0, float Knee = -14, float Depth = 0)
{
    const float Chin = 254;

    public static Stance Of(CharacterRecipe who)
    {
        Stance stance = Bearing.Of(who.Face.Bearing).On(Poses.Of(who.Pose).Stance) with { Build = Build.Of(who.Build) };
        return who.Facing switch
        {
            "left" => stance.Mirrored(),
            "right" => stance,
            _ => throw new InvalidDataException($"Nobody faces '{who.Facing}'."),
        };
    }

    public Build Build { get; init; } = Build.Mannequin;

    /// <summary>The direction in which the eyes look, y down; null when they look at the player.</summary>
    public SKPoint? Gaze { get; init; }

    /// <summary>The same stance, turned to the other side. The arms stay on their sides, and so does the weight, which balances them.</summary>
    Stance Mirrored() => this with { Turn = -Turn, Look = -Look, HeadTilt = -HeadTilt };

    /// <summary>The side to which loose hair and hanging cloth trail: behind the back.</summary>
    float Lee => Turn > 0 ? -1 : 1;

    /// <summary>Turns the head and the eyes in a direction, whose length is 1 at most.</summary>
    public Stance LookingTowards(SKPoint way) =>
        this with
        {
            Look = 0.8f * way.X,
            Rise = -way.Y,
            Gaze = new SKPoint(4.5f * way.X, 3.5f * way.Y),
        };

    /// <summary>Moves a point of long, loose hair as if a breeze went through it.</summary>
    public SKPoint Blown(SKPoint at)
    {
        float way = Lee,
            low = MathF.Max(0, (at.Y - 190) / 400);
        return new SKPoint(
            at.X + way * (36 * MathF.Pow(low, 1.4f) + 10 * MathF.Sin(low * 6.5f + at.X * 0.008f) * MathF.Min(low * 2, 1)),
            at.Y - way * at.X * 0.1f * MathF.Min(low, 1.2f)
        );
    }

    /// <summary>
    /// Maps a point of cloth that hangs free. It trails in the same breeze as the hair: it is higher on that side, and its folds bend.
    /// </summary>
    public SKPoint Hanging(SKPoint at)
    {
        float way = Lee,
            low = MathF.Max(0, (at.Y - 510) / 300),
            far = MathF.Pow(low, 1.5f);
        return Body(
            new SKPoint(
                at.X + way * (7 * far + 5 * MathF.Sin(at.Y * 0.021f + at.X * 0.012f) * MathF.Min(low, 1)),
                at.Y - way * at.X * 0.13f * MathF.Min(far, 1.4f)
            ),
            between: 160
        );
    }

    /// <summary>Maps a point of the mannequin's body, or of what it wears, to the character's.</summary>
    public SKPoint Body(SKPoint p) => Body(p, BodyArtist.Gap(p.Y));

    /// <param name="between">The width of what follows both legs halfway, because it lies between or over them.</param>
    SKPoint Body(SKPoint p, float between)
    {
        SKPoint at = Turned(Built(p), p);
        at = Tilted(at, p.Y);
        at = Swayed(at, p.Y);
        at = Kneed(at, p, between);
        return Distant(at);
    }

    // Each of the following methods gets the point as the previous ones have moved it, and where on the mannequin it is.

    SKPoint Built(SKPoint p) =>
        // The mannequin's neck is long, which makes it easier to draw collars. It is shortened here.
        new(p.X * Build.Width(p.Y) * Neck(p), p.Y <= Chin ? p.Y : Chin + (p.Y - Chin) * Build.Height - 12 * Curve.Ease((p.Y - Chin) / 50));

    /// <summary>How much broader than the mannequin's a neck is, with all that is worn round it. The shoulders stay as they are.</summary>
    float Neck(SKPoint p)
    {
        const float Reach = 48;
        return 1 + MathF.Min(0.62f * Build.Limb, 0.95f) * MathF.Max(0, 1 - MathF.Abs(p.X) / Reach) * (1 - Curve.Ease((p.Y - 262) / 40));
    }

    /// <summary>A turned trunk shows its middle line nearer to the far side, most of all on the chest, which stands out.</summary>
    SKPoint Turned(SKPoint at, SKPoint p)
    {
        float r = at.X / (75 * Build.Width(p.Y)),
            front = 9 + 13 * Curve.Ease((p.Y - 270) / 100) - 7 * Curve.Ease((p.Y - 400) / 90),
            middle = Math.Clamp(Turn, -1.6f, 1.6f) * front * MathF.Max(0, 1 - r * r) * (1 - Curve.Ease((p.Y - 600) / 180)),
            // Hips and legs stay equally wide on both sides.
            trunk = Curve.Ease((p.Y - 262) / 40) * (1 - Curve.Ease((p.Y - 470) / 180)),
            side = Turn * 0.11f * MathF.Min(MathF.Abs(at.X), 90) * trunk;
        return new SKPoint(at.X + (middle - side), at.Y);
    }

    /// <summary>The shoulders sink on the side of the carrying leg, and the hips rise there.</summary>
    SKPoint Tilted(SKPoint at, float y)
    {
        float slope = Curve.Ease((y - Chin) / 40) * (1 - 2 * Curve.Ease((y - 360) / 160)) * (1 - ToKnees(y));
        return new SKPoint(at.X, at.Y + MathF.Sign(Hip) * Tilt * slope * Math.Clamp(at.X, -90, 90));
    }

    /// <summary>
    /// The spine swings away from the hip that carries the weight. The carrying foot stands below the head, unless the legs are apart.
    /// </summary>
    SKPoint Swayed(SKPoint at, float y)
    {
        float spine = MathF.Sin(MathF.PI * Math.Clamp((y - 262) / 260, 0, 1)),
            back = 0.8f * (1 - Math.Clamp(Knee / 50, 0, 1)) * ToKnees(y);
        return new SKPoint(at.X + Hip * (Curve.Ease((y - 390) / 220) - 0.4f * spine - back), at.Y);
    }

    /// <summary>The legs stand close to each other, and the free one bends at the knee and is nearer to the viewer.</summary>
    SKPoint Kneed(SKPoint at, SKPoint p, float between)
    {
        float leg = ToKnees(p.Y),
            free = -MathF.Sign(Hip),
            close = 9 * leg * Math.Clamp(2 * p.X / between, -1, 1),
            bent = Math.Clamp(0.5f + p.X * free / between, 0, 1) * leg;
        return new SKPoint(at.X - close + free * Knee * bent, at.Y + 16 * bent);
    }

    /// <summary>What is farther from the viewer is smaller.</summary>
    SKPoint Distant(SKPoint at) => new(at.X / (1 + Depth * MathF.Max(at.Y - Chin, 0) / 700), at.Y);

    /// <summary>0 at the mannequin's hips, 1 at its knees.</summary>
    static float ToKnees(float y) => Curve.Ease((y - 640) / 360);

    /// <summary>
    /// For things such as wings, which are fixed to the back and stand off the body: they move with the back, but keep their shape.
    /// </summary>
    public SKPoint Behind(SKPoint p) => p + Body(new SKPoint(0, 380)) - new SKPoint(0, 380);

    /// <summary>How far the middle of the face moves to the side when the head turns.</summary>
    public const float Slide = 30;

    /// <summary>Moves the hair on the front of the head as if it turned. The outline of the head stays.</summary>
    public SKPoint Head(SKPoint p)
    {
        // The skull is a ball: its crown and its sides stay where they are.
        float r = p.X / Crown.Width,
            up = MathF.Min(p.Y - Crown.Middle, 0) / Crown.Width,
            front = MathF.Max(0, 1 - r * r - up * up);
        return new SKPoint(p.X + Look * (Slide + 2) * front, p.Y - Rise * 14 * front * Curve.Ease((p.Y - 30) / 110));
    }

    /// <summary>
    /// Moves the features of the face as if the head turned. The far half gets narrower, but nothing bends: an eye keeps its shape.
    /// </summary>
    public SKPoint Face(SKPoint p) => new(p.X * (p.X * Look > 0 ? 1 - 0.28f * MathF.Abs(Look) : 1) + Look * Slide, p.Y - Rise * 13);
}

/// <summary>How a body differs from the mannequin.</summary>
/// <param name="Height">
/// The height below the chin, compared with the mannequin's; <paramref name="Limb"/>: the thickness of the arms.
/// </param>
/// <param name="Bottom">The height at which the figure ends, above or at the knees, on the mannequin.</param>
/// <param name="Head">The size of the head.</param>
sealed record Build(float Height, float Shoulders, float Waist, float Hips, float Limb, float Bottom, float Head)
{
    public static readonly Build Mannequin = new(1, 1, 1, 1, 1, 1000, 1);

    public static Build Of(string word) =>
        word switch
        {
            "petite" => new(0.82f, 0.98f, 1.06f, 0.98f, 1.02f, 1040, 0.95f),
            "girl" => new(0.92f, 1.13f, 1.08f, 1.1f, 1.08f, 1020, 0.9f),
            "tall_girl" => new(0.99f, 1.18f, 1.12f, 1.16f, 1.12f, 1000, 0.87f),
            "boy" => new(0.98f, 1.3f, 1.32f, 1.02f, 1.24f, 980, 0.88f),
            "man" => new(1.06f, 1.38f, 1.42f, 1.08f, 1.42f, 950, 0.88f),
            "lad" => new(0.83f, 1.08f, 1.2f, 0.94f, 1.06f, 1040, 0.95f),
            "giant" => new(1.13f, 1.86f, 2.05f, 1.5f, 1.95f, 900, 0.92f),
            _ => throw new InvalidDataException($"No build is called '{word}'."),
        };

    public float Width(float y)
    {
        if (y <= 262)
            return 1 + (Shoulders - 1) * 0.6f;
        if (y < 420)
            return Shoulders;
        if (y < 500)
            return Shoulders + (Waist - Shoulders) * (y - 420) / 80;
        return y < 610 ? Waist + (Hips - Waist) * (y - 500) / 110 : Hips;
    }
}
