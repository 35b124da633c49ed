using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The marks at an enemy's feet: its attribute, its stun, and how effective the leader is against it.</summary>
[FromTemplate]
public sealed class EnemyPlate : BattleView, IBattleListener
{
    /// <summary>The distance from the slot of a normal enemy to its feet, in world units.</summary>
    static readonly Vector3 feet = new(0, -4.5f, 0);

    /// <summary>The scale of a boss's plate. Its name is long, and would otherwise be too small.</summary>
    const float BossScale = 1.3f;

    /// <summary>The width of the band behind the name if there are several enemies.</summary>
    const float BandWidth = 170;

    /// <summary>The width of the part of the band that the name can use.</summary>
    const float NameWidth = 108;

    /// <summary>The vertical position of the status icons if they are directly below the name.</summary>
    const float BelowName = -30;

    /// <summary>The vertical position of the status icons if there is a gauge between them and the name.</summary>
    const float BelowGauge = -44;

    /// <summary>The vertical position of the status icons while the portraits of the targets are shown below.</summary>
    const float AboveName = 42;

    CanvasGroup group = null!;
    NoteAttributeView attribute = null!;
    Image band = null!;
    Label nameText = null!;
    CountLabel stunText = null!;
    CompatibilityMark compatibility = null!;
    public SceneObject statusRoot = null!;

    /// <summary>How far the plates are moved apart if there are five enemies, by lane. There is no room for them side by side.</summary>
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
