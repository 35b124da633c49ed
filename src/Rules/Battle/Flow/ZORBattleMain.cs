namespace VEM.Rules.Battle;

/// <summary>
/// The main loop of one fight, from the set-up to the statistics. Call <see cref="BattleUpdate"/> in every fixed step until it returns an
/// end status. The same set-up and the same commands give the same fight. To fight again, create a new instance.
/// </summary>
public sealed partial class ZORBattleMain(
    BattleStartResultEntity setUp,
    IBattleStage stage,
    IBattleListener? listener = null,
    IBattleTutorial? tutorial = null
)
{
    public const int StepsPerSecond = 30;
    public const int StepsPerCountTick = 5;

    /// <summary>The length of the pause after a charge, a rumble and a knockback.</summary>
    const float BreathSeconds = 0.35f;

    /// <summary>The method for each state. In states without one, the loop waits for a callback.</summary>
    static readonly Dictionary<MainScene, Action<ZORBattleMain>> sceneSteps = new()
    {
        [MainScene.Initialize] = main => main.Initialize(),
        [MainScene.WaveInitialize] = main => main.WaveInitialize(),
        [MainScene.BossEffect] = main => main.BossEffect(),
        [MainScene.StartQTE] = main => main.StartQTE(),
        [MainScene.MoveStart] = main => main.MoveStart(),
        [MainScene.Move] = main => main.Move(),
        [MainScene.ActionCommandWait] = main => main.ActionCommandWait(),
        [MainScene.UnisonWait] = main => main.Scene = MainScene.MoveStart,
        [MainScene.Attack] = main => main.Attack(),
        [MainScene.Rumble] = main => main.Rumble(),
        [MainScene.ActionEnd] = main => main.ActionEnd(),
        [MainScene.KnockBack] = main => main.KnockBack(),
        [MainScene.BossSpSkillWarning] = main => main.BossSpSkillWarning(),
        [MainScene.BossSpSkill] = main => main.BossSpSkill(),
        [MainScene.WaveEnd] = main => main.WaveEnd(),
    };

    (int Steps, Action Then)? pause;

    public Fight Fight { get; } = new(setUp, stage, listener, tutorial);
    public BattleEndStatus EndStatus { get; private set; }

    public MainScene Scene
    {
        get;
        private set
        {
            field = value;
            Fight.Listener?.SceneChanged(value);
        }
    }

    /// <summary>The statistics for the end request. They are complete when the fight is over.</summary>
    public BattleEndBattleDataEntity Statistics => Fight.Statistics;

    ZORBattleTeam Player => Fight.Player;
    ZORBattleTeam Enemy => Fight.Enemy;
    IBattleStage Stage => Fight.Stage;

    public BattleEndStatus BattleUpdate()
    {
        if (Fight.IsOver)
            return EndStatus;
        if (pause is var (steps, then))
        {
            pause = steps > 1 ? (steps - 1, then) : null;
            if (pause == null)
                then();
        }
        else if (sceneSteps.TryGetValue(Scene, out var step))
            step(this);
        return EndStatus;
    }

    /// <summary>Gives up the fight. Does nothing if it has already been decided.</summary>
    public void Retire() => GiveUp(BattleEndStatus.Retire);

    /// <summary>Like <see cref="Retire"/>, for a fight that is restarted.</summary>
    public void ReStart() => GiveUp(BattleEndStatus.ReStart);

    void Pause(float seconds, Action then) => pause = ((int)MathF.Ceiling(seconds * StepsPerSecond), then);

    Action GoTo(MainScene next) => Fight.Once(() => Scene = next);

    void GiveUp(BattleEndStatus status)
    {
        if (Scene is not (MainScene.End or MainScene.TutorialSaveWait))
            Finish(status);
    }

    void Finish(BattleEndStatus status)
    {
        (EndStatus, Fight.IsOver) = (status, true);
        Scene = MainScene.End;
    }
}
