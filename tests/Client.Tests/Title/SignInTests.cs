using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the start of the client, up to the title screen.</summary>
public sealed class SignInTests : IDisposable
{
    readonly PlayHost play = new(fromStart: true);

    // Replace the title screen, which has its own tests.
    public SignInTests() => Templates.Read("Prefab/Presenter/Title", """<Group anchor="Stretch"/>""");

    public void Dispose() => play.Dispose();

    TitlePresenterElementModel AwaitTitle()
    {
        Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.Title), play.Describe());
        play.Host.Run(0.5);
        return (TitlePresenterElementModel)SceneController.CurrentPresenter!.PresenterElementsModel!;
    }

    [Fact]
    public void A_player_is_the_same_at_every_start()
    {
        Assert.Equal(new TitlePresenterElementModel(Presenter.PreStart, false, false), AwaitTitle());
        GameManager game = GameManager.Instance;
        int person = game.KavSDKManager.PlatformUserId;
        Assert.False(game.TutorialManager.IsProgression());
        play.Player.Get<TutorialBook>().HasAgreed = true;
        play.Player.Get<TutorialBook>().TutorialStep = 5;

        game.SaveManager.DeleteAll();
        HttpClient.Restart();
        play.Host.RunUntil(() => play.Screen == Presenter.PreStart);
        Assert.True(AwaitTitle().IsAgree);
        Assert.Single(play.Server.World.Accounts.All);
        Assert.True(PreferenceStore.Main!.FinishSaving());
        Assert.Equal(person, new PreferenceStore(Path.Combine(Application.DataFolder, "settings.json")).GetInt("KAV_VIEWER_ID"));
        Assert.Same(game, Assert.Single(play.Host.Loop.Stage.Root.GetAllInChildren<GameManager>()));
        Assert.Equal((5, true), (game.TutorialManager.GetCurrentProgress(), game.TutorialManager.IsProgression()));
    }

    [Fact]
    public void A_persons_number_is_on_the_disk_before_an_account_can_belong_to_it()
    {
        string settings = Path.Combine(Application.DataFolder, "settings.json");
        int kept = 0;
        new KavGamesStoreSdk().People(new PeopleParameter { Guid = "@me", Selector = "@self" }, _ =>
            kept = new PreferenceStore(settings).GetInt("KAV_VIEWER_ID")
        );
        AwaitTitle();
        Assert.Equal(GameManager.Instance.KavSDKManager.PlatformUserId, kept);
    }

    [Fact]
    public void During_maintenance_the_player_reads_what_the_server_says()
    {
        play.Server.Interfere = name =>
            name != ApiName.SignUp
                ? null
                : new Interference
                {
                    Envelope = answer =>
                        answer.maint_data = new()
                        {
                            maint_flg = 2,
                            title = "船の整備",
                            maint_msg = "18時まで",
                        },
                };
        play.WaitFor("船の整備");
        Assert.Equal((Presenter.Maintenance, true, false), (play.Screen, play.Sees("18時まで"), play.Sees("updateButton")));
    }

    [Fact]
    public void Without_a_server_the_player_reads_so_and_tries_again()
    {
        ClientSettings.Connect = () => Task.FromException(new IOException("The world is locked."));
        Assert.True(play.Host.RunUntil(() => play.Texts.Any(text => text.Contains("もう一度お試しください"))), play.Describe());
        play.Settle();
        ClientSettings.Connect = () => Task.CompletedTask;
        play.Host.Tap(play.Find("閉じる")!);
        AwaitTitle();
    }

    sealed class Platform : KavGamesStoreSdk
    {
        public InitializeResult Status { get; init; } = InitializeResult.IsAlreadyInitialized;
        public bool IsReady { get; init; } = true;
        public KavPeopleResult Me { get; init; } = new([new("12", "")]);

        public override void Initialize(KavGamesStoreSdkSettings settings, Action<InitializeData> callback) => callback(new(Status));

        public override void IsInitialized(Action<SdkResult> callback) => callback(new(true, IsReady));

        public override void People(PeopleParameter parameter, Action<KavPeopleResult> callback) => callback(Me);
    }

    static readonly Dictionary<string, Platform> failures = new()
    {
        ["no start"] = new() { Status = InitializeResult.Error },
        ["not started"] = new() { IsReady = false },
        ["an error"] = new() { Me = new([new("12", "")], new KavError("?")) },
        ["nobody"] = new() { Me = new([]) },
        ["no number"] = new() { Me = new([new("twelve", "")]) },
        ["too large a number"] = new() { Me = new([new("99999999999", "")]) },
    };

    public static TheoryData<string> Failures => [.. failures.Keys];

    [Theory]
    [MemberData(nameof(Failures))]
    public void When_the_platform_fails_the_player_reads_so_and_tries_again(string failure)
    {
        AwaitTitle();
        GameManager.Instance.KavSDKManager.SDK = failures[failure];
        HttpClient.Restart();
        play.WaitFor("エラーが発生しました。");
        GameManager.Instance.KavSDKManager.SDK = new Platform();
        play.Host.Tap(play.Find("閉じる")!);
        AwaitTitle();
        Assert.Equal(12, GameManager.Instance.KavSDKManager.PlatformUserId);
    }
}
