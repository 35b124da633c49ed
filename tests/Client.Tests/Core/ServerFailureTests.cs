using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that the player reads an explanation and can go on, whatever goes wrong with a call.</summary>
public sealed class ServerFailureTests : SignedInTestBase
{
    sealed record Failure(string Title, string Body, string Button, Interference? Change = null)
    {
        public Action<GameServer>? Prepare { get; init; }

        /// <summary>The title of the platform's page that opens after the dialog.</summary>
        public string? Page { get; init; }
        public bool StartsAnew { get; init; } = true;

        /// <summary>Whether the server doesn't answer before the end of the test.</summary>
        public bool IsSilent { get; init; }
    }

    const string Unknown = "エラーが発生しました。";
    const string Lost = "通信エラーが発生しました。";
    const string Updated = "データが更新されました。 \r\nタイトルへ戻ります。";

    static readonly Dictionary<string, Failure> failures = new()
    {
        ["no server"] = new("エラー", Lost, "タイトル") { Prepare = _ => HttpClient.Initialize("http://127.0.0.1:9", "", "") },
        ["an address in the open"] = new("エラー", Lost, "閉じる") { Prepare = _ => HttpClient.Initialize("http://192.0.2.1", "", "") },
        ["a broken connection"] = new("エラー", Lost, "閉じる", new() { BreakOff = true }),
        ["silence"] = new("エラー", Lost, "閉じる") { IsSilent = true },
        ["an error status"] = new("エラー", Unknown, "閉じる", new() { Status = 500 }),
        ["maintenance with an error status"] = new(
            "確認",
            "メンテナンスに入りました。",
            "閉じる",
            new() { Status = 503, Body = "{\"code\":1000,\"maint_data\":{\"maint_flg\":1}}" }
        ),
        ["nonsense"] = new("エラー", Unknown, "閉じる", new() { Body = "<html>Welcome to this café</html>" }),
        ["half an answer"] = new("エラー", Unknown, "閉じる", new() { Body = "{\"code\":1000,\"result\":" }),
        ["another answer"] = new("エラー", Unknown, "閉じる", new() { Body = "{\"code\":1000,\"result\":[1]}" }),
        ["maintenance"] = new("確認", "メンテナンスに入りました。", "閉じる", Envelope(common => common.maint_data.maint_flg = 1)),
        ["an envelope with another result"] = new(
            "確認",
            Updated,
            "閉じる",
            new() { Body = "{\"code\":1000,\"is_not_received_login_bonus\":1,\"result\":[]}" }
        ),
        ["a newer version"] = new(
            "確認",
            "最新のバージョンが公開されています。\r\n更新をお願いいたします。",
            "閉じる",
            Envelope(common => common.pfm_data.min_app_ver = "1.10.0")
        )
        {
            Page = "アップデート",
        },
        ["new assets"] = new("確認", Updated, "閉じる", Envelope(common => common.pfm_data.asset_hash = "2")),
        ["a login bonus"] = new("確認", Updated, "閉じる", Envelope(common => common.is_not_received_login_bonus = 1)),
        ["a refusal"] = new("エラー", "だめです。", "閉じる", Refusal(5000)),
        ["data changed elsewhere"] = new("更新", "だめです。", "タイトルへ", Refusal(2002)),
        ["a notice"] = new("エラー", "だめです。", "閉じる", Refusal(6003)) { StartsAnew = false },
    };

    static Interference Envelope(Action<CommonRepository> change) =>
        new()
        {
            Envelope = common =>
            {
                common.code = 1000;
                change(common);
            },
        };

    static Interference Refusal(int code) => Envelope(common => (common.code, common.error_msg) = (code, "だめです。"));

    readonly ManualResetEventSlim isOver = new();

    public override void Dispose()
    {
        isOver.Set();
        base.Dispose();
    }

    void Silence()
    {
        HttpClient.Service = new WebService { Timeout = TimeSpan.FromSeconds(0.1) };
        HttpClient.Initialize(Server.Address, "", "");
        Server.Interfere = _ =>
        {
            isOver.Wait();
            return null;
        };
    }

