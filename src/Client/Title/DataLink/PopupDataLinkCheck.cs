namespace VEM.Title;

public sealed class PopupDataLinkCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel playerIdText = null!;

    [FromTemplate]
    VEMTextLabel playerNameText = null!;

    [FromTemplate]
    VEMTextLabel playerLevelText = null!;

    public void SetText(string id, string name, string level)
    {
        playerIdText.SetText(id);
        playerNameText.SetText(name);
        playerLevelText.SetText(level);
    }
}
