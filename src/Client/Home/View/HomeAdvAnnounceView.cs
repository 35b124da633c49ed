namespace VEM.Home;

/// <summary>The mark at an edge of the home screen: beyond it someone has a story to tell.</summary>
public sealed class HomeAdvAnnounceView : Component
{
    [FromTemplate]
    Image render = null!;

    /// <summary>For a story that was played, and for a new one.</summary>
    [FromTemplate]
    Sprite[] srcs = null!;

    public void UpdateHasAdv(bool hasAdv) => render.Object.SetActive(hasAdv);

    public void UpdateIsNotPlayed(bool isNotPlayed) => render.Sprite = srcs[isNotPlayed ? 1 : 0];
}
