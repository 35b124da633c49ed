using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Shows web pages inside the game and lets them be scrolled. Links within the same server lead on in here; of all others
/// it only tells.
/// </summary>
public sealed class PageView : Component
{
    /// <summary>Larger answers are no pages.</summary>
    const int LargestPage = 4 << 20;
    const string Retry = "retry:";

    readonly Stack<(Uri Address, float Position)> before = new();
    readonly List<SKImage> pictures = [];
    CancellationTokenSource? loading;
    bool isLoading;

    /// <summary>May hold secrets: it goes nowhere but to its own server.</summary>
    Uri? address;

    [FromTemplate]
    public ScrollArea Scroll { get; set; } = null!;

    [FromTemplate]
    public PageColumn Column { get; set; } = null!;

    /// <summary>What is shown in place of a page that could not be loaded: a heading, what to do, and a link that tries again.</summary>
    public string FailureTitle { get; set; } = "";
    public string FailureText { get; set; } = "";
    public string RetryText { get; set; } = "";

    /// <summary>Shown while a page is on its way.</summary>
    [FromTemplate(Optional = true)]
    public SceneObject? Waiting { get; set; }

    /// <summary>Loads the pictures that the game itself has; null for all others, which are downloaded.</summary>
    public Func<string, CancellationToken, Task<Sprite?>?> OwnPicture { get; set; } = (_, _) => null;

    /// <summary>A touched link that leads to another server.</summary>
    public event Action<string>? LeadsAway;

    /// <summary>Another page stands here.</summary>
    public event Action? Changed;

    public bool CanGoBack => before.Count > 0;

    /// <summary>Opens a page. The task ends when it stands there, or the message that it could not be loaded.</summary>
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
        Changed?.Invoke();
        // The page's height is known after the layout of this frame.
        if (await Clock.NextFrame(stop).IsCanceled())
            return;
        if (position == 0 && page.Fragment.Length > 1)
            ScrollToName(page.Fragment);
        else
            ScrollTo(position);
    }

    string Failure() => $"""<h2>{FailureTitle}</h2><p>{FailureText}</p><ul><li><a href="{Retry}">{RetryText}</a></li></ul>""";

    /// <param name="position">Units from the page's beginning.</param>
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

    void Follow(string link)
    {
        // The page that still stands there has been left, as by the first click of two.
        if (address is null || isLoading)
            return;
        if (link == Retry)
            Load(address, 0).Forget();
        else if (link.StartsWith('#'))
            ScrollToName(link);
        else if (!Uri.TryCreate(address, link, out Uri? target))
            return;
        else if ((target.Scheme, target.Authority) != (address.Scheme, address.Authority))
            LeadsAway?.Invoke(target.AbsoluteUri);
        else
        {
            before.Push((address, Scroll.Content.Place.AnchoredPosition.Y));
            Load(target, 0).Forget();
        }
    }

    /// <param name="link">The place's name after a "#"; nothing but that is the page's beginning.</param>
    void ScrollToName(string link)
    {
        if (link == "#")
            ScrollTo(0);
        else if (Column.Find(Uri.UnescapeDataString(link[1..])) is { } found)
            ScrollTo(-found.Place.LocalPosition.Y - (1 - Scroll.Content.Place.Pivot.Y) * Scroll.Content.Place.Size.Y);
    }
}
