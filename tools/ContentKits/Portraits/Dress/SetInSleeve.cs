namespace VEM.ContentBuilding.Portraits;

/// <summary>A sleeve that is sewn into the armhole of a top of its own colour.</summary>
/// <param name="Ease">How much wider than the arm it is, and <paramref name="Flare"/>: how much wider it gets until its end.</param>
/// <param name="To">Where it ends: 0 is the shoulder, 1 the elbow, 2 the wrist.</param>
sealed record SetInSleeve(Tone Cloth, float Ease, float To, float Flare = 0)
{
    /// <summary>What is cut off at the upper edge of a sleeve, whose shape has round ends.</summary>
    public const string Above = "-60,0! 60,0! 60,-60! -60,-60!";

    /// <summary>What is cut off at its lower edge.</summary>
    public const string Below = "-60,0! 60,0! 60,60! -60,60!";

    /// <summary>Whether armour covers it down to the elbow, so that folds show on the forearm only.</summary>
    public bool IsUnderArmour { get; init; }

    const float Line = 2.3f,
        Shade = 8;

    /// <summary>Draws the half above the elbow. On the chest it has no edge but a fold that rises from the armpit.</summary>
    public void DrawUpper(Sheet s, Draft d, Arm arm)
    {
        if (d.Top.IsStrapless)
            throw new InvalidDataException($"The top '{d.Dress.Top}' has no armholes for the sleeves '{d.Dress.Sleeves}'.");
        float end = MathF.Min(To, 1);
        using SKPath sleeve = arm.Shape(Ease, 0, end, Flare * end / To),
            chest = OnBody(d, arm, "0,270! 58,270! 58,330! 60,396! 0,396!"),
            joint = Joint(d, arm),
            fold = Fold(arm);
        s.Outside(chest, () =>
        {
            s.Fill(sleeve, Colors(arm));
            Drape(s, sleeve, arm.Shoulder, arm.Elbow, arm);
            Weave(s, d, sleeve);
        });
        s.Outside(joint, () =>
        {
            s.Shade(sleeve, Cloth.Shade, Shade);
            s.Outline(sleeve, Cloth.Line, Line);
        });
        s.Inside(sleeve, () => Shoulder(s, arm));
        using SKPath inside = d.Top.HasShoulderSeams ? OnBody(d, arm, "-40,270! 30,270! 30,400! -40,400!") : Armhole(d, arm);
        s.Fade(inside, 5);
        s.Inside(joint, () => Creases.Pull(s, Cloth, fold, 5));
    }

    /// <summary>Lays folds across the arm, because the cloth slides down on it.</summary>
    void Drape(Sheet s, SKPath sleeve, SKPoint from, SKPoint to, Arm arm)
    {
        SKPoint way = SKMatrix.CreateRotationDegrees(58 * arm.Side).MapVector(to - from);
        s.Drape(sleeve, Cloth, from, from + way, 24);
    }

    /// <summary>Folds that rise from below the armpit towards the shoulder, because the arm's weight pulls there.</summary>
    void Shoulder(Sheet s, Arm arm)
    {
        foreach (
            (float place, string fold, float width) in ((float, string, float)[])
                [(0.46f, "-3,3 8,-11 16,-32", 6.5f), (0.66f, "-3,3 10,-8 23,-24", 5.5f)]
        )
        {
            Sheet at = arm.Along(s, place).Placed(-(arm.RadiusAt(place) + Ease) / arm.Limb, 0);
            Creases.Pull(at, Cloth, fold, width * arm.Limb);
        }
    }

