namespace VEM.Equipment;

/// <summary>The slots before and after an expansion.</summary>
public sealed class PopupEquipExpansionCompletionModel(int formerFrame, int expansionFrame)
    : PopupModel(PopupLayer.First, [new(DialogButton.Close, Se.Cancel), new(DialogButton.Close, Se.Cancel)], autoHide: true)
{
    public int FormerFrameCount => formerFrame;
    public int ExpansionFrameCount => expansionFrame;
}
