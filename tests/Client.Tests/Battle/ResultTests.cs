using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Tests;

/// <summary>
/// Tests of the screens after a battle. They show real answers of the server, which the tests change to results of other kinds of quests.
/// </summary>
public sealed class ResultTests : IDisposable
{
    const int Stage = 10002102;
    const string Prompt = "タップして次へ";

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Plays a main stage on the server, and shows its result. The test can change the result to that of another kind of quest.
    /// </summary>
    Task<bool> Show(
        Func<BattlePresenterElementsModel, BattlePresenterElementsModel>? family = null,
        Action<BattleStartResultEntity, BattleEndBattleResultDataEntity>? bend = null,
        bool isWin = true
    )
    {
        play.StandInFor(Presenter.Shop);
        play.GoTo(Presenter.Shop);
        play.Host.Await(Task.WhenAll(HeaderController.Hide(), FooterController.Hide()));
        GameManager.Instance.TutorialManager.InjectProgress(1000);
        BattleStartResultEntity start = play.Arrange(call =>
            call.BeginBattle(new BattleStartRequestEntity { stage_id = Stage, team_id = 1 })
        );
        var statistics = new BattleEndBattleDataEntity
        {
            player_team_hp = start.player_team_hp,
            max_rush = 14,
            max_turn_damage = 2480,
            rocket_start_qte = 3,
            wave_result = [.. start.wave_list.Select(wave => new BattleEndWaveResultEntity { turn = 40, total_damage = 1000 * wave.wave })],
        };
        BattleEndBattleResultDataEntity result = play.Arrange(call =>
            call.EndBattle(new BattleEndRequestEntity { battle_data = statistics })
        ).battle_result_data;
        bend?.Invoke(start, result);
        var battle = new BattlePresenterElementsModel(start) { Order = { stage_id = Stage }, QuestCategory = QuestCategory.Main };
        var container = new SceneObject("Result", PopupController.GetLayer(PopupLayer.First)!);
        container.Place.Stretch();
        return ZORBattleResult.Play(
            new BattleEnding(family?.Invoke(battle) ?? battle, result, statistics, isWin),
            container,
            container.Gone
        );
    }

    /// <summary>Taps whenever the result asks for it, until its buttons appear or it ends. Returns the titles that were shown.</summary>
    string PlayThrough(Task<bool> result)
    {
        string[] signs =
        [
            "VICTORY",
            "TOTAL SCORE",
            "TOTAL DAMAGE",
            "ボスの残りHP",
            "RANKING",
            "SCORE",
            "獲得報酬",
            "RANK UP!",
            "再挑戦",
            "次へ",
            "スコア確定",
        ];
        List<string> seen = [];
        for (int step = 0; step < 200 && !result.IsCompleted && seen is not [.., "次へ" or "スコア確定"]; step++)
        {
            play.Host.Run(0.4);
            seen.AddRange([.. signs.Intersect(play.Texts).Except(seen)]);
            if (play.Sees(Prompt))
                play.Host.Tap(new Vector2(0, 340));
        }
        // The buttons ignore a steady player's taps until she can have seen them.
        play.Host.Run(1.5);
        return string.Join(" > ", seen);
    }

