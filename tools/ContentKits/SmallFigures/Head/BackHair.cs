namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The hair behind the head, and the tails, braids and buns that hang from it.</summary>
sealed class BackHair(SmallFigure figure)
{
    /// <summary>Right halves of outlines, relative to the neck, from the top down.</summary>
    const string Cap = "0,-88 30,-85 48,-62 49,-36 42,-12 26,2 0,5";

    public void Draw()
    {
        switch (figure.Who.Hair.Back)
        {
            case "side_ponytail":
                Mass("0,-88 30,-85 48,-62 49,-34 45,-10 33,6! 25,1 16,8! 8,2 0,6");
                Tail("r", 40, 70, "-6,-10 9,-14 27,-2 38,24 37,58 20,92! 18,78 8,86! 8,62 5,30 -6,6", "9,0 23,20 23,54");
                break;
            case "long_straight":
                Mass("0,-88 30,-85 49,-60 52,-20 52,24 50,64! 38,62 30,66! 14,64 0,67", "20,-10 22,30 20,58", "38,-20 40,20 39,56");
                break;
            case "short_wild":
                Mass("0,-88 30,-86 48,-66 51,-44 60,-28 68,-22! 58,-18 52,-18! 54,-4 60,4! 46,4 38,-2! 34,6 34,12! 22,8 14,2! 0,6");
                break;
            case "long_braid":
                Mass(Cap);
                Braid("l", 33, 10, 6, 10);
                break;
            case "long_wavy":
                Mass(
                    "0,-88 30,-85 49,-60 54,-34 50,-8 57,14 51,34 56,52 44,68! 38,56 28,66! 18,58 8,68! 0,60",
                    "22,-6 26,14 21,34 25,54",
                    "38,-14 43,8 37,30 42,50"
                );
                break;
            case "very_long_wavy":
                Mass(
                    "0,-88 30,-85 50,-60 56,-32 52,-6 60,18 54,42 62,66 52,90 38,98! 34,84 24,97! 14,86 0,94",
                    "24,-6 28,18 22,42 28,72",
                    "40,-14 46,12 40,40 46,74"
                );
                break;
            case "short_spiky":
                Mass("0,-88 30,-85 46,-66 49,-46! 56,-36 62,-22! 53,-24 47,-22! 50,-10 52,2! 42,-2 34,-8! 30,2 24,8! 16,4 10,-2! 0,4");
                break;
            case "short_neat":
                Mass("0,-88 30,-85 47,-62 48,-38 44,-18 35,-4! 20,0 0,2");
                break;
            case "twin_tails":
                Mass(Cap);
                foreach (string side in (string[])["l", "r"])
                    Tail(side, 42, 66, "-8,-8 8,-13 27,-2 38,26 37,62 22,98! 19,86 9,92! 6,74 -1,77! 1,46 -2,18", "10,0 22,24 22,58");
                break;
            case "fluffy_bob":
                Mass("0,-90 32,-87 52,-66 58,-42 54,-30 62,-16 55,-4 47,8! 38,2 28,10! 16,4 0,9");
                break;
            case "high_ponytail":
                Mass("0,-88 30,-85 47,-62 48,-38 42,-16 30,-3 0,2");
                Tail("r", 18, 88, "-12,4 -6,-16 14,-22 36,-6 46,26 42,66 26,102! 24,78 14,92! 16,58 16,30 4,14", "14,-6 30,18 30,58");
                break;
            case "drill_curls":
                Mass("0,-88 30,-85 49,-60 51,-30 46,-4 32,6 0,8");
                Drill("l");
                Drill("r");
                break;
            case "wolf_cut":
                Mass("0,-88 30,-86 48,-64 51,-38 52,-16 56,0 64,14! 54,12 48,8! 49,20 52,32! 42,26 35,18! 31,28 25,37! 17,28 11,20! 0,27");
                break;
            case "twin_braids":
                Mass("0,-88 30,-85 48,-62 49,-36 42,-14 28,0 0,3");
                Braid("l", 34, 12, 4, 9);
                Braid("r", 34, 12, 4, 9);
                break;
            case "tied_low":
                Mass("0,-88 30,-85 47,-62 48,-38 43,-14 30,0 0,4");
                Tail("r", 16, 4, "-6,-8 6,-8 14,6 24,28 24,56! 15,46 10,60! 4,36 -4,12", "4,2 12,22 15,42");
                break;
            case "flame_knot":
                Mass(Cap);
                FlameKnot();
                break;
            case "bread_rolls":
                Mass("0,-88 30,-85 48,-62 49,-36 43,-12 30,0 0,4");
                Roll("l");
                Roll("r");
                break;
            case "loop_buns":
                Mass("0,-88 30,-85 48,-62 49,-36 43,-12 30,2 0,5");
                Loop("l");
                Loop("r");
                break;
            case "sleek_bob":
                Mass("0,-88 30,-85 50,-62 53,-36 51,-10 44,4! 30,1 0,4");
                break;
            case "short_pigtails":
                Mass("0,-88 30,-85 47,-62 48,-38 42,-16 28,-2 0,1");
                foreach (string side in (string[])["l", "r"])
                    Tail(side, 43, 40, "-6,-8 8,-10 24,-8 36,6 40,24! 30,18 28,32! 18,22 12,30! 4,14 -4,6", "8,0 20,6 28,16");
                break;
            case string other:
                figure.WarnMissing("back hair", other);
                Mass(Cap);
                break;
        }
    }

