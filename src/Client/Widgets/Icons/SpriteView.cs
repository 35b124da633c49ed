namespace VEM.Widgets;

/// <summary>
/// Loads and shows a picture, and releases it when another one replaces it or the view is destroyed. If several pictures are requested one
/// after the other, the last one wins. The view draws with the image that its template names, or else with one on its own object.
/// </summary>
public class SpriteView : Component
{
    [FromTemplate(Optional = true)]
    Image? renderComp;

    /// <summary>
    /// The longest time for which a screen waits for its pictures. If they must be downloaded first, the screen appears without them.
    /// </summary>
    static readonly TimeSpan arrivalTimeout = TimeSpan.FromSeconds(0.5);

    /// <summary>
    /// The longest time for which a screen waits for its pictures while a loading cover hides it. Here the player doesn't see the empty
    /// frames, so it can be longer.
    /// </summary>
    static readonly TimeSpan coveredArrivalTimeout = TimeSpan.FromSeconds(2);

    readonly LatestOperation operation = new();
    IDisposableAsset<Sprite>? held;

    /// <summary>The path of the picture that is shown or being loaded; "" for none.</summary>
    string loadingPath = "";
    Task loading = Task.CompletedTask;

    Image Render => renderComp ??= Object.GetOrAdd<Image>();

    /// <summary>
    /// Waits until the pictures of all views in an object are loaded, so that they can be shown together. Gives up after a short time.
    /// </summary>
    public static Task Arrival(SceneObject root, CancellationToken stop)
    {
        Task[] coming = [.. root.GetAllInChildren<SpriteView>().Select(view => view.loading).Where(load => !load.IsCompleted)];
        if (coming.Length == 0)
            return Task.CompletedTask;
        TimeSpan limit = LoadingController.MustPlayerWait ? coveredArrivalTimeout : arrivalTimeout;
        return Task.WhenAny(Task.WhenAll(coming), Clock.DelayReal(limit, stop));
    }

    /// <summary>Loads and shows a picture. If it can't be loaded, the view is hidden.</summary>
    /// <param name="keepActive">
    /// Whether the old picture stays visible until the new one is loaded, and also if the new one can't be loaded.
    /// </param>
    /// <returns>A task that ends when the picture is loaded, even if an earlier call has started to load it.</returns>
    public Task UpdateRender(string? path, bool keepActive = false)
    {
        if (path is not null && path != loadingPath && !IsDestroyed)
            loading = LoadRender(path, keepActive);
        return loading;
    }

    async Task LoadRender(string path, bool keepActive)
    {
        CancellationToken dropped = operation.Begin();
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
            // Forget the path, so that the picture can be requested again.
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

    /// <summary>Shows a picture that somebody else has loaded and will release.</summary>
    public void SetSprite(Sprite? sprite) => Render.Sprite = sprite;

    public void UpdateToBlank()
    {
        operation.Cancel();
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
        operation.Cancel();
        LetGo();
    }
}
