using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The marks at an enemy's feet: its attribute, its stun, and how effective the leader is against it.</summary>
[FromTemplate]
public sealed class EnemyPlate : BattleView, IBattleListener
{
    /// <summary>From the slot of a normal enemy down to its feet, in world units.</summary>
    static readonly Vector3 feet = new(0, -4.5f, 0);

    /// <summary>Enlarges the name of a boss, which would otherwise be small because it is long.</summary>
    const float BossScale = 1.3f;

    /// <summary>The width of the band between two neighbours, and how much of it the name can use.</summary>
    const float BandWidth = 170;
    const float NameWidth = 108;

    /// <summary>The height of the status icons. They move away if there is a gauge between them and the name.</summary>
    const float BelowName = -30;
    const float BelowGauge = -44;

    /// <summary>Their height while the portraits of the targets are shown below.</summary>
    const float AboveName = 42;

    CanvasGroup group = null!;
    NoteAttributeView attribute = null!;
    Image band = null!;
    Label nameText = null!;
    CountLabel stunText = null!;
    CompatibilityMark compatibility = null!;
    public SceneObject statusRoot = null!;

    /// <summary>By lane: how far the plates of five enemies are moved apart, because there is no room for them side by side.</summary>
    static readonly Vector2[] spread = [new(-10, 0), new(6, 0), new(4, 28), default, new(10, 0)];

    float nameOverhang;

    public int Lane { get; set; }

    ZORBattleNote Note => Fight.Enemy.NoteList[Lane];

    public void UnitChanged(ZORBattleNote note)
    {
        if (note != Note)
            return;
        attribute.Note = note;
        nameText.Text = note.UnitData.CharacterName;
        nameOverhang = Math.Max(nameText.PreferredSize.X - NameWidth, 0);
    }

    protected override void LateUpdate()
    {
        if (!IsBound)
            return;
        ZORBattleNote note = Note;
        EnemyFigure figure = Screen.enemyView.FigureOf(note);
        group.Alpha = note.HasUnit && figure.Note == note && !figure.IsDown ? figure.Visibility : 0;
        if (group.Alpha == 0)
            return;
        Vector2 at = ZORBattleEnemyView.ToStage(figure.Place.Position + feet * (note.IsBoss ? 1.3f : 1));
        Vector2 gap = Screen.enemyView.IsCrowded ? spread[Lane] : default;
        Place.AnchoredPosition = new Vector2(MathF.Round(at.X), MathF.Round(at.Y) - 16) + gap;
        Place.LocalScale = new Vector3(new Vector2(note.IsBoss ? BossScale : 1), 1);
        bool isAlone = Fight.Enemy.Units.Count == 1;
        band.Place.SizeDelta = band.Place.SizeDelta with { X = BandWidth + (isAlone ? nameOverhang : 0) };
        stunText.Object.Parent!.SetActive(note.IsStun);
        stunText.Show(note.StunWT);
        compatibility.Show(Screen.ShowsCompatibility ? Screen.commandSelect.PreviewedLeader : null, note);
        bool hasPortrait = Screen.commandSelect.Step == ZORBattleCommandSelect.CommandType.Target;
        statusRoot.Place.AnchoredPosition = new Vector2(
            0,
            hasPortrait ? AboveName
                : Fight.Enemy.HasOwnHp ? BelowGauge
                : BelowName
        );
    }
}