    void Mass(string half, params string[] strands) =>
        figure.Draw(
            "hair_back",
            "head",
            sheet =>
            {
                using SKPath shape = sheet.Mirrored(half);
                float length = shape.TightBounds.Bottom;
                new HairInk(sheet, figure).Fill(shape, length > 40 ? 0.95f : 0.3f, 0);
                // The head casts a shadow on everything behind it.
                sheet.Inside(shape, () => sheet.Fill("-60,-95! 60,-95! 60,0! 0,16 -60,0!", HairInk.Behind(figure.Hair)));
                foreach (string strand in strands)
                    sheet.Both(side => Strand(side, strand));
                sheet.Outline(shape, figure.Hair.Line, Shapes.Line);
            },
            Bend.Along("head", "hair_1", "hair_2")
        );

    /// <summary>Draws the line between two strands, and the light on the one that faces the lamp.</summary>
    void Strand(Sheet sheet, string line)
    {
        sheet.Placed(-6, -3).Trim(line, figure.Hair.Light.Alpha(0.4f), 4.5f, 0.1f, 0.1f);
        sheet.Stroke(line, figure.Hair.Line.Alpha(0.65f), 1.5f, 0.1f, 0.3f);
    }

    /// <summary>Draws hair that is tied at one point, given around that point for the right side.</summary>
    void Tail(string side, float x, float y, string points, string strand)
    {
        MoveLock(side, x, y);
        DrawLock("lock", side, sheet =>
        {
            using SKPath shape = sheet.Closed(points);
            new HairInk(sheet, figure).Fill(shape, 0.95f);
            Strand(sheet, strand);
            sheet.Outline(shape, figure.Hair.Line, Shapes.Line);
            sheet.Ball(0, -1, 6, 6.5f, figure.Accent, Shapes.Thin);
        });
    }

    void Braid(string side, float x, float y, int knots, float width)
    {
        MoveLock(side, x, y);
        DrawLock("braid", side, sheet =>
        {
            var ink = new HairInk(sheet, figure);
            float end = knots * width * 1.15f;
            using (
                SKPath brush = sheet.Closed(
                    $"{-width * 0.4f},{end}! {width * 0.4f},{end}! {width * 0.75f},{end + 9} 0,{end + 18}! {-width * 0.75f},{end + 9}"
                )
            )
            {
                ink.Fill(brush, 1);
                sheet.Outline(brush, figure.Hair.Line, Shapes.Line);
            }
            for (int i = knots - 1; i >= 0; i--)
            {
                float w = width * (1 - 0.06f * i);
                float top = i * width * 1.15f;
                using SKPath knot = sheet.Closed(
                    $"0,{top - 3} {w * 0.9f},{top + 1} {w * 0.85f},{top + w * 0.9f} 0,{top + w * 1.7f}! "
                        + $"{-w * 0.85f},{top + w * 0.9f} {-w * 0.9f},{top + 1}"
                );
                ink.Fill(knot, (float)i / knots);
                sheet.Stroke(
                    $"{-w * 0.7f},{top + 1} 0,{top + w * 0.6f} {w * 0.1f},{top + w * 1.5f}",
                    figure.Hair.Line.Alpha(0.7f),
                    1.3f,
                    0.2f,
                    0.6f
                );
                sheet.Outline(knot, figure.Hair.Line, Shapes.Line * 0.85f);
            }
            sheet.Ball(0, end + 1, width * 0.62f, 3.6f, figure.Accent, Shapes.Thin);
        });
    }

