using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;
using VEM.Story;

namespace VEM.Tests;

/// <summary>Tests of what happens before and after a fight.</summary>
public sealed class BattleSceneTests : BattleSceneTestBase
{
    const int FirstStage = 10001101;

    readonly List<ApiName> calls = [];

    public BattleSceneTests()
    {
        play.Server.Interfere = name =>
        {
            calls.Add(name);
            return null;
        };
        play.Host.FrameTime = 1.0 / 20;
        Store.SetBattleSpeed(3);
        Store.SetBattleAuto(true);
    }

    BattleStage Sortie(
        Action<BattleStartResultEntity>? adjust = null,
        StoryPresenterElementsModel? story = null,
        BattleBriefing? briefing = null
    )
    {
        var order = new BattleStartRequestEntity
        {
            quest_id = FirstStage / 1000,
            stage_id = FirstStage,
            team_id = 1,
        };
        BattleStartResultEntity setUp = play.Arrange(call => call.BeginBattle(order));
        adjust?.Invoke(setUp);
        return play.Fight(
            new BattlePresenterElementsModel(setUp)
            {
                Order = order,
                Difficulty = 1,
                QuestCategory = QuestCategory.Main,
                SubPresenterType = QuestSubPresenterType.MainStageList,
                Story = story,
                Briefing = briefing,
            }
        );
    }

    static void Hopeless(BattleStartResultEntity setUp) => setUp.wave_list[0].limit_turn = 1;

    void Menu(string choice)
    {
        play.Host.Tap(play.Find<ZORBattleSystemView>()!.Object.Child("menuButton")!);
        play.Settle();
        Assert.Equal(0, Clock.Scale);
        play.Tap(choice);
        play.Tap(choice);
    }

    BattleStage NextStage(BattleStage before)
    {
        Until(() => play.Find<BattleStage>() is { IsFighting: true } stage && stage != before);
        return play.Find<BattleStage>()!;
    }

