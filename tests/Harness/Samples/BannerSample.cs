using VEM.Engine;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>A banner with the picture that belongs to its model's id.</summary>
[FromTemplate]
public sealed class BannerSample : ListItemViewBase<PlainItem>
{
    SpriteView picture = null!;

    protected override void Draw(PlainItem model) =>
        picture.UpdateRender($"Assets/AssetBundles/Sprites/Banner/L/banner_{model.GetIdValue() + 1:0000}.png").Forget();
}

/// <summary>Fills the surrounding carousel with pages, for screenshots of templates.</summary>
public sealed class CarouselSample : Sample
{
    public int Count { get; set; } = 5;

    /// <summary>The number of pages by which the carousel is turned; it can be a fraction.</summary>
    public float Turned { get; set; }

    protected override void Fill()
    {
        InfinityScroll carousel = Above<InfinityScroll>();
        var model = new ListModel(CustomeEventType.Click);
        model.SetListItems([.. Enumerable.Range(0, Count).Select(i => new PlainItem(i))]);
        carousel.Initialize(model);
        carousel.Object.GetInChildren<ScrollArea>()!.Content.Place.AnchoredPosition -= new System.Numerics.Vector2(Turned * 600, 0);
    }
}
