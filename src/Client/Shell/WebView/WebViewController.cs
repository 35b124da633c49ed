namespace VEM.WebView;

/// <summary>Shows one of the server's pages over a part of the screen.</summary>
public class WebViewController
{
    /// <summary>Takes the room that a popup leaves for the page.</summary>
    /// <param name="padding">Distances from the left, top, right and bottom of the screen, in units.</param>
    public void SetSize(float[] padding) { }

    public Task LoadWebView(string url, bool isShow = true, bool isLoadWait = true) => Task.CompletedTask;

    public void SetVisibillty(bool visibillty) { }

    public void WebViewDestory() { }
}
