namespace VEM.Home;

/// <summary>The mark at an edge of the home screen: beyond it someone has a story to tell. A touch leads there.</summary>
[FromTemplate]
public sealed class HomeAdvAnnounceView : Component
{
    Image render = null!;
    ButtonWrapper button = null!;

    /// <summary>For a story that was played, and for a new one.</summary>
    [FromTemplate]
    Sprite[] srcs = null!;

    public Observable<Unit> OnClick => button.OnClick;

    public void UpdateHasAdv(bool hasAdv) => render.Object.SetActive(hasAdv);

    public void UpdateIsNotPlayed(bool isNotPlayed) => render.Sprite = srcs[isNotPlayed ? 1 : 0];
}
