namespace VEM.Equipment;

/// <summary>What a screen that hosts the choice of a character's equipment hands to it.</summary>
/// <param name="CharaSelectable">Those whom the choice turns through; it follows who is shown.</param>
/// <param name="History">The way back from another screen, which leads to the host.</param>
/// <param name="SetEnd">Is told whether the server has changed what somebody wears.</param>
public sealed record CharaDetailEquipTopRoot(ICharaSelectable CharaSelectable, Func<HistoryModel> History, Action<bool> SetEnd);
