namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws a small face: its skin, marks, eyes and mouth.</summary>
sealed class Face(SmallFigure figure)
{
    static readonly SKColor mouthLine = SKColor.Parse("#8a3542");
    static readonly SKColor mouthInside = SKColor.Parse("#c2475a");

    public void Draw()
    {
        figure.Draw("face", "head", Skin);
        new Eyes(figure).Draw();
        Mouth("rest", Rest);
        Mouth("open", mouth => Open(mouth, 6, 8));
        Mouth("shout", mouth => Open(mouth, 5, 10));
    }

    void Mouth(string name, Action<Sheet> draw) => figure.Draw("mouth", "head", sheet => draw(sheet.Placed(0, -12.5f)), name: name);

    void Skin(Sheet sheet)
    {
        sheet.Both(side => side.Ball(38, -31, 5, 7.5f, figure.Skin));
        using SKPath face = Outline(sheet);
        sheet.Piece(face, figure.Skin, Shapes.Line, 0);
        sheet.Inside(face, () =>
        {
            using SKPath shadow = FrontHair.Of(figure).Shape(sheet.Placed(1, 4));
            sheet.Fill(shadow, figure.Skin.Shade);
        });
        sheet.Both(side => side.Glow(26, -17, 9, 5.5f, SKColor.Parse("#ff7d86").Alpha(0.6f)));
        Mark(sheet, figure.Who.Face.Mark);
    }

    /// <summary>The outline of the portrait's head, shorter and with fuller cheeks.</summary>
    SKPath Outline(Sheet sheet)
    {
        List<Curve.Knot> half = Curve.Read(HeadShape.Of(figure.Who).Half);
        float chin = half[^1].At.Y;
        return Curve.Path(
            Curve.Mirror([.. half.Select(knot => knot with { At = sheet.Bend(knot.At.X * 0.48f, (knot.At.Y - chin) * 0.39f - 1) })]),
            closed: true
        );
    }

    void Mark(Sheet sheet, string? mark)
    {
        switch (mark)
        {
            case "freckles":
                foreach ((float x, float y) in ((float, float)[])[(20, -17), (24, -14.5f), (28, -17)])
                    sheet.Both(side => side.Oval(x, y, 1, 0.9f, figure.Skin.Deep));
                break;
            case "mole":
                sheet.Oval(10, -15, 1.1f, 1.1f, Tone.Ink);
                break;
            case "whiskers":
                sheet.Both(side =>
                {
                    side.Stroke("25,-18 34,-20", figure.Skin.Line, 1.4f, 0.8f, 0.2f);
                    side.Stroke("25,-14 33,-13", figure.Skin.Line, 1.4f, 0.8f, 0.2f);
                });
                break;
            case "plaster":
                sheet.Placed(25, -15, degrees: -14).Piece("-5,-2! 5,-2! 5,2! -5,2!", Dye.Cloth("#f6d3a0"), Shapes.Thin, 0);
                break;
            case "beard":
                sheet.Half("0,-6! 12,-8 26,-20 34,-40! 39,-28 37,-12! 32,-9! 27,0! 21,1! 14,7! 8,6! 0,10!", figure.Hair, Shapes.Thin, 2);
                break;
            case "scar":
                sheet.Stroke("-27,-21 -22,-11", figure.Skin.Deep, 1.8f, 0.3f, 0.3f);
                break;
            case "scales":
                sheet.Both(side => side.Piece("27,-19! 30,-15! 27,-11! 24,-15!", figure.Hair, 0.8f, 0));
                break;
        }
    }

    void Rest(Sheet mouth)
    {
        switch (figure.Who.Face.Smile)
        {
            case "open":
                Open(mouth, 5, 6);
                break;
            case "sweet":
                Open(mouth, 3.8f, 4.8f);
                break;
            case "beam":
                mouth.Stroke("-6,-1.6 0,2.2 6,-1.6", mouthLine, 1.7f, 0.5f, 0.5f);
                break;
            case "grin":
                mouth.Fill("-6,-1! 0,0.6 6,-1! 3.6,4.4 -3.6,4.4", SKColors.White);
                mouth.Stroke("-6,-1 0,0.6 6,-1", mouthLine, 1.5f, 0.6f, 0.6f);
                mouth.Stroke("6,-1 3.6,4.2 0,5 -3.6,4.2 -6,-1", mouthLine, 1.4f, 0.6f, 0.6f);
                break;
            case "fang":
                Open(mouth, 4.5f, 5);
                mouth.Fill("1.6,0! 4.2,-0.4! 3,3!", SKColors.White);
                break;
            case "cat":
                mouth.Stroke("-6,-1 -3,2 0,-0.4 3,2 6,-1", mouthLine, 1.7f, 0.5f, 0.5f);
                break;
            case "smug" or "wry":
                mouth.Stroke("-4.5,1 0,1.8 5.5,-1.6", mouthLine, 1.7f, 0.5f, 0.5f);
                break;
            case "calm" or "level":
                mouth.Stroke("-3.6,0.4 0,1.3 3.6,0.4", mouthLine, 1.6f, 0.5f, 0.5f);
                break;
            default:
                mouth.Stroke("-4.6,-0.6 0,1.8 4.6,-0.6", mouthLine, 1.7f, 0.5f, 0.5f);
                break;
        }
    }

    static void Open(Sheet mouth, float width, float height)
    {
        using SKPath shape = mouth.Closed(
            $"{-width},-1.5! 0,-0.6 {width},-1.5! {width * 0.75f},{height * 0.55f} 0,{height - 1.5f} {-width * 0.75f},{height * 0.55f}"
        );
        mouth.Fill(shape, mouthInside);
        mouth.Inside(shape, () => mouth.Oval(0, height, width * 0.8f, height * 0.5f, SKColor.Parse("#ff9a9a")));
        mouth.Outline(shape, mouthLine, 1.2f);
    }
}