    public static TheoryData<string, bool> Cases
    {
        get
        {
            var cases = new TheoryData<string, bool>();
            foreach (string name in failures.Keys)
            {
                cases.Add(name, false);
                cases.Add(name, true);
            }
            return cases;
        }
    }

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_player_reads_what_happened_and_goes_on(string name, bool isPaused)
    {
        Failure failure = failures[name];
        Server.Interfere = _ => failure.Change;
        failure.Prepare?.Invoke(Server);
        if (failure.IsSilent)
            Silence();
        // Cover the screen with the loading overlay, as a screen does while it waits for its data.
        Host.Await(LoadingController.Show(new LoadingModel(LoadingType.Simple)));
        FadeManager.Instance.FadeOut(0, FadeColor.black);
        Clock.Scale = isPaused ? 0 : 1;

        Task call = Call<HomeDataRepository>(ApiName.HomeData);
        Play.WaitFor(failure.Title);
        Assert.Contains(failure.Body, Play.Texts);
        Play.Tap(failure.Button);
        if (failure.Page is { } page)
        {
            Play.WaitFor(page);
            Play.Back();
        }
        Host.Await(call);
        Assert.Equal(0, PopupController.GetPopupLength());
        Assert.Equal(failure.StartsAnew ? Presenter.PreStart : Presenter.Home, Play.Screen);
        Assert.Equal(isPaused && !failure.StartsAnew ? 0 : 1, Clock.Scale);
    }

    /// <summary>The calls never reached the server, so they can be sent again without anything being done twice.</summary>
    [Fact]
    public void Calls_without_a_connection_share_one_question_and_are_sent_again()
    {
        IWebService connected = HttpClient.Service;
        HttpClient.Service = new WebService();
        HttpClient.Initialize("http://127.0.0.1:9", "", "");
        Task<HomeDataRepository?> home = RepositoryClient.Get<RequestBase, HomeDataRepository>(ApiName.HomeData, new RequestBase());
        Task<UnitListRepository?> units = RepositoryClient.Get<RequestBase, UnitListRepository>(ApiName.UnitList, new RequestBase());
        Task<HomeDataRepository?> told = RepositoryClient.Tell<HomeDataRepository>(ApiName.HomeData, new RequestBase());
        Play.WaitFor(Lost);
        Assert.Null(Host.Await(told));
        Assert.Equal(1, PopupController.GetPopupLength());

        HttpClient.Service = connected;
        Play.Tap("リトライ");
        Assert.NotNull(Host.Await(home));
        Assert.NotNull(Host.Await(units));
    }

    [Fact]
    public void Failures_at_once_make_one_dialog_and_one_restart()
    {
        Server.Interfere = _ => new() { Status = 500 };
        Task calls = Task.WhenAll(
            Call<HomeDataRepository>(ApiName.HomeData),
            Call<UnitListRepository>(ApiName.UnitList),
            Call<MissionListRepository>(ApiName.MissionList)
        );
        Play.WaitFor("エラー");
        Assert.Equal(1, PopupController.GetPopupLength());

        Play.Tap("閉じる");
        Host.Await(calls);
        Host.Run(1);
        Assert.Equal((1, 0), (Scenes.Changes, PopupController.GetPopupLength()));
    }

    /// <summary>
    /// The popup with recommended products is on the highest layer and calls the server, so an error must appear above it.
    /// </summary>
    [Fact]
    public void A_failure_is_told_over_every_popup()
    {
        var offers = new PopupDialogModel(PopupLayer.Third, ["買う"], "", "", PopupButtons.CrossNoYes, false);
        Host.Await(PopupController.Show<PopupDialogPresenter>(offers));
        Server.Interfere = _ => Refusal(6003);
        Task call = Call<HomeDataRepository>(ApiName.HomeData);
        Play.WaitFor("だめです。");
        Play.Tap("閉じる");
        Host.Await(call);
        Assert.True(PopupController.IsOpen(offers));
    }

