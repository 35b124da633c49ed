using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Sceneries;
using VEM.ContentBuilding.Stills;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>Everything from which an event's pictures are made. Coordinates start at the upper left of 1280 x 720.</summary>
/// <param name="Id">The event's look: the number in the names of its pictures.</param>
/// <param name="Tag">The small line above the title on its banner.</param>
/// <param name="Title">In one line or two.</param>
/// <param name="Colors">A deep colour and a bright one.</param>
/// <param name="Thing">The picture of the item on its logo.</param>
/// <param name="Air">The colour that tints distant things.</param>
/// <param name="Place">The steps that paint its background.</param>
/// <param name="Cast">
/// Who is in its key visual, from back to front. The banner shows the right half, and the logo covers the lower left.
/// </param>
/// <param name="Front">The steps that are painted in front of the cast.</param>
/// <param name="Light">The colour of the light on the cast.</param>
/// <param name="ShowsKeyVisual">Whether its screen opens with the key visual, and not only its banner shows a part of that.</param>
/// <param name="Call">The slogan on its own screen; null for none.</param>
/// <param name="Boss">The enemy on the rows of its damage challenges.</param>
/// <param name="Targets">The enemies on the large rows of the weekly challenge.</param>
/// <param name="HasGacha">Whether its background is also that of a gacha whose art is <c>event_ID</c>.</param>
/// <param name="SharesBanner">Whether its banner is also that of this gacha, because both are about the same people.</param>
/// <param name="Guerrilla">The boss of its stampede.</param>
/// <param name="IsCollection">Whether players collect its thing, with a count for each player and one for all of them.</param>
/// <param name="BannerTop">The upper edge of the part of the key visual that the banner shows.</param>
/// <param name="PanelTop">The upper edge of the part of the background that the rows of stages show.</param>
sealed record EventLook(
    int Id,
    string Tag,
    string[] Title,
    string[] Colors,
    string Thing,
    string Air,
    Step[] Place,
    Still.Figure[] Cast,
    Step[]? Front = null,
    string Light = "#ffffff",
    bool ShowsKeyVisual = false,
    string? Call = null,
    int Boss = 0,
    int[]? Targets = null,
    bool HasGacha = false,
    bool SharesBanner = false,
    int Guerrilla = 0,
    bool IsCollection = false,
    float BannerTop = 90,
    float PanelTop = 220
)
{
    public Still Background => new(Id, Air, Light, [new(Place)]);
    public Still KeyVisual => new(Id, Air, Light, [new(Place, Cast), new(Front ?? [])]);

    /// <summary>The guerrilla boss fills the background, and the sky is red.</summary>
    public Still Arrival =>
        new(
            Id,
            Air,
            Light,
            [new([.. Place, new() { Wash = "#500828d0 #e0304860 #400820a0" }], [new(Guerrilla, X: 640, Y: 630, Zoom: 2.1f)])]
        );

    public BannerRecipe Banner =>
        new()
        {
            Name = $"{EventTitleKit.BannerStart}{Id}",
            Sizes = SharesBanner ? ["LL", "L", "S"] : ["L"],
            Tag = Tag,
            Title = Title,
            Colors = Colors,
            Call = Call,
            Layers = [],
            View = [0, BannerTop, 1280],
        };
}
