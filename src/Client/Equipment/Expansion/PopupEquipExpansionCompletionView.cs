namespace VEM.Equipment;

public sealed class PopupEquipExpansionCompletionView : PopupViewBase
{
    [FromTemplate]
    RollingNumber ExpansionFrameText = null!;

    public void Show(PopupEquipExpansionCompletionModel slots)
    {
        ExpansionFrameText.Set(slots.FormerFrameCount);
        ExpansionFrameText.RollTo(slots.ExpansionFrameCount);
    }
}
