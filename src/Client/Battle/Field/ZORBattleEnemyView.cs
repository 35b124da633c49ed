using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// The battlefield with its enemies. It moves instead of the camera, which only the effects use. It is at the side while the lanes are
/// visible, and moves an enemy into the middle for an attack.
/// </summary>
[FromTemplate]
public sealed class ZORBattleEnemyView : BattleView, IBattleListener
{
    const float PanSeconds = 0.3f;

    /// <summary>How far the battlefield moves towards a target that the player points at, as a fraction of the target's distance.</summary>
    const float Glance = 0.12f;
    const float GroundLag = 0.45f;

    static readonly Vector3 aside = new(4.5f, 0, 0);

    /// <summary>
    /// The battlefield's position for up to three enemies. They have enough room beside the portraits, which are on the right.
    /// </summary>
    static readonly Vector3 nearLanes = new(2.5f, 0, 0);

    /// <summary>
    /// The battlefield's position while the leader's portrait is visible. It is so far back that the portrait doesn't hide the enemy on the
    /// last lane.
    /// </summary>
    static readonly Vector3 besidePortrait = new(3.05f, 0, 10);

    /// <summary>The position of a normal enemy's slot while it attacks or is attacked.</summary>
    static readonly Vector3 closeUp = new(0, 4.6f, 17);

    /// <summary>Where the feet of a boss are shown at the start of its entrance, and its face at the end.</summary>
    static readonly Vector3 bossCloseUp = new(0, 2.2f, 12);

    EnemyFigure[] slots = [];

    Vector3 goal;

    /// <summary>Whether the current blow is the last one of the action.</summary>
    public bool IsLastBlow { get; set; }

    static GameCamera Camera => GameCameraManager.Instance.MainCamera;

    protected internal override Task Prepare() =>
        Assets.LoadAll<SkeletonData>(SetUp.enemy_unit_list.Units().SelectMany(UnitLooks.Skeletons));

    /// <summary>Returns the figure that shows an enemy. Two bosses in the same slot share a figure.</summary>
    public EnemyFigure FigureOf(ZORBattleNote note) => Array.Find(slots, slot => slot.Note == note) ?? slots[note.StageSlot];

    public Vector2 PointOf(ZORBattleNote note) => ToStage(FigureOf(note).Body);

    public static Vector2 ToStage(Vector3 point) => Camera.ToStage(point) ?? default;

    // What happens in the fight ------------------------------------------------------------------------------------

    /// <summary>Puts the enemies of a new wave in their places.</summary>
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

    /// <summary>
    /// Shows that all enemies are beaten when their common HP are used up. Enemies with their own HP are beaten one by one instead.
    /// </summary>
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

    /// <summary>
    /// Shows that an enemy is beaten. It falls at the last blow of the action. Until then it stays half up, because it can still be hit.
    /// </summary>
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

    /// <summary>Fades out all enemies at the end of a battle.</summary>
    public Task SetAlphaOut()
    {
        Cast(isPresent: _ => false);
        Pan(Vector3.Zero);
        return Clock.Until(() => slots.All(slot => slot.Note is null || slot.Visibility == 0), Gone);
    }

    // What the player looks at -------------------------------------------------------------------------------------

    /// <summary>Whether there are so many enemies that they reach the leaders' portraits.</summary>
    public bool IsCrowded => Fight.Enemy.NoteList[^1].HasUnit;

    public void StandAside()
    {
        Cast(isPresent: _ => true);
        Pan(
            IsCrowded && Screen.commandSelect.PreviewedLeader is not null ? besidePortrait
            : slots[0].Note is null && slots[^1].Note is null ? nearLanes
            : aside
        );
    }

    /// <summary>Highlights the enemy that the player points at, and darkens the others.</summary>
    /// <param name="target">The enemy; null if the player points at none.</param>
    public void PointAt(ZORBattleNote? target)
    {
        EnemyFigure? chosen = target is null ? null : FigureOf(target);
        Cast(isPresent: _ => true, isDimmed: slot => slot != chosen);
        Pan(aside with { X = aside.X - Glance * (chosen?.Place.LocalPosition.X ?? 0) });
    }

    /// <summary>Moves an enemy into the middle. Enemies in front of it fade out.</summary>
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

    /// <summary>Shows an attack by or against all enemies.</summary>
    public void EngageAll(ZORBattleNote leader)
    {
        Cast(isPresent: _ => true);
        // The effect of a player's attack is shown in the middle, so move the nearest enemy there.
        float middle = leader.IsPlayer
            ? Fight.Enemy.Units.Select(enemy => FigureOf(enemy).Place.LocalPosition.X).DefaultIfEmpty().MinBy(Math.Abs)
            : 0;
        Pan(new Vector3(-middle, 0, 0));
        foreach (ZORBattleNote member in leader.IsPlayer ? [] : Screen.Main.Arrived.Append(leader))
            Enemy(member)?.Strike();
    }

    /// <summary>Shows only these enemies, around the middle.</summary>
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

    /// <summary>Shows the feet of the wave's boss.</summary>
    public void SetBossAppearanceWorkInit()
    {
        if (Fight.Enemy.Units.Find(note => note.IsBoss) is not { } boss)
            return;
        Cast(isPresent: slot => slot == FigureOf(boss));
        Pan(bossCloseUp - (FigureOf(boss).Legs - Place.Position), seconds: 0);
    }

    /// <summary>Moves up from the boss's feet to its face.</summary>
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

    /// <summary>Moves the battlefield. The background moves less, because it is only slightly larger than the screen.</summary>
    void Put(Vector3 at)
    {
        Place.LocalPosition = at;
        Screen.battleBg.Place.LocalPosition = new Vector3(-GroundLag * at.X, -GroundLag * at.Y, -Math.Max(at.Z, 0));
    }
}