    /// <summary>
    /// Draws the half below the elbow. Its shape has a round end, which would cover the wrist beyond a narrow cuff, so a straight sleeve is
    /// cut off there. A flared one is gathered into its cuff, and stays round.
    /// </summary>
    public void DrawLower(Sheet s, Draft d, Arm arm)
    {
        using SKPath whole = arm.Shape(Ease, 0, To, Flare),
            fore = arm.Forearm(Ease, 0, To, Flare),
            edge = arm.Forearm(Ease, 0, To, Flare, hasTip: false),
            beyond = Flare > 0 ? new SKPath() : arm.Along(s, To).Closed(Below);
        s.Outside(beyond, () =>
        {
            s.Fill(fore, Colors(arm));
            Drape(s, fore, arm.Elbow, arm.Wrist, arm);
            Weave(s, d, fore);
            s.Shade(fore, Cloth.Shade, Shade);
            if (To > 1.1f)
                s.Inside(IsUnderArmour ? fore : whole, () => Creases.Elbow(s, arm, Cloth, Ease));
            ArmArtist.Bent(s, arm, whole, fore, Cloth, Line, Ease, inner: edge);
        });
    }

    /// <summary>Continues the pattern of a woven top on its sleeve.</summary>
    public void Weave(Sheet s, Draft d, SKPath sleeve)
    {
        if (d.Top.IsWoven && Cloth == d.Main)
            s.Inside(sleeve, () => Ornaments.Weave(s, d, Cloth, sleeve.TightBounds));
    }

    /// <summary>The colours from its top to its bottom, which both halves share.</summary>
    public SKShader Colors(Arm arm)
    {
        using SKPath whole = arm.Shape(Ease, 0, To, Flare);
        SKRect box = whole.TightBounds;
        // At the shoulder, the colour is that of the top beside it.
        return Sheet.Gradient(
            box.Top,
            box.Bottom,
            Tone.Mix(Cloth.Base, Cloth.Light, 0.66f),
            Tone.Mix(Cloth.Base, Cloth.Light, 0.2f),
            Tone.Mix(Cloth.Base, Cloth.Shade, 0.25f)
        );
    }

    /// <summary>The part of the trunk above the armpit, where a sleeve has no edge.</summary>
    public static SKPath Joint(Draft d, Arm arm)
    {
        using SKPath trunk = BodyArtist.Trunk(d),
            above = OnBody(d, arm, "0,270! 100,270! 100,420! 72,398! 34,326! 0,320!");
        return trunk.Op(above, SKPathOp.Intersect) ?? new SKPath();
    }

    /// <summary>
    /// The part of the trunk into which a sleeve, or a bare arm, runs out without an edge. On a turned trunk, the far arm begins near the middle.
    /// </summary>
    public static SKPath Armhole(Draft d, Arm arm) =>
        OnBody(d, arm, "-40,270! 30,270! 50,289 66,310 69,328 63,351 51,381 30,400! -40,400!");

    /// <summary>The side of a strapless bodice, from its neckline to below the armpit.</summary>
    public static SKPath Bodice(Draft d, Arm arm) => OnBody(d, arm, "30,328! 48,330 65,338! 62,350 56,364 40,374! 30,374!");

    /// <summary>The inner edge of the upper arm, from below the armpit to the shoulder.</summary>
    SKPath Fold(Arm arm)
    {
        SKPoint way = Curve.Unit(arm.Elbow - arm.Shoulder);
        var inwards = new SKPoint(-way.Y * arm.Side, way.X * arm.Side);
        Curve.Knot Knot(float at) => new(arm.At(at) + Curve.Scaled(inwards, arm.RadiusAt(at) + Ease), Sharp: false);
        return Curve.Path([Knot(0.5f), Knot(0.35f), Knot(0.2f), Knot(0.05f)], closed: false);
    }

    /// <summary>
    /// A shape that is given for the right half of the mannequin, on the arm's side of the figure. An upper arm that crosses the chest is not in
    /// it, because it lies in front of the top and has edges.
    /// </summary>
    static SKPath OnBody(Draft d, Arm arm, string points)
    {
        SKPath whole = Curve.Path(
            [.. Curve.Read(points).Select(knot => knot with { At = d.Stance.Body(new SKPoint(knot.At.X * arm.Side, knot.At.Y)) })],
            closed: true
        );
        if ((arm.Elbow.X - arm.Shoulder.X) * arm.Side > 0)
            return whole;
        using (whole)
        using (SKPath crossing = Solid.Tube(arm.At(0.3f), arm.Elbow, 2 * arm.RadiusAt(0.5f)))
            return whole.Op(crossing, SKPathOp.Difference) ?? new SKPath();
    }
}
