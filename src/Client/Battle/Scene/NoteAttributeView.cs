using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Keeps an attribute's mark as its note is now: with its second attribute and its deity form.</summary>
public sealed class NoteAttributeView : Component
{
    (int Main, bool IsDeity, int Sub, int Hurry) shown;

    public ZORBattleNote? Note { get; set; }

    protected override void LateUpdate()
    {
        if (Note is not { HasUnit: true } note)
            return;
        ZORBattleSkillData? sub = note.SubAttrbute;
        // The blink changes with every fifth count, and must not begin anew in between.
        var now = (note.UnitData.AttrType, note.IsDeity, sub?.SkillValue1 ?? 0, Math.Min(((sub?.Time ?? 0) + 4) / 5, 3));
        if (now == shown)
            return;
        shown = now;
        AttributeIcon icon = Object.GetInChildren<AttributeIcon>()!;
        icon.UpdateAttributeIcon(shown.Main, init: false, shown.IsDeity);
        icon.SetSubAttributeIcon(shown.Sub, sub?.Time ?? 0);
    }
}
