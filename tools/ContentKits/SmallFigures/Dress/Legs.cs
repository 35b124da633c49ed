namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws legs and shoes, each leg around its hip joint. The ground is 52 below.</summary>
sealed class Legs(SmallFigure figure)
{
    const string Leg = "-7,-6! 7,-6! 7.4,12 6,30 5.4,46! -5.2,46! -6,30 -7.4,12";
    const string Shoe = "-5.6,40! 5.6,40! 6.6,44 9.6,48 8.4,52.4 0,52.8 -6.4,52.4 -7.2,48 -6.4,44";

    Tone Main => figure.Main;
    Tone Second => figure.Second;
    Tone Accent => figure.Accent;

    public void Draw()
    {
        figure.Draw("leg_r", "leg_r", sheet => One(sheet, left: false));
        figure.Draw("leg_l", "leg_l", sheet => One(sheet.Placed(0, 0, -1), left: true));
    }

    void One(Sheet s, bool left)
    {
        switch (figure.Dress.Legs)
        {
            case "thigh_socks" or "knee_socks":
                Bare(s);
                s.Piece("-7.2,16! 7.2,16! 6,30 5.4,46! -5.2,46! -6,30", figure.Dress.Legs == "knee_socks" ? Main : Second);
                s.Stroke("-7,17 7,17", Accent.Base, 2.6f, 1, 1);
                Shoes(s, Accent);
                break;
            case "one_stocking":
                Bare(s);
                if (!left)
                    s.Piece("-7.2,12! 7.2,12! 6,30 5.4,46! -5.2,46! -6,30", Main);
                Shoes(s, Accent);
                break;
            case "tights":
                s.Piece(Leg, Main with { Light = Tone.Mix(Main.Base, Main.Shade, 0.3f), Base = Main.Shade, Shade = Main.Deep });
                Shoes(s, Accent);
                break;
            case "greaves":
                s.Piece(Leg, Second);
                s.Piece("-7.5,20! 0,15 7.5,20! 7,34 6,46! -6,46! -7,34", Main);
                s.Stroke("0,18 0,44", Main.Deep, 1.3f, 0.3f, 0.5f);
                Shoes(s, Main);
                s.Stroke("-6,41 0,43 6.5,41", figure.Metal.Base, 2, 1, 1);
                break;
            case "trousers":
                s.Piece("-8,-6! 8,-6! 8.4,14 7.4,32 7,45! -6.8,45! -7.4,32 -8.2,14", Main);
                Shoes(s, Accent);
                break;
            case "striped_socks":
                Bare(s);
                s.Piece("-7.2,14! 7.2,14! 6,30 5.4,46! -5.2,46! -6,30", Second);
                foreach (float y in (float[])[18, 25, 32, 39])
                    s.Stroke($"-6.2,{y} 6.2,{y}", Accent.Base, 2.6f, 1, 1);
                Shoes(s, Main);
                break;
            case "wrapped_boots":
                s.Piece(Leg, Second);
                foreach (float y in (float[])[4, 10, 16])
                    s.Stroke($"-7,{y} 7,{y + 4}", Second.Deep, 1.3f, 1, 1);
                Boots(s, 24, Main, Accent);
                break;
            case "high_boots":
                s.Piece(Leg, Second);
                Boots(s, 18, Main, figure.Metal);
                break;
            case "bare":
                Bare(s);
                Shoes(s, Accent);
                break;
            case string other:
                figure.WarnMissing("legs", other);
                Bare(s);
                Shoes(s, Accent);
                break;
        }
    }

    void Bare(Sheet s) => s.Piece(Leg, figure.Skin);

    void Shoes(Sheet s, Tone tone)
    {
        s.Piece(Shoe, tone, Shapes.Line, 2.5f);
        s.Stroke("-6,51.6 8,51.6", tone.Deep, 1.8f, 1, 1);
    }

    void Boots(Sheet s, float top, Tone tone, Tone trim)
    {
        s.Piece($"-8,{top}! 8,{top}! 6.6,36 6.8,44 9.6,48 8.4,52.4 0,52.8 -6.4,52.4 -7.2,48 -6.6,36", tone);
        s.Stroke($"-7.6,{top + 1.5f} 7.6,{top + 1.5f}", trim.Base, 3, 1, 1);
        s.Stroke("-6,51.6 8,51.6", tone.Deep, 1.8f, 1, 1);
    }
}
