using VEM.Server;
using VEM.Title;

namespace VEM.Tests;

/// <summary>Tests of what happens on a day's first login: stamps, movies, and then the home screen.</summary>
public sealed class LoginBonusTests : IDisposable
{
    static readonly LoginBonus[] bonuses = Array.FindAll(LoginBonusTable.Values, bonus => bonus.Away is null);

    readonly PlayHost play = new();

    public LoginBonusTests()
    {
        play.Add(new Dictionary<string, string> { ["Assets/Prefabs/Presenter/Home.prefab"] = """<Label text="わが家"/>""" });
    }

    public void Dispose() => play.Dispose();

    static string RewardOf(LoginBonus bonus) => ItemTable.Find(bonus.Days[0].Id)!.Name;

    /// <summary>Watches the next stamp board from its stamp to the tap that closes it.</summary>
    void TakeBonus(LoginBonus bonus)
    {
        play.WaitFor("タップして次へ");
        play.WaitFor(RewardOf(bonus));
        play.Host.Tap(Vector2.Zero);
        play.WaitFor("あした");
        play.Host.Run(1.5);
        play.Host.Tap(Vector2.Zero);
    }

    void WaitForHome() => Assert.True(play.Host.RunUntil(() => play.Sees("わが家")), play.Describe());

    [Fact]
    public void Stamps_and_movies_lead_home()
    {
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.Config_Bgm, 40);
        play.GoTo(Presenter.LoginBonus);
        foreach (LoginBonus bonus in bonuses)
            TakeBonus(bonus);
        play.Host.RunUntil(() => play.Screen == Presenter.AppealMovie);
        play.Settle();
        Assert.Equal((true, 0.4f), (play.Find<VideoPlayer>()!.IsPlaying, play.Find<VideoPlayer>()!.Volume));
        play.Tap("trigger");
        play.Tap("skipTrigger");
        play.Tap("いいえ");
        Assert.Equal((Presenter.AppealMovie, true), (play.Screen, play.Sees("skipTrigger")));
        play.Tap("skipTrigger");
        play.Host.Tap(play.Find("はい")!);
        WaitForHome();
        Assert.True(SoundManager.Instance.Bgm[(int)SoundManager.BgmChannel.Home].IsPlaying);

        // Another login on the same day leads home immediately.
        SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.LoginBonus, null), null, true)).Forget();
        WaitForHome();
        Assert.All(bonuses, bonus => Assert.Equal(1, play.Player.Get<LoginBonusBook>().Cards[bonus.Id].Value.Stamps));
    }

    [Fact]
    public void A_skipped_bonus_makes_room_for_the_next_one()
    {
        // Begin with a black screen, as a story leaves it.
        FadeManager.Instance.FadeOut(0, FadeColor.black);
        play.GoTo(Presenter.LoginBonus);
        play.Host.Tap(play.Find("SkipButton")!);
        play.Host.Run(0.8);
        Assert.False(play.Sees(RewardOf(bonuses[0])) || FadeManager.Instance.IsFade);
        TakeBonus(bonuses[1]);
    }

    [Fact]
    public void Closing_the_game_between_two_boards_is_no_failure()
    {
        play.GoTo(Presenter.LoginBonus);
        play.Host.Tap(play.Find("SkipButton")!);
        play.Host.Run(0.1);
        play.Host.Loop.Stage.Dispose();
        Assert.False(VEM.Network.HttpClient.IsRestarting);
    }

    [Fact]
    public void A_screen_that_takes_its_place_between_two_boards_is_no_failure()
    {
        play.GoTo(Presenter.LoginBonus);
        play.Host.Tap(play.Find("SkipButton")!);
        play.Host.Run(0.1);
        SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Home, null), null, true)).Forget();
        WaitForHome();
        play.Settle();
        Assert.Equal((Presenter.Home, false), (play.Screen, VEM.Network.HttpClient.IsRestarting));
    }

    [Fact]
    public void The_first_login_bonus_is_a_step_of_the_tutorial()
    {
        play.Player.Get<TutorialBook>().TutorialStep = 12;
        GameManager.Instance.TutorialManager.InjectProgress(12);
        play.GoTo(Presenter.LoginBonus);
        Assert.Equal((13, 13), (play.Player.Get<TutorialBook>().TutorialStep, GameManager.Instance.TutorialManager.GetCurrentProgress()));
    }

    [Fact]
    public void Who_plays_past_midnight_is_led_to_the_new_stamps()
    {
        play.GoTo(Presenter.LoginBonus);
        play.Time.Advance(TimeSpan.FromDays(1));
        RepositoryClient.Get<RequestBase, HomeDataRepository>(ApiName.HomeData, new RequestBase()).Forget();
        play.WaitFor("データが更新されました。 \r\nタイトルへ戻ります。");
        play.Host.Tap(play.Find("閉じる")!);
        Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.PreStart));
    }

    [Theory]
    [InlineData(LoginBonusType.Nomal, 7, "0123456")]
    [InlineData(LoginBonusType.Event, 7, "0123567")]
    [InlineData(LoginBonusType.Comeback, 8, "01234567")]
    [InlineData(LoginBonusType.NewUser, 1, "0")]
    [InlineData(LoginBonusType.Countdown, 7, "0123567")]
    [InlineData(LoginBonusType.Countdown, 1, "2")]
    public void Each_kind_of_bonus_has_its_places_for_the_days(LoginBonusType type, int days, string places)
    {
        var view = Templates.Get("Assets/Prefabs/Presenter/LoginBonus.prefab")!.Instantiate<LoginBonusTopView>(play.Host.Loop.Stage.Root);
        view.Object.Parent!.Get<LoginBonusLifetimeScope>()!.Enabled = false;
        var bonus = new LoginBonusDataEntity
        {
            login_bonus_type = (int)type,
            start_date = "",
            end_date = "2026/04/30",
            login_bonus_detail_list = [.. Enumerable.Range(1, days).Select(day => new LoginBonusListItemEntity { login_bonus_no = day })],
        };
        play.Host.Await(view.ChangeView(new LoginBonusDataModel(bonus)));
        LoginBonusBoardView board = view.Object.GetAllInChildren<LoginBonusBoardView>().Single(each => each.Object.IsActive);
        var shown = board
            .Object.GetAllInChildren<LoginBonusIconView>()
            .Index()
            .Where(icon => icon.Item.Object.ActiveSelf)
            .Select(icon => icon.Index);
        Assert.Equal(places, string.Concat(shown));
        Assert.DoesNotContain(play.Texts, text => text.Contains("2026"));
        // The bonus of this test has no pictures.
        play.Host.Excuse<MissingPictureException>();
    }
}
