using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the battle screen during a fight.</summary>
public sealed class BattleStageTests : BattleSceneTestBase
{
    [Theory]
    [InlineData("forest-3", 1, 60)]
    [InlineData("forest-3", 2, 24)]
    [InlineData("forest-3", 3, 144)]
    [InlineData("harbour-5", 3, 10)]
    public void Auto_battle_ends_as_by_the_rules_alone_at_any_speed_and_frame_rate(string encounter, int speed, int framesPerSecond) =>
        PlayOnAuto(encounter, speed, framesPerSecond);

    /// <summary>One encounter for each mode; with <c>ALL_BATTLES=1</c>, every encounter of the game.</summary>
    public static TheoryData<string> Encounters() =>
        Environment.GetEnvironmentVariable("ALL_BATTLES") is null
            ? ["treasury", "night-whale", "training", "whale-watch"]
            : [.. EncounterTable.All.Select(encounter => encounter.Key)];

    [Theory]
    [MemberData(nameof(Encounters))]
    public void Every_encounter_ends(string encounter) => PlayOnAuto(encounter, speed: 3, framesPerSecond: 15);

    void PlayOnAuto(string encounter, int speed, int framesPerSecond)
    {
        Store.SetBattleAuto(true);
        Store.SetBattleSpeed(speed);
        play.Host.FrameTime = 1.0 / framesPerSecond;
        BattleStage stage = play.Fight(encounter);
        PlayOut(stage);
        AssertSame(InstantBattle.Play(stage.Main.Fight.SetUp), stage);
    }

    [Fact]
    public void A_skill_that_auto_battle_has_shown_as_chosen_is_used_although_auto_is_switched_off()
    {
        Store.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 20;
        BattleStage stage = play.Fight("harbour-5");
        Until(() => stage.skillSelect.HasChoice && stage.Main.Arrived.Any(note => note.SelectSkillID is not null), seconds: 300);
        Until(() => !stage.skillSelect.HasChoice);
        stage.Config.SwitchAuto();
        Until(() => stage.Main.Scene != MainScene.AttackAction || stage.skillSelect.HasChoice);
        Assert.NotEmpty(stage.Main.Statistics.ex_skill_data);
    }

    [Fact]
    public void The_beaten_stand_until_the_whole_group_has_struck()
    {
        Store.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 20;
        BattleStage stage = play.Fight("forest-3", adjust: BeginWithTheLastBlow);
        EnemyFigure[] enemies = [.. stage.Main.Fight.Enemy.NoteList.Select(stage.enemyView.FigureOf).Distinct()];
        Until(() => stage.Main.Statistics.over_kill_damage > 0);
        Assert.DoesNotContain(enemies, enemy => enemy.IsDown);
        PlayOut(stage);
        Assert.Contains(enemies, enemy => enemy.IsDown);

        static void BeginWithTheLastBlow(BattleStartResultEntity setUp)
        {
            setUp.wave_list = setUp.wave_list[^1..];
            setUp.wave_list[0].enemy_team_hp = 1;
            foreach (BattleStartUnitListEntity unit in setUp.player_unit_list)
                unit.init_position_min = unit.init_position_max = 1;
        }
    }

    [Fact]
    public void Auto_and_speed_are_remembered_when_the_game_ends_in_mid_battle()
    {
        BattleStage stage = play.Fight("forest-3");
        stage.Config.NextSpeed();
        stage.Config.SwitchAuto();
        Assert.True(PreferenceStore.Main!.FinishSaving());
        var nextRun = new PreferenceStore(Path.Combine(Application.DataFolder, "settings.json"));
        Assert.Equal((2, 1), (nextRun.GetInt(nameof(SaveManager.Key.BattleSpeed)), nextRun.GetInt(nameof(SaveManager.Key.BattleAuto))));
    }

    [Fact]
    public void A_skill_that_spends_the_whole_gauge_costs_all_whatever_the_gauge_holds()
    {
        BattleStage stage = play.Fight("forest-3", adjust: setUp => ExSkillOf(setUp).cost_ex_gauge = ZORBattleNote.WholeGaugeCost);
        Until(() => stage.commandSelect.Step is not null);
        ZORBattleLeaderParameter panel = stage.commandSelect.leaderParameter;
        panel.Initialize(stage.Main.Fight.Player.Units[0]);
        Assert.Contains(panel.Object.GetAllInChildren<Label>(), label => label.Text.EndsWith("ALL"));

        static BattleStartSkillDatumEntity ExSkillOf(BattleStartResultEntity setUp) =>
            setUp.player_unit_list[0].skill_data.First(skill => skill.skill_data_type == (int)SkillDataType.Ex);
    }

