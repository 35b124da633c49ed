using VEM.Battle;
using VEM.Rules.Battle;

namespace VEM.Tests;

public sealed class BattleMenuTests : IDisposable
{
    readonly PlayHost play = new();
    readonly Subject<Unit> button = new();
    readonly List<string> heard = [];
    ZORBattleMenuPopup? menu;

    public void Dispose()
    {
        menu?.Dispose();
        play.Dispose();
    }

    static bool IsPaused => GameManager.Instance.IsPauseGame;

    ZORBattleMenuPopup Make(BattleStartResultEntity? start = null)
    {
        play.StandInFor(Presenter.Shop);
        play.GoTo(Presenter.Shop);
        menu = new ZORBattleMenuPopup(
            new BattlePresenterElementsModel(
                start
                    ?? new()
                    {
                        quest_name = "第1章",
                        stage_name = "波止場",
                        class_type = 2,
                    }
            )
            {
                QuestType = QuestType.Main,
            }
        );
        menu.Listen(button);
        menu.OnClosed.Subscribe(_ => heard.Add("closed"));
        menu.OnRetireEnd.Subscribe(_ => heard.Add("retire"));
        menu.OnReStart.Subscribe(_ => heard.Add("restart"));
        menu.OnBattleSpeedChange.Subscribe(speed => heard.Add($"speed {speed}"));
        return menu;
    }

    void Open(BattleStartResultEntity? start = null)
    {
        Make(start);
        button.OnNext(Unit.Default);
        Assert.True(IsPaused);
        play.WaitFor("リタイア");
    }

    [Theory]
    [InlineData("リタイア", "closed retire")]
    [InlineData("リスタート", "closed restart")]
    public void Leaving_is_asked_first_and_the_battle_stands_still_until_then(string deed, string events)
    {
        Open();
        Assert.True(play.Sees("第1章 波止場(ハード)"), play.Describe());
        play.Tap(deed);
        play.Tap("キャンセル");
        Assert.True(IsPaused && heard is []);
        play.Tap(deed);
        play.Tap(deed);
        play.Host.Run(0.5);
        Assert.Equal((events, false, 0), (string.Join(' ', heard), IsPaused, PopupController.GetPopupLength()));
    }

    [Fact]
    public void The_menu_is_not_seen_again_after_a_yes()
    {
        Open();
        play.Tap("リタイア");
        play.Host.Tap(play.Find("リタイア")!);
        Assert.True(play.Host.RunUntil(() => !play.Sees("キャンセル"), seconds: 2));
        Assert.False(play.Sees("たたかいかた"));
    }

    [Fact]
    public void Saved_settings_tell_their_speed_and_the_menu_stays()
    {
        Open();
        play.Tap("設定");
        play.Tap("決定");
        play.Back();
        Assert.True(IsPaused && play.Sees("リタイア"));
        var cross = new Vector2(554, 134);
        play.Host.Tap(cross);
        play.Settle();
        Assert.Equal(["speed 0", "closed"], heard);
        Assert.False(IsPaused);
    }

    [Fact]
    public void A_question_that_is_swept_away_is_no_yes()
    {
        Open();
        play.Tap("リタイア");
        PopupController.RemoveAll();
        play.Host.Run(1);
        Assert.Equal(["closed"], heard);
    }

    [Fact]
    public void A_battle_that_ends_under_its_menu_leaves_no_pause_behind()
    {
        Open();
        menu!.Dispose();
        play.Host.Run(0.5);
        Assert.Equal((false, 0), (IsPaused, PopupController.GetPopupLength()));
    }

    [Fact]
    public void A_solo_raids_menu_lists_its_rounds()
    {
        Open(
            new()
            {
                quest_name = "星くずの巨人",
                wave_list = [new() { wave = 2 }],
                wave_score_list = [new() { wave = 1, score = 700 }, new() { wave = 2 }],
            }
        );
        Assert.Contains(play.Texts, text => text.StartsWith("700"));
    }

    [Theory]
    [InlineData("いいえ", ScenarioChoice.GiveUp)]
    [InlineData("はい", ScenarioChoice.Retry)]
    [InlineData("先に進む\n（クリア扱いにする）", ScenarioChoice.Pass)]
    public void A_lost_story_battle_waits_for_one_of_its_buttons(string answer, ScenarioChoice choice)
    {
        Task<ScenarioChoice> question = Make().AskScenarioRetry();
        play.WaitFor("はい");
        play.Back();
        Assert.False(question.IsCompleted);
        play.Tap(answer);
        Assert.Equal(choice, play.Host.Await(question));
    }

    [Theory]
    [InlineData(QuestType.Main, QuestCategory.Main, 1, 0, "スタミナが１消費")]
    [InlineData(QuestType.Patrol, QuestCategory.Main, 1, 0, "挑戦回数は減少しません")]
    [InlineData(QuestType.Event, QuestCategory.StoryEvent, (int)BattleMode.OnlyBoss, 0, "スタミナが１消費")]
    [InlineData(QuestType.Event, QuestCategory.StoryEvent, (int)BattleMode.OnlyBoss, 1, "ボスチケットは消費されません")]
    [InlineData(QuestType.Event, QuestCategory.StoryEvent, (int)BattleMode.Boss, 1, "ボスチケットは消費されません")]
    [InlineData(QuestType.Event, QuestCategory.SubdueEvent, (int)BattleMode.OnlyBoss, 0, "与えたダメージは破棄")]
    [InlineData(QuestType.Event, QuestCategory.SubdueEvent, (int)BattleMode.DamageChallenge, 0, "トータルダメージは記録されません")]
    public void Retiring_tells_what_it_costs(QuestType type, QuestCategory category, int mode, int costType, string told) =>
        Assert.Contains(told, QuestionOf(type, category, mode, costType));

    /// <summary>In these quests, a player who retires gets all of the stamina back, so the question mentions no price.</summary>
    [Theory]
    [InlineData(QuestType.Practice, QuestCategory.Search, (int)SearchQuestCountType.Rewardup)]
    [InlineData(QuestType.Event, QuestCategory.BossRush, 0)]
    public void Retiring_without_a_price_only_asks(QuestType type, QuestCategory category, int costType) =>
        Assert.Equal("リタイアしますが、よろしいですか？", QuestionOf(type, category, (int)BattleMode.Boss, costType));

    static string QuestionOf(QuestType type, QuestCategory category, int mode, int costType) =>
        RetireTexts.Of(
            new BattlePresenterElementsModel(new() { battle_mode = mode })
            {
                QuestType = type,
                QuestCategory = category,
                CostType = costType,
            }
        );
}
