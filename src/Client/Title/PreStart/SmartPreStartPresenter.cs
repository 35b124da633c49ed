using System.Globalization;

namespace VEM.Title;

/// <summary>
/// The first screen of every start, to which the client also returns after a failure. It signs the player in with the platform and with the
/// game server, behind the loading overlay.
/// </summary>
public sealed class SmartPreStartPresenter(IPreStart model, PreStartView view) : RootPresenterBase<IPreStart, PreStartView>(model, view)
{
    const string NoServer =
        "ゲームデータを開けませんでした。\nゲームがすでに開いている場合は、\nそちらを閉じてからもう一度お試しください。";

    static KavGamesStoreSdkManager Platform => GameManager.Instance.KavSDKManager;

    protected override bool HasShell => false;

    /// <summary>Ends by switching to another screen, so this one never opens.</summary>
    protected override async Task Setup()
    {
        // If a restart has led here, wait until it has ended. That takes less than a frame.
        await Clock.Until(() => !HttpClient.IsRestarting, Gone);
        if (LoadingController.IsInitialized() && !LoadingController.IsLoadingPlay())
            await ShowLoading(isSimple: true);
        if (!await TextManager.Initialize())
            Abandon();
        view.CreateGameManger();
        await Clock.Until(() => GameManager.Instance.IsLoaded, Gone);
        BackGroundController.Hide();
        if (await GameLoop.Current.Context.Outside(FindServer()) is { } trouble)
            await HttpClient.ErrorPopup("There is no server to play on.", trouble);
        else if (await KavSDKSetUp() && await MakeRequest() is { } id)
            await Request(id);
        else
            await HttpClient.ErrorPopup("The player could not be signed in.");
    }

    /// <summary>Signs in with the platform. Returns whether that has succeeded.</summary>
    async Task<bool> KavSDKSetUp()
    {
        PlatformSettings platform = ClientSettings.Current.Platform;
        var settings = new KavGamesStoreSdkSettings
        {
            AppId = Platform.AppId,
            ConsumerKey = Platform.ConsumerKey,
            ConsumerSecret = Platform.ConsumerSecret,
            Environment = KavGamesStoreSdkManager.Environment,
            DevelopmentMode = KavGamesStoreSdkManager.DevelopmentMode,
            GameName = platform.GameName,
            OauthSignaturePublicKey = platform.OauthSignaturePublicKey,
            WebViewTimeoutMillis = 10000,
            MarketingEventIds = platform.MarketingEvents,
        };
        var start = await Answer<InitializeData>(callback => Platform.Login(settings, callback));
        return start.Status != InitializeResult.Error && (await Answer<SdkResult>(Platform.SDK.IsInitialized)).IsInitialized;
    }

    /// <summary>Waits for the server: a local one may still be starting.</summary>
    /// <returns>The message for the player if there is no server, or null.</returns>
    static async Task<string?> FindServer()
    {
        try
        {
            await ClientSettings.Connect();
            return null;
        }
        catch (Exception error)
        {
            VEMDebug.LogError(error);
            return error is NoServerException ? error.Message : NoServer;
        }
    }

    /// <summary>Asks the platform for the player's id; null if the platform doesn't know it.</summary>
    static async Task<int?> MakeRequest()
    {
        var me = new PeopleParameter
        {
            Guid = "@me",
            Selector = "@self",
            Fields = ["id", "nickname"],
            Count = 1,
        };
        var answer = await Answer<KavPeopleResult>(callback => Platform.SDK.People(me, callback));
        bool isKnown = int.TryParse(answer.Items.FirstOrDefault()?.Id, NumberStyles.None, CultureInfo.InvariantCulture, out int id);
        return isKnown && answer.Error is null ? id : null;
    }

    static Task<T> Answer<T>(Action<Action<T>> ask)
    {
        var answer = new TaskCompletionSource<T>();
        ask(answer.SetResult);
        return answer.Task;
    }

    /// <summary>Signs in with the game server, and opens the next screen.</summary>
    async Task Request(int id)
    {
        ClientSettings settings = ClientSettings.Current;
        Platform.SetPlatformUserId(id);
        HttpClient.Initialize(settings.ServerAddress, "", "");
        var request = new GameTokenRequest { platform_viewer_id = id };
        var tokens = (await Fetch(ApiName.GameToke, request)).result;
        HttpClient.Initialize(settings.ServerAddress, tokens.access_token, tokens.game_token);
        var player = (await Fetch<SignupRepository>(ApiName.SignUp)).result;
        GameManager.Instance.SetRating(settings.Rating);
        GameManager.Instance.SetGameToken(tokens.game_token);
        await ChangePresenter(
            new TitlePresenterElementModel(Presenter.PreStart, player.is_agree_to_terms.IsSet(), IsDirectlyLoadPopup: false),
            player.tutorial_id
        );
    }

    async Task ChangePresenter(IPresenterElementsModel element, int tutorialId)
    {
        if (RepositoryClient.Envelope is { maint_data: { maint_flg: > 0 } maintenance })
        {
            await GoTo(Presenter.Maintenance, new MaintenancePresenterElements(maintenance.title, maintenance.maint_msg));
            return;
        }
        GameManager.Instance.TutorialManager.InjectProgress(tutorialId);
        await GoTo(model.Next, element);
    }

    Task GoTo(Presenter screen, IPresenterElementsModel elements) => LeaveFor(screen, elements, comesBack: false);
}
