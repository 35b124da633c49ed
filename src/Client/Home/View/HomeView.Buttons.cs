namespace VEM.Home;

// The buttons with their badges, the marks at the edges, and the banners.
public sealed partial class HomeView
{
    const int MostShown = 99;

    /// <summary>The size of a badge with a normal number. The badge is wider for "99+".</summary>
    [FromTemplate]
    Vector2 badgeSize;

    [FromTemplate]
    Vector2 wideBadgeSize;

    public void UpdateBtnInteracatbale(int index, bool interactable)
    {
        if (index < homeBtns.Length)
            homeBtns[index].UpdateInteractable(interactable);
    }

    public void UpdateBtnActive(int index, bool isActive)
    {
        if (index < homeBtns.Length)
            homeBtns[index].Object.SetActive(isActive);
    }

    public void UpdateBtnBadged(int index, bool badged) => homeBtns[index].UpdateBadge(badged);

    /// <summary>Shows a badge with a number on a button, or none if the number is 0. The menu's badge has no number.</summary>
    public void UpdateBtnBadgedText(int index, int count)
    {
        if (index >= homeBtns.Length)
            return;
        ButtonWrapper button = homeBtns[index];
        if (index != (int)HomeBtnType.Menu)
        {
            bool isMany = count > MostShown;
            Vector2 size = isMany ? wideBadgeSize : badgeSize;
            button.UpdateBadeText(isMany ? $"{MostShown}+" : $"{count}");
            button.UpdateBadgeSize(size.X, size.Y);
        }
        button.UpdateBadge(count > 0);
    }

    public void UpdateLeftAdvAnnouce(bool hasAdv, bool isNotPlayed) => Update(leftAdvAnnounce, hasAdv, isNotPlayed);

    public void UpdateRightdvAnnouce(bool hasAdv, bool isNotPlayed) => Update(rightAdvAnnounce, hasAdv, isNotPlayed);

    static void Update(HomeAdvAnnounceView mark, bool hasAdv, bool isNotPlayed)
    {
        mark.UpdateHasAdv(hasAdv);
        mark.UpdateIsNotPlayed(isNotPlayed);
    }

    public void InitializeBannerList(IListModel model) => bannerList.Initialize(model);

    public void ScrollMoveNext(bool isAnimation) => bannerList.MoveNext(isAnimation, HomeBannerScorllTime);

    public Task HideUI() => Hide(uiCanvasGroup.Object);

    public Task ShowUI() => Show(uiCanvasGroup.Object);

    async Task Hide(SceneObject layer)
    {
        UIUtility.Fade(layer, UIUtility.CommonTime, 1, 0);
        await Clock.Delay(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone);
        layer.SetActive(false);
    }

    Task Show(SceneObject layer)
    {
        layer.SetActive(true);
        UIUtility.Fade(layer, UIUtility.CommonTime, 0, 1);
        return Clock.Delay(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone);
    }
}
