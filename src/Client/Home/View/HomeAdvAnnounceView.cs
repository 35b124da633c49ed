namespace VEM.Home;

/// <summary>
/// The mark at the left or right edge of the home screen. It shows that a character beyond this edge has a story. A tap moves the screen in
/// this direction.
/// </summary>
[FromTemplate]
public sealed class HomeAdvAnnounceView : Component
{
    Image render = null!;
    ButtonWrapper button = null!;

    /// <summary>The icons for a story that was played, and for a new one.</summary>
    [FromTemplate]
    Sprite[] srcs = null!;

    public Observable<Unit> OnClick => button.OnClick;

    public void UpdateHasAdv(bool hasAdv) => render.Object.SetActive(hasAdv);

    public void UpdateIsNotPlayed(bool isNotPlayed) => render.Sprite = srcs[isNotPlayed ? 1 : 0];
}
