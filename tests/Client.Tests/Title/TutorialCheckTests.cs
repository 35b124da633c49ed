using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the way from the title into the game, at every step of the tutorial.</summary>
public sealed class TutorialCheckTests : IDisposable
{
    const string Screen = """
        <Group anchor="Stretch">
          <With.TestScreenScope/>
          <TestScreenView anchor="Stretch">
            <Use template="Kit/Button" id="ask"/>
            <VEMTextLabel id="answer"/>
          </TestScreenView>
        </Group>
        """;

    readonly PlayHost play = new();

    public TutorialCheckTests()
    {
        ComponentTypes.Add(typeof(TestScreenScope).Assembly);
        Templates.Read("Prefab/Presenter/Title", Screen);
    }

    public void Dispose() => play.Dispose();

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    void Enter(int step)
    {
        play.Player.Get<TutorialBook>().TutorialStep = step;
        Tutorial.InjectProgress(step);
        play.GoTo(Presenter.TutorialCheck);
    }

    [Theory]
    [InlineData(6, Presenter.Quest, 6)]
    [InlineData(7, Presenter.Quest, 7)]
    [InlineData(8, Presenter.Home, 9)]
    [InlineData(9, Presenter.Home, 9)]
    [InlineData(10, Presenter.Gacha, 10)]
    [InlineData(11, Presenter.Title, 11)]
    [InlineData(12, Presenter.LoginBonus, 12)]
    [InlineData(14, Presenter.LoginBonus, 14)]
    [InlineData(1000, Presenter.LoginBonus, 1000)]
    public void Each_step_leads_to_its_screen(int step, Presenter screen, int stepAfterwards)
    {
        Presenter[] screens = [Presenter.Quest, Presenter.Home, Presenter.Gacha, Presenter.LoginBonus];
        string[] keys = [.. screens.Select(each => $"Assets/Prefabs/Presenter/{each}.prefab"), GameScenes.KeyOf("Battle")];
        play.Add(keys.ToDictionary(key => key, _ => Screen));
        using IDisposable sortie = new SubScreen(QuestSubPresenterType.TeamTop, "", typeof(PresenterBase)).StandIn();
        Enter(step);
        Assert.Equal((screen, stepAfterwards), (play.Screen, Tutorial.GetCurrentProgress()));
        Assert.Equal(stepAfterwards, play.Player.Get<TutorialBook>().TutorialStep);
        if (SceneController.CurrentPresenter!.PresenterElementsModel is QuestMainPresenterElementsModel team)
            Assert.Equal((QuestSubPresenterType.TeamTop, Tutorial.GetBattleData(step - 4).StageId), (team.QuestType, team.StageId));
        if (screen == Presenter.Title)
            Assert.Equal(
                new TitlePresenterElementModel(Presenter.TutorialCheck, true, true),
                SceneController.CurrentPresenter.PresenterElementsModel
            );
    }

    [Fact]
    public void The_dream_leads_through_the_movie_into_the_morning()
    {
        play.ReadsScenarios = true;
        Enter(2);
        while (play.TurnPage()) { }
        play.WaitFor("その夜、空から星がこぼれた。");
        play.Tap("trigger");
        play.Tap("はい");
        play.WaitFor("？？？");
        Assert.Equal(4, Tutorial.GetCurrentProgress());
    }

    [Fact]
    public void After_the_download_the_game_begins()
    {
        play.Add(new Dictionary<string, string> { ["Assets/Prefabs/Presenter/LoginBonus.prefab"] = Screen });
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.Is_PreLoad, 1);
        Enter(11);
        Assert.Equal(
            (Presenter.LoginBonus, 1),
            (play.Screen, GameManager.Instance.SaveManager.GetValue(SaveManager.Key.IsPreTutorialDownload))
        );
    }

    [Theory]
    [InlineData(true, "通信エラーが発生しました。\nタイトルに戻ると、いまの場面をはじめからやりなおします。", "タイトル")]
    [InlineData(false, "混雑しています。", "閉じる")]
    public void A_step_that_could_not_be_saved_is_played_again(bool breaksOff, string message, string button)
    {
        Templates.Read("Prefab/Presenter/PreStart", Screen);
        var trouble = new Interference { BreakOff = breaksOff };
        if (!breaksOff)
            trouble = new Interference { Envelope = answer => (answer.code, answer.error_msg) = (Refusal.NoticeOnly, message) };
        play.Server.Interfere = name => name == ApiName.TutorialUpdate ? trouble : null;
        Enter(2);
        Assert.Equal((2, true), (Tutorial.GetCurrentProgress(), play.Sees(message)));
        play.Tap(button);
        Assert.Equal((Presenter.PreStart, 2), (play.Screen, Tutorial.GetCurrentProgress()));
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(13, 1000, 1000)]
    public void The_next_step_is_saved(int step, int client, int server)
    {
        play.Player.Get<TutorialBook>().TutorialStep = step;
        Tutorial.InjectProgress(step);
        Assert.True(play.Host.Await(Tutorial.UpdateProgress()));
        Assert.Equal(
            (client, server, false),
            (Tutorial.GetCurrentProgress(), play.Player.Get<TutorialBook>().TutorialStep, Tutorial.isNetConnect)
        );
    }

    [Fact]
    public void The_end_has_a_number_of_its_own_on_the_server()
    {
        play.Player.Get<TutorialBook>().TutorialStep = 13;
        Assert.True(play.Host.Await(Tutorial.UpdateProgress(14)));
        Assert.Equal(
            (14, 1000, false),
            (Tutorial.GetCurrentProgress(), play.Player.Get<TutorialBook>().TutorialStep, Tutorial.IsProgression())
        );
    }
}
