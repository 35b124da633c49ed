using VEM.Novel;
using VEM.Story;

namespace VEM.Tests;

/// <summary>Tests of reading on the scenario screen.</summary>
public sealed class ScenarioTests : IDisposable
{
    readonly PlayHost play = new();
    Task<ScenarioEnd> reading = null!;

    public void Dispose() => play.Dispose();

    ScenarioEngine Novel => play.Novel;
    string Page => Novel.Window.Object.GetInChildren<Label>()!.Text;
    static SoundManager Sound => SoundManager.Instance;

    void Read(string rows, bool loadVoice = true)
    {
        play.Add(new Dictionary<string, string> { ["Assets/AssetBundles/Adventure/Test.chapter.asset"] = $"@scenario Test\n{rows}" });
        reading = play.Read("Test", "*test", loadVoice);
        play.Settle();
    }

    void Tap()
    {
        play.Host.Tap(Vector2.Zero);
        play.Host.Run(0.05);
    }

    void Menu(string button)
    {
        if (!play.Sees(button))
            play.Tap("メニュー");
        play.Tap(button);
    }

    SkeletonGraphic Figure(string name) => ((ScenarioSkeletonObject)Novel.Layers.Find(name)!.Body).SkeletonUi;

    [Fact]
    public void A_tap_finishes_the_page_and_the_next_one_turns_it()
    {
        string slow = new('あ', 80);
        Read($"{slow}\n二");
        Tap();
        Assert.Equal((slow, false), (Page, Novel.Window.IsTyping));
        play.Host.Run(10);
        Assert.Equal(slow, Page);
        Tap();
        Assert.Equal("二", Page);
        play.Host.Run(0.3);
        Tap();
        Assert.Equal(new ScenarioEnd(IsSkip: false, IsFast: false), play.Host.Await(reading));
        Assert.False(play.Sees("オート"));
    }

    [Fact]
    public void A_long_stroke_of_the_wheel_turns_one_page()
    {
        Read("一\n二\n三\n四");
        foreach (string page in new[] { "二", "三" })
        {
            for (int i = 0; i < 30; i++)
            {
                play.Host.Loop.Input.Report(0, TouchPhase.Wheel, Vector2.Zero, wheel: new Vector2(0, -0.2f));
                play.Host.Step();
            }
            Assert.Equal(page, Page);
            play.Host.Run(0.3);
        }
    }

    [Fact]
    public void A_double_click_hides_the_window_and_the_next_tap_shows_it()
    {
        Read("一\n二");
        play.Tap("メニュー");
        Vector2 hide = StageSearch.MiddleOf(play.Find("かくす")!);
        play.Host.Tap(hide);
        play.Host.Tap(hide);
        Assert.True(Novel.IsWindowHidden);
        play.Host.Run(0.3);
        Tap();
        Assert.Equal((false, "一"), (Novel.IsWindowHidden, Page));
    }

    [Fact]
    public void A_tap_that_was_meant_for_the_page_before_chooses_nothing()
    {
        Read("一\n? はい\n? いいえ\n二");
        Tap();
        play.Host.Tap(play.Find("はい")!);
        play.Host.Run(0.3);
        play.Host.Tap(play.Find("はい")!);
        Assert.Equal(2, Novel.Choices.Offered.Count);
        play.Host.Run(0.6);
        play.Tap("はい");
        Assert.Equal("二", Page);
    }

    [Theory]
    [InlineData("オート", false)]
    [InlineData("早送り", true)]
    public void Without_the_reader_it_goes_on_up_to_a_real_choice(string button, bool isFast)
    {
        Read("あかり 笑: 一\n/wait tap\n/send 合図 wait\n? うん\n二\n? はい\n? いいえ\n三");
        play.Tap(button);
        play.Host.Run(30);
        Assert.Equal(("二", 2), (Page, Novel.Choices.Offered.Count));
        play.Tap("いいえ");
        Assert.Equal(new ScenarioEnd(IsSkip: false, isFast), play.Host.Await(reading));

        play.Settle();
        Read("一\n二");
        play.Host.Run(10);
        Assert.Equal(("一", false), (Page, AdventureController.View!.speedButton.IsOn));
    }

