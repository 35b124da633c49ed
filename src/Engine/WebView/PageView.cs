using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Shows web pages inside the game, with scrolling. Links to the same server are followed here. For all others it only raises an event.
/// </summary>
public sealed class PageView : Component
{
    /// <summary>Larger answers are rejected.</summary>
    const int LargestPage = 4 << 20;
    const string Retry = "retry:";

    /// <summary>The time that it takes to read the beginning of a page.</summary>
    const double SecondsToRead = 1.5;

    readonly Stack<(Uri Address, float Position)> before = new();
    readonly List<SKImage> pictures = [];
    CancellationTokenSource? loading;
    bool isLoading;

    /// <summary>The real time at which the current page appeared.</summary>
    double shownAt;

    /// <summary>Can contain secrets, so it must only be sent to its own server.</summary>
    Uri? address;

    [FromTemplate]
    public ScrollArea Scroll { get; set; } = null!;

    [FromTemplate]
    public PageColumn Column { get; set; } = null!;

    /// <summary>The text that replaces a page that could not be loaded: a heading, an instruction, and a link to try again.</summary>
    public string FailureTitle { get; set; } = "";
    public string FailureText { get; set; } = "";
    public string RetryText { get; set; } = "";

    /// <summary>Shown while a page is being loaded.</summary>
    [FromTemplate(Optional = true)]
    public SceneObject? Waiting { get; set; }

    /// <summary>Loads pictures that are part of the game. Null for all others, which are downloaded.</summary>
    public Func<string, CancellationToken, Task<Sprite?>?> OwnPicture { get; set; } = (_, _) => null;

    /// <summary>Called when a link to another server is touched.</summary>
    public event Action<string>? LeadsAway;

    /// <summary>Called when another page is shown.</summary>
    public event Action? Changed;

    public bool CanGoBack => before.Count > 0;

    /// <summary>Opens a page. The task ends when the page is shown, or the message that it could not be loaded.</summary>
    public Task Open(Uri page)
    {
        before.Clear();
        return Load(page, 0);
    }

    public Task GoBack()
    {
        if (before.Count == 0)
            return Task.CompletedTask;
        var (page, position) = before.Pop();
        return Load(page, position);
    }

    async Task Load(Uri page, float position)
    {
        loading?.Cancel();
        loading = CancellationTokenSource.CreateLinkedTokenSource(Gone);
        CancellationToken stop = loading.Token;
        (address, isLoading) = (page, true);
        (Column.Follow, Column.Picture) = (Follow, LoadPicture);
        Waiting?.SetActive(true);
        WebRequest request = WebRequest.Get(page.AbsoluteUri);
        request.StaysOnHost = true;
        request.Timeout = TimeSpan.FromSeconds(20);
        await request.Send(stop);
        if (stop.IsCancellationRequested)
            return;
        isLoading = false;
        Waiting?.SetActive(false);
        bool isPage = request.Outcome == WebOutcome.Success && request.Data.Length < LargestPage;
        address = request.Answered ?? page;
        DropPictures();
        Column.Show(HtmlReader.Read(isPage ? request.Text : Failure()));
        shownAt = Clock.RealNow;
        Changed?.Invoke();
        // The height of the page is known after the layout of this frame.
        if (await Clock.NextFrame(stop).IsCanceled())
            return;
        if (position == 0 && page.Fragment.Length > 1)
            ScrollToName(page.Fragment);
        else
            ScrollTo(position);
    }

    string Failure() => $"""<h2>{FailureTitle}</h2><p>{FailureText}</p><ul><li><a href="{Retry}">{RetryText}</a></li></ul>""";

    /// <param name="position">The distance from the beginning of the page in units.</param>
    void ScrollTo(float position)
    {
        Scroll.StopMovement();
        Place content = Scroll.Content.Place;
        float hidden = Math.Max(0, content.Size.Y - Scroll.Place.Size.Y);
        content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Clamp(position, 0, hidden) };
    }

    async Task<Sprite?> LoadPicture(string source, CancellationToken stop)
    {
        if (OwnPicture(source, stop) is { } own)
            return await own;
        if (address is null || !Uri.TryCreate(address, source, out Uri? target))
            return null;
        WebRequest request = WebRequest.Get(target.AbsoluteUri);
        request.Timeout = TimeSpan.FromSeconds(20);
        await request.Send(stop);
        if (stop.IsCancellationRequested || request.Outcome != WebOutcome.Success || SKImage.FromEncodedData(request.Data) is not { } image)
            return null;
        pictures.Add(image);
        return new Sprite(image);
    }

    void DropPictures()
    {
        pictures.ForEach(picture => picture.Dispose());
        pictures.Clear();
    }

    protected internal override void OnDestroy() => DropPictures();

    /// <summary>Follows a link, and returns whether its page is being loaded.</summary>
    bool Follow(string link)
    {
        // The page that is still visible has already been left, for example by the first click of two.
        if (address is null || isLoading)
            return false;
        // Steady clicks that began before the page appeared are meant for what was there before, until the player can have read the page. Only
        // trying again does no harm.
        PointerPress press = GameLoop.Current.Input.CurrentPress;
        if (link != Retry && press.SeriesStart < shownAt && press.Time - shownAt < SecondsToRead)
            return false;
        if (link == Retry)
            Load(address, 0).Forget();
        else if (link.StartsWith('#'))
            ScrollToName(link);
        else if (!Uri.TryCreate(address, link, out Uri? target))
            return false;
        else if ((target.Scheme, target.Authority) != (address.Scheme, address.Authority))
            LeadsAway?.Invoke(target.AbsoluteUri);
        else
        {
            before.Push((address, Scroll.Content.Place.AnchoredPosition.Y));
            Load(target, 0).Forget();
        }
        return isLoading;
    }

    /// <param name="link">The target's name after a "#". An empty name is the beginning of the page.</param>
    void ScrollToName(string link)
    {
        if (link == "#")
            ScrollTo(0);
        else if (Column.Find(Uri.UnescapeDataString(link[1..])) is { } found)
            ScrollTo(-found.Place.LocalPosition.Y - (1 - Scroll.Content.Place.Pivot.Y) * Scroll.Content.Place.Size.Y);
    }
}
