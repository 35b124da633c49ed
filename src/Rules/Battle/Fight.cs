namespace VEM.Rules.Battle;

/// <summary>
/// The complete state of one fight. There is no other, so a restart is a new fight, and any number of fights can run in parallel.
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

    /// <summary>Whether the AI chooses the player's commands and EX skills. It can be changed at any time.</summary>
    public bool IsAuto { get; set; }

    /// <summary>The number of the current wave, from 1.</summary>
    public int NowWave { get; internal set; } = 1;

    /// <summary>The count ticks since the start of this wave.</summary>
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

    /// <summary>
    /// The user of skills that have none: an empty lane of a team without units, so that everything that depends on the user is 0.
    /// </summary>
    internal ZORBattleNote Nobody { get; }

    /// <summary>Whether the fight has ended or was given up. Signals that the stage still sends are ignored then.</summary>
    internal bool IsOver { get; set; }

    /// <summary>Wraps a callback for the stage: it runs at most once, and not after the end of the fight.</summary>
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

    /// <summary>Called after every blow. The blow that wins the last wave is shown as the finish.</summary>
    internal void CheckFinish(DamageAttackType kind, ZORBattleTeam struck)
    {
        if (hasShownFinish || struck.IsPlayer || !struck.IsTeamDead || NowWave < SetUp.wave_list.Length)
            return;
        hasShownFinish = true;
        Listener?.FinishingBlow(kind);
    }
}
