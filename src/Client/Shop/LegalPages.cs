namespace VEM.Shop;

/// <summary>Legal notices for everything that is sold or exchanged.</summary>
public sealed class LegalPages(ActionPresenter owner) : ActionPart(owner)
{
    const string CommerceTitle = "特定商取引法に基づく表示";

    /// <summary>Opens the notice that the law demands wherever something is sold.</summary>
    public Task OpenLaw() => OpenCommercePage(ClientSettings.Current.Platform.LawPage);

    /// <summary>
    /// Opens the page at this address in the browser. If the settings have no address, opens the game server's page instead.
    /// </summary>
    public Task OpenCommercePage(string address) =>
        Application.OpenPage(address) ? Task.CompletedTask : OpenServerPage(CommerceTitle, ApiName.specifiedCommercial);

    /// <summary>Shows a page of the game server in a popup until the player closes it.</summary>
    public Task OpenServerPage(string title, ApiName page)
    {
        var popup = new PopupWebViewModel(PopupController.TopLayer, PopupButtons.CrossAndClose);
        popup.SetTitle(title);
        popup.SetURL(HttpClient.GetApiURL(page));
        return Ask<PopupWebViewPresenter>(popup);
    }
}