    [Theory]
    [InlineData(QuestCategory.Main, Stage, true, "VICTORY > TOTAL SCORE > 獲得報酬 > RANK UP! > 再挑戦 > 次へ")]
    [InlineData(QuestCategory.Finis, 40000123, true, "VICTORY > TOTAL SCORE > 獲得報酬 > RANK UP! > 再挑戦 > 次へ")]
    [InlineData(QuestCategory.FinisEvent, 700000001, true, "VICTORY > TOTAL SCORE > 獲得報酬 > RANK UP! > 再挑戦 > 次へ")]
    [InlineData(QuestCategory.Finis, 40100000, true, "VICTORY > 獲得報酬 > RANK UP!")]
    [InlineData(QuestCategory.Camp, Stage, true, "VICTORY > ボスの残りHP > 獲得報酬 > RANK UP! > 次へ")]
    [InlineData(QuestCategory.Camp, Stage, false, "ボスの残りHP > 次へ")]
    [InlineData(QuestCategory.BossRush, Stage, true, "VICTORY > TOTAL SCORE > 獲得報酬 > RANK UP! > 再挑戦 > 次へ")]
    [InlineData(QuestCategory.StampedeEvent, Stage, true, "VICTORY > 獲得報酬 > RANK UP!")]
    [InlineData(QuestCategory.SubdueEvent, Stage, false, "獲得報酬 > RANK UP!")]
    [InlineData(QuestCategory.SoloRaidEvent, Stage, true, "VICTORY > 獲得報酬 > RANK UP! > 次へ")]
    public void Each_family_has_its_stages(QuestCategory category, int stage, bool isWin, string stages)
    {
        Task<bool> result = Show(
            battle =>
                battle with
                {
                    QuestCategory = category,
                    Order = new() { stage_id = stage },
                },
            (_, answer) => answer.user_data.after.rank++,
            isWin
        );
        Assert.Equal(stages, PlayThrough(result));
        if (!result.IsCompleted)
            play.Tap("次へ");
        Assert.False(play.Host.Await(result));
        play.Host.Run(0.1);
        Assert.Null(play.Find<ResultView>());
    }

    /// <summary>There are more than fit on the screen.</summary>
    [Fact]
    public void Steady_taps_leave_time_for_the_last_of_many_rewards()
    {
        const int Many = 12;
        const double Frame = 0.05;
        Show(bend: (_, answer) => answer.get_reward_list.drop = [.. Enumerable.Repeat(answer.get_reward_list.drop[0], Many)]).Forget();
        double visible = 0;
        double open = 0;
        for (int frame = 0; frame < 1000 && (open == 0 || play.Sees("獲得報酬")); frame++)
        {
            if (frame % 10 == 0)
                play.Host.Loop.Input.Press(new Vector2(0, 340)).Forget();
            play.Host.Run(Frame);
            if (play.Find<BattleResultReward>()?.Object.GetAllInChildren<BattleResultRewardIconView>() is not { Count: >= Many } icons)
                continue;
            open += Frame;
            if (icons[^1].Place.ToWorld(icons[^1].Place.Rect.Center).X <= 640)
                visible += Frame;
        }
        Assert.True(open > 1.5 && visible > 0.5, $"All for {open:0.0} seconds, the last one for {visible:0.0}");
    }

    [Fact]
    public void A_companion_who_was_won_makes_her_entrance_after_the_rewards()
    {
        Reward shion = Reward.Parse("character 1007001")!;
        Task<bool> result = Show(
            bend: (_, answer) =>
            {
                play.Arrange(call => call.Grant(shion));
                answer.get_reward_list.first_only = [play.Arrange(call => call.AsDrop(shion))];
            }
        );
        for (int step = 0; step < 100 && play.Find<GachaCharaGetAnimView>() is null; step++)
        {
            play.Host.Run(0.4);
            if (play.Sees(Prompt))
                play.Host.Tap(new Vector2(0, 340));
        }
        play.WatchEntrance();
        Assert.EndsWith("次へ", PlayThrough(result));
    }

    [Fact]
    public void A_result_that_is_torn_down_while_it_waits_for_a_tap_ends_quietly()
    {
        Task<bool> result = Show();
        Assert.True(play.Host.RunUntil(() => play.Sees(Prompt), 30));
        SceneObject screen = play.Find<ResultView>()!.Object;
        SceneObject container = screen.Parent!;
        screen.DestroyNow();
        container.DestroyNow();
        play.Host.Run(0.1);
        Assert.True(result.IsCanceled);
    }

    [Fact]
    public void A_story_battle_shows_its_winners_and_nothing_else()
    {
        Task<bool> result = Show();
        GameManager.Instance.TutorialManager.InjectProgress(7);
        // Wait for the banner: a tap would skip it even before it is visible.
        play.Host.Run(1);
        Assert.Equal("VICTORY", PlayThrough(result));
        Assert.True(result.IsCompleted);
    }

