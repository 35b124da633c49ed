/*
 * Draws the skin as one piece and the stockings as a second. Both start from the same leg outline,
 * so a change to it reshapes leg and stocking together.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the body itself: neck, shoulders, legs.</summary>
static class BodyArtist
{
    const string Leg = "80,600! 84,650 82,740 75,860 66,950 62,1060! 19,1060! 15,940 8,780 2,662! 20,640";

    public static void Draw(Draft draft)
    {
        Tone skin = draft.Skin;
        draft.OnBody("body", s =>
        {
            // The legs come before the trunk, whose lower edge at 640 to 668 then covers their
            // tops, which begin at 600.
            s.Both(half =>
            {
                using SKPath leg = half.Closed(Leg);
                half.Piece(leg, skin, 2, 0);
            });
            using SKPath trunk = s.Mirrored("0,232! 19,236! 19.5,266 25,284 48,296 70,304 82,318 76,340 66,366 66,398 57,440 48,500 66,560 80,606 82,640! 30,664 0,668!");
            s.Piece(trunk, skin, 2, 0);
            // The shadow starts 40 wide to each side, the neck only 19; the clip trims it to the
            // skin.
            s.Inside(trunk, () =>
            {
                using SKPath shadow = s.Closed("-40,230! 40,230! 30,262 20,276 4,282 -12,270 -22,258 -40,250!");
                s.Fill(shadow, skin.Shade);
            });
            s.Both(half => half.Stroke("10,300 26,296 48,303", skin.Shade, 2.2f, 0.2f, 0.1f));
        });
        draft.OnBody("legs", s => s.Both(half => Stocking(half, draft)));
    }

    static void Stocking(Sheet half, Draft draft)
    {
        using SKPath leg = half.Closed(Leg);
        using SKPath below = half.Closed("-4,850! 100,838! 100,1080! -4,1080!");
        using SKPath? sock = leg.Op(below, SKPathOp.Intersect);
        // Op gives null when the path operation fails; that leg then gets neither stocking nor
        // band.
        if (sock is null) return;
        half.Piece(sock, draft.Second, 2, 0);
        half.Inside(sock, () =>
        {
            using SKPath dark = half.Closed("20,840! 30,840! 30,940 34,1060! 10,1060!");
            half.Fill(dark, draft.Second.Shade);
        });
        // Lies along the slanting cut, hiding the stocking's upper edge, and is drawn outside the
        // clip so that its full width shows.
        half.Band("10,851 42,854 76,845", draft.Main, 11);
    }
}
