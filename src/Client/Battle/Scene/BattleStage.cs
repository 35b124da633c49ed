using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// One fight on the screen. It steps the rules, and hands each thing that they wait for to the view that shows it; its
/// <see cref="BattleView"/>s find each other here.
/// </summary>
public sealed partial class BattleStage : Component
{
    public const string Key = "Assets/Prefabs/Battle/Stage.prefab";

    [FromTemplate]
    public ZORBattleBg battleBg = null!;

    [FromTemplate]
    public ZORBattleEnemyView enemyView = null!;

    [FromTemplate]
    public ZORBattleAttackView attackView = null!;

    [FromTemplate]
    public BattleCutins cutInManager = null!;

    [FromTemplate]
    public ZORBattleRumbleView rumbleView = null!;

    [FromTemplate]
    public BattlePanels panels = null!;

    [FromTemplate]
    public ZORBattleTimeLine timeLine = null!;

    [FromTemplate]
    public ZORBattleCommandSelect commandSelect = null!;

    [FromTemplate]
    public ZORBattleSkillSelect skillSelect = null!;

    [FromTemplate]
    public ZORBattleQTE battleQTE = null!;

    [FromTemplate]
    public ZORBattleSystemView systemView = null!;

    [FromTemplate]
    public ZORBattleFieldEffectPopup fieldEffects = null!;

    [FromTemplate]
    ZORBattleWaveView waveView = null!;

    [FromTemplate]
    BossAppearanceController bossAppearance = null!;

    [FromTemplate]
    ZORBattleUnitIcon[] unitIcons = [];

    [FromTemplate]
    EnemyPlate[] plates = [];

    [FromTemplate]
    ZORBattleTutorial battleTutorial = null!;

    TaskCompletionSource<BattleEndStatus>? ending;

    public ZORBattleMain Main { get; private set; } = null!;
    public ZORBattleConfig Config { get; private set; } = null!;
    public BattleLoadManager Assets { get; private set; } = null!;

    /// <summary>The battle of the first hour that this is, if any.</summary>
    public TutorialBattle? Lesson { get; private set; }

    /// <summary>Whether the marks of attributes are seen. No lesson speaks of them, and its great blow must not be called resisted.</summary>
    public bool ShowsCompatibility => Lesson is null;

    /// <summary>Whether the fight has begun and is not yet over.</summary>
    public bool IsFighting => ending is { Task.IsCompleted: false };

    /// <summary>Whether the last enemies are beaten, though the team may still strike on: the moment belongs to the finish.</summary>
    public bool IsWon => Main.Fight.Enemy.IsTeamDead && Main.Fight.NowWave == Main.Fight.SetUp.wave_list.Length;

    /// <summary>Sets a fight up, and has every view load what it will need.</summary>
    public Task Prepare(BattleStartResultEntity setUp, ZORBattleConfig config, BattleLoadManager assets, TutorialBattle? lesson)
    {
        List<BattleView> views = Object.GetAllInChildren<BattleView>();
        (Config, Assets, Lesson) = (config, assets, lesson);
        IBattleTutorial? script = lesson is { } battle ? battleTutorial.InitPhase(battle) : null;
        Main = new ZORBattleMain(setUp, this, new BattleAudience([.. views.OfType<IBattleListener>()]), script);
        views.ForEach(view => view.Screen = this);
        return Task.WhenAll(views.Select(view => view.Prepare()));
    }

    /// <summary>Lets the fight run to its end.</summary>
    public Task<BattleEndStatus> Play()
    {
        ending = new TaskCompletionSource<BattleEndStatus>();
        return ending.Task.WaitAsync(Gone);
    }

    /// <summary>Leaves nothing but the ground, as the backdrop of the result.</summary>
    public void ClearField()
    {
        panels.Object.SetActive(false);
        enemyView.Clear();
    }

    /// <summary>Where a unit's status icons belong: 100 wide and 32 high, above a player's card or at an enemy's feet.</summary>
    public SceneObject StatusRoot(ZORBattleNote note) =>
        note.IsPlayer ? unitIcons[note.LaneId].statusRoot : plates.First(plate => plate.Lane == note.LaneId).statusRoot;

    /// <summary>The middle of a player's card or of an enemy's body, measured from the middle of the stage.</summary>
    public Vector2 PointOf(ZORBattleNote note) =>
        note.IsPlayer ? StatusRoot(note).Place.ToWorld(new Vector2(0, -80)) : enemyView.PointOf(note);

    protected override void FixedUpdate()
    {
        if (!IsFighting)
            return;
        Main.Fight.IsAuto = Config.IsAuto || Lesson == TutorialBattle.DemoBattle;
        if (Main.BattleUpdate() is not BattleEndStatus.None and var status)
            ending!.SetResult(status);
    }
}
