namespace VEM.Equipment;

/// <summary>Connects the list from which a character's equipment is chosen with the screen that contains this list.</summary>
/// <param name="CharaSelectable">The characters that the player can reach with the arrows. The list sets which of them is shown.</param>
/// <param name="History">Creates the history entry that leads from another screen back to the one that contains the list.</param>
/// <param name="SetEnd">Called when the list is closed. The argument says whether the server has changed any character's equipment.</param>
public sealed record CharaDetailEquipTopRoot(ICharaSelectable CharaSelectable, Func<HistoryModel> History, Action<bool> SetEnd);
