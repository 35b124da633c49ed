namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The hair beside the face. Each side swings around its temple.</summary>
static class SideHair
{
    public static void Draw(SmallFigure figure)
    {
        (string shape, string strand) = Lines(figure, figure.Who.Hair.Sides);
        figure.Draw("side_r", "side_r", sheet => Lock(sheet, figure, shape, strand));
        figure.Draw("side_l", "side_l", sheet => Lock(sheet.Placed(0, 0, -1), figure, shape, strand));
    }

    static void Lock(Sheet sheet, SmallFigure figure, string points, string strand)
    {
        using SKPath shape = sheet.Closed(points);
        new HairInk(sheet, figure).Fill(shape, shape.TightBounds.Height > 50 ? 0.75f : 0.4f);
        sheet.Stroke(strand, figure.Hair.Line.Alpha(0.75f), 1.4f, 0.1f, 0.3f);
        sheet.Outline(shape, figure.Hair.Line, Shapes.Line);
    }

    /// <summary>The outline relative to the temple, with +x pointing outwards, and the line of one strand on it.</summary>
    static (string Shape, string Strand) Lines(SmallFigure figure, string word) =>
        word switch
        {
            "short" => ("-5,-12! 7,-10 9,6 6,18 2,27! -1,18 -5,24! -7,8", "3,-4 4,8 2,19"),
            "short_wild" => ("-5,-12! 7,-10 10,4 17,13! 9,12 12,24! 4,18 1,29! -4,18 -7,8", "3,-4 5,8 3,19"),
            "medium" => ("-5,-12! 8,-10 10,10 8,30 2,47! -3,32 -6,38! -8,14", "3,-2 4,16 1,34"),
            "long" => ("-5,-12! 8,-10 11,14 10,40 3,68! -3,46 -6,52! -8,18", "3,-2 4,22 2,48"),
            "hime" => ("-6,-12! 8,-10 11,10 11,43! 3,44 -8,43! -8,12", "2,-2 3,20 3,41"),
            "wavy" => ("-5,-12! 8,-10 13,8 9,24 14,40 7,56 9,72! -1,62 0,46 -6,34 -3,20 -8,6", "3,-2 5,14 2,28 6,44 3,58"),
            "curled" => ("-5,-12! 8,-10 11,10 12,28 17,38 11,46 3,43 4,36! 7,39 5,30 -3,22 -8,10", "3,-2 4,14 6,28"),
            "fluffy" => ("-5,-12! 9,-10 15,4 13,14 18,24 12,33 7,42! 1,34 -5,38! -6,26 -9,14", "4,-2 7,12 5,26"),
            "drill" => ("-5,-12! 7,-10 9,4 7,14 3,21! -3,14 -8,6", "2,-4 3,6"),
            "wolf_cut" => ("-5,-12! 8,-10 11,8 19,24! 10,22 14,40! 4,32 0,47! -4,30 -8,12", "3,-2 5,14 3,30"),
            "bob" => ("-5,-12! 9,-10 13,8 13,26 5,42! -2,40 -9,34! -7,22 -8,8", "3,-2 6,14 3,34"),
            "ribboned" => ("-5,-12! 6,-10 8,10 7,34 10,48 3,66! -2,50 -4,34 -7,14", "1,0 2,18 1,33"),
            _ => Plain(figure, word),
        };

    static (string Shape, string Strand) Plain(SmallFigure figure, string word)
    {
        figure.WarnMissing("side hair", word);
        return Lines(figure, "short");
    }
}
