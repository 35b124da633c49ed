/*
 * Opens each screen through Switch, which Setup calls for the first screen and OnEnd calls after
 * removing the old one. Switch stores its target in CurrentPresenter, then either loads a separate
 * scene or instantiates a template under root. Because loading awaits, a newer switch can start
 * meanwhile; the older one then finds that CurrentPresenter has changed, gives up what it loaded
 * and returns false. Setup must run first, since it supplies root.
 */
namespace VEM.SceneManagement;

/// <summary>
/// Switches between screens. Those with a number below 1000 are templates under the main scene's root; the others are separate scenes.
/// </summary>
public sealed class SceneService : SceneController.IService
{
    const int FirstScene = 1000;
    /// <summary>
    /// The first lookup isn't a retry, so a template is looked up at most 11 times before the error
    /// popup.
    /// </summary>
    const int RetryCountMax = 10;

    readonly LinkedList<IHistoryModel> history = [];
    SceneObject root = null!;
    SceneObject? currentScreenScope;
    /// <summary>
    /// The key of the last template requested through AssetWrapper. It stays cached until the next
    /// such request, even while a built-in screen is shown.
    /// </summary>
    string? prevTemplateKey;

    public IPresenterModel? CurrentPresenter { get; private set; }

    public PresenterBase? Screen => currentScreenScope?.GetInChildren<LifetimeScope>()?.EntryPoint as PresenterBase;

    public Task<bool> Setup(SceneObject root, ISceneModel firstScene)
    {
        this.root = root;
        return Switch(firstScene);
    }

    public async Task<bool> OnEnd(ISceneModel nextScene)
    {
        if (CurrentPresenter is { Presenter: var current } && (int)current >= FirstScene)
            await GameScenes.Unload(current.ToString());
        else
            // Destroy the old screen now. It clears the answers of the server, and must not clear those that the next screen fetches.
            currentScreenScope?.DestroyNow();
        // Only Stand assigns this field, so Screen is null during the switch and for as long as a
        // separate scene is shown.
        currentScreenScope = null;
        return await Switch(nextScene);
    }

    public IHistoryModel? GetLastHistory() => history.Last?.Value;

    public void RemoveLastHistory()
    {
        if (history.Count > 0)
            history.RemoveLast();
    }

    public void HistoryClear() => history.Clear();

    static bool IsBuiltIn(Presenter screen) => screen is Presenter.PreStart or Presenter.Title or Presenter.Maintenance;

    static string BuiltInPath(Presenter screen) => $"Prefab/Presenter/{screen}";

    static string KeyOf(Presenter screen) =>
        (int)screen >= FirstScene ? GameScenes.KeyOf(screen.ToString()) : $"Assets/Prefabs/Presenter/{screen}.prefab";

    async Task<bool> Switch(ISceneModel scene)
    {
        // Set this before the first await, so that an older switch sees the new target. Models are
        // compared by reference, so opening the same screen with a new model also overtakes.
        CurrentPresenter = scene.Next;
        if (scene.History is { } entry)
            history.AddLast(entry);
        if (scene.IsRelease)
        {
            await Clock.NextFrame();
            AssetMemory.UnloadUnused();
        }
        // Another switch can only have begun here if the release above waited for a frame.
        if (IsOvertaken(scene))
            return false;
        Presenter screen = scene.Next.Presenter;
        VEMDebug.Log($"Go To {screen}");
        if ((int)screen >= FirstScene)
            return await EnterScene(scene);
        PrepareOutGame();
        for (int retries = 0; retries <= RetryCountMax; retries++)
        {
            if (await FindTemplate(screen) is { } template)
                return Stand(scene, template);
            VEMDebug.LogError($"参照失敗 : {screen}.prefab  リトライ");
            await Clock.NextFrame();
            if (IsOvertaken(scene))
                return false;
        }
        await HttpClient.ErrorPopup("");
        return false;
    }

    /// <summary>Returns whether another switch has begun while the screen was loading, such as to the title after an error.</summary>
    bool IsOvertaken(ISceneModel scene) => CurrentPresenter != scene.Next;

    bool Stand(ISceneModel scene, Template template)
    {
        if (!IsOvertaken(scene))
        {
            currentScreenScope = template.Instantiate(root);
            return true;
        }
        // Built-in templates don't come from AssetWrapper, so they have no cache entry to release.
        if (!IsBuiltIn(scene.Next.Presenter))
            AssetWrapper<Template>.ReleaseCache(KeyOf(scene.Next.Presenter));
        return false;
    }

    static void PrepareOutGame()
    {
        LoadingController.EnabledOverlayUIManager(false);
        PrepareCanvases(false);
        GameCameraManager.Instance.SettingOutGameCamera();
    }

    static void PrepareCanvases(bool isBattle)
    {
        FadeManager.Existing?.EnabledOverlayUIManager(isBattle);
        GameManager.Existing?.RootCanvasController.SettingCanvas(null, isBattle);
    }

    async Task<Template?> FindTemplate(Presenter screen)
    {
        if (IsBuiltIn(screen))
            return Templates.Get(BuiltInPath(screen));
        // On a retry this is the key that has just failed, so its entry is released before the
        // same key is loaded again.
        if (prevTemplateKey is not null)
            AssetWrapper<Template>.ReleaseCache(prevTemplateKey);
        prevTemplateKey = KeyOf(screen);
        return (await AssetWrapper<Template>.Load(prevTemplateKey, default))?.Value;
    }

    async Task<bool> EnterScene(ISceneModel scene)
    {
        string name = scene.Next.Presenter.ToString();
        LoadingController.EnabledOverlayUIManager(true);
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        if (!await GameScenes.Load(name))
        {
            await HttpClient.ErrorPopup("");
            return false;
        }
        // The scene is already loaded at this point, so an overtaken switch must unload it itself,
        // and must leave canvases and camera to the newer one.
        if (IsOvertaken(scene))
        {
            await GameScenes.Unload(name);
            return false;
        }
        PrepareCanvases(true);
        GameCameraManager.Instance.SettingInGameCamera();
        return true;
    }
}
