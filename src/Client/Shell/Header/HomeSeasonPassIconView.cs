namespace VEM.Header;

/// <summary>The icon of the season pass in the header and on the mission screen.</summary>
public class HomeSeasonPassIconView : Component
{
    [FromTemplate(Optional = true)]
    SceneObject? isBadge;

    [FromTemplate(Optional = true)]
    SceneObject? limitRoot;

    [FromTemplate(Optional = true)]
    VEMTextLabel? counterText;

    public void UpdateShow(bool show) => Object.SetActive(show);

    public void UpdateBadge(bool badge) => isBadge?.SetActive(badge);

    /// <summary>Shows the server's text for the remaining time, without the word "あと" (left).</summary>
    public void UpdateCount(string? limit)
    {
        if (limit is null)
            return;
        counterText?.SetText(limit.Replace("あと", ""));
        limitRoot?.SetActive(limit.Length > 0);
    }
}
