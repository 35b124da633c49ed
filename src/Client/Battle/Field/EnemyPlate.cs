using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>What stands at an enemy's feet: its attribute, its stun, and how the leader suits it.</summary>
public sealed class EnemyPlate : BattleView, IBattleListener
{
    /// <summary>From an ordinary enemy's slot down to its feet, in units of the world.</summary>
    static readonly Vector3 feet = new(0, -4.5f, 0);

    /// <summary>A boss's long name would be small otherwise.</summary>
    const float BossScale = 1.3f;

    /// <summary>The band between two neighbours, and how much of it the name has.</summary>
    const float BandWidth = 170;
    const float NameWidth = 108;

    /// <summary>The place of the status icons, which makes way for a gauge between them and the name.</summary>
    const float BelowName = -30;
    const float BelowGauge = -44;

    /// <summary>Where they go while the targets' portraits stand below.</summary>
    const float AboveName = 42;

    [FromTemplate]
    CanvasGroup group = null!;

    [FromTemplate]
    NoteAttributeView attribute = null!;

    [FromTemplate]
    Image band = null!;

    [FromTemplate]
    Label nameText = null!;

    [FromTemplate]
    CountLabel stunText = null!;

    [FromTemplate]
    CompatibilityMark compatibility = null!;

    [FromTemplate]
    public SceneObject statusRoot = null!;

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
        Place.AnchoredPosition = new Vector2(MathF.Round(at.X), MathF.Round(at.Y) - 16);
        Place.LocalScale = new Vector3(new Vector2(note.IsBoss ? BossScale : 1), 1);
        bool isAlone = Fight.Enemy.Units.Count == 1;
        band.Place.SizeDelta = band.Place.SizeDelta with { X = BandWidth + (isAlone ? nameOverhang : 0) };
        stunText.Object.Parent!.SetActive(note.IsStun);
        stunText.Show(note.StunWT);
        compatibility.Show(Screen.ShowsCompatibility ? Screen.commandSelect.LeaderInThought : null, note);
        bool hasPortrait = Screen.commandSelect.Step == ZORBattleCommandSelect.CommandType.Target;
        statusRoot.Place.AnchoredPosition = new Vector2(
            0,
            hasPortrait ? AboveName
                : Fight.Enemy.HasOwnHp ? BelowGauge
                : BelowName
        );
    }
}
