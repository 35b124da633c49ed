using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// Shows one fight on the screen. It advances the battle's rules, and lets its views show each step for which the rules wait. The
/// <see cref="BattleView"/>s access each other through the stage.
/// </summary>
[FromTemplate]
public sealed partial class BattleStage : Component
{
    public const string Key = "Assets/Prefabs/Battle/Stage.prefab";

    public ZORBattleBg battleBg = null!;
    public ZORBattleEnemyView enemyView = null!;
    public ZORBattleAttackView attackView = null!;
    public BattleCutins cutInManager = null!;
    public ZORBattleRumbleView rumbleView = null!;
    public BattlePanels panels = null!;
    public ZORBattleTimeLine timeLine = null!;
    public ZORBattleCommandSelect commandSelect = null!;
    public ZORBattleSkillSelect skillSelect = null!;
    public ZORBattleQTE battleQTE = null!;
    public ZORBattleSystemView systemView = null!;
    public ZORBattleFieldEffectPopup fieldEffects = null!;
    ZORBattleWaveView waveView = null!;
    BossAppearanceController bossAppearance = null!;
    ZORBattleUnitIcon[] unitIcons = [];
    EnemyPlate[] plates = [];
    ZORBattleTutorial battleTutorial = null!;

    TaskCompletionSource<BattleEndStatus>? ending;

    public ZORBattleMain Main { get; private set; } = null!;
    public ZORBattleConfig Config { get; private set; } = null!;
    public BattleLoadManager Assets { get; private set; } = null!;

    /// <summary>The tutorial battle that is being fought; null for other battles.</summary>
    public TutorialBattle? Lesson { get; private set; }

    /// <summary>
    /// Whether the effectiveness of attributes is shown. Lessons don't explain it, and their strongest attack would be marked as resisted.
    /// </summary>
    public bool ShowsCompatibility => Lesson is null;

    /// <summary>Whether the fight has started and is not over yet.</summary>
    public bool IsFighting => ending is { Task.IsCompleted: false };

    /// <summary>Whether the last enemies are beaten. The team may still be attacking, but only the finish is shown.</summary>
    public bool IsWon => Main.Fight.Enemy.IsTeamDead && Main.Fight.NowWave == Main.Fight.SetUp.wave_list.Length;

    /// <summary>Sets up a fight, and lets all views load their assets.</summary>
    public Task Prepare(BattleStartResultEntity setUp, ZORBattleConfig config, BattleLoadManager assets, TutorialBattle? lesson)
    {
        List<BattleView> views = Object.GetAllInChildren<BattleView>();
        Config = config;
        Assets = assets;
        Lesson = lesson;
        IBattleTutorial? script = lesson is { } battle ? battleTutorial.InitPhase(battle) : null;
        Main = new ZORBattleMain(setUp, this, new BattleAudience([.. views.OfType<IBattleListener>()]), script);
        views.ForEach(view => view.Screen = this);
        return Task.WhenAll(views.Select(view => view.Prepare()));
    }

    /// <summary>Lets <see cref="FixedUpdate"/> run the fight. The task ends when the fight is over.</summary>
    public Task<BattleEndStatus> Play()
    {
        ending = new TaskCompletionSource<BattleEndStatus>();
        return ending.Task.WaitAsync(Gone);
    }

    /// <summary>Hides everything except the background, which stays behind the result.</summary>
    public void ClearField()
    {
        panels.Object.SetActive(false);
        enemyView.Clear();
    }

    /// <summary>
    /// Returns the parent of a unit's status icons. It is 100 wide and 32 high, and above a player's card or at an enemy's feet.
    /// </summary>
    public SceneObject StatusRoot(ZORBattleNote note) =>
        note.IsPlayer ? unitIcons[note.LaneId].statusRoot : plates.First(plate => plate.Lane == note.LaneId).statusRoot;

    /// <summary>Returns the middle of a player's card or of an enemy's body, relative to the middle of the stage.</summary>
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
