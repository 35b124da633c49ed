namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The hair over the forehead: a cap that ends in locks.</summary>
/// <param name="Locks">The lower edge from the right temple to the left, alternating between a notch and a lock's tip.</param>
/// <param name="Crown">Where the hair parts, on the top of the head.</param>
sealed record FrontHair(string Locks, float Crown = 0, float Round = 0.1f)
{
    const string Smooth = "-45,-36! -46,-54 -38,-77 -19,-90 0,-93 19,-90 38,-77 46,-54 45,-36!";
    const string Spiky =
        "-46,-32! -49,-44 -58,-47! -52,-56 -48,-62! -53,-71 -60,-74! -50,-79 -42,-82! -43,-92 -46,-100! -34,-96 "
        + "-25,-92! -21,-100 -20,-108! "
        + "-9,-102 -1,-96! 9,-101 17,-109! 22,-100 25,-92! 36,-95 46,-99! 44,-88 42,-79! 51,-77 61,-74! 54,-65 49,-59! "
        + "54,-53 59,-44! 51,-40 46,-32!";

    /// <summary>The upper part of the outline, from the left temple to the right.</summary>
    public string Dome { get; init; } = Smooth;

    public static FrontHair Of(SmallFigure figure) =>
        figure.Who.Hair.Front switch
        {
            "swept" => new("37,-50 31,-36 26,-52 14,-40 13,-55 -8,-42 -17,-57 -25,-38 -31,-52 -36,-36 -39,-48", 16),
            "hime" => new("38,-50 35,-43 29,-46 24,-42 17,-46 11,-41 4,-46 -3,-41 -9,-46 -15,-41 -21,-46 -27,-42 -32,-46 -36,-43 -39,-50"),
            "messy" => new("38,-52 36,-38 29,-52 21,-37 15,-54 7,-42 2,-55 -8,-36 -14,-54 -24,-39 -27,-53 -35,-40 -39,-52", 6),
            "parted" => new("38,-50 36,-34 28,-56 16,-47 3,-68 -3,-68 -16,-47 -28,-56 -36,-34 -39,-50"),
            "side_part" => new("38,-48 35,-30 29,-46 12,-38 -4,-49 -20,-68 -24,-50 -35,-34 -39,-50", -20),
            "spiky" => new("39,-54 39,-42 30,-58 24,-40 16,-60 9,-44 3,-61 -5,-40 -13,-60 -21,-42 -27,-57 -37,-40 -40,-54", 8)
            {
                Dome = Spiky,
            },
            "long_fringe" => new("38,-48 35,-31 26,-50 17,-36 10,-52 1,-33 -5,-53 -16,-37 -24,-51 -35,-33 -39,-48", 8),
            "full_arched" => new("38,-48 35,-38 30,-47 22,-42 15,-49 8,-44 0,-50 -8,-44 -15,-49 -22,-42 -30,-47 -35,-38 -39,-48"),
            "fluffy" => new("39,-47 33,-39 27,-50 17,-39 9,-51 -1,-40 -9,-51 -18,-39 -26,-50 -34,-39 -40,-47", 0, 0.24f),
            "one_eye" => new("38,-50 33,-40 27,-54 12,-42 6,-58 -8,-38 -12,-46 -23,-18 -30,-40 -36,-26 -39,-48", 12),
            "center_curl" => new("38,-48 37,-31 27,-55 15,-48 7,-66 0,-43 -7,-66 -15,-48 -27,-55 -37,-31 -39,-48", 0, 0.16f),
            "tousled" => new("38,-50 37,-33 28,-52 18,-38 14,-56 -2,-40 -7,-57 -19,-36 -26,-54 -37,-38 -39,-50", -10, 0.16f),
            "short_blunt" => new("38,-55 34,-50 27,-52 19,-48 11,-51 3,-47 -5,-51 -13,-48 -20,-52 -28,-49 -39,-55"),
            "soft_parted" => new("38,-48 35,-32 27,-54 10,-45 -2,-64 -14,-46 -26,-53 -36,-32 -39,-48", -2, 0.18f),
            "pointed" => new("38,-50 36,-35 28,-55 16,-46 11,-55 0,-38 -11,-55 -16,-46 -28,-55 -36,-35 -39,-50"),
            "center_soft" => new("38,-46 36,-29 29,-50 15,-50 0,-72 -15,-50 -29,-50 -36,-29 -39,-46", 0, 0.16f),
            "asymmetric" => new("38,-48 37,-26 28,-40 20,-35 10,-42 0,-40 -10,-49 -18,-48 -25,-56 -33,-54 -39,-58", -16, 0.05f),
            "split_bangs" => new("38,-52 34,-41 26,-53 15,-42 5,-60 0,-62 -5,-60 -15,-42 -26,-53 -34,-41 -39,-52"),
            string other => Plain(figure, other),
        };

