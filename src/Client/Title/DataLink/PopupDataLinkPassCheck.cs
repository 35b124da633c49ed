namespace VEM.Title;

public sealed class PopupDataLinkPassCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel playerIdText = null!;

    [FromTemplate]
    VEMTextLabel passwordText = null!;

    public void SetText(string id, string pass)
    {
        playerIdText.SetText(id);
        passwordText.SetText(pass);
    }
}