    [Fact]
    public void A_failure_over_a_battles_menu_leaves_the_game_at_its_usual_speed()
    {
        Clock.Scale = 2;
        GameManager.Instance.Pause(true);
        var menu = new PopupDialogModel(PopupLayer.First, ["リタイア"], "", "", PopupButtons.CrossNoYes, false);
        Host.Await(PopupController.Show<PopupDialogPresenter>(menu))
            .Subscribe(answer => PopupController.HideBattle(answer, ignoreTimescale: true).Forget());

        Server.Interfere = _ => new() { Status = 500 };
        Task call = Call<HomeDataRepository>(ApiName.HomeData);
        Play.WaitFor("エラー");
        Play.Tap("閉じる");
        Host.Await(call);
        Assert.Equal((1, 0), (Clock.Scale, PopupController.GetPopupLength()));
    }

    [Fact]
    public void A_screens_own_failure_ends_the_same_way()
    {
        Host.Await(HttpClient.ErrorPopup("A template is missing."));
        // A notice doesn't close before it can be noticed.
        Host.Run(0.5);
        Play.Tap("閉じる");
        Assert.True(Host.RunUntil(() => Play.Screen == Presenter.PreStart));
    }

    [Fact]
    public void A_battles_results_arrive_whatever_the_envelope_says()
    {
        Server.Interfere = _ => new() { Body = "{\"code\":5000,\"result\":{\"battle_result_type\":1}}" };
        Assert.Equal(1, Host.Await(EndBattle())!.result.battle_result_type);
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    /// <summary>
    /// The server keeps the battle open until it has stored the report, so the report can be sent again. If only the answer was lost, the
    /// server repeats it.
    /// </summary>
    [Fact]
    public void A_battles_report_that_the_server_could_not_take_or_answer_is_sent_again()
    {
        foreach (
            Interference mishap in (Interference[])
                [new() { Refusal = new Refusal("だめです。") }, new() { BreakOff = true }, new() { Status = 500 }]
        )
        {
            Play.Arrange(call => call.Spar("forest-3"));
            Server.Interfere = _ => mishap;
            Task<BattleEndRepository?> end = EndBattle();
            Play.WaitFor("リトライ");
            Server.Interfere = null;
            Play.Tap("リトライ");
            Assert.NotEqual(0, Host.Await(end)!.result.battle_result_type);
        }
    }

    [Fact]
    public void A_battles_report_may_be_given_up()
    {
        Server.Interfere = _ => Refusal(5000);
        Task<BattleEndRepository?> end = EndBattle();
        Play.WaitFor("リトライ");
        Play.Tap("タイトル");
        Assert.Null(Host.Await(end));
        Assert.True(Host.RunUntil(() => Play.Screen == Presenter.PreStart));
    }

    static Task<BattleEndRepository?> EndBattle() =>
        RepositoryClient.Get<BattleEndRequestEntity, BattleEndRepository>(ApiName.BattleEnd, new BattleEndRequestEntity());

    /// <summary>
    /// The guide's message is above all screens, even the title, and waits for a tap. A restart must therefore remove it.
    /// </summary>
    [Fact]
    public void A_restart_sends_the_guide_away()
    {
        TutorialManager guide = GameManager.Instance.TutorialManager;
        Host.Await(guide.ShowMessageBox(index: 9, isClickClose: true));
        Assert.NotNull(guide.AskedTouch);
        HttpClient.Restart();
        Host.Run(1);
        Assert.Null(guide.AskedTouch);
    }

    [Fact]
    public void An_answer_from_before_a_restart_changes_nothing()
    {
        Server.Interfere = _ => Refusal(5000);
        Task call = Call<HomeDataRepository>(ApiName.HomeData);
        HttpClient.Restart();
        RepositoryClient.Clear();
        Host.Await(call);
        Host.Run(1);
        Assert.Null(RepositoryClient.Get(ApiName.Common));
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    static async Task Call<TAnswer>(ApiName name)
        where TAnswer : class, IResult => Assert.Null(await RepositoryClient.Get<RequestBase, TAnswer>(name, new RequestBase()));
}