    static FrontHair Plain(SmallFigure figure, string word)
    {
        figure.WarnMissing("fringe", word);
        return new FrontHair("38,-50 36,-35 28,-55 16,-46 11,-55 0,-38 -11,-55 -16,-46 -28,-55 -36,-35 -39,-50");
    }

    /// <summary>The outline on the given sheet. It also serves as the shadow of the hair.</summary>
    public SKPath Shape(Sheet sheet)
    {
        List<Curve.Knot> knots = Curve.Read(Dome);
        List<Curve.Knot> edge = Curve.Read(Locks);
        SKPoint last = knots[^1].At;
        foreach (Curve.Knot next in edge)
        {
            knots.Add(new Curve.Knot(Belly(last, next.At), false));
            knots.Add(next with { Sharp = true });
            last = next.At;
        }
        knots.Add(new Curve.Knot(Belly(last, knots[0].At), false));
        for (int i = 0; i < knots.Count; i++)
            knots[i] = knots[i] with { At = sheet.Bend(knots[i].At.X, knots[i].At.Y) };
        return Curve.Path(knots, closed: true);
    }

    public void Draw(SmallFigure figure) => figure.Draw("hair_front", "head", sheet =>
        {
            using SKPath shape = Shape(sheet);
            var brush = new HairInk(sheet, figure);
            brush.Fill(shape, 0.25f);
            sheet.Inside(shape, () =>
            {
                brush.Shine();
                Strands(sheet, figure.Hair);
            });
            sheet.Outline(shape, figure.Hair.Line, Shapes.Line);
        });

    /// <summary>The middle of a lock's edge, moved outwards so that the lock looks full.</summary>
    SKPoint Belly(SKPoint from, SKPoint to)
    {
        SKPoint way = to - from;
        bool down = way.Y > 0;
        float push = down ? Round : -Round;
        return new SKPoint(from.X + way.X * 0.5f + way.Y * push, from.Y + way.Y * 0.5f - way.X * push);
    }

    /// <summary>Draws lines that run towards the crown: dark ones from the notches, and lit hairs from the tips.</summary>
    void Strands(Sheet sheet, Tone hair)
    {
        List<Curve.Knot> edge = Curve.Read(Locks);
        for (int i = 1; i < edge.Count - 1; i++)
        {
            bool isNotch = i % 2 == 0;
            SKPoint at = edge[i].At + new SKPoint(0, isNotch ? 0 : -4);
            float x = Crown + (at.X - Crown) * 0.55f;
            float y = -88 + (at.Y + 88) * 0.42f;
            string line = $"{at.X},{at.Y} {at.X + (x - at.X) * 0.35f + (at.X - Crown) * 0.08f},{at.Y + (y - at.Y) * 0.5f} {x},{y}";
            if (isNotch)
                sheet.Fold(line, hair.Line.Alpha(0.8f), 1.5f, start: 1);
            else
                sheet.Stroke(line, hair.Light.Alpha(0.5f), 1.7f, 0.1f, 0.05f);
        }
    }
}
