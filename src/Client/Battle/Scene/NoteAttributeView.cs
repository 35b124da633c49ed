using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows the current attribute of a note, including its second attribute and its deity form.</summary>
public sealed class NoteAttributeView : Component
{
    (int Main, bool IsDeity, int Sub, int Hurry) shown;

    public ZORBattleNote? Note { get; set; }

    protected override void LateUpdate()
    {
        if (Note is not { HasUnit: true } note)
            return;
        ZORBattleSkillData? sub = note.SubAttrbute;
        // Count the remaining time in steps of five ticks, because the icon's blinking changes only then. An update at every tick would
        // restart the blinking.
        var now = (note.UnitData.AttrType, note.IsDeity, sub?.SkillValue1 ?? 0, Math.Min(((sub?.Time ?? 0) + 4) / 5, 3));
        if (now == shown)
            return;
        shown = now;
        AttributeIcon icon = Object.GetInChildren<AttributeIcon>()!;
        icon.UpdateAttributeIcon(shown.Main, init: false, shown.IsDeity);
        icon.SetSubAttributeIcon(shown.Sub, sub?.Time ?? 0);
    }
}