    void Drill(string side)
    {
        MoveLock(side, 44, 34);
        DrawLock("braid", side, sheet =>
        {
            var ink = new HairInk(sheet, figure);
            using (SKPath tip = sheet.Closed("-5,52! 7,50! 6,62 1,72! -3,62"))
            {
                ink.Fill(tip, 1);
                sheet.Outline(tip, figure.Hair.Line, Shapes.Line);
            }
            for (int i = 4; i >= 0; i--)
            {
                float y = i * 11.5f;
                float w = 13 - i * 1.3f;
                using SKPath ring = sheet.Closed(
                    $"{-w},{y - 7} 0,{y - 10} {w},{y - 4} {w + 1},{y + 4} {w * 0.6f},{y + 9} {-w * 0.4f},{y + 6} {-w - 1},{y}"
                );
                ink.Fill(ring, i / 4f, 4.5f);
                sheet.Outline(ring, figure.Hair.Line, Shapes.Line * 0.9f);
            }
        });
    }

    void Loop(string side)
    {
        MoveLock(side, 32, 80);
        DrawLock("lock", side, sheet =>
        {
            var ink = new HairInk(sheet, figure);
            using SKPath outer = sheet.Closed("0,-2 16,-4 28,10 30,32 20,50 8,46 4,28 2,12");
            using SKPath hole = sheet.Closed("11,12 19,12 22,26 18,38 13,34 11,22");
            using SKPath loop = outer.Op(hole, SKPathOp.Difference);
            ink.Fill(loop, 0.7f);
            sheet.Outline(loop, figure.Hair.Line, Shapes.Line);
            using SKPath bun = sheet.Oval(4, -4, 14, 13);
            ink.Fill(bun, 0);
            sheet.Stroke("-5,-8 4,-12 12,-6 10,2 2,2", figure.Hair.Line.Alpha(0.7f), 1.4f, 0.2f, 0.2f);
            sheet.Outline(bun, figure.Hair.Line, Shapes.Line);
        });
    }

    void FlameKnot()
    {
        MoveLock("r", 3, 86);
        DrawLock("lock", "r", sheet =>
        {
            using SKPath knot = sheet.Closed(
                "-9,6! -22,-8 -22,-26! -12,-18 -10,-12! -12,-34 2,-54! 4,-34 12,-18! 16,-26 24,-30! 24,-8 10,6!"
            );
            SKColor[] fire = [figure.Tips, figure.Hair.Base];
            sheet.Fill(knot, Sheet.Gradient(-50, -6, fire));
            sheet.Stroke("0,0 -1,-18 3,-40", figure.Hair.Line.Alpha(0.7f), 1.5f, 0.3f, 0.1f);
            sheet.Outline(knot, figure.Hair.Line, Shapes.Line);
        });
    }

    void Roll(string side)
    {
        MoveLock(side, 47, 42);
        DrawLock("braid", side, sheet =>
        {
            using SKPath roll = sheet.Oval(2, 0, 16, 17);
            new HairInk(sheet, figure).Fill(roll, 0.3f);
            sheet.Trim("-9,8 -10,-6 3,-12 13,-2 8,9 -2,8 -3,-1 4,-4", figure.Tips, 3.4f, 0.4f, 0.4f);
            sheet.Stroke("-9,8 -10,-6 3,-12 13,-2 8,9 -2,8 -3,-1 4,-4", figure.Hair.Line, 1.2f, 0.4f, 0.4f);
            sheet.Outline(roll, figure.Hair.Line, Shapes.Line);
        });
    }

    void MoveLock(string side, float x, float y) => figure.Frame.Move($"lock_{side}1", side == "l" ? -x : x, y);

    void DrawLock(string slot, string side, Action<Sheet> draw) =>
        figure.Draw(
            $"{slot}_{side}",
            $"lock_{side}1",
            sheet => draw(side == "l" ? sheet.Placed(0, 0, -1) : sheet),
            Bend.Along($"lock_{side}1", $"lock_{side}2")
        );
}
