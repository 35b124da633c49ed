namespace VEM.SceneManagement;

// What the law wants the player told wherever something is sold or exchanged.
public abstract partial class ActionPresenter
{
    const string CommerceTitle = "特定商取引法に基づく表示";

    protected Task OpenLaw() => OpenCommercePage(ClientSettings.Current.Platform.LawPage);

    /// <summary>Where the settings name no page for the browser, the game server's own is shown in the game.</summary>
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
