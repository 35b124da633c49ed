namespace VEM.Title;

/// <summary>Shows one of the game's documents, which is a page of the server.</summary>
[FromTemplate]
public sealed class PopupConsentWebview : PopupPageView
{
    VEMTextLabel Title = null!;

    /// <summary>Loads the document invisibly. It appears when the popup has opened.</summary>
    public async Task Setup(string title, string url)
    {
        Title.SetText(title);
        await LoadPage(url, isShow: false);
        OpenedCallBack = ShowPage;
    }
}
