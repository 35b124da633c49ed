using System.Globalization;

namespace VEM.Platform;

/// <summary>The client's access to the publishing platform: the sign-in, the platform's menus, and its check of players' texts.</summary>
public sealed class KavGamesStoreSdkManager : SingletonComponent<KavGamesStoreSdkManager>
{
    public const string Environment = "prod";
    public const string DevelopmentMode = "Service";

    static PlatformSettings Settings => ClientSettings.Current.Platform;

    public KavGamesStoreSdk SDK { get; set; } = new();
    public string AppId => Settings.AppId;
    public string ConsumerKey => Settings.ConsumerKey;
    public string ConsumerSecret => Settings.ConsumerSecret;

    /// <summary>The platform's id of the player who has signed in last.</summary>
    public int PlatformUserId { get; private set; }

    // Only registers the instance: the game manager creates it, so there is never a second one.
    protected override void Awake() => CheckInstance();

    public void Initialize()
    {
        var drawer = Templates.Get("Prefab/Common/KavNavigation/NavigationDrawer")!.Instantiate<NavigationDrawer>(Object);
        drawer.Init(SDK);
    }

    public void SetPlatformUserId(int id) => PlatformUserId = id;

    public void Login(KavGamesStoreSdkSettings settings, Action<InitializeData> callback) => SDK.Initialize(settings, callback);

    /// <summary>Opens the platform's form for questions. The task ends when it is closed.</summary>
    public Task OpenInquiry() => Open(Menu.Inquiry);

    /// <summary>Shows the player where to get a newer version of the game. The task ends when the page is closed.</summary>
    public Task OpenUpdate() => Open(Menu.ApplicationUpdate);

    Task Open(Menu menu)
    {
        var closed = new TaskCompletionSource();
        OpenMenu(menu, _ => closed.TrySetResult());
        return closed.Task;
    }

    public void OpenMenu(Menu menu, Action<SdkResult> callback) => SDK.OpenMenu(menu, callback);

    /// <summary>Lets the platform check a text that the player has written, before the game server gets it.</summary>
    /// <param name="callback">Called with the platform's id of the text; 0 if the text was not accepted.</param>
    public void KavSDKInspectionApi(string text, Action<int> callback)
    {
        var parameter = new InspectionParameter
        {
            AppId = AppId,
            Method = "POST",
            Text = text,
        };
        SDK.Inspection(parameter, answer => callback(NumberOf(answer)));
    }

    static int NumberOf(KavInspectionResult answer)
    {
        if (answer.Error is { } error)
        {
            VEMDebug.Log($"InspectionError : {error.Message}");
            return 0;
        }
        string? id = answer.Entries.FirstOrDefault()?.TextId;
        return int.TryParse(id, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