    [Fact]
    public void A_skill_that_only_the_blow_itself_has_made_affordable_stays_dark()
    {
        BattleStage stage = play.Fight("forest-3", adjust: setUp =>
        {
            foreach (BattleStartSkillDatumEntity[] skills in setUp.player_unit_list.Select(ExSkillsOf))
            {
                skills[0].cost_ex_gauge = 100;
                skills[1].cost_ex_gauge = 200;
                skills[1].is_unlock = 1;
            }
        });
        ZORBattleTeam team = stage.Main.Fight.Player;
        Until(() => stage.commandSelect.Step is not null);
        play.Host.Run(0.3);
        team.AddExGague(190 - team.SkillGauge);
        play.Tap("AttackButton");
        Until(() =>
        {
            play.Host.Run(0.1);
            if (stage.commandSelect.Step is not null)
                TapChoice(stage);
            return stage.skillSelect.HasChoice;
        });
        Assert.True(team.SkillGauge >= 200);
        List<ExSkillButton> offered = stage.skillSelect.Object.GetAllInChildren<ExSkillButton>(activeOnly: true);
        Assert.Equal([true, false], offered.Select(skill => skill.Object.GetInChildren<CanvasGroup>()!.Tint == SkiaSharp.SKColors.White));

        static BattleStartSkillDatumEntity[] ExSkillsOf(BattleStartUnitListEntity unit) =>
            [.. unit.skill_data.Where(skill => skill.skill_data_type == (int)SkillDataType.Ex)];
    }

    [Fact]
    public void A_boss_that_stands_alone_bears_a_long_name_in_full_size()
    {
        BattleStage stage = play.Fight("wanted-owl");
        Until(() => stage.Main.Scene == MainScene.Move);
        ZORBattleNote boss = Assert.Single(stage.Main.Fight.Enemy.Units);
        Label name = stage.Object.GetAllInChildren<EnemyPlate>().Single(plate => plate.Lane == boss.LaneId).Object.GetInChildren<Label>()!;
        Assert.Equal(boss.UnitData.CharacterName, name.Text);
        Assert.True(name.Place.Size.X >= name.PreferredSize.X);
    }

    [Fact]
    public void An_enemy_under_the_resting_pointer_needs_one_tap_but_not_the_second_of_a_double_tap()
    {
        ZORBattleCommandSelect commands = AttackTogether();
        // Tap a leader twice. The first tap makes an enemy's icon appear at the same point, and the second tap must not choose this enemy.
        Vector2 pointer = MiddleOf("Leader3");
        play.Host.Tap(pointer);
        play.Host.Tap(pointer);
        play.Host.Run(0.5);
        Assert.Equal(ZORBattleCommandSelect.CommandType.Target, commands.Step);
        play.Host.Tap(pointer);
        play.Host.Run(0.1);
        Assert.Null(commands.Step);
    }

    [Fact]
    public void A_leader_and_an_enemy_in_the_same_place_need_no_pause_between_them_nor_two_steps_back()
    {
        ZORBattleCommandSelect commands = AttackTogether();
        Vector2 pointer = MiddleOf("Leader3");
        play.Host.Tap(pointer);
        play.Host.Run(1);
        Vector2 back = StageSearch.MiddleOf(play.Find("戻る")!);
        TapTwice(back);
        Assert.Equal(ZORBattleCommandSelect.CommandType.Command, commands.Step);
        play.Host.Run(1);
        play.Tap("AttackButton");
        TapTwice(pointer);
        Assert.Null(commands.Step);

        void TapTwice(Vector2 place)
        {
            play.Host.Tap(place);
            play.Host.Run(0.35);
            play.Host.Tap(place);
            play.Host.Run(0.1);
        }
    }

