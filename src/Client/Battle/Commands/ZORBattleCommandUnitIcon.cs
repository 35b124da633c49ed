using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The icon of the unit on one lane, shown when the player chooses a leader or a target.</summary>
[FromTemplate]
public sealed class ZORBattleCommandUnitIcon : BattleView
{
    const float Raised = 14;

    public ButtonWrapper button = null!;
    CanvasGroup body = null!;
    Image unitImage = null!;
    NoteAttributeView attributeIcon = null!;
    CompatibilityMark compatibility = null!;
    SceneObject[] whenSelected = [];

    /// <summary>The note of the unit that the icon shows; null while the icon is hidden.</summary>
    public ZORBattleNote? Note { get; private set; }

    /// <summary>The note if it can be chosen; otherwise null.</summary>
    public ZORBattleNote? Choice { get; private set; }

    /// <param name="note">The note to show. If it is null or has no unit, the icon is hidden.</param>
    /// <param name="attacker">The note for whose attack the effectiveness is shown.</param>
    public void Initialize(ZORBattleNote? note, bool canChoose = true, bool isDimmed = false, ZORBattleNote? attacker = null)
    {
        Note = note is { HasUnit: true } ? note : null;
        Choice = canChoose ? Note : null;
        Object.SetActive(Note is not null);
        if (note is not { HasUnit: true })
            return;
        unitImage.Sprite = Assets.Get<Sprite>(UnitLooks.Face(note.UnitData));
        attributeIcon.Note = note;
        body.Tint = isDimmed || !canChoose ? UnitLooks.Stunned : SKColors.White;
        compatibility.Show(Screen.ShowsCompatibility ? attacker : null, note);
        SetSelected(false);
    }

    public void SetSelected(bool isSelected)
    {
        foreach (SceneObject part in whenSelected)
            part.SetActive(isSelected);
        var motion = new TweenSettings(0.07f, Ease: Ease.OutQuad, RealTime: true);
        GameLoop.Current.Motion.Stop(body.Object);
        GameLoop.Current.Motion.Play(body.Object, body.Place.AnchoredPosition, new Vector2(0, isSelected ? Raised : 0), motion, at =>
            body.Place.AnchoredPosition = at
        );
    }
}