    [Fact]
    public void A_damage_challenge_shows_its_damage_and_its_step_in_any_family()
    {
        Task<bool> result = Show(
            battle => battle with { QuestCategory = QuestCategory.SubdueEvent },
            (start, answer) =>
            {
                start.battle_mode = (int)BattleMode.DamageChallenge;
                answer.total_damage = 123_456_789_012_345;
                answer.get_reward_list = new();
                answer.hp_step_data = [new() { step = 1, is_reach = 1 }, new() { step = 2, is_reach = 1 }, new() { step = 3 }];
            }
        );
        Assert.Equal("VICTORY > TOTAL DAMAGE > 再挑戦 > 次へ", PlayThrough(result));
        Assert.True(play.Sees("123456789012345") && play.Sees("NEXT  STEP 3") && !play.Sees("スタミナ"));
    }

    [Fact]
    public void A_themes_new_record_comes_before_the_rewards()
    {
        var trophy = new BattleEndTrophyData
        {
            item_type = 1,
            illust_id = "item_0019001",
            rarity = 3,
        };
        Task<bool> result = Show(
            battle => battle with { QuestCategory = QuestCategory.ThemeEvent },
            (_, answer) =>
            {
                answer.user_data.after.rank++;
                answer.theme_event_data = new()
                {
                    is_new_record = 1,
                    score = 1234,
                    trophy_data = trophy,
                };
            }
        );
        Assert.Equal("VICTORY > TOTAL SCORE > SCORE > 獲得報酬 > RANK UP! > 再挑戦 > 次へ", PlayThrough(result));
    }

    [Fact]
    public void Taps_hurry_it_and_details_open_on_the_way()
    {
        Task<bool> result = Show();
        play.WaitFor("SKIP ≫");
        play.Host.Tap(Vector2.Zero);
        play.Host.Run(0.3);
        Assert.True(play.Sees(Prompt));
        play.Host.Run(2.5);
        play.Host.Tap(Vector2.Zero);
        play.Host.Run(4.8);
        play.Tap("スコア詳細");
        Assert.True(play.Sees("PERFECT") && play.Sees("01:20"), play.Describe());
        play.Tap("閉じる");

        play.WaitFor(Prompt);
        play.Tap("RewardIcon", near: "獲得報酬");
        Assert.Equal(1, PopupController.GetPopupLength());
        play.Back();
        PlayThrough(result);
        play.Tap("再挑戦");
        Assert.True(play.Host.Await(result));
    }

    [Fact]
    public void A_rematch_without_stamina_offers_a_refill_and_waits_for_another_press()
    {
        int cost = MainQuestTable.Find(Stage)!.Stage.Stamina;
        play.Arrange(call => call.Pay(Reward.Stamina(call.Stamina() - cost - 2)));
        Task<bool> result = Show();
        PlayThrough(result);
        Assert.True(play.Sees($"{2 - cost}"));
        play.Tap("再挑戦");
        play.Tap("使う", near: ItemTable.Get(10001).Name);
        play.Tap("使う");
        play.Tap("閉じる");
        int refilled = play.Arrange(call => call.Stamina());
        Assert.True(play.Sees($"{refilled}") && play.Sees($"{refilled - cost}") && !result.IsCompleted, play.Describe());
        play.Tap("再挑戦");
        Assert.True(play.Host.Await(result));
    }

    [Theory]
    [InlineData("アイテム", 0, 0, false)]
    [InlineData("チケット", 1, 0, true)]
    [InlineData("挑戦回数", 0, 0, false)]
    [InlineData("スタミナ", 0, 1, false)]
    [InlineData("まだない費用", 0, 0, true)]
    public void A_rematch_is_off_when_nothing_could_pay_for_it(string cost, int held, int isLimited, bool isPossible)
    {
        var retry = new BattleEndRetryDataEntity
        {
            cost_name = cost,
            cost_stamina = 99,
            is_challenge_limit = isLimited,
            cost_item_data = { cost_count = 1, have_count = held },
        };
        var ending = new BattleEnding(new BattlePresenterElementsModel(new()), new() { retry_data = retry }, new(), IsWin: true);
        Assert.Equal(isPossible, RetryCost.Of(ending, prefersItem: false).IsPossible);
    }