    [Fact]
    public void A_win_leads_through_its_result_to_a_rematch_and_back_to_the_stages()
    {
        BattleStage first = Sortie();
        int seed = first.Main.Fight.SetUp.battle_seed;
        PlayOut(first);
        HurryTo("rematcBtn");
        BattleStage second = NextStage(first);
        Assert.NotEqual(seed, second.Main.Fight.SetUp.battle_seed);
        Assert.Equal(2, Clock.Scale);
        PlayOut(second);
        HurryTo("goToHomeNext");
        Until(() => play.Screen == Presenter.Quest);
        Assert.Equal(
            [ApiName.BattleEnd, ApiName.BattleStart, ApiName.BattleEnd],
            calls.Where(call => call is ApiName.BattleEnd or ApiName.BattleStart)
        );
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void A_refused_rematch_leads_to_the_team()
    {
        const string refusal = "この仲間は出撃できません。";
        BattleStage stage = Sortie(briefing: new BattleBriefing(new(), 0, [], new HistoryModel(Presenter.Preaparation, null)));
        PlayOut(stage);
        play.Server.Interfere = name => name == ApiName.BattleStart ? new() { Refusal = Refusal.Notice(refusal) } : null;
        HurryTo("rematcBtn");
        play.WaitFor(refusal);
        play.Tap("閉じる");
        Until(() => play.Screen == Presenter.Preaparation);
    }

    [Fact]
    public void A_fight_that_is_won_can_no_longer_be_given_up()
    {
        BattleStage stage = Sortie();
        Until(() => stage.IsWon, seconds: 600);
        play.Host.Tap(play.Find<ZORBattleSystemView>()!.Object.Child("menuButton")!);
        PlayOut(stage);
        Assert.Equal((BattleEndStatus.Win, 0), (stage.Main.EndStatus, PopupController.GetPopupLength()));
    }

    [Fact]
    public void Missions_wait_until_the_result_has_been_told()
    {
        const string banner = "missionAnimDirector";
        PlayOut(Sortie());
        play.WaitFor("VICTORY");
        play.Host.Run(2);
        Assert.False(play.Sees(banner));
        Until(() =>
        {
            play.Host.Tap(new Vector2(0, 350));
            play.Host.Run(0.3);
            return play.Sees("goToHomeNext");
        });
        play.WaitFor(banner);
    }

    [Fact]
    public void The_shop_is_a_detour_from_a_result_to_the_stages()
    {
        BattleStage stage = Sortie();
        play.Arrange(call => call.Pay(Reward.Stamina(call.Stamina()), Reward.Stones(call.Stones())));
        PlayOut(stage);
        HurryTo("rematcBtn");
        play.Settle();
        play.Host.Drag(new Vector2(-100, -120), new Vector2(-100, 300));
        play.Host.Run(1);
        play.Tap("使う", near: ItemTable.Get(ItemTable.Stone).Name);
        play.Tap("ショップへ");
        play.WaitFor("購入一覧");
        while (play.Screen == Presenter.Shop)
            play.Back();
        Assert.Equal(Presenter.Quest, play.Screen);
        Assert.True(play.Sees("ステージ 1"), play.Describe());
    }

    [Fact]
    public void A_restart_in_the_middle_of_a_blow_plays_the_same_fight_and_tells_the_server_nothing()
    {
        BattleStage first = Sortie();
        Until(() => first.Main.Scene == MainScene.AttackAction);
        play.Host.Run(0.3);
        Menu("リスタート");
        BattleStage second = NextStage(first);
        Assert.Empty(calls);
        PlayOut(second);
        AssertSame(InstantBattle.Play(second.Main.Fight.SetUp), second);
    }

    [Fact]
    public void All_is_given_back_after_a_retreat()
    {
        play.GoTo(Presenter.Home);
        string[] before = Held();
        BattleStage stage = play.Fight("harbour-5");
        Until(() => stage.Main.Scene == MainScene.AttackAction);
        Assert.NotEmpty(Held().Except(before));
        Menu("リタイア");
        Until(() => play.Screen != Presenter.Battle);
        play.Settle();
        PopupController.RemoveAll();
        play.GoTo(Presenter.Home);
        Assert.Contains(ApiName.MockBattleEnd, calls);
        Assert.DoesNotContain(Held().Except(before), path => !path.Contains("/Sound/"));
        Assert.Empty(SoundManager.Instance.battleSoundData);

        static string[] Held() => [.. Paths<Template>(), .. Paths<Sprite>(), .. Paths<SkeletonData>()];
        static IEnumerable<string> Paths<T>()
            where T : class => AssetWrapper<T>.GetCache().Select(asset => asset.Path);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lost_battle_leads_back_also_when_its_end_is_refused(bool isRefused)
    {
        BattleStage stage = Sortie(Hopeless);
        if (isRefused)
            play.Arrange(call => call.EndBattle(new BattleEndRequestEntity { is_retire = 1 }));
        PlayOut(stage);
        HurryTo(isRefused ? "タイトルへ" : "次へ");
        Until(() => play.Screen != Presenter.Battle);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void A_beaten_team_is_strengthened_member_by_member()
    {
        int[] team = [Kohaku, Akari];
        PlayOut(Sortie(Hopeless, briefing: new BattleBriefing(new(), 0, team, new HistoryModel(Presenter.Preaparation, null))));
        Until(() => play.Find<BattleSceneView>()!.timeOverDirector.Object.IsActive);
        // The player can read that the time is over before the hints appear.
        play.Host.Run(1.5);
        Assert.False(play.Sees("強化する"));
        HurryTo("強化する");
        Until(() => play.Screen == Presenter.Chara);
        play.ClosePopups();
        Assert.Contains(CharacterTable.Get(Kohaku).Name, play.Texts);
        play.Tap("RightArrow");
        Assert.Contains(CharacterTable.Get(Akari).Name, play.Texts);
        play.Back();
        play.ClosePopups(); // The first visit to the roster opens its guide.
        play.Back();
        Assert.Equal(Presenter.Preaparation, play.Screen);
    }

    [Fact]
    public void A_defeat_in_the_moment_of_victory_still_has_a_way_out()
    {
        BattleStage stage = play.Fight("shore-1", adjust: LeaveOneThornyFish);
        PlayOut(stage);
        Assert.Equal((BattleEndStatus.Lose, 0), (stage.Main.EndStatus, stage.Main.Fight.Enemy.Units.Count));
        HurryTo("次へ");
        Until(() => play.Screen != Presenter.Battle);

        static void LeaveOneThornyFish(BattleStartResultEntity setUp)
        {
            BattleStartWaveListEntity wave = setUp.wave_list[0];
            (setUp.battle_mode, setUp.wave_list) = ((int)BattleMode.DefeatAttack, [wave]);
            wave.enemy_team_position_list = [wave.enemy_team_position_list[0]];
            BattleStartUnitListEntity fish = setUp.enemy_unit_list.Single(unit =>
                unit.unit_key == wave.enemy_team_position_list[0].unit_key
            );
            (fish.hp, setUp.player_team_hp) = (1, 1);
            // Place the enemy far back, so that the player's team strikes first.
            (fish.init_position_min, fish.init_position_max) = (30, 30);
        }
    }

    [Fact]
    public void An_error_in_the_result_leads_back_to_the_stages()
    {
        BattleStage stage = Sortie();
        PlayOut(stage);
        stage.Main.Fight.SetUp.player_team_position_list = [];
        HurryTo("ステージ 1");
        Assert.Equal(Presenter.Quest, play.Screen);
        Assert.NotEqual(0, play.Host.Excuse<Exception>());
    }

    [Fact]
    public void A_lost_story_battle_is_reported_only_when_the_player_will_not_try_again()
    {
        play.StandInFor(Presenter.Story);
        BattleStage first = Sortie(Hopeless, new StoryPresenterElementsModel(StoryModeType.Main, 1, 2));
        Assert.False(first.Config.IsAuto || play.Sees("AUTO"));
        HurryTo("はい");
        NextStage(first);
        Assert.Empty(calls);
        Until(() => play.Sees("はい"));
        play.Settle();
        play.Tap(play.Texts.First(text => text.StartsWith("先に進む")));
        Until(() => play.Screen == Presenter.Story);
        Assert.Equal([ApiName.BattleEnd], calls);
        Assert.True(
            SceneController.CurrentPresenter!.PresenterElementsModel is StoryPresenterElementsModel { IsClear: true, ScenarioId: 2 }
        );
    }
}
