namespace VEM.ContentBuilding.Items;

/// <summary>Things to eat.</summary>
static class Treats
{
    public static void Cake(Pencil pencil, Look look)
    {
        pencil.Form(Outline.Oval(32, 54, 28, 6), ItemTone.White);
        pencil.Form("M6 30L42 18L58 32V52L6 50Z", look.Main);
        pencil.Face("M6 37L58 39V43L6 42Z", look.Second);
        pencil.Form(
            "M6 30C12 18 30 12 42 18L58 32C57 37 52 37 50 34C48 40 42 40 40 34C37 40 31 39 29 34C26 38 20 38 18 33C14 37 8 36 6 30Z",
            ItemTone.White
        );
        pencil.Form("M32 8C38 4 45 9 43 16C41 22 32 25 27 20C25 14 28 10 32 8Z", look.Second);
        pencil.Form("M33 9C35 3 40 3 43 5C42 9 37 11 33 9Z", ItemTone.Leaf);
        pencil.Shine("M31 14L34 11.5");
    }

    public static void Bread(Pencil pencil, Look look)
    {
        pencil.Form("M5 40C3 30 12 26 17 27C19 17 31 13 38 19C49 15 62 27 59 39C59 47 54 51 47 51H16C9 51 5 47 5 40Z", look.Main);
        pencil.Line("M19 31C23 29 26 32 26 36M33 26C37 25 41 28 41 33M46 30C50 30 53 33 52 37", look.Main.Dark, 3);
        pencil.Shine("M12 34C15 30 18 31 19 28M28 23C31 20 35 21 37 22", 2.6f);
    }

    public static void Fruit(Pencil pencil, Look look)
    {
        pencil.Rod("M32 19C32 13 34 9 38 6", ItemTone.Wood, 2.6f);
        pencil.Form("M36 14C41 5 51 5 56 9C53 18 43 20 36 14Z", ItemTone.Leaf);
        pencil.Form("M32 20C40 13 55 16 56 32C57 47 45 60 38 59C34 58 30 58 26 59C19 60 7 47 8 32C9 16 24 13 32 20Z", look.Main);
        pencil.Emblem(look, 33, 39, 15);
        pencil.Shine("M14 34C14 27 17 23 22 22", 3.4f);
    }

    public static void Candy(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Form("M-13 0L-28 -13L-25 -3L-30 2L-25 6L-27 14Z", look.Second);
                pencil.Form("M13 0L28 -13L25 -3L30 2L25 6L27 14Z", look.Second);
                pencil.Form(Outline.Disc(0, 0, 17), look.Main);
                pencil.Line("M-14 8C-6 12 8 2 6 -15M-5 16C6 13 15 4 15 -6", SKColors.White, 3.4f, 0.85f);
                pencil.Shine("M-12 -5C-11 -9 -8 -12 -5 -12.5", 3);
            },
            -24
        );

    /// <summary>Dumplings on a stick.</summary>
    public static void Dango(Pencil pencil, Look look)
    {
        pencil.Rod("M10 58L54 8", ItemTone.Wood, 2.6f);
        pencil.Form(Outline.Disc(21, 45, 11), look.Main);
        pencil.Form(Outline.Disc(33, 32, 11), ItemTone.White);
        pencil.Form(Outline.Disc(45, 19, 11), look.Second);
        pencil.Shine("M14 43C15 40 17 38 19 38M26 30C27 27 29 25 31 25M38 17C39 14 41 12 43 12", 2.4f);
    }
}
