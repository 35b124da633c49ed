namespace VEM.Title;

/// <summary>Pages about the game that the player can read while it downloads.</summary>
[FromTemplate]
public sealed class DownloadSubtutorialView : Component
{
    SpriteView sprite = null!;
    ArrowButtonView arrow = null!;
    CarouselIndicator indicator = null!;

    /// <summary>The clicks on the arrows: -1 for the previous page, 1 for the next one.</summary>
    public Observable<int> OnClickArrow => arrow.OnClick;

    public void Initialize() => arrow.Initialize();

    public void InitializeIndicater(int index, int count)
    {
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(index);
        arrow.SetActiveArrow(count > 1);
    }

    public void UpdateIndicater(int index) => indicator.SetIndicator(index);

    public void UpdateSprite(Sprite? page) => sprite.SetSprite(page);
}
