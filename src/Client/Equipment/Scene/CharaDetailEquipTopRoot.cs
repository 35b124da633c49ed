namespace VEM.Equipment;

/// <summary>What the choice of a character's equipment needs from the screen that contains it.</summary>
/// <param name="CharaSelectable">The characters that the player can reach with the arrows. The choice sets which of them is shown.</param>
/// <param name="History">Creates the history entry that leads from another screen back to the one that contains the choice.</param>
/// <param name="SetEnd">Called when the choice is closed, with whether the server has changed anybody's equipment.</param>
public sealed record CharaDetailEquipTopRoot(ICharaSelectable CharaSelectable, Func<HistoryModel> History, Action<bool> SetEnd);
