namespace VEM.SceneManagement;

// Legal notices for everything that is sold or exchanged.
public abstract partial class ActionPresenter
{
    const string CommerceTitle = "特定商取引法に基づく表示";

    protected Task OpenLaw() => OpenCommercePage(ClientSettings.Current.Platform.LawPage);

    /// <summary>
    /// Opens the page at this address in the browser. If the settings have no address, opens the game server's page instead.
    /// </summary>
    protected Task OpenCommercePage(string address) =>
        Application.OpenPage(address) ? Task.CompletedTask : OpenServerPage(CommerceTitle, ApiName.specifiedCommercial);

    protected Task OpenServerPage(string title, ApiName page)
    {
        var popup = new PopupWebViewModel(PopupController.TopLayer, PopupButtons.CrossAndClose);
        popup.SetTitle(title);
        popup.SetURL(HttpClient.GetApiURL(page));
        return Ask<PopupWebViewPresenter>(popup);
    }
}
