namespace VEM.ContentBuilding.Items;

/// <summary>Bottles, cups and jars.</summary>
static class Vessels
{
    static readonly ItemTone glass = new("#ffffff", "#e4f2ff", "#b4cdec");

    public static void Potion(Pencil pencil, Look look)
    {
        var (body, liquid) = look.Pick(
            (
                "M26 10V20C16 23 10 31 10 40A22 20 0 0 0 54 40C54 31 48 23 38 20V10Z",
                "M13 38Q22 34 32 38T51 38C51 50 43 57 32 57C21 57 13 50 13 38Z"
            ),
            (
                "M26 9V18C20 21 16 25 16 32V53Q16 59 22 59H42Q48 59 48 53V32C48 25 44 21 38 18V9Z",
                "M19 33Q25 30 32 33T45 33V52Q45 56 41 56H23Q19 56 19 52Z"
            ),
            ("M26 9V23L10 50Q7 59 16 59H48Q57 59 54 50L38 23V9Z", "M20 38Q26 35 32 38T44 38L51 51Q52 56 47 56H17Q12 56 13 51Z")
        );
        pencil.Form(body, glass);
        pencil.Face(liquid, look.Main);
        pencil.Form(Outline.Box(23, 12, 18, 5, 2), look.Metal);
        pencil.Form(Outline.Box(26, 4, 12, 8, 2), look.Second);
        pencil.Emblem(look, 32, 44, 17);
        pencil.Shine("M18 42C17 36 20 30 25 27", 2.6f);
        pencil.Face(Outline.Disc(43, 49, 1.8f), SKColors.White, 0.8f);
        pencil.Face(Outline.Disc(39, 53, 1.2f), SKColors.White, 0.7f);
    }

    /// <summary>A drink that restores stamina: a corked tonic, a tankard, or a cup of tea.</summary>
    public static void Drink(Pencil pencil, Look look)
    {
        look.Pick<Action<Pencil, Look>>(Tonic, Tankard, Tea)(pencil, look);
    }

    static void Tonic(Pencil pencil, Look look)
    {
        pencil.Form("M24 8H40V15L46 22V54Q46 60 40 60H24Q18 60 18 54V22L24 15Z", look.Main);
        pencil.Face("M18 30H46V50H18Z", look.Second);
        pencil.Line("M18 30H46M18 50H46", ItemTone.Ink, 1.6f);
        pencil.Form(Outline.Box(22, 4, 20, 8, 3), look.Metal);
        pencil.Emblem(look, 32, 40, 17);
        pencil.Shine("M23 22L27 17");
    }

    static void Tankard(Pencil pencil, Look look)
    {
        pencil.Rod("M44 26C58 24 58 48 44 46", look.Metal, 4);
        pencil.Form("M13 18H45L43 55Q42 59 38 59H20Q16 59 15 55Z", ItemTone.Wood);
        pencil.Line("M23 22L24 56M35 22L34 56", ItemTone.Wood.Dark, 1.6f);
        pencil.Face("M14 27H44.5L44.2 32H14.3ZM15 46H43.5L43.2 51H15.3Z", look.Metal);
        pencil.Form(
            "M11 20C6 14 12 8 17 10C19 4 29 4 31 9C36 4 46 8 44 14C50 16 47 22 43 21"
                + "C41 25 37 22 35 21C32 25 27 24 25 21C22 24 14 25 11 20Z",
            ItemTone.White
        );
        pencil.Emblem(look, 29, 39, 13);
    }

    static void Tea(Pencil pencil, Look look)
    {
        pencil.Form(Outline.Oval(31, 54, 25, 5), look.Second);
        pencil.Rod("M46 30C60 27 58 46 42 45", look.Main, 3.4f);
        pencil.Form("M10 26H50C50 44 42 53 30 53C18 53 10 44 10 26Z", look.Main);
        pencil.Form(Outline.Oval(30, 26, 20, 5), look.Second);
        pencil.Face(Outline.Oval(30, 27, 16, 3), SKColor.Parse("#b8642c"));
        pencil.Emblem(look, 29, 40, 13);
        pencil.Line("M22 18C18 13 26 11 22 5M33 18C29 13 37 11 33 5", SKColor.Parse("#c6cfee"), 3);
        pencil.Shine("M14 33C15 38 17 42 20 45");
    }

    /// <summary>A jar of powder or honey.</summary>
    public static void Jar(Pencil pencil, Look look)
    {
        pencil.Form("M17 18H47C53 23 54 29 54 36C54 50 50 59 44 59H20C14 59 10 50 10 36C10 29 11 23 17 18Z", glass);
        pencil.Face("M12 35Q22 30 32 34T52 34C52 47 48 56 43 56H21C16 56 12 47 12 35Z", look.Main);
        pencil.Form("M14 9Q32 4 50 9L52 19Q32 24 12 19Z", look.Second);
        pencil.Rod("M15 21Q32 26 49 21", look.Metal, 2);
        pencil.Emblem(look, 32, 43, 17);
        pencil.Shine("M16 38C15 34 16 29 18 26", 2.6f);
    }
}
