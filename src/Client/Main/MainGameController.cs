namespace VEM.Main;

/// <summary>Starts the client: creates the parts that all screens share, such as header and footer, and opens the first screen.</summary>
[FromTemplate]
public sealed class MainGameController : Component
{
    public SceneObject root = null!;

    /// <summary>The parent objects of the popups, one for each layer, the lowest first.</summary>
    public SceneObject[] popupTransform = null!;

    public SceneObject loadingCanvas = null!;
    public SceneObject backGroundCanvas = null!;
    public SceneObject HeaderRoot = null!;
    public SceneObject FooterRoot = null!;
    public SceneObject AdvRoot = null!;

    protected override void Start() => StartUp().Forget();

    async Task StartUp()
    {
        LoadingController.Initialize(loadingCanvas);
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        PopupController.Setup(popupTransform[0], popupTransform[1], popupTransform[2]);
        while (!await BuildShell())
        {
            // Nothing works without these parts, so tell the player, and try again after a tap.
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
