namespace VEM.Title;

/// <summary>One of the game's documents, as the server shows it.</summary>
[FromTemplate]
public sealed class PopupConsentWebview : PopupPageView
{
    VEMTextLabel Title = null!;

    /// <summary>Loads the document out of sight; it shows when the popup stands open.</summary>
    public async Task Setup(string title, string url)
    {
        Title.SetText(title);
        await LoadPage(url, isShow: false);
        OpenedCallBack = ShowPage;
    }
}
