using static VEM.Rules.Battle.TutorialPhase;

namespace VEM.Rules.Tests;

public sealed class TutorialTests
{
    [Fact]
    public void The_demo_plays_itself_to_a_unison_of_five()
    {
        var script = new Script(TutorialBattle.DemoBattle, Battle_0_Auto);
        var setUp = SetUp(Fighters(5), Fighters(3)).With(s => s.wave_list[0].enemy_team_hp = 15_000);
        // The demo has to choose its commands itself, so a request that reaches the player's input
        // fails the test.
        var outcome = new InstantBattle(
            setUp,
            input: new() { Command = _ => Assert.Fail("The demo has asked for a command.") },
            tutorial: script
        ).PlayToEnd();
        Assert.Equal(
            (BattleEndStatus.Win, 5, 0),
            (outcome.Status, outcome.Statistics.max_unison_unit_count, outcome.Statistics.rocket_start_qte)
        );
        Assert.Equal([Battle_0_Auto], script.Played);
        // Checked after the battle on the very object that was passed in.
        Assert.Equal(25, setUp.player_unit_list[0].init_position_min);
    }

    [Fact]
    public void The_first_battle_waits_for_each_lesson_and_for_its_save()
    {
        var script = new Script(TutorialBattle.FirstBattle, Battle_1_AttackBtn) { IsSlow = true };
        var setUp = SetUp(Fighters(2), [Fighter()]).With(s => s.wave_list[0].enemy_team_hp = 500);
        var battle = new InstantBattle(setUp, input: new() { Command = request => request.Attack(request.Targets[0]) }, tutorial: script);
        while (battle.Step())
        {
            // End is null unless a lesson is running, so the loop goes on stepping until one
            // starts.
            if (script.End is not { } end)
                continue;
            var scene = battle.Main.Scene;
            // While these lessons run, 50 further steps must neither end the battle nor change its
            // scene. The other lessons are ended without this check.
            if (script.Phase is Battle_1_KnockBack or Battle_1_EnemyAttack or Battle_1_End)
                Assert.All(Enumerable.Range(0, 50), _ => Assert.True(battle.Step() && battle.Main.Scene == scene));
            end();
        }
        Assert.Equal(BattleEndStatus.Win, battle.Main.EndStatus);
        Assert.Equal([Battle_1_AttackBtn, Battle_1_KnockBack, Battle_1_EnemyAttack, Battle_1_ExAttack, Battle_1_End], script.Played);
    }

    [Fact]
    public void The_second_battle_takes_three_charges_whoever_has_arrived()
    {
        var script = new Script(TutorialBattle.SecondBattle, Battle_2_Charge_1);
        List<bool> charges = [];
        var input = new PlayerInput { Tap = Timing.PREFECT, Command = request => charges.Add(request.Charge()) };
        var battle = new InstantBattle(SetUp(Fighters(3), [Fighter()]), input: input, tutorial: script);
        // Also stops if the battle ends early; the comparison below then fails on the shorter list
        // instead of looping forever.
        while (charges.Count < 3 && battle.Step()) { }
        Assert.Equal([true, true, true], charges);
        Assert.Equal([Battle_2_Charge_1, Battle_2_Charge_2, Battle_2_Charge_3], script.Played);
    }

    [Fact]
    public void The_third_battle_opens_with_a_rumble_of_fixed_outcome()
    {
        var script = new Script(TutorialBattle.ThirdBattle, Battle_3_Rumble);
        var battle = new InstantBattle(SetUp(Fighters(4), [Fighter()]), tutorial: script);
        while (battle.Main.Scene != MainScene.KnockBackWait && battle.Step()) { }
        var enemy = battle.Main.Fight.Enemy;
        Assert.Equal([Battle_3_Rumble, Battle_3_Stan1], script.Played);
        // The fixed outcome differs from an ordinary rumble, where a first loss stuns for 4
        // instead of 10. The cell, 8, is the same.
        Assert.Equal((10, 8), (enemy.NoteList[0].StunWT, enemy.NoteList[0].NoteCount));
        Assert.InRange(enemy.TotalRecivedDamage, 100, 119);
    }

    /// <summary>
    /// A tutorial without pictures. A lesson ends immediately or, if <see cref="IsSlow"/> is set, when the test calls <see cref="End"/>.
    /// Lessons that are played together with the previous one are left out.
    /// </summary>
    sealed class Script(TutorialBattle battle, TutorialPhase first) : IBattleTutorial
    {
        public TutorialBattle Battle => battle;
        public TutorialPhase Phase { get; private set; } = first;
        public TutorialPhase PlayedPhase => Played.LastOrDefault();
        public List<TutorialPhase> Played { get; } = [];
        public bool IsSlow { get; init; }
        public Action? End { get; private set; }

        public void RunTutorial(Action onEnd)
        {
            // Has to come before End can run, as End changes Phase.
            Played.Add(Phase);
            End = () =>
            {
                // Cleared before onEnd, which may start the next lesson at once and set a new End.
                // Clearing it afterwards would erase that one.
                End = null;
                // The two named steps skip phases that are played together with the previous
                // lesson. Elsewhere the next enum value follows.
                Phase = Phase switch
                {
                    Battle_1_AttackBtn => Battle_1_KnockBack,
                    Battle_1_ExAttack => Battle_1_End,
                    _ => Phase + 1,
                };
                onEnd();
            };
            // Here onEnd runs before RunTutorial returns.
            if (!IsSlow)
                End();
        }
    }
}
