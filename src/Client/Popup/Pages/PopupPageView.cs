namespace VEM.Popup;

/// <summary>A window around a page of the game server. The page is removed as soon as the popup begins to close.</summary>
public abstract class PopupPageView : PopupViewBase
{
    WebViewController? controller;

    /// <summary>The margins around the page: left, top, right and bottom.</summary>
    public float[] padding { get; set; } = [];

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        controller = new WebViewController();
        StartedHide = EndPage;
    }

    protected async Task LoadPage(string url, bool isShow)
    {
        if (controller is null)
            return;
        controller.SetSize(Object, padding);
        await controller.LoadWebView(url, isShow);
    }

    protected void ShowPage() => SetPageActive(true);

    protected void SetPageActive(bool isShown) => controller?.SetVisibillty(isShown);

    protected override bool TryGoBack() => controller?.TryGoBack() ?? false;

    void EndPage()
    {
        controller?.WebViewDestory();
        controller = null;
    }

    public override void Dispose()
    {
        // End the page here too, because a popup can be removed without being closed first.
        EndPage();
        base.Dispose();
    }
}
