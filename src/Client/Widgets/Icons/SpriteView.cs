namespace VEM.Widgets;

/// <summary>
/// Shows a downloaded picture and holds on to it for as long as it shows it and is there. Of several pictures asked for in a row the
/// last one wins. It draws with the image that its template names, or else with one on its own object.
/// </summary>
public class SpriteView : Component
{
    [FromTemplate(Optional = true)]
    Image? renderComp;

    /// <summary>Nobody waits longer for a picture than this: it may have to be downloaded.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(0.5);

    /// <summary>While a cover hides the screen, a slow machine may take longer: it would uncover empty frames.</summary>
    static readonly TimeSpan patienceWhenCovered = TimeSpan.FromSeconds(2);

    readonly LatestOrder order = new();
    IDisposableAsset<Sprite>? held;

    /// <summary>The picture that is shown or on its way; "" for none.</summary>
    string loadingPath = "";
    Task loading = Task.CompletedTask;

    Image Render => renderComp ??= Object.GetOrAdd<Image>();

    /// <summary>Waits for the pictures that the views in an object are loading, so that it can be shown whole.</summary>
    public static Task Arrival(SceneObject root, CancellationToken stop)
    {
        Task[] coming = [.. root.GetAllInChildren<SpriteView>().Select(view => view.loading).Where(load => !load.IsCompleted)];
        if (coming.Length == 0)
            return Task.CompletedTask;
        TimeSpan limit = LoadingController.MustPlayerWait ? patienceWhenCovered : patience;
        return Task.WhenAny(Task.WhenAll(coming), Clock.DelayReal(limit, stop));
    }

    /// <summary>Loads and shows a picture; one that can't be loaded leaves the view hidden.</summary>
    /// <param name="keepActive">Whether the old picture stays until the new one is there.</param>
    /// <returns>Ends when the picture is there, also where it was on its way already.</returns>
    public Task UpdateRender(string? path, bool keepActive = false)
    {
        if (path is not null && path != loadingPath && !IsDestroyed)
            loading = LoadRender(path, keepActive);
        return loading;
    }

    async Task LoadRender(string path, bool keepActive)
    {
        CancellationToken dropped = order.Begin();
        if (!keepActive)
            Render.Object.SetActive(false);
        loadingPath = path;
        IDisposableAsset<Sprite>? loaded = await AssetWrapper<Sprite>.Load(path, dropped);
        if (dropped.IsCancellationRequested)
        {
            loaded?.Dispose();
            return;
        }
        if (loaded is null)
        {
            // Forgotten, so that it can be asked for again.
            loadingPath = "";
            if (!keepActive)
                LetGo();
            return;
        }
        Render.Sprite = loaded.Value;
        Render.Object.SetActive(true);
        held?.Dispose();
        held = loaded;
    }

    public Sprite? GetSprite() => Render.Sprite;

    /// <summary>Shows a picture that somebody else holds.</summary>
    public void SetSprite(Sprite? sprite) => Render.Sprite = sprite;

    public void UpdateToBlank()
    {
        order.Cancel();
        Render.Object.SetActive(false);
        LetGo();
    }

    void LetGo()
    {
        Render.Sprite = null;
        loadingPath = "";
        held?.Dispose();
        held = null;
    }

    public void UpdateColor(SKColor color) => Render.Color = color;

    public override void Dispose()
    {
        order.Cancel();
        LetGo();
    }
}
