namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the hair in front of and beside the face, and calls <see cref="BackHair"/> for the rest.</summary>
static class HairArtist
{
    /// <summary>The height down to which a fringe lies on the crown. Only below it are its locks combed to fit the face.</summary>
    const float CrownEnd = 50;

    /// <summary>How far below the upper edge of an eye the locks in front of this eye end.</summary>
    const float OverEye = 10;

    /// <summary>Half the width in front of an eye in which locks are short.</summary>
    const float EyeGap = 20;

    /// <summary>A lock that ends at least so far below the upper edge of the eyes hangs beside the face, and keeps its length.</summary>
    const float BesideFace = 50;

    /// <summary>How far the locks of a fringe swing to the side on their way down.</summary>
    const float Swing = 5;

    /// <summary>How much longer the top lock of a group is, so that it stands out.</summary>
    const float TopLock = 5;

    /// <summary>How much longer the locks below it are. Neighbours never end at the same height.</summary>
    static readonly float[] lowerLocks = [-4, -9, -14];

    /// <summary>Side locks that end above this height are short.</summary>
    const float ShortSides = 230;

    /// <summary>The slot of the single lock that always stands up.</summary>
    public const string Ahoge = "ahoge";

    static readonly Words<Action<Draft>> extras = new("extra of hair")
    {
        ["star_pins"] = d =>
        {
            // A crown of stars would lie half over them.
            if (!d.Who.Accessories.Contains("star_crown"))
                d.OnHead(new("hat", "head", "star_pins"), s => Headwear.StarPins(s, d));
        },
        ["ahoge"] = d => d.Figure.Draw(new("hair_front", "head", Ahoge), s => StandingLock(s, d)),
    };

    public static void Draw(Draft d)
    {
        BackHair.Draw(d);
        Sides(d, -1);
        Sides(d, 1);
        d.OnHead(new("hair_front", "fringe"), s => Fringe(s, d));
        foreach (string word in d.Who.Hair.Extras)
            extras[word](d);
    }

    /// <summary>The hairs of the skull, which run from the crown to both sides. They show where the fringe parts.</summary>
    static void HairsOfTheSkull(Sheet s, Draft d)
    {
        var dice = new Random(d.Who.Id);
        for (int i = -15; i <= 15; i++)
        {
            float x = 6 * i + 4 * dice.NextSingle();
            string line = $"{x * 0.1f},{14 + 8 * dice.NextSingle()} {x * 0.75f},{50 + MathF.Abs(x) * 0.1f} {x * 1.1f},126";
            s.Trim(line, i % 3 == 0 ? d.Hair.Glint(0.5f) : d.Hair.Shaded(0.8f, 0.5f), 1.4f + 3.6f * dice.NextSingle(), 0.05f, 0.05f);
        }
    }

    /// <summary>The single lock that always stands up. Its root has no edge, so that it grows out of the crown's hair.</summary>
    static void StandingLock(Sheet s, Draft d)
    {
        HairBrush
            .Tail(d.Who.Hair, -60, 200)
            .Tuft(
                s,
                d.Who.Accessories.Contains("halo")
                    ?
                    [
                        // It bends away below the ring.
                        new("-20,34 -12,10 6,-10 36,-18 58,-6 66,12", 6.5f, 0.4f, 0.09f, 0.14f),
                        new("-12,34 -6,12 9,-3 32,-8 44,2", 4, 0.3f, 0.09f, 0.14f),
                    ]
                    :
                    [
                        new("-8,34 -4,6 4,-20 26,-48 54,-46 68,-22", 6.5f, 0.4f, 0.09f, 0.14f),
                        new("-1,34 1,6 9,-15 26,-35 44,-35 53,-22", 4, 0.3f, 0.09f, 0.14f),
                    ],
                2,
                0.4f
            );
        using SKPath root = s.Oval(-8, 27, 24, 24);
        s.Fade(root, 6);
    }