    [Fact]
    public void Skipping_ends_even_an_endless_scenario_and_leaves_nothing_behind()
    {
        Read("/music 日常\n/scene 港 雨\n/ambience 雨\n/se 時計 loop\nあかり+ 笑 sub=eff_1: 一\n*again\n/jump again");
        Assert.True(Sound.BgSe[0].IsPlaying && Sound.Bgm.Any(channel => channel.IsPlaying));
        Tap();
        Menu("スキップ");
        Assert.True(play.Host.Await(reading).IsSkip);
        Assert.Empty(AssetWrapper<SkeletonData>.GetCache());
        Assert.DoesNotContain([.. Sound.Bgm, .. Sound.BgSe, .. Sound.Voice, .. Sound.Se], channel => channel.IsPlaying && channel.Loop);
    }

    [Theory]
    [InlineData("Nowhere", "Main00001")]
    [InlineData("MainScenario/MainScenario0000", "Nothing")]
    public void A_scenario_that_is_not_there_ends_at_once(string chapter, string label)
    {
        Assert.True(play.Read(chapter, label).IsCompletedSuccessfully);
        Assert.False(play.Sees("オート") || LoadingController.IsShow());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_picture_that_cannot_be_fetched_holds_the_scenario_until_the_player_answers(bool retries)
    {
        // Pictures are loaded some commands ahead, so put more commands between the first page and the picture.
        string pause = string.Concat(Enumerable.Repeat("/wait 0\n", 12));
        Read($"一\n{pause}あかり: 二");
        BundleProvider working = Catalogue.Main!.Provider;
        Catalogue.Main.Provider = new DeadLine(Catalogue.Main.Cache);
        Tap();
        play.WaitFor("リトライ");
        Assert.Equal("一", Page);

        Catalogue.Main.Provider = working;
        play.Host.Tap(play.Find(retries ? "リトライ" : "タイトル")!);
        if (retries)
            Assert.True(play.Host.RunUntil(() => Page == "二" && Figure("あかり").Data is not null));
        else
            Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.PreStart && !play.Sees("オート")));
    }

    sealed class DeadLine(BundleCache cache) : BundleProvider(cache, password: "")
    {
        public override Task<IBundleResource> Provide(BundleRequest request) =>
            Task.FromException<IBundleResource>(new RemoteException("The line is dead."));
    }

    [Fact]
    public void The_speaker_is_lit_and_the_longest_silent_gives_way_to_a_fourth()
    {
        Read("/in あかり るり こはく\nあかり 驚: 一\nましろ: 二\nじん 声: 三");
        Assert.Equal(("face3", true), (Figure("あかり").Skeleton!.Skin!.Name, Figure("るり").Color.Red < Figure("あかり").Color.Red));
        play.TurnPage();
        play.TurnPage();
        play.Host.Run(1);
        IEnumerable<GraphicObject> standing = Novel.Layers.Object.GetAllInChildren<GraphicObject>().OrderBy(each => each.Place.Position.X);
        Assert.Equal("あかり ましろ こはく", string.Join(' ', standing.Select(each => each.Object.Name)));
        Assert.Equal(Figure("あかり").Color, Figure("ましろ").Color);
    }

    [Fact]
    public void Rows_steer_a_figure()
    {
        Read(
            """
            くれは+ sub=eff_1,weapon_1 speed=2: 一
            くれは+ sub=eff_1: 二
            しずくゼリー anim=down end=Delete:
            /wait anim
            三
            """
        );
        Assert.Equal(
            (null, "weapon_1", 2),
            (Figure("くれは").State!.Current(1), Figure("くれは").State!.Current(2)!.Animation.Name, Figure("くれは").TimeScale)
        );
        play.TurnPage();
        play.Settle();
        Assert.Equal((0, 4), (Figure("くれは").State!.LastTrack, Novel.Layers.Object.GetAllInChildren<SkeletonGraphic>().Count));
        play.TurnPage();
        Assert.Equal(("三", null), (Page, Novel.Layers.Find("しずくゼリー")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_backlog_holds_the_scenario_and_replays_voices_if_there_are_any(bool loadVoice)
    {
        Read("あかり 笑: 一\n二\n三", loadVoice);
        play.TurnPage();
        Menu("ログ");
        Novel.Config.IsAuto = true;
        play.Host.Run(10);
        Assert.Equal(("二", true, loadVoice), (Page, play.Sees("一"), play.Sees("replay")));
        if (loadVoice)
        {
            play.Host.Tap(play.Find("replay")!);
            Assert.True(play.Host.RunUntil(() => Sound.IsPlayVoice(0)));
        }
        play.Back();
        play.Host.Await(reading);
    }

    [Theory]
    [InlineData(true, "一")]
    [InlineData(false, "二")]
    public void Auto_waits_for_the_voice_if_the_reader_wants(bool waits, string page)
    {
        Read("始\nあかり voice=0044: 一\n二\n? はい\n? いいえ");
        play.TurnPage();
        Assert.True(play.Host.RunUntil(() => Sound.IsPlayVoice(0)));
        Novel.Config.IsAuto = true;
        Novel.Config.AutoSpeed = 1;
        Novel.Config.AutoWaitsForVoice = waits;
        play.Host.Run(0.3);
        Assert.Equal(page, Page);
    }

    [Fact]
    public void Auto_waits_for_a_voice_that_still_loads()
    {
        Read("始\nあかり voice=0044: 一\n二\n? はい\n? いいえ");
        Novel.Config.IsAuto = true;
        Novel.Config.AutoSpeed = 1;
        Novel.Config.MessageSpeed = 1;
        Assert.True(play.Host.RunUntil(() => Sound.IsPlayVoice(0), 5));
        Assert.Equal("一", Page);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_voice_goes_on_over_the_next_page_if_the_reader_wants(int setting, bool goesOn)
    {
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_AutoText, setting);
        Read("始\nあかり voice=0044: 一\n二");
        play.TurnPage();
        Assert.True(play.Host.RunUntil(() => Sound.IsPlayVoice(0)));
        play.TurnPage();
        Assert.Equal(("二", goesOn), (Page, Sound.IsPlayVoice(0)));
    }

    [Fact]
    public void A_hidden_window_comes_back_with_the_same_page()
    {
        Read("一\n二");
        Menu("かくす");
        Assert.False(play.Sees("一"));
        Tap();
        Assert.True(play.Sees("一"));
    }

    [Fact]
    public void The_settings_hold_the_scenario_and_apply_when_they_close()
    {
        Read("一\n二");
        Menu("設定");
        Novel.Config.IsAuto = true;
        play.Host.Run(10);
        Assert.Equal("一", Page);
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_WindowAlpha, 100);
        play.Back();
        play.Host.Await(reading);
        Assert.Equal(0, Novel.Config.WindowTransparency);
    }

    [Fact]
    public void Every_title_hides_the_buttons_and_gives_them_back()
    {
        Read("始\n/title: 第1話,はじまり\n中\n/title: 第一章,おわり,P\n/title: 題だけ\n終");
        foreach ((string title, string page) in new[] { ("はじまり", "中"), ("おわり", "終") })
        {
            Tap();
            play.WaitFor(title);
            Assert.False(play.Sees("オート"));
            Assert.True(play.Host.RunUntil(() => Page == page));
            play.Host.Run(1);
            Assert.Equal((true, false), (play.Sees("オート"), play.Sees(title)));
        }
    }

    [Fact]
    public void Stills_movies_and_pictures_to_tap_are_shown()
    {
        Read(
            """
            @texture 動く絵 Characters/ch_3100006/ch_3100006_m1_SkeletonData.asset type=SkeletonStill
            @texture 映画 /Video/AppealMovie/movie_0001.mp4
            あかり: 一
            /still 動く絵 anim=wait end=stop
            あかり 笑: 二
            /movie 映画
            ? picture=港: 港へ
                三
            """
        );
        play.TurnPage();
        Assert.Equal((null, 0), (Novel.Layers.Find("あかり"), Figure(LayerSet.BackgroundName).TimeScale));
        play.Host.Run(1);
        Tap();
        play.WaitFor("星のふる、ある夜のこと。");
        Tap();
        play.Host.Run(0.6);
        play.Tap("港へ");
        Assert.Equal(("三", false), (Page, play.Sees("Night")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_opening_movie_ends_by_itself_or_by_a_confirmed_skip(bool skips)
    {
        using var movie = new OpeningMoviePresenter();
        Assert.True(play.Host.Await(movie.Initialize(play.Host.Loop.Stage.Root)));
        Task end = movie.MovieStart();
        play.Host.Await(LoadingController.Hide());
        play.Host.Run(0.5);
        play.Tap("trigger");
        play.Tap("いいえ");
        Assert.False(end.IsCompleted);
        play.Tap("trigger");
        play.Tap(skips ? "はい" : "いいえ");
        play.Host.Await(end, skips ? 1 : 40);
        movie.Dispose();
        Assert.Equal(0, PopupController.GetPopupLength());
    }
}
