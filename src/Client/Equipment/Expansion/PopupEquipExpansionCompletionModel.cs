namespace VEM.Equipment;

/// <summary>The slots before and after an expansion.</summary>
public sealed class PopupEquipExpansionCompletionModel(int formerFrame, int expansionFrame)
    : PopupModel(PopupLayer.First, [DialogButton.Close, DialogButton.Close], [Se.Cancel, Se.Cancel], autoHide: true)
{
    public int FormerFrameCount => formerFrame;
    public int ExpansionFrameCount => expansionFrame;
}