    static void Sides(Draft d, int side)
    {
        Strand[] locks = SideHair.Of(d.Who.Hair.Sides);
        string name = side < 0 ? "side_r" : "side_l";
        float end = Curve.Read(locks[0].Line)[^1].At.Y;
        HairBrush hair = HairBrush.Beside(d.Who.Hair, MathF.Max(end, 270));
        d.Hanging(name, Curve.OnSide($"92,170 95,{170 + (end - 170) * 0.5f} 97,{end}", side));
        d.Figure.Draw(
            new("hair_sides", "head", name) { Flows = [name] },
            s =>
            {
                // Beside the far cheek one more lock covers the dark hair of the nape. On the near side the ear is there.
                if (d.Stance.Look * side > 0)
                    hair.Lock(s, Curve.OnSide("80,70 85,130 85,176 93,208", side), 9, 0.9f, 0.4f, 0, 0.3f * side);
                // In front of longer hair, beside longer locks, and below a veil, they would look like thorns.
                if (BackHair.Of(d).Short is not null && end < ShortSides && !d.Who.Accessories.Contains("small_veil"))
                    Flicks(s, d, hair, side);
                hair.Tuft(s, [.. locks.Select(l => l with { Line = Curve.OnSide(l.Line, side), Shade = l.Shade * side })], 2, 0.4f);
            },
            // The far cheek covers the head's edge, and so its locks hang further out.
            at => d.Stance.Blown(d.Stance.Head(at)) + new SKPoint(7 * side * MathF.Max(0, d.Stance.Look * side), 0)
        );
    }

    /// <summary>Two thin locks that turn outwards below the ear, so that the head's outline isn't that of a helmet.</summary>
    static void Flicks(Sheet s, Draft d, HairBrush hair, int side)
    {
        var dice = new Random(d.Who.Id * 1_640_531_527 + side);
        float low = 14 * dice.NextSingle(),
            far = 10 * dice.NextSingle();
        hair.Lock(
            s,
            Curve.OnSide($"80,96 97,150 {101 + far * 0.5f},{196 + low} {122 + far},{226 + low}", side),
            8,
            0.5f,
            0.45f,
            0,
            0.3f * side
        );
        hair.Lock(
            s,
            Curve.OnSide($"78,86 95,128 {101 + far * 0.3f},{160 + low} {113 + far},{180 + low}", side),
            5.5f,
            0.5f,
            0.45f,
            0,
            0.3f * side
        );
    }

    static void Fringe(Sheet s, Draft d)
    {
        Strand[][] tufts = [.. Tufts(d)];
        using SKPath fringe = d.Hair.Outline(s, tufts.SelectMany(tuft => tuft)),
            cap = d.Hair.Crown.Shape(fringe);
        s.Fill(cap, d.Hair.Colour());
        // It gets darker below the fringe, and so the ends in front stand out.
        s.Fill(cap, Sheet.Gradient(50, 112, d.Hair.Shaded(0.4f, 0), d.Hair.Shaded(0.4f, 0.9f)));
        s.Inside(cap, () => HairsOfTheSkull(s, d));
        foreach (Strand[] tuft in tufts)
            d.Hair.Tuft(s, tuft);
        d.Hair.Shine(s, tufts.SelectMany(tuft => tuft), cap, d.Who.Id);
        BackHair.Style behind = BackHair.Of(d);
        // If loose hair is visible behind it, the edge of the skull is drawn as a fold, not as an outline.
        d.Hair.Crown.Ink(s.Unbent, behind.IsLoose ? d.Hair.Tone.Deep.Alpha(0.6f) : d.Hair.Tone.Line, behind.IsLoose ? 1.6f : 2.6f);
        // In front of an animal's ears, the spikes would look like a cap.
        if (behind.IsSpiky && !d.HasAnimalEars)
            Spikes(s, d);
    }

    /// <summary>Draws the spikes of wild hair that rise in front of the crown. <see cref="BackHair"/> draws those behind it.</summary>
    static void Spikes(Sheet s, Draft d)
    {
        const float Width = 15;
        Crown crown = d.Hair.Crown;
        HairBrush hair = HairBrush.Rising(d.Who.Hair);
        foreach (
            (float angle, float length) in ((float, float)[])
                [(-1.2f, 16), (1.1f, 26), (-0.74f, 32), (0.64f, 16), (0.04f, 12), (-0.38f, 18), (0.3f, 34)]
        )
        {
            string line =
                $"0,16 {Text(crown.At(angle * 0.4f, -Width))} {Text(crown.At(angle * 0.75f, -Width / 2))} {Text(crown.At(angle, length))}";
            hair.Lock(s, line, Width, 0.2f, 0.4f, 0, 0.35f * MathF.Sign(angle));
        }

        static string Text(SKPoint p) => $"{p.X},{p.Y}";
    }

