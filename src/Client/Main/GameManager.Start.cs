namespace VEM.Core;

// Creates the managers, including those of the features.
public sealed partial class GameManager
{
    public MissionNoticeManager MissionNoticeManager { get; private set; } = null!;
    public KavGamesStoreSdkManager KavSDKManager { get; private set; } = null!;
    public TutorialManager TutorialManager { get; private set; } = null!;

    /// <summary>Creates the other managers. The order matters: later ones use earlier ones.</summary>
    protected override void Start()
    {
        ResourceManager = Make<ResourceManager>("Prefab/ResourceManager");
        SaveManager = Make<SaveManager>("Prefab/SaveManager");
        SoundManager = Make<SoundManager>("Prefab/SoundManager");
        MasterDataManager = Make<MasterDataManager>("Prefab/MasterDataManager");
        Make<Canvas>("Prefab/UI/TouchCanvas");
        AnimationSyncController = Make<AnimationSyncController>("Prefab/AnimationSyncController");
        MissionNoticeManager = MakeLayer<MissionNoticeManager>("Prefab/UI/MissionNoticeCanvas");
        MissionNoticeManager.Initialize();
        KavSDKManager = Make<KavGamesStoreSdkManager>("Prefab/KavSdkManager");
        KavSDKManager.Initialize();
        TutorialManager = MakeLayer<TutorialManager>("Prefab/UI/TutorialCanvas");
        TutorialManager.IniInitialize();
        AndroidController = Make<AndroidController>("Prefab/AndroidController", GameLoop.Current.Stage.Root);
        AndroidController.Initialize();

        gameConfig.SetFixedFrameRate();
        IsWide = Stage.Size.X > Stage.Size.Y * 2;
        RegisterCanvases();
        IsLoaded = true;
    }

    T Make<T>(string path, SceneObject? parent = null)
        where T : class
    {
        VEMDebug.Log($"Load {path}");
        Template template = Templates.Get(path) ?? throw new FileNotFoundException($"The built-in template {path} is missing.");
        return template.Instantiate<T>(parent ?? Object);
    }

    /// <summary>Creates a manager that draws on its own canvas.</summary>
    T MakeLayer<T>(string path)
        where T : Component
    {
        T manager = Make<T>(path);
        if (manager.Object.GetInParents<Canvas>() is { } canvas)
            RootCanvasController.AddCanvas(canvas);
        return manager;
    }

    void RegisterCanvases()
    {
        SceneObject?[] owners =
        [
            PopupController.GetLayer(PopupLayer.First),
            PopupController.GetLayer(PopupLayer.Second),
            BackGroundController.GetParent(),
            LoadingController.GetParent(),
            HeaderController.GetParent()?.Parent,
        ];
        foreach (SceneObject? owner in owners)
        {
            if (owner?.GetInParents<Canvas>() is { } canvas)
                RootCanvasController.AddCanvas(canvas);
        }
    }
}
