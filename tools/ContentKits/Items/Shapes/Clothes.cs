/*
 * Paints armour, robes, hats, shields and boots in sheet coordinates, laying parts from back to
 * front so that later ones hide the edges of earlier ones. Hat only picks one of Pointed, Helmet
 * and Crown, and Boots draws Boot twice. Paired parts such as sleeves are written once and
 * repeated by BothSides. Several methods also read look.Style directly to add or recolour parts.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>What is worn for protection.</summary>
static class Clothes
{
    public static void Armour(Pencil pencil, Look look)
    {
        // Styles build on each other here: above 0 these side plates change from the second tone
        // to metal, and above 1 the shoulder horns are added as well.
        pencil.BothSides(() => pencil.Form("M15 42L27 43L25 59L10 55Z", look.Style > 0 ? look.Metal : look.Second));
        pencil.Form("M26 43H38L37 61H27Z", look.Main);
        pencil.Form("M17 13L25 7Q32 14 39 7L47 13C51 22 51 30 47 38L49 45Q32 51 15 45L17 38C13 30 13 22 17 13Z", look.Main);
        pencil.Face("M32 11Q36 10 39 7L47 13C51 22 51 30 47 38L49 45Q40 48 32 48Z", look.Main.Dark, 0.4f);
        pencil.Line("M20 33Q32 41 44 33M32 37V46", ItemTone.Ink, 1.6f);
        pencil.Face("M16 41Q32 47 48 41L49 45Q32 51 15 45Z", look.Metal);
        if (look.Style > 1)
            pencil.BothSides(() => pencil.Form("M13 10C7 9 3 5 2 1C9 1 15 3 19 8Z", look.Second));
        // The shoulder plates follow the horns so that they overlap the horns' roots.
        pencil.BothSides(() =>
        {
            pencil.Form("M4 27C2 15 8 8 19 9L18 24Z", look.Metal);
            pencil.Line("M5 21L17 17", ItemTone.Ink, 1.4f);
        });
        pencil.Emblem(look, 32, 24, 15);
        pencil.Shine("M20 25C20 28 20 30 21 32");
    }

    public static void Robe(Pencil pencil, Look look)
    {
        // Sleeves go first, and the body of the robe then covers their inner edges.
        pencil.BothSides(() => pencil.Form("M22 9C14 12 8 26 4 42L15 46L22 30Z", look.Main));
        pencil.Form("M22 7L32 12L42 7C46 20 48 40 54 57Q32 64 10 57C16 40 18 20 22 7Z", look.Main);
        pencil.Form("M27 10L32 13L37 10L40 59Q32 61 24 59Z", look.Second);
        pencil.Form("M19 32Q32 37 45 32L46 38Q32 43 18 38Z", look.Metal);
        pencil.Line("M14 54Q19 56 23 56M50 54Q45 56 41 56", look.Metal.Light, 2);
        if (look.Style > 0)
            pencil.Form("M16 13C22 20 42 20 48 13L45 5C38 12 26 12 19 5Z", look.Metal);
        // The collar of styles above 0 reaches down to about y 18 in the middle, so the sign moves
        // from 23 to 25 to stay clear of it.
        pencil.Emblem(look, 32, look.Style > 0 ? 25 : 23, 10);
        // The call is made for every style. Up to style 1 the sign is null, so this line relies on
        // Emblem accepting null.
        pencil.Emblem(look.Style > 1 ? "spark" : null, 32, 49, 11, look.Metal);
        pencil.Shine("M21 22L17 42", 2, 0.6f);
    }

    public static void Hat(Pencil pencil, Look look) => look.Pick<Action<Pencil, Look>>(Pointed, Helmet, Crown)(pencil, look);

    static void Pointed(Pencil pencil, Look look)
    {
        pencil.Form("M4 49C8 40 20 39 32 39C44 39 56 40 60 49C56 57 44 58 32 58C20 58 8 57 4 49Z", look.Main);
        pencil.Form("M15 46C18 30 24 14 46 5C54 3 58 9 56 15C51 12 47 13 45 17C46 28 48 36 50 46Q32 53 15 46Z", look.Main);
        pencil.Form("M16 38Q32 45 48 37L50 46Q32 53 15 46Z", look.Second);
        pencil.Emblem(look.Emblem, 32, 44, 13, look.Metal);
        pencil.Shine("M23 33C26 24 30 18 36 13", 2.4f, 0.6f);
    }

    static void Helmet(Pencil pencil, Look look)
    {
        pencil.Form("M30 9C34 1 50 1 58 12C52 12 49 15 47 19Z", look.Second);
        // One outline makes the whole shell: the step at y 42 between x 21 and 43 leaves the face
        // open. The metal brow and nose guard are then laid across that opening.
        pencil.Form("M8 36C7 17 18 8 32 8C46 8 57 17 56 36V54L43 59V42H21V59L8 54Z", look.Main);
        pencil.Form("M8 32H56V40H36V52L32 56L28 52V40H8Z", look.Metal);
        pencil.Emblem(look, 32, 23, 15);
        pencil.Shine("M14 28C15 21 19 16 25 14", 2.6f);
    }

    static void Crown(Pencil pencil, Look look)
    {
        pencil.Form("M8 50L4 18L18 31L32 8L46 31L60 18L56 50Z", look.Metal);
        // The band starts at 46 and so hides the lower edge of the crown at 50.
        pencil.Form("M8 46H56L55 57H9Z", look.Second);
        pencil.Form(Outline.Disc(32, 9, 4.5f), look.Main);
        pencil.BothSides(() => pencil.Form(Outline.Disc(6, 17, 4), look.Main));
        pencil.Emblem(look.Emblem, 32, 36, 17, look.Main);
        pencil.Shine("M13 42L11 29");
    }

    public static void Shield(Pencil pencil, Look look)
    {
        // Rim and field are picked as a pair so that the two outlines always match. In the round
        // shield, radii of 27 and 20 leave a rim 7 wide.
        var (rim, field) = look.Pick(
            (Outline.Disc(32, 32, 27), Outline.Disc(32, 32, 20)),
            ("M8 9Q32 1 56 9C58 34 50 51 32 61C14 51 6 34 8 9Z", "M15 15Q32 9 49 15C50 33 45 45 32 53C19 45 14 33 15 15Z"),
            (
                "M32 3L43 11L58 9C56 20 60 26 56 38L32 61L8 38C4 26 8 20 6 9L21 11Z",
                "M32 12L42 18L50 17C49 25 51 28 48 35L32 51L16 35C13 28 15 25 14 17L22 18Z"
            )
        );
        pencil.Form(rim, look.Metal);
        pencil.Form(field, look.Main);
        pencil.Line("M32 14V50M16 30H48", look.Second.Mid, 4.4f);
        pencil.Form(Outline.Disc(32, 30, 10), look.Metal);
        pencil.Emblem(look.Emblem, 32, 30, 13, look.Second);
        pencil.Shine("M17 24C18 20 20 17 23 15", 2.6f);
    }

    public static void Boots(Pencil pencil, Look look)
    {
        // The far boot goes first, smaller and higher, and the near one overlaps it. The toe at x
        // 57 lands at 8 + 57 * 0.92 = 60.4 here and at -5 + 57 * 0.98 = 50.9 for the near boot.
        pencil.At(8, -5, () => Boot(pencil, look), scale: 0.92f);
        pencil.At(-5, 3, () => Boot(pencil, look), scale: 0.98f);
    }

    static void Boot(Pencil pencil, Look look)
    {
        pencil.Form("M18 10H37V36C42 40 54 40 56 50V55H17Z", look.Main);
        pencil.Form("M16 53H57V59H16Z", look.Second);
        pencil.Form("M15 7H40L39 16H16Z", look.Metal);
        pencil.Line("M19 28H36M19 36H37", look.Metal.Mid, 3);
        // Style 0 has no wing, style 1 a white one and higher styles a metal one.
        if (look.Style > 0)
            pencil.Form("M19 30C10 30 5 22 5 13C10 14 12 17 13 19C15 17 18 20 20 22Z", look.Style > 1 ? look.Metal : ItemTone.White);
        pencil.Emblem(look, 28, 24, 10);
        pencil.Shine("M41 43C46 43 50 45 51 48");
    }
}