    /// <summary>The outlines of the fringe's groups.</summary>
    public static IEnumerable<SKPath> Outlines(Draft d)
    {
        var sheet = Sheet.ForShapes(d.Stance.Head);
        return [.. Tufts(d).Select(tuft => d.Hair.Outline(sheet, tuft))];
    }

    /// <summary>The locks of a fringe in groups, parted where their ends are furthest from each other. The last group is on top.</summary>
    static IEnumerable<Strand[]> Tufts(Draft d)
    {
        (Strand Lock, int Number, float X)[] locks =
        [
            .. Fringes.Of(d.Who.Hair.Front).Select((l, number) => (l, number, Curve.Read(l.Line)[^1].At.X)).OrderBy(l => l.X),
        ];
        const float LocksInGroup = 2.4f;
        int count = Math.Max(2, (int)MathF.Round(locks.Length / LocksInGroup));
        HashSet<int> partings =
        [
            .. Enumerable.Range(1, locks.Length - 1).OrderByDescending(i => locks[i].X - locks[i - 1].X).Take(count - 1),
        ];
        var groups = new List<List<(Strand Lock, int Number, float X)>>();
        foreach ((int i, (Strand Lock, int Number, float X) l) in locks.Index())
        {
            if (i == 0 || partings.Contains(i))
                groups.Add([]);
            groups[^1].Add(l);
        }
        return groups
            .OrderBy(group => group.Max(l => l.Number))
            .Select(group =>
            {
                float middle = group.Average(l => l.X);
                return group
                    .OrderBy(l => l.Number)
                    .Select(
                        (l, i) =>
                            l.Lock with
                            {
                                Line = Combed(d, l.Lock, middle, i == group.Count - 1 ? TopLock : lowerLocks[l.Number % lowerLocks.Length]),
                            }
                    )
                    .ToArray();
            });
    }

    /// <summary>
    /// Lets a lock end where the face of this head leaves room, short over the eyes and longer beside them, and leans it to the middle of its
    /// group.
    /// </summary>
    static string Combed(Draft d, Strand l, float middle, float longer)
    {
        List<Curve.Knot> knots = Curve.Read(l.Line);
        SKPoint tip = knots[^1].At;
        float eyeTop = d.Head.EyeY - EyeShape.Of(d.Who.Face.Eyes).Height * 0.5f,
            aside = (MathF.Abs(tip.X) - d.Head.EyeX) / EyeGap,
            // 1 in front of an eye, and 0 beside it.
            over = MathF.Exp(-aside * aside * aside * aside),
            end = tip.Y;
        if (tip.Y <= eyeTop + BesideFace)
        {
            end += FaceArtist.Drop(d) * 0.8f;
            end = MathF.Min(end, end + (eyeTop + OverEye - end) * over);
        }
        bool isCut = l.Tip > 0;
        if (!isCut)
            end += longer;
        float scale = (end - CrownEnd) / (tip.Y - CrownEnd),
            lean = isCut ? 0 : 0.35f * (middle - tip.X),
            swing = isCut || knots.Count > 4 ? 0 : MathF.Sign(tip.X - knots[0].At.X) * Swing;
        return string.Join(
            ' ',
            knots.Select(
                (knot, i) =>
                {
                    // The lock swings out before its end, and the end swings back.
                    float low = MathF.Max(0, (knot.At.Y - CrownEnd) / (tip.Y - CrownEnd)),
                        x = knot.At.X + lean * low * low + swing * (i == knots.Count - 1 ? -1.2f : low);
                    return $"{x},{(knot.At.Y < CrownEnd ? knot.At.Y : CrownEnd + (knot.At.Y - CrownEnd) * scale)}";
                }
            )
        );
    }
}
