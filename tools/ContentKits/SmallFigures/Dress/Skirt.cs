namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws what hangs from the waist, and the belt, around the hips.</summary>
sealed class Skirt(SmallFigure figure)
{
    Tone Main => figure.Main;
    Tone Second => figure.Second;
    Tone Accent => figure.Accent;

    public void Draw() =>
        figure.Draw(
            "skirt",
            "hips",
            sheet =>
            {
                Cloth(sheet);
                Belt(sheet.Placed(0, -21));
            },
            Bend.Hem("hips", "skirt_l", "skirt_r", 26)
        );

    void Cloth(Sheet s)
    {
        switch (figure.Dress.Skirt)
        {
            case "pleated":
                s.Half("0,-23 12,-23! 18,-6 28,13! 19,15! 14,14! 8,16.5! 0,16", Second);
                Folds(s, Second, "4,-14 8,15", "9,-16 18,14");
                s.Stroke("-26,10 -14,12 0,13 14,12 26,10", Main.Base, 2.2f, 1, 1);
                break;
            case "long_hakama":
                s.Half("0,-23 12,-23! 18,-2 25,34! 12,37 0,36", Second);
                Folds(s, Second, "3,-16 6,36", "8,-16 16,35");
                break;
            case "shorts":
                s.Half("0,-20 13,-20! 17,-4 19,10! 3,12! 0,5!", Accent);
                break;
            case "tassets":
                s.Half("0,-20 13,-20! 19,0 26,16! 0,18", Second);
                s.Both(side => side.Piece("4,-21! 14,-21! 22,-4 27,14! 17,19! 8,13! 5,-4", Main));
                s.Both(side => side.Stroke("9,13 17,17.5 25.5,13.4", figure.Metal.Base, 1.8f, 1, 1));
                break;
            case "layered_long":
                s.Half("0,-22 12,-22! 20,0 31,32! 24,31! 18,36! 10,33! 0,37", Second);
                s.Half("0,-22! 2,-22! 12,-22! 19,-2 25,18! 14,12 0,-10!", Main);
                s.Stroke("-24,16.6 -13,10.6 0,-9 13,10.6 24,16.6", Accent.Base, 1.8f, 1, 1);
                break;
            case "trousers":
                s.Half("0,-18 13.5,-18! 16.5,-4 17,8! 2,9! 0,3!", Main);
                break;
            case "breeches":
                s.Half("0,-18 13.5,-18! 18,-4 18.5,16! 3,18! 0,5!", Second);
                s.Both(side => side.Piece("8,-24! 14,-23! 21,-4 25,20! 14,17! 10,-4", Main));
                break;
            case "tiered_frill":
                Frill(s, 27, 17, Second);
                Frill(s, 24, 8, Main);
                Frill(s, 19, -3, Second);
                break;
            case "puffy":
                s.Half("0,-24 10,-24! 22,-12 29,6 26,14! 22,18.5 17,14.5! 13,19.5 8.5,15.5! 4,20 0,16!", Second);
                s.Half("0,-24 10,-24! 20,-12 25,2 21,10! 12,8! 6,12! 0,9", Main);
                break;
            case "split_wrap":
                s.Half("0,-20 13,-20! 17,-4 17,9! 2,10! 0,4!", Second);
                s.Piece("-13,-20! 13,-20! 17,-2 21,18! 8,14! 0,-4 -8,10! -20,14! -17,-2", Main);
                s.Stroke("20,16 8,12.4 0,-5 -8,8.4 -19.6,12", Accent.Base, 1.8f, 1, 1);
                break;
            case "ball_gown":
                s.Half("0,-24 11,-24! 24,-8 37,18 42,40! 38,45 31,42! 26,47 20,43! 14,48 9,44! 4,48.5 0,45!", Second);
                s.Half("0,-24! 3,-24! 11,-24! 24,-10 35,14 38,32! 24,33 12,22 0,-8!", Main);
                Folds(s, Main, "12,-12 26,28");
                foreach (float x in (float[])[-18, 18])
                    s.Rose(x, 25, 5, figure.Gem);
                break;
            case "pocket_skirt":
                s.Half("0,-22 13,-22! 19,-6 25,12! 0,14.5", Main);
                s.Both(side => side.Piece("9,-8! 17,-9! 20,3! 11,5!", Accent, Shapes.Thin, 0));
                s.Stroke("-24,9.6 0,12 24,9.6", Second.Base, 1.8f, 1, 1);
                break;
            case "long_robe":
                s.Half("0,-23 12,-23! 19,0 27,38! 12,41.5 0,41", Main);
                s.Half("0,-23 4,-23! 6,41! 0,41!", Second, Shapes.Thin, 0);
                s.Stroke("-26.4,35 -12,38.2 0,38 12,38.2 26.4,35", figure.Metal.Base, 2, 1, 1);
                break;
            case "armour_coat":
                s.Half("0,-20 14,-20! 18,0 22,22! 3,24! 0,0!", Second);
                s.Both(side => side.Piece("5,-22! 15,-22! 22,-2 28,30! 18,26! 12,31! 8,0", Main));
                break;
            case "front_panel":
                s.Half("0,-22 12,-22! 18,-4 24,14! 0,17", Second);
                s.Half("0,-22 6,-22! 8,22! 0,27!", Main);
                s.Stroke("-7.4,20.4 0,25 7.4,20.4", Accent.Base, 2, 1, 1);
                s.Stroke("0,-12 4,-4 -3,4 2,12", figure.Metal.Base, 1.6f, 0.4f, 0.4f);
                break;
            case "coat_hem":
                s.Half("0,-18 13.5,-18! 16.5,-4 17,8! 2,9! 0,3!", Main with { Base = Main.Shade, Light = Main.Shade, Shade = Main.Deep });
                s.Both(side =>
                {
                    side.Piece("2,-22! 13,-22! 19,-4 23,10! 13,13 4,10! 3,-8", Main);
                    side.Stroke("4,8 13,10.6 22,8", Accent.Base, 2.6f, 1, 1);
                });
                break;
            case "long_apron":
                s.Half("0,-23 12,-23! 19,-2 26,27! 18,30! 10,28! 0,31", Second);
                s.Half("0,-23 10,-23! 15,-2 18,20! 9,23 0,23", Main, Shapes.Thin);
                s.Stroke("-17,17 0,20 17,17", Accent.Base, 1.8f, 1, 1);
                figure.Sign(s, 0, 2, 0.42f);
                break;
            case "a_line":
                s.Half("0,-23 12,-23! 19,-4 26,17! 0,20", Main);
                s.Stroke("-25,13 0,16 25,13", Second.Base, 2.4f, 1, 1);
                Folds(s, Main, "7,-14 12,18");
                break;
            case string other:
                figure.WarnMissing("skirt", other);
                s.Half("0,-23 12,-23! 19,-4 26,17! 0,20", Main);
                break;
        }
    }

