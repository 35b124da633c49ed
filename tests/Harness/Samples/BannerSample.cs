using VEM.Engine;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>A banner that shows the picture of its model's id.</summary>
[FromTemplate]
public sealed class BannerSample : ListItemViewBase<PlainItem>
{
    SpriteView picture = null!;

    protected override void Draw(PlainItem model) =>
        picture.UpdateRender($"Assets/AssetBundles/Sprites/Banner/L/banner_{model.GetIdValue() + 1:0000}.png").Forget();
}

/// <summary>Fills the carousel in which it stands, for pictures of templates.</summary>
public sealed class CarouselSample : Sample
{
    public int Count { get; set; } = 5;

    /// <summary>Turns of the carousel, whole ones or parts.</summary>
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
