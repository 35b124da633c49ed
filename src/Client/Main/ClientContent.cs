using System.Text.Json;

namespace VEM.Main;

/// <summary>
/// Connects the engine with the client's built-in resources and components. Must be used before anything else of the client.
/// </summary>
public static class ClientContent
{
    /// <summary>
    /// The creation of the downloadable content, if it is still running: a game that was built from its source makes its own content. Null
    /// if the server has all content, as every remote server does.
    /// </summary>
    public static IContentMaking? Making { get; set; }

    const string MainScene = "Scene/Main";

    public static void Open(string resourcePack)
    {
        ComponentTypes.Add(typeof(Novel.ScenarioEngine).Assembly);
        ComponentTypes.Add(typeof(ClientContent).Assembly);
        AssetReaders.Register(Table<SkeletonAdjustAsset>);
        AssetReaders.Register(Table<GachaTopSkeletonAdjustAsset>);
        AssetReaders.Register(Table<SkeletonCharaBackEffect>);
        AssetReaders.Register(Table<HomeLines>);
        Resources.Pack = new ResourcePack(resourcePack);
        Pictures.Source = path => Resources.Load<Sprite>($"Pictures/{path}");
        Templates.Source = Resources.Load<string>;
    }

    /// <summary>Prepares the templates that are needed for the first frame. Runs in the background while the window opens.</summary>
    public static void Prepare()
    {
        Templates.Get(MainScene)?.Prepare();
        Templates.Get(LoadingPresenter.ViewTemplate)?.Prepare();
    }

    static T Table<T>(AssetSource source)
        where T : class => JsonSerializer.Deserialize<T>(source.Bytes()) ?? throw new InvalidDataException($"{source.Key} is empty.");

    /// <summary>Opens the catalogue of downloadable assets as soon as the settings are known.</summary>
    /// <param name="settings">Completes when <see cref="ClientSettings.Current"/> is set.</param>
    public static async Task Connect(Task settings)
    {
        await settings;
        string password = ClientSettings.Current.ContentPassword;
        var cache = new BundleCache(Path.Combine(Application.DataFolder, "content"));
        var content = new ContentSettings
        {
            Address = ClientSettings.Current.ContentAddress,
            Password = password,
            MustPlayerWait = () => LoadingController.MustPlayerWait,
        };
        Catalogue.Main = new Catalogue(content, cache) { Provider = new CustomBundleProvider(cache, password) };
        await Catalogue.Main.Start();
    }

    /// <summary>Creates the main scene, which starts everything else.</summary>
    public static SceneObject Start() =>
        (Templates.Get(MainScene) ?? throw new FileNotFoundException("The main scene is missing.")).Instantiate(
            GameLoop.Current.Stage.Root
        );
}