    /// <summary>The back button lies where the lower half of the attack button was.</summary>
    [Theory]
    [InlineData(0.12)]
    [InlineData(0.5)]
    public void A_second_click_on_the_attack_button_does_not_go_back(double pause)
    {
        ZORBattleCommandSelect commands = AttackTogether();
        play.Host.Run(1);
        Vector2 back = StageSearch.MiddleOf(play.Find("戻る")!);
        play.Back();
        Vector2 place = Vector2.Lerp(back, MiddleOf("AttackButton"), 0.35f);
        play.Host.Click([1.0 / 30], (place, 0), (place, pause));
        play.Host.Run(1);
        Assert.Equal(ZORBattleCommandSelect.CommandType.Leader, commands.Step);
        play.Host.Tap(place);
        play.Host.Run(1);
        Assert.Equal(ZORBattleCommandSelect.CommandType.Command, commands.Step);
    }

    [Fact]
    public void The_back_key_leads_back_to_the_commands()
    {
        ZORBattleCommandSelect commands = AttackTogether();
        play.Host.Tap(MiddleOf("Leader2"));
        play.Back();
        Assert.Equal(ZORBattleCommandSelect.CommandType.Leader, commands.Step);
        play.Back();
        Assert.Equal(ZORBattleCommandSelect.CommandType.Command, commands.Step);
        play.Back();
        Assert.Equal((ZORBattleCommandSelect.CommandType.Command, Presenter.Battle), (commands.Step, play.Screen));
    }

    [Fact]
    public void A_leader_whose_portrait_was_hidden_appears_in_her_own_size()
    {
        ZORBattleCommandSelect commands = AttackTogether();
        HashSet<CharacterSkeletonObject> seen = [];
        for (int lane = 0; lane < ZORBattleTeam.LaneCount; lane++)
        {
            play.Host.Loop.Input.Report(0, TouchPhase.Move, MiddleOf($"Leader{lane}"));
            play.Host.Run(0.03);
            List<CharacterSkeletonObject> portraits = commands.Object.GetAllInChildren<CharacterSkeletonObject>(activeOnly: true);
            Assert.All(portraits, portrait => Assert.InRange(portrait.Object.Parent!.Place.LocalScale.X, 0.5f, 0.67f));
            seen.UnionWith(portraits);
        }
        Assert.Equal(ZORBattleTeam.LaneCount, seen.Count);
    }

    /// <summary>Begins a joint attack of all five characters.</summary>
    ZORBattleCommandSelect AttackTogether()
    {
        BattleStage stage = play.Fight("shore-trial", adjust: setUp =>
        {
            foreach (BattleStartUnitListEntity unit in setUp.player_unit_list)
                unit.init_position_min = unit.init_position_max = 1;
        });
        Until(() => stage.commandSelect.Step is not null);
        play.Host.Run(0.3);
        play.Tap("AttackButton");
        return stage.commandSelect;
    }

    Vector2 MiddleOf(string name)
    {
        Place place = play.Find(name)!.Place;
        return place.ToWorld(place.Rect.Center);
    }

    [Fact]
    public void Taps_give_the_commands_that_they_name()
    {
        Store.SetBattleSpeed(3);
        play.Host.FrameTime = 1.0 / 30;
        BattleStage stage = play.Fight("harbour-3");
        int turn = 0;
        PlayOut(stage, hand: () =>
        {
            if (stage.battleQTE.IsMoving && stage.battleQTE.RingScale < 1.1f)
                play.TapAny("TimingTap");
            else if (stage.skillSelect.HasChoice)
                play.TapAny("Ex1Button");
            else if (stage.commandSelect.Step == ZORBattleCommandSelect.CommandType.Command)
            {
                play.Host.Run(0.3);
                Assert.True(stage.Main.Arrived.Count() < 2 || play.Sees("unisonAnnounce"));
                play.TapAny(turn++ % 3 == 0 ? "UnisonButton" : "ChargeButton", "AttackButton");
            }
            else if (stage.commandSelect.Step is not null)
            {
                play.Host.Run(0.2);
                TapChoice(stage, fromRight: true);
            }
        });

        turn = 0;
        var input = new PlayerInput
        {
            Tap = (Timing)stage.Main.Statistics.rocket_start_qte,
            PickSkill = offer => offer.SelectSkill(0),
            Command = request =>
            {
                if (turn++ % 3 == 0 ? request.Unison() : request.Charge())
                    return;
                request.Leader = request.Notes[^1];
                request.Attack(request.Targets[^1]);
            },
        };
        Assert.True(input.Tap > Timing.OK);
        Assert.NotEqual(0, stage.Main.Statistics.charge_count);
        AssertSame(InstantBattle.Play(stage.Main.Fight.SetUp, input: input), stage);
    }
}
