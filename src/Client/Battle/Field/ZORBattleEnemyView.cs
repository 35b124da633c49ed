using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// The field: the ground and the enemies on it. It moves before the resting camera, which so is left to the effects: aside while
/// the lanes are shown, and with an enemy into the middle for a blow.
/// </summary>
public sealed class ZORBattleEnemyView : BattleView, IBattleListener
{
    const float PanSeconds = 0.3f;

    /// <summary>How far the field follows a target that the player only points at.</summary>
    const float Glance = 0.12f;
    const float GroundLag = 0.45f;

    static readonly Vector3 aside = new(4.5f, 0, 0);

    /// <summary>Up to three enemies have room for staying clear of the portraits on the right.</summary>
    static readonly Vector3 nearLanes = new(2.5f, 0, 0);

    /// <summary>Far enough back that whoever stands on the last lane is not behind the leader's portrait.</summary>
    static readonly Vector3 besidePortrait = new(3.3f, 0, 8);

    /// <summary>Where an ordinary enemy's slot is while it strikes or is struck.</summary>
    static readonly Vector3 closeUp = new(0, 4.6f, 17);

    /// <summary>Where the part of a boss is that its entrance looks at.</summary>
    static readonly Vector3 bossCloseUp = new(0, 2.2f, 12);

    [FromTemplate]
    EnemyFigure[] slots = [];

    Vector3 goal;

    /// <summary>Whether the action ends with the blow on show.</summary>
    public bool IsLastBlow { get; set; }

    static GameCamera Camera => GameCameraManager.Instance.MainCamera;

    protected internal override Task Prepare() =>
        Assets.LoadAll<SkeletonData>(SetUp.enemy_unit_list.Units().SelectMany(UnitLooks.Skeletons));

    /// <summary>Two bosses of one slot share their figure.</summary>
    public EnemyFigure FigureOf(ZORBattleNote note) => Array.Find(slots, slot => slot.Note == note) ?? slots[note.StageSlot];

    public Vector2 PointOf(ZORBattleNote note) => ToStage(FigureOf(note).Body);

    public static Vector2 ToStage(Vector3 point) => Camera.ToStage(point) ?? default;

    // The fight ----------------------------------------------------------------------------------------------------

    /// <summary>Stands the enemies of a new wave on their places.</summary>
    public void Initialize()
    {
        Clear();
        foreach (ZORBattleNote note in Fight.Enemy.Units.OrderByDescending(note => note.IsBoss))
            if (slots[note.StageSlot].Note is null)
                slots[note.StageSlot].Enter(note);
    }

    public void Clear()
    {
        foreach (EnemyFigure slot in slots)
            slot.Clear();
        Pan(Vector3.Zero, seconds: 0);
    }

    public void SceneChanged(MainScene scene)
    {
        if (BattlePanels.ShowsLanes(scene))
            StandAside();
        else if (scene == MainScene.WaveEnd && Fight.Enemy.IsTeamDead)
            FallAll();
    }

    public void UnitChanged(ZORBattleNote note)
    {
        if (!note.IsPlayer && Screen.Main.Scene != MainScene.WaveInitializeWait)
            FigureOf(note).Replace(note);
    }

    /// <summary>Enemies with HP of their own are beaten one by one.</summary>
    public void HpChanged(ZORBattleTeam team, HpChange change)
    {
        if (!team.IsPlayer && !team.HasOwnHp && team.IsTeamDead && change is HpChange.Hit or HpChange.Drop)
            Array.ForEach(slots, Beat);
    }

    public void OwnHpLost(ZORBattleNote note, Hit? hit)
    {
        if (note.CurrentHP < 1)
            Beat(FigureOf(note));
    }

    public void NoteFlinched(ZORBattleNote note, bool isRumble) => Enemy(note)?.Flinch();

    public void LookChanged(ZORBattleNote note, bool isTransformed) => Enemy(note)?.Transform(isTransformed);

