namespace VEM.WebView;

/// <summary>A web page with a back button.</summary>
[FromTemplate]
public sealed class WebViewPanel : Component
{
    /// <summary>
    /// The prefix of the addresses of the game's own pictures. The name of a built-in picture follows it, or a path in the downloads that
    /// begins with "Assets/".
    /// </summary>
    const string Own = "picture:";

    /// <summary>The distance between the edge of the panel and the page.</summary>
    const float Edge = 4;

    PageView page = null!;
    ButtonWrapper back = null!;

    readonly List<IDisposableAsset<Sprite>> pictures = [];

    protected override void Awake()
    {
        page.OwnPicture = LoadOwn;
        page.LeadsAway += OpenOutside;
        page.Changed += ShowBack;
        back.OnClick.Subscribe(_ => TryGoBack());
    }

    public Task Open(Uri address) => page.Open(address);

    /// <returns>False if there is no previous page.</returns>
    public bool TryGoBack()
    {
        if (!page.CanGoBack)
            return false;
        page.GoBack().Forget();
        return true;
    }

    /// <summary>Shows or hides the back button, and makes room for it below the page.</summary>
    void ShowBack()
    {
        back.Object.SetActive(page.CanGoBack);
        Place place = page.Place;
        float room = page.CanGoBack ? back.Place.Size.Y + back.Place.AnchoredPosition.Y * 2 : Edge;
        place.OffsetMin = place.OffsetMin with { Y = room };
    }

    /// <summary>Opens an address in the system's browser, unless it contains the player's token.</summary>
    static void OpenOutside(string address)
    {
        string? token = GameManager.Existing?.GameToken;
        bool isSecret = !string.IsNullOrEmpty(token) && Uri.UnescapeDataString(address).Contains(token);
        if (!isSecret)
            Application.OpenPage(address);
    }

    Task<Sprite?>? LoadOwn(string address, CancellationToken stop)
    {
        if (!address.StartsWith(Own))
            return null;
        string path = address[Own.Length..];
        return path.StartsWith("Assets/") ? LoadDownloaded(path, stop) : Task.FromResult(Pictures.Get(path));
    }

    async Task<Sprite?> LoadDownloaded(string path, CancellationToken stop)
    {
        if (await AssetWrapper<Sprite>.Load(path, stop) is not { } picture)
            return null;
        if (IsDestroyed)
        {
            picture.Dispose();
            return null;
        }
        pictures.Add(picture);
        return picture.Value;
    }

    public override void Dispose() => pictures.ForEach(picture => picture.Dispose());
}
