namespace VEM.ContentBuilding.EventLooks;

/// <summary>All that an event's pictures are made from. Places count from the upper left of 1280 x 720.</summary>
/// <param name="Id">The event's look: the number in the names of its pictures.</param>
/// <param name="Tag">The small line of its banner.</param>
/// <param name="Title">In one line or two.</param>
/// <param name="Colors">A deep one and a bright one.</param>
/// <param name="Thing">The picture of the item in its logo.</param>
/// <param name="Air">The colour into which far things fade.</param>
/// <param name="Place">The steps of its background.</param>
/// <param name="Cast">Who is in its key visual, the farthest first. The banner shows the right half, and the logo takes the lower left.</param>
/// <param name="Front">Steps that lie before the cast.</param>
/// <param name="Light">The colour of the light on the cast.</param>
/// <param name="Call">What it calls out.</param>
/// <param name="Boss">The enemy on the rows of its damage challenges.</param>
/// <param name="Targets">The enemies on the large rows of the weekly challenge.</param>
/// <param name="HasGacha">Its place is also the background of a gacha whose art is <c>event_ID</c>.</param>
/// <param name="Guerrilla">The boss whom a stampede calls.</param>
/// <param name="IsCollection">Whether its thing is counted, by one player and by all.</param>
/// <param name="BannerTop">From where down the banner shows the key visual.</param>
/// <param name="PanelTop">From where down the rows of stages show the background.</param>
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
    string? Call = null,
    int Boss = 0,
    int[]? Targets = null,
    bool HasGacha = false,
    int Guerrilla = 0,
    bool IsCollection = false,
    float BannerTop = 90,
    float PanelTop = 220
)
{
    public Still Background => new(Id, Air, Light, [new(Place)]);
    public Still KeyVisual => new(Id, Air, Light, [new(Place, Cast), new(Front ?? [])]);

    /// <summary>The guerrilla boss fills the place, under a sky that has turned red.</summary>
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
            Name = $"{EventKit.BannerStart}{Id}",
            Tag = Tag,
            Title = Title,
            Colors = Colors,
            Call = Call,
            Layers = [],
            View = [0, BannerTop, 1280],
        };
}
