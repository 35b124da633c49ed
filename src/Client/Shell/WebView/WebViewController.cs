namespace VEM.WebView;

/// <summary>
/// Shows a web page in a part of the screen. Its owner calls <see cref="LoadWebView"/>, and <see cref="WebViewDestory"/> before it closes.
/// </summary>
public class WebViewController
{
    const int LongestWait = 1000;

    WebViewPanel? webViewObject;
    SceneObject? canvas;

    /// <summary>The distances between the page and the edges of the canvas: left, top, right and bottom.</summary>
    float[] viewSize = [30, 100, 30, 30];

    /// <summary>
    /// The number of the current load. It changes with each load and at the end, so that the result of an earlier load is ignored.
    /// </summary>
    int turn;

    /// <summary>Sets the area for the page within a popup.</summary>
    /// <param name="canvas">The parent of the page. It is as large as the screen.</param>
    public void SetSize(SceneObject canvas, float[] padding)
    {
        this.canvas = canvas;
        if (padding.Length == viewSize.Length)
            viewSize = padding;
    }

    /// <summary>
    /// Opens a page, under the small loading overlay. The task ends when the page has loaded, but after a second at the latest. A slower
    /// page appears later.
    /// </summary>
    /// <param name="isShow">Whether the page is visible. If not, <see cref="SetVisibillty"/> shows it later.</param>
    public async Task LoadWebView(string url, bool isShow = true)
    {
        WebViewDestory();
        int mine = turn;
        Func<Task> uncover = await LoadingController.Cover(new LoadingModel(LoadingType.Simple));
        await Clock.NextFrame();
        if (mine == turn && Uri.TryCreate(url, UriKind.Absolute, out Uri? address) && Build() is { } panel)
        {
            webViewObject = panel;
            Task opening = panel.Open(address);
            opening.Forget();
            SetVisibillty(isShow);
            await Task.WhenAny(opening, Clock.DelayReal(LongestWait));
        }
        uncover().Forget();
    }

    WebViewPanel? Build()
    {
        SceneObject? parent = canvas ?? PopupController.GetLayer(PopupLayer.First);
        if (parent is null or { IsDestroyed: true } || Templates.Get("Kit/Page") is not { } template)
            return null;
        var panel = template.Instantiate<WebViewPanel>(parent);
        Place place = panel.Place;
        place.Stretch();
        place.OffsetMin = new Vector2(viewSize[0], viewSize[3]);
        place.OffsetMax = new Vector2(-viewSize[2], -viewSize[1]);
        return panel;
    }

    public void SetVisibillty(bool visibillty) => webViewObject?.Object.SetActive(visibillty);

    /// <returns>False if there is no previous page.</returns>
    public bool TryGoBack() => webViewObject?.TryGoBack() ?? false;

    public void WebViewDestory()
    {
        turn++;
        webViewObject?.Object.Destroy();
        webViewObject = null;
    }
}