    public void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect)
    {
        if (!effect.IsEquipAbility && UnitLooks.TintOf(effect.Type) is { } tint)
            Enemy(note)?.Flash(tint);
    }

    EnemyFigure? Enemy(ZORBattleNote note) => note.IsPlayer ? null : FigureOf(note);

    /// <summary>A beaten one reels as long as others may still strike it, and falls under the last blow.</summary>
    void Beat(EnemyFigure enemy)
    {
        if (IsLastBlow)
            enemy.Fall();
        else
            enemy.Reel();
    }

    void FallAll()
    {
        foreach (EnemyFigure slot in slots)
            slot.Fall();
    }

    /// <summary>The whole side fades, at the end of a battle.</summary>
    public Task SetAlphaOut()
    {
        Cast(isPresent: _ => false);
        Pan(Vector3.Zero);
        return Clock.Until(() => slots.All(slot => slot.Note is null || slot.Visibility == 0), Gone);
    }

    // Who is looked at ---------------------------------------------------------------------------------------------

    /// <summary>Whether the enemies reach to where the leaders' portraits stand, as four and five do.</summary>
    public bool IsCrowded => Fight.Enemy.NoteList[^1].HasUnit;

    public void StandAside()
    {
        Cast(isPresent: _ => true);
        Pan(
            IsCrowded && Screen.commandSelect.LeaderInThought is not null ? besidePortrait
            : slots[0].Note is null && slots[^1].Note is null ? nearLanes
            : aside
        );
    }

    /// <summary>Lights the enemy that the player points at, alone among all.</summary>
    /// <param name="target">Null while nobody is chosen.</param>
    public void PointAt(ZORBattleNote? target)
    {
        EnemyFigure? chosen = target is null ? null : FigureOf(target);
        Cast(isPresent: _ => true, isDimmed: slot => slot != chosen);
        Pan(aside with { X = aside.X - Glance * (chosen?.Place.LocalPosition.X ?? 0) });
    }

    /// <summary>Brings an enemy into the middle. Those who would stand before it fade.</summary>
    public void Face(ZORBattleNote enemy)
    {
        EnemyFigure faced = FigureOf(enemy);
        Vector3 slot = faced.Place.LocalPosition;
        Cast(isPresent: other => other.Place.Z >= slot.Z, isDimmed: other => other != faced);
        Pan(enemy.IsBoss ? new Vector3(-slot.X, 0, 0) : closeUp - slot);
    }

    public void Engage(ZORBattleNote attacker, ZORBattleNote target)
    {
        if (attacker.IsPlayer)
            Face(target);
        else
            SetSoloAction(attacker);
    }

    public void Engage(ExSkillUse use)
    {
        ZORBattleNote[] targets = [.. use.TargetLanes.Select(lane => Fight.Enemy.NoteList[lane]).Where(note => note.HasUnit)];
        if (!use.User.IsPlayer)
            SetSoloAction(use.User);
        else if (targets.Length == 0)
            EngageAll(use.User);
        else if (targets is [var only])
            Face(only);
        else
            SetMultiAction(targets);
    }

    /// <summary>A blow of, or against, the whole side.</summary>
    public void EngageAll(ZORBattleNote leader)
    {
        Cast(isPresent: _ => true);
        // The blow bursts in the middle, where an even number of enemies leaves nobody.
        float middle = leader.IsPlayer
            ? Fight.Enemy.Units.Select(enemy => FigureOf(enemy).Place.LocalPosition.X).DefaultIfEmpty().MinBy(Math.Abs)
            : 0;
        Pan(new Vector3(-middle, 0, 0));
        foreach (ZORBattleNote member in leader.IsPlayer ? [] : Screen.Main.Arrived.Append(leader))
            Enemy(member)?.Strike();
    }

    /// <summary>Only these enemies stay in sight, around the middle.</summary>
    public void SetMultiAction(IReadOnlyList<ZORBattleNote> enemies)
    {
        Cast(isPresent: slot => enemies.Any(enemy => FigureOf(enemy) == slot));
        Pan(new Vector3(-enemies.Average(enemy => FigureOf(enemy).Place.LocalPosition.X), 0, 0));
    }

    void SetSoloAction(ZORBattleNote enemy)
    {
        EnemyFigure actor = FigureOf(enemy);
        Face(enemy);
        Cast(isPresent: slot => slot == actor);
        actor.Strike();
    }

    /// <summary>Looks at the feet of the wave's boss.</summary>
    public void SetBossAppearanceWorkInit()
    {
        if (Fight.Enemy.Units.Find(note => note.IsBoss) is not { } boss)
            return;
        Cast(isPresent: slot => slot == FigureOf(boss));
        Pan(bossCloseUp - (FigureOf(boss).Legs - Place.Position), seconds: 0);
    }

    /// <summary>Looks up the boss to its face.</summary>
    public void SetBossAppearanceWork(ZORBattleNote boss, float seconds) =>
        Pan(bossCloseUp - (FigureOf(boss).Head - Place.Position), seconds, Ease.InOutQuad);

    void Cast(Func<EnemyFigure, bool> isPresent, Func<EnemyFigure, bool>? isDimmed = null)
    {
        foreach (EnemyFigure slot in slots)
        {
            if (!slot.IsDown)
                slot.IsPresent = isPresent(slot);
            slot.IsDimmed = isDimmed?.Invoke(slot) ?? false;
        }
    }

    void Pan(Vector3 to, float seconds = PanSeconds, Ease ease = Ease.OutCubic)
    {
        if (to == goal && seconds > 0)
            return;
        goal = to;
        GameLoop.Current.Motion.Stop(Object);
        if (seconds == 0)
            Put(to);
        else
            GameLoop.Current.Motion.Play(Object, Place.LocalPosition, to, new TweenSettings(seconds, Ease: ease), Put);
    }

    /// <summary>A ground has little to spare at its edges, so it goes only a part of the way.</summary>
    void Put(Vector3 at)
    {
        Place.LocalPosition = at;
        Screen.battleBg.Place.LocalPosition = new Vector3(-GroundLag * at.X, -GroundLag * at.Y, -Math.Max(at.Z, 0));
    }
}
