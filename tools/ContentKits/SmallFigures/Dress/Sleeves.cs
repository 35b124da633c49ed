namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws hanging arms with their sleeves and hands, each around its shoulder. The hand is 35 below.</summary>
sealed class Sleeves(SmallFigure figure)
{
    const string Arm = "-4,-5 4,-5 5,2 4.4,16 3.8,32! -3.8,32! -4.6,16 -5,2";

    Tone Main => figure.Main;
    Tone Second => figure.Second;
    Tone Accent => figure.Accent;

    public void Draw()
    {
        figure.Draw("arm_r", "arm_r", One, Bend.Along("arm_r", "fore_r"));
        figure.Draw("arm_l", "arm_l", sheet => One(sheet.Placed(0, 0, -1)), Bend.Along("arm_l", "fore_l"));
    }

    void One(Sheet s)
    {
        // Gloves belong to the sleeves, as in portraits.
        Hand(s, Portraits.Sleeves.Hand(figure.Portrait));
        switch (figure.Dress.Sleeves)
        {
            case "short_puff":
                Bare(s);
                Puff(s, Main, Accent);
                break;
            case "wide_long":
                s.Piece("-5,-6 5,-6 8,6 15,31! 0,34 -10,31! -7,8", Main);
                s.Stroke("-9,29.5 0,32 14,29.5", Accent.Base, 2.4f, 1, 1);
                break;
            case "none":
                Bare(s);
                break;
            case "pauldrons":
                s.Piece(Arm, Second);
                s.Piece("-5.5,20! 5.5,20! 5,33! -5,33!", Main);
                Shoulder(s, Main, 8.5f);
                break;
            case "heavy_pauldrons":
                s.Piece("-5,-5 5,-5 6,4 5.4,18 5,32! -5,32! -5.6,18 -6,4", Second);
                s.Piece("-6.5,18! 6.5,18! 5.5,33! -5.5,33!", Main);
                s.Piece("-8,0! -6,-9 4,-12 15,-10! 12,0 11,8! 2,6", Main);
                s.Stroke("-7,0 2,5 11,7", Accent.Base, 2, 1, 1);
                break;
            case "bell":
                s.Piece("-4.5,-6 4.5,-6 5.5,4 6,16 12,31! 0,33 -9,31! -6,16 -5.5,4", Main);
                s.Stroke("-8.4,29.6 0,31.4 11,29.6", Second.Base, 2.2f, 1, 1);
                break;
            case "rolled":
                Bare(s);
                s.Piece("-5.5,-6 5,-6 7,4 6.4,18! -6,18! -6.4,4", Main);
                s.Trim("-6,16.5 6.3,16.5", Accent.Base, 3.4f, 1, 1);
                break;
            case "rolled_shirt":
                Bare(s);
                s.Piece("-5.5,-6 5,-6 7,4 6.4,17! -6,17! -6.4,4", Second);
                s.Stroke("-6,15.5 6.3,15.5", Second.Shade, 3, 1, 1);
                break;
            case "shirt":
                s.Piece("-4.8,-6 4.8,-6 6.4,5 6.8,20 5,31! -5,31! -6.6,20 -6,5", Second);
                s.Piece("-5.4,28! 5.4,28! 5.2,32.5! -5.2,32.5!", Second, Shapes.Thin, 0);
                break;
            case "detached_frill":
                Bare(s);
                s.Piece("-5.4,12! 5.4,12! 6,20 9,28! 7,32.5 3,30! 0,34 -3,30! -7,32.5 -9,28! -6,20", Second);
                s.Stroke("-5.4,12.5 5.4,12.5", Accent.Base, 3, 1, 1);
                s.Piece("-5,-6 5,-6 9,0 5,5! 1,3! -3,5! -7,0", Main);
                break;
            case "long_puff":
                s.Piece("-5,-6 5,-6 8,5 9,18 8,28 4,31! -4,31! -8,28 -9,18 -7,5", Main);
                s.Piece("-5,29! 5,29! 6.5,34! 0,33 -6.5,34!", Second, Shapes.Thin, 0);
                break;
            case "none_gloves":
                Bare(s);
                s.Piece("-5.2,19! 5.2,19! 4.8,32! -4.8,32!", Main);
                s.Stroke("-5,20 5,20", Accent.Base, 2.4f, 1, 1);
                break;
            case "off_shoulder":
                Bare(s);
                s.Piece("-6,0 5,-1 10,5 7,12 -4,13 -8,7", Second);
                s.Piece("-4.8,18! 4.8,18! 4.6,32! -4.6,32!", Second);
                break;
            case "cuffed":
                s.Piece("-4.8,-6 4.8,-6 6,5 5.6,20 5.4,30! -5.4,30! -5.6,20 -5.8,5", Main);
                s.Piece("-7.4,21! 7.4,21! 6.4,32! -6.4,32!", Second, Shapes.Line, 2);
                s.Stroke("-7.2,22.4 7.2,22.4", figure.Metal.Base, 1.8f, 1, 1);
                s.Piece("-7,-3! -4,-8 5,-8 9,-2! 1,0", figure.Metal, Shapes.Thin, 1.5f);
                break;
            case "over_long":
                s.Piece("-5,-6 5,-6 8,6 13,42! 0,45 -9,42! -7,8", Main);
                s.Stroke("-8.6,40 0,42.6 12.4,40", figure.Metal.Base, 2, 1, 1);
                figure.Sign(s, 1.5f, 33, 0.3f);
                break;
            case "dragon_wide":
                s.Piece("-5,-6 5,-6 8,6 17,30! 2,35 -8,31! -7,8", Main);
                s.Trim("-7,28.6 2,32 15,28", Second.Base, 4, 1, 1);
                s.Stroke("2,10 6,16 3,21 7,26", figure.Metal.Base, 1.5f, 0.3f, 0.4f);
                break;
            case "fitted":
                s.Piece("-4.8,-6 4.8,-6 5.6,5 5,20 4.6,32! -4.6,32! -5.2,20 -5.6,5", Main);
                s.Stroke("-4.6,30 4.6,30", Second.Base, 3, 1, 1);
                break;
            case string other:
                figure.WarnMissing("sleeves", other);
                s.Piece("-4.8,-6 4.8,-6 5.6,5 5,20 4.6,32! -4.6,32! -5.2,20 -5.6,5", Main);
                break;
        }
        Weapons.DrawWorn(s, figure);
    }

    void Bare(Sheet s) => s.Piece(Arm, figure.Skin);

    static void Hand(Sheet s, Tone tone)
    {
        s.Piece("-4.4,30 4.4,30 5.4,35 4,40 -2,41 -5,37", tone, Shapes.Line, 2);
        s.Stroke("-4.6,33 -1.4,35.4 -1.6,37.6", tone.Line.Alpha(0.8f), 1.2f, 0.9f, 0.3f);
    }

    static void Puff(Sheet s, Tone tone, Tone trim)
    {
        s.Piece("-5,-7 5,-7 10,0 8,9! -6,10! -8,1", tone);
        s.Stroke("-6.4,9 8.4,8", trim.Base, 2.6f, 1, 1);
    }

    static void Shoulder(Sheet s, Tone tone, float size)
    {
        s.Piece($"{-size},2! {-size * 0.7f},-7 2,-10 {size + 2},-6! {size + 1},4 2,6", tone);
        s.Stroke($"{-size * 0.8f},1.6 2,4.6 {size},2.6", tone.Deep, 1.4f, 0.5f, 0.5f);
    }
}
