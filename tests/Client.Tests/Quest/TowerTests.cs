/*
 * Plays the tower screens through a PlayHost: a test arranges the player's ascent on the server,
 * opens a tower, taps as a player would and checks the screen, the battle's data or what the
 * server has saved. Enter takes the way over the gates, and ExtraTower gives the parameters of the
 * way over the events. What a test arranges must come before the screen that is to show it is
 * opened. The last test needs no screen and checks the sums of a recovery alone.
 */
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the towers. The player has reached 8F of the normal tower, 3F of the flame tower and 10F of the extra tower.</summary>
public sealed class TowerTests : SortieSceneTestBase
{
    static readonly Tower flames = TowerTable.Get(401);

    /// <summary>
    /// xUnit makes a new instance for each test, so the flag is set again before each one.
    /// </summary>
    public TowerTests() => GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.FinisQuest, true);

    /// <summary>
    /// Looked up anew at each use, because tests leave the tower and enter it again.
    /// </summary>
    TowerClimb Climb => play.Find<TowerClimb>()!;

    /// <summary>
    /// The title picks one of several gates, so it must be a text beside the wanted one, such as
    /// the floor reached. It changes with the ascent: the normal tower is "8F" at first and "100F"
    /// after enough wins. Waiting for "Depart" lets the caller press at once.
    /// </summary>
    void Enter(string title)
    {
        play.GoTo(Presenter.Quest, new QuestMainPresenterElementsModel { QuestType = QuestSubPresenterType.FinisGate });
        play.Tap("gateButton", near: title);
        play.WaitFor("Depart");
    }

    /// <returns>The parameters with which the list of events opens the extra tower.</returns>
    QuestEventPresenterElementsModel ExtraTower() =>
        play.Arrange(call =>
        {
            // This changes the player's ascent on the server, so calling ExtraTower does more than
            // build parameters.
            call.AscentOf(call.RunningTower()).HasEntered = true;
            return new QuestEventPresenterElementsModel
            {
                QuestType = QuestSubPresenterType.Finis,
                QuestCategory = QuestCategory.FinisEvent,
                EventType = QuestEventType.ExtraFinis,
                QuestId = call.RunningTower().Id,
            };
        });

    /// <summary>
    /// Runs the host on after the tap, so that the next line can already look at what the button
    /// has opened.
    /// </summary>
    void Press(string button)
    {
        play.Tap(button);
        play.Host.Run(1);
    }

    [Fact]
    public void Rewards_and_field_effects_open_their_details()
    {
        Tower.Step[] steps = TowerTable.Normal.Steps!;
        // Without a fitting step this is -1, and the next line throws before any screen opens.
        int next = Array.FindIndex(steps, step => step.Reward.Kind == RewardKind.Item && step.Need > 50_000);
        using var frame = new Swap<Tower.Step>(steps, next, steps[next] with { Reward = new(RewardKind.Frame, 4) });
        Enter("8F");
        Press("一覧");
        Press($"{FrameTable.Find(4)!.Name}×1");
        Assert.NotNull(RepositoryClient.Get(ApiName.IconFrameDetail));
        play.Back();
        play.Back();
        Press("NextReward");
        Assert.NotNull(play.Find<PopupEquipDetailView>());
        play.Back();
        Press("フィールド");
        Assert.NotNull(play.Find<PopupFieldEffectView>());
        play.Back();
        Press("infoButton");
        // ElementAt counts from zero, so 7 is the 8F on which the tower has opened.
        TowerFloor floor = TowerTable.FloorsOf(TowerTable.Get(400)).ElementAt(7);
        play.WaitFor(floor.Stage.Opposition().Enemies()[0].character_name);
    }

    [Fact]
    public void A_first_clear_leads_back_to_the_next_floor_and_its_new_reward()
    {
        Enter("8F");
        Press("Up");
        // 9F stays closed until 8F is won, so the test must go down again before it departs.
        Assert.False(CanPress("Depart"));
        Press("Down");
        Press("Depart");
        FightAndReturn();
        play.WaitFor("累計　獲得報酬");
        Assert.Equal(9, Climb.Height, precision: 2);
    }

    [Fact]
    public void A_reward_for_the_total_score_is_announced_where_the_player_goes_first()
    {
        // Makes the rewards for the total score due again, although the player has long reached
        // them.
        play.Arrange(call => call.AscentOf(TowerTable.Normal).StepsGiven = 0);
        var way = new QuestMainPresenterElementsModel
        {
            QuestType = QuestSubPresenterType.TeamTop,
            RootQuestType = QuestType.Finis,
            QuestCategory = QuestCategory.Finis,
            SelectDifficultyType = (int)eFinisGateType.Normal,
            QuestId = TowerTable.Normal.Id,
            StageId = TowerTable.FloorsOf(TowerTable.Normal).First().Stage.Id,
        };
        play.GoTo(Presenter.Quest, way);
        play.WaitFor("累計　獲得報酬");
        // The first step back closes the announcement, the second leaves the sortie screen for the
        // tower, which must not repeat it.
        play.Back();
        play.Back();
        play.WaitFor("Depart");
        Assert.False(play.Sees("累計　獲得報酬"));
    }

    [Fact]
    public void The_list_opens_on_the_last_floor_until_that_is_won_and_then_where_a_rank_is_left()
    {
        // The wins add up over the calls, so their order matters. From 8F, 92 wins lead to 100F,
        // the last floor. One more wins that too, and the list then opens on a low floor.
        double Open(int won)
        {
            play.Arrange(call => call.Ascend(TowerTable.Normal, [.. Enumerable.Repeat(8000, won)]));
            Enter("100F");
            return Math.Round(Climb.Height);
        }
        Assert.Equal(100, Open(won: 92));
        Assert.InRange(Open(won: 1), 1, 8);
    }

    [Fact]
    public void An_attribute_tower_leads_to_its_challenge_floor_and_sends_its_own_team()
    {
        Enter("炎の塔");
        Press("Down");
        Press("3Fへ");
        Press("Depart");
        // Start stays closed until team 11 of this tower is formed. The test forms it on the
        // server, so the sortie screen must be left and opened again to show it.
        Assert.False(CanPress("Start"));
        play.Arrange(call => call.FormTeam(flames.Teams, 11, new([], [], [], [])));
        play.Back();
        Press("Depart");
        play.Tap("Start");
        Assert.Equal((40100003, 11), (Battle.StageID, Battle.TeamID));
        // The battle's menu shows these two names side by side.
        Assert.Equal((flames.Name, "3F"), (Battle.BattleStartResult.quest_name, Battle.BattleStartResult.stage_name));
        play.Arrange(call => call.AscentOf(flames).Challenges.Add(call.Today, 2));
        play.GoTo(Presenter.Quest, Battle.WayBack(isClear: false).PresenterElementsModel);
        play.WaitFor("NormalGate");
        Assert.Equal(QuestRootPresenter.Music, FooterController.GetCurrentBgmId());
    }

    [Fact]
    public void An_attribute_team_is_named_formed_and_saved_apart_and_wins_its_floor()
    {
        Enter("炎の塔");
        Press("Depart");
        Press("名前変更");
        play.Find<TextField>()!.Type("炎");
        Press("決定");
        foreach (string button in new[] { "おまかせ編成", "決定", "メンバーを選ぶ", "決定" })
            Press(button);
        FightAndReturn();
        Assert.Equal(4, Climb.Height, precision: 2);
        TeamBook teams = play.Arrange(call => call.Player.Get<TeamBook>());
        // The ordinary team 1 keeps its default name, which shows that the new name went only to
        // the flame tower's own set.
        Assert.Equal(("炎", "チーム1"), (teams.NameOf(flames.Teams, 11), teams.NameOf(TeamSet.Ordinary, 1)));
    }

    [Fact]
    public void The_wheel_moves_the_tower_by_a_floor()
    {
        Enter("8F");
        play.Host.Loop.Input.Report(0, TouchPhase.Wheel, new Vector2(-400, 0), wheel: new Vector2(0, -1));
        play.Host.Run(2);
        // Checking IsMoving as well rules out a tower that is merely passing 7F.
        Assert.Equal((7, false), (MathF.Round(Climb.Height, 2), Climb.IsMoving));
    }

    [Fact]
    public void The_warning_plays_once_and_ends_on_the_first_upper_floor()
    {
        play.Arrange(call => call.Ascend(call.RunningTower(), 100));
        // The server reports new floors only once, and here the sortie screen receives this report. The tower must still show the warning
        // about them.
        int floor = play.Arrange(call => TowerTable.FloorsOf(call.RunningTower()).First().Stage.Id);
        play.GoTo(Presenter.Quest, ExtraTower() with { QuestType = QuestSubPresenterType.TeamTop, StageId = floor });
        play.GoTo(Presenter.Home);
        play.GoTo(Presenter.Quest, ExtraTower());
        Assert.Contains("WARNING", play.Texts);
        // Neither the back key nor the footer may lead away during the warning. The wait below
        // succeeds only if the tower is still there and comes to rest on 11F, one above the 10F
        // reached before.
        play.Host.Loop.Input.ReportBackKey();
        play.Host.Tap(StageSearch.MiddleOf(play.Find("ホーム")!));
        Assert.True(play.Host.RunUntil(() => Climb is { Height: > 10.99f, IsMoving: false }), play.Describe());
        play.GoTo(Presenter.Home);
        play.GoTo(Presenter.Quest, ExtraTower());
        Assert.DoesNotContain("WARNING", play.Texts);
        Press("Depart");
        play.Tap("Start");
        Assert.Equal(11, Battle.StageID % 1000);
    }

    [Fact]
    public void An_extra_tower_that_is_over_says_so_and_lets_the_player_go_on()
    {
        QuestEventPresenterElementsModel way = ExtraTower();
        // Takes whichever of the two ids isn't running, so the test doesn't depend on the host's
        // date.
        play.GoTo(Presenter.Quest, way with { QuestId = way.QuestId == 700001 ? 700002 : 700001 });
        play.WaitFor("イベント期間が終了しました。");
        play.Tap("閉じる");
        play.WaitFor("staminaBtn");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_extra_tower_that_ends_while_its_floors_are_shown_or_fought_says_so_once(bool isInBattle)
    {
        play.GoTo(Presenter.Quest, ExtraTower());
        // Measured on the server's clock, so that advancing by it lands exactly on the end of the
        // run.
        TimeSpan left = play.Arrange(call => call.EndOf(call.RunOf(call.RunningTower().Extra!.Period).Last) - call.Now);
        if (isInBattle)
        {
            Press("Depart");
            LoseAndPress("編成を変える", meanwhile: () => play.Time.Advance(left));
        }
        else
        {
            play.Time.Advance(left);
            Press("Depart");
        }
        play.WaitFor("イベント期間が終了しました。");
        play.Tap("閉じる");
        Assert.True(play.Host.RunUntil(() => play.Find<QuestEventListView>() is not null), play.Describe());
        // Gives a second message the time to appear before the test denies it.
        play.Host.Run(1);
        Assert.False(play.Sees("イベント期間が終了しました。"), play.Describe());
    }

    [Fact]
    public void A_clear_team_becomes_the_team_as_far_as_the_player_has_its_members()
    {
        play.GoTo(Presenter.Quest, ExtraTower());
        Press("Down");
        Press("Down");
        Press("Depart");
        Press("クリア編成");
        Press("更新");
        // Read only after the refresh, because the player picks from the refreshed list.
        var offered = ((StageClearTeamListRepository)RepositoryClient.Get(ApiName.StageClearTeamList)!).result.stage_clear_team_list;
        play.Tap("使用", near: "item0");
        play.WaitFor("変更する");
        Press("変更する");
        int[] saved = play.Arrange(call => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1).Characters);
        // SequenceEqual also compares order and length, so the saved team must hold just the owned
        // members, with no gaps for the others.
        Assert.Contains(offered, team => team.unit_list.Where(unit => unit.is_have == 1).Select(unit => unit.unit_id).SequenceEqual(saved));
        Assert.False(play.Sees("更新"));
    }

    [Theory]
    [InlineData(80, 10, true, 30, 10)]
    [InlineData(30, 40, true, 0, 20)]
    [InlineData(10, 20, false, 10, 20)]
    public void A_recovery_takes_free_stones_first(int free, int paid, bool isEnough, int freeAfter, int paidAfter)
    {
        var deal = new PopupFinisRecoveryModel
        {
            NeedJewel = 50,
            FreeJewel = free,
            PaidJewel = paid,
        };
        // With 80 free stones the price of 50 leaves 30, and the paid ones stay. With 30 free and
        // 40 paid, the free ones run out and 20 paid ones cover the rest. With 30 in all, nothing
        // is deducted.
        Assert.Equal((isEnough, freeAfter, paidAfter), (deal.IsEnough, deal.FreeAfter, deal.PaidAfter));
    }
}
