namespace VEM.Rules.Battle;

/// <summary>
/// Everything that one fight owns. Nothing of a battle lives outside it, so a restart is a new fight, and any number of fights
/// can run side by side.
/// </summary>
public sealed class Fight
{
    bool hasShownFinish;

    internal Fight(BattleStartResultEntity setUp, IBattleStage stage, IBattleListener? listener, IBattleTutorial? script)
    {
        SetUp = setUp;
        Stage = stage;
        Listener = listener;
        Tutorial = new TutorialRules(this, script);
        Random = new VEMRandom(Tutorial.Seed ?? setUp.battle_seed);
        Field = new ZORBattleSkillFieldEffect(listener);
        Defences = new ZORBattleSkillEffectManager(listener);
        Player = new ZORBattleTeam(this, TeamType.Player, BattleMode.Normal, listener);
        Enemy = new ZORBattleTeam(this, TeamType.Enemy, Mode, listener);
        Nobody = new ZORBattleTeam(this, TeamType.Player, BattleMode.Normal, listener: null).NoteList[0];
        Calculation = new ZORBattleCalculationManager(this);
        Skills = new ZORBattleSkillManager(this);
        Attack = new ZORBattleAttack(this);
        Sisters = new SisterSquad(this);
        AI = new ZORBattleAI(this);
    }

    public BattleStartResultEntity SetUp { get; }
    public BattleMode Mode => (BattleMode)SetUp.battle_mode;
    public ZORBattleTeam Player { get; }
    public ZORBattleTeam Enemy { get; }
    public SisterSquad Sisters { get; }
    public ZORBattleSkillFieldEffect Field { get; }
    public ZORBattleCalculationManager Calculation { get; }

    /// <summary>The AI chooses the player's commands and EX skills. May be switched at any moment.</summary>
    public bool IsAuto { get; set; }

    /// <summary>Counted from 1.</summary>
    public int NowWave { get; internal set; } = 1;

    /// <summary>The count ticks that have passed in this wave.</summary>
    public int TurnCount { get; internal set; }

    internal IBattleStage Stage { get; }
    internal IBattleListener? Listener { get; }
    internal VEMRandom Random { get; }
    internal ZORBattleSkillManager Skills { get; }
    internal ZORBattleSkillEffectManager Defences { get; }
    internal ZORBattleAttack Attack { get; }
    internal ZORBattleAI AI { get; }
    internal TutorialRules Tutorial { get; }
    internal ZORBattleResultManager Result { get; } = new();
    internal BattleEndBattleDataEntity Statistics => Result.BattleEndBattleData;

    /// <summary>Uses the skills that have no user: an empty lane of a side without units, so whatever asks about it counts 0.</summary>
    internal ZORBattleNote Nobody { get; }

    /// <summary>The fight has ended or was given up; what the stage still reports is ignored.</summary>
    internal bool IsOver { get; set; }

    /// <summary>Makes a step safe to hand to the stage: it runs at most once, and never after the fight.</summary>
    internal Action Once(Action step)
    {
        bool hasRun = false;
        return () =>
        {
            if (hasRun || IsOver)
                return;
            hasRun = true;
            step();
        };
    }

    /// <summary>Called after every blow: the one that beats the last wave is shown as the finish.</summary>
    internal void CheckFinish(DamageAttackType kind, ZORBattleTeam struck)
    {
        if (hasShownFinish || struck.IsPlayer || !struck.IsTeamDead || NowWave < SetUp.wave_list.Length)
            return;
        hasShownFinish = true;
        Listener?.FinishingBlow(kind);
    }
}