    [Theory]
    [InlineData(true, 3, "3>2")]
    [InlineData(true, 0, "5>-5")]
    [InlineData(false, 3, "5>-5")]
    public void A_chosen_item_pays_for_a_rematch_while_any_is_held(bool prefersItem, int held, string shown)
    {
        var result = new BattleEndBattleResultDataEntity
        {
            user_data = { after = { stamina = 5 } },
            retry_data =
            {
                cost_name = "スタミナ",
                cost_stamina = 10,
                cost_item_data = { have_count = held },
            },
        };
        var cost = RetryCost.Of(new BattleEnding(new BattlePresenterElementsModel(new()), result, new(), IsWin: true), prefersItem);
        Assert.Equal((shown, cost.After < 0), ($"{cost.Held}>{cost.After}", cost.LacksStamina));
    }

    [Fact]
    public void A_camps_boss_that_has_won_is_shown_as_it_has_fought()
    {
        BattleStartUnitListEntity[] enemies = play.Arrange(call => call.Spar("colossus")).enemy_unit_list;
        Task<bool> result = Show(
            battle => battle with { QuestCategory = QuestCategory.Camp },
            (start, _) => start.enemy_unit_list = enemies,
            isWin: false
        );
        PlayThrough(result);
        play.Host.Run(1);
        Assert.Contains(play.Find<ResultCamp>()!.Object.GetAllInChildren<SkeletonGraphic>(), figure => figure.IsValid);
    }

    Task<bool> ShowSoloRaidChallenge(int best) =>
        Show(
            battle => battle with { QuestCategory = QuestCategory.SoloRaidEvent },
            (start, answer) =>
            {
                start.wave_score_list = [new() { wave = 1 }, new() { wave = 2 }];
                answer.stage_score = 500;
                answer.stage_rank = 0;
                answer.get_reward_list = new();
                answer.reset_date = "2026-04-02 00:00:00";
                (answer.before_ranking, answer.after_ranking) = ("24位", "9位");
                answer.wave_score_list = [new() { wave = 1, score = 700 }, new() { wave = 2, score = 500 }];
                answer.high_score_detail = [new() { condition_type = 1, point = best }];
            }
        );

    [Theory]
    [InlineData(500, false)]
    [InlineData(499, true)]
    public void Retrying_a_round_warns_only_of_a_better_score(int best, bool warns)
    {
        Task<bool> result = ShowSoloRaidChallenge(best);
        Assert.Equal("VICTORY > TOTAL SCORE > RANKING > 再挑戦 > スコア確定", PlayThrough(result));
        Assert.True(play.Sees("1200") && play.Sees("24位"));
        play.Tap("スコア詳細");
        play.Back();
        play.Tap("再挑戦");
        Assert.Equal(warns, play.Sees("500PT"));
        if (warns)
            play.Tap("はい");
        Assert.True(play.Host.Await(result));
    }

    [Fact]
    public void A_score_is_confirmed_after_a_question_that_can_be_muted()
    {
        foreach (bool isAsked in new[] { true, false })
        {
            Task<bool> result = ShowSoloRaidChallenge(best: 0);
            PlayThrough(result);
            play.Settle();
            // Begin another battle: a score can only be confirmed while a battle is open on the server.
            play.Arrange(call => call.BeginBattle(new BattleStartRequestEntity { stage_id = Stage, team_id = 1 }));
            play.Tap("スコア確定");
            if (isAsked)
            {
                play.Back();
                play.Tap("今日はこの確認を表示しない");
                play.Tap("はい");
            }
            Assert.False(play.Host.Await(result));
        }
    }
}