    static void Folds(Sheet s, Tone tone, params string[] lines)
    {
        foreach (string line in lines)
            s.Both(side => side.Stroke(line, tone.Deep, 1.5f, 0.15f, 0.9f));
    }

    /// <summary>A tier that ends in round scallops.</summary>
    static void Frill(Sheet s, float width, float hem, Tone tone)
    {
        const int Scallops = 4;
        string half = $"0,{hem - 14} {width * 0.5f},{hem - 14}! {width * 0.84f},{hem - 7} {width},{hem - 1}!";
        for (int i = Scallops; i > 0; i--)
            half += $" {width * (i - 0.45f) / Scallops},{hem + 4 - i * 0.4f} {width * (i - 1) / Scallops},{hem + 1 - i * 0.3f}!";
        s.Half(half, tone);
    }

    void Belt(Sheet s)
    {
        switch (figure.Dress.Belt)
        {
            case "buckle":
                Band(s, Accent, 4);
                s.Ball(0, 0.4f, 3.6f, 3, figure.Metal, Shapes.Thin, 0);
                break;
            case "sash_bow":
                Band(s, Accent, 6);
                s.Bow(0, 1, 11, Accent);
                break;
            case "rope":
                Band(s, figure.Metal, 4);
                s.Stroke("8,1 11,12", figure.Metal.Base, 2.4f, 1, 0.6f);
                s.Stroke("8,1 6,11", figure.Metal.Base, 2.4f, 1, 0.6f);
                break;
            case "chain":
                s.Stroke("-13,-1 0,5 13,-1", figure.Metal.Base, 2.4f, 1, 1);
                figure.Jewel(s, 0, 5, 2.8f);
                break;
            case "double":
                Band(s, figure.Metal, 2.6f);
                s.Stroke("-15,8 0,4 14,2", figure.Metal.Shade, 2.6f, 1, 1);
                break;
            case "thin":
                Band(s, Accent, 2.6f);
                break;
            case "star":
                Band(s, Accent, 4);
                figure.Sign(s, 0, 0.6f, 0.42f);
                break;
            case "ribbon":
                Band(s, Accent, 4);
                s.Bow(0, 1, 9, Accent);
                break;
            case "obi":
                Band(s, Accent, 8);
                s.Stroke("-12.5,1 12.5,1", figure.Metal.Base, 1.8f, 1, 1);
                break;
            case "rose":
                Band(s, Accent, 3.4f);
                s.Rose(0, 1, 5.5f, figure.Gem);
                break;
            case "wide_sash":
                Band(s, Accent, 8);
                s.Piece("9,-2! 15,-2! 20,16! 14,19! 9,10!", Accent, Shapes.Thin, 2);
                figure.Sign(s, 0, 0, 0.36f);
                break;
            case "tools":
                Band(s, figure.Metal, 4);
                s.Piece("10,1! 17,0! 18,9! 11,10!", figure.Metal, Shapes.Thin, 2);
                break;
            case "tassel":
                Band(s, figure.Metal, 3);
                s.Stroke("-9,1 -11,12", Accent.Base, 2, 1, 1);
                s.Piece("-13,11! -9,11! -8,20! -14,20!", Accent, Shapes.Thin, 0);
                break;
            case "cord":
                Band(s, figure.Metal, 2.4f);
                s.Stroke("4,0 6,12 5,22", figure.Metal.Base, 2, 1, 1);
                break;
        }
    }

    static void Band(Sheet s, Tone tone, float width) => s.Band("-13.4,-1 0,1 13.4,-1", tone, width, Shapes.Thin);
}
