namespace VEM.Main;

/// <summary>Starts the client: it builds the shell that every screen shares and opens the first screen.</summary>
public sealed class MainGameController : Component
{
    [FromTemplate]
    public SceneObject root = null!;

    /// <summary>The popup layers, lowest first.</summary>
    [FromTemplate]
    public SceneObject[] popupTransform = null!;

    [FromTemplate]
    public SceneObject loadingCanvas = null!;

    [FromTemplate]
    public SceneObject backGroundCanvas = null!;

    [FromTemplate]
    public SceneObject HeaderRoot = null!;

    [FromTemplate]
    public SceneObject FooterRoot = null!;

    [FromTemplate]
    public SceneObject AdvRoot = null!;

    protected override void Start() => StartUp().Forget();

    async Task StartUp()
    {
        LoadingController.Initialize(loadingCanvas);
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        PopupController.Setup(popupTransform[0], popupTransform[1], popupTransform[2]);
        while (!await BuildShell())
        {
            // Nothing works without the shell, so the player is told and can try again.
            await StartUpNotice.Show(Object);
        }
        await SceneController.Setup(root, new SceneModel(new PresenterModel(Presenter.PreStart, null), null, isRelease: true));
    }

    async Task<bool> BuildShell()
    {
        try
        {
            bool[] built = await Task.WhenAll(
                BackGroundController.Initialize(backGroundCanvas),
                HeaderController.Initialize(HeaderRoot),
                FooterController.Initialize(FooterRoot)
            );
            AdventureController.SetTransform(AdvRoot);
            return built.All(done => done);
        }
        catch (Exception error)
        {
            VEMDebug.LogError(error);
            return false;
        }
    }
}
