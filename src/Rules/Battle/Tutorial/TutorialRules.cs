using static VEM.Rules.Battle.TutorialPhase;

namespace VEM.Rules.Battle;

/// <summary>
/// Everything that is different in a tutorial battle, so that all players see the same situations. In all other battles the values are
/// null, and the methods do nothing.
/// </summary>
sealed class TutorialRules(Fight fight, IBattleTutorial? script)
{
    const int MiddleLane = 2;

    /// <summary>
    /// For each battle: the cells on which the units start, in the order of the set-up, and the lesson that saves the progress.
    /// </summary>
    static readonly (int[] Players, int[] Enemies, TutorialPhase End)[] Battles =
    [
        ([26, 26, 21, 17, 14], [28, 16, 28], Battle_0_Auto),
        ([25, 15], [18], Battle_1_End),
        ([20, 17, 23], [17], Battle_2_End),
        ([10, 18, 18, 18], [10], Battle_3_End),
    ];

    /// <summary>The charge lessons are checked in reverse order, so that each of them gets its own command.</summary>
    static readonly TutorialPhase[] commandPhases =
    [
        Battle_1_AttackBtn,
        Battle_1_ExAttack,
        Battle_2_QteResult,
        Battle_2_ExAttack,
        Battle_2_Charge_3,
        Battle_2_Charge_2,
        Battle_2_Charge_1,
        Battle_3_UnisonAttack,
    ];

    /// <summary>A separate generator, because these damages must not change the battle's random sequence.</summary>
    readonly VEMRandom dice = new(seed: 0);

    public bool IsPlaying => script != null;
    public bool IsDemo => script?.Battle == TutorialBattle.DemoBattle;
    public int? Seed =>
        IsDemo ? 1
        : IsPlaying ? 0
        : null;

    /// <summary>Whether the battle begins without the start tap. Of the tutorial battles, only the second one has it.</summary>
    public bool SkipsOpening => script is { Battle: not TutorialBattle.SecondBattle };

    public int? StartOf(TeamType side, int unitIndex)
    {
        if (script == null)
            return null;
        var (players, enemies, _) = Battles[(int)script.Battle];
        var cells = side == TeamType.Player ? players : enemies;
        return unitIndex < cells.Length ? cells[unitIndex] : null;
    }

    /// <summary>Plays a lesson if it is the next one in the script, and then continues.</summary>
    public void Run(TutorialPhase phase, Action? then = null)
    {
        if (script?.Phase == phase)
            script.RunTutorial(fight.Once(() => then?.Invoke()));
        else
            then?.Invoke();
    }

    public void RunCommandPhases(int from = 0)
    {
        if (IsPlaying && from < commandPhases.Length)
            Run(commandPhases[from], then: () => RunCommandPhases(from + 1));
    }

    public void RunEndPhase(Action then) => Run(Battles[(int)(script?.Battle ?? default)].End, then);

    /// <param name="isCharged">A charged attack does the damage that the lesson has announced.</param>
    public long? NormalDamage(bool isCharged) =>
        script?.PlayedPhase switch
        {
            null => null,
            Battle_0_Auto => dice.Range(500, 600),
            _ when isCharged => dice.Range(300, 360),
            Battle_1_ExEnemySelect => dice.Range(100, 150),
            _ => dice.Range(100, 130),
        };

    public long? SkillDamage() => script?.Battle == TutorialBattle.FirstBattle ? dice.Range(250, 300) : null;

    public long? UnisonDamage() => IsDemo ? dice.Range(6000, 8000) : null;

    public long? RumbleDamage() => IsPlaying ? dice.Range(100, 120) : null;

    /// <summary>In the demo both teams attack the middle lane. In a lesson the enemy attacks the unit that the lesson is about.</summary>
    public Command Adjust(Command drawn)
    {
        var opponents = drawn.Leader.EnemyTeam;
        if (IsDemo)
            return drawn with { Kind = CommandKind.Attack, Target = opponents.UnitOn(MiddleLane) };
        return script == null || drawn.Leader.IsPlayer
            ? drawn
            : drawn with
            {
                Target = opponents.UnitOn(script.Phase == Battle_1_EnemyAttack ? 1 : 0),
            };
    }

    // The demo ends with a unison attack of all five units, led by lane 1.

    public void ChooseLeader(List<ZORBattleNote> group)
    {
        if (IsDemo && group.FindIndex(note => note.LaneId == 1) is > 0 and var index)
            (group[0], group[index]) = (group[index], group[0]);
    }

    public void JoinAttack(List<ZORBattleNote> players)
    {
        if (IsDemo && players is [{ LaneId: 1 }, ..])
            players.AddRange(fight.Player.Units.Except(players).ToArray());
    }

    public int? CellAfterAttack(ZORBattleNote note) =>
        IsDemo && note.IsPlayer && note.LaneId != MiddleLane ? fight.Player.FirstUnit.NoteCount : null;
}
