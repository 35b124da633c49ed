namespace VEM.Equipment;

/// <summary>The pieces that the player has selected for sale.</summary>
public sealed class EquipListModel
{
    /// <summary>The maximum number of pieces that the automatic selection selects, even if the player could sell more at once.</summary>
    const int SellMaxCount = 100;

    readonly List<EquipDataModel> sellEquipList = [];

    /// <summary>The selected pieces, in the order of selection.</summary>
    public IReadOnlyList<EquipDataModel> SellEquipList => sellEquipList;
    public int TotalGetCurrency => sellEquipList.Sum(piece => piece.EquipSellData.GetCurrency);
    public int TotalGetCoin => sellEquipList.Sum(piece => piece.EquipSellData.GetCoin);

    public void AddEquip(EquipDataModel piece) => sellEquipList.Add(piece);

    /// <returns>Whether the piece was selected.</returns>
    public bool RemoveEquip(EquipDataModel piece) => sellEquipList.Remove(piece);

    public void ResetSellList() => sellEquipList.Clear();

    /// <summary>
    /// Replaces the selection with pieces that meet the conditions. Worn and locked ones are left out, and the least valuable come first.
    /// </summary>
    public void EquipSellAutoSelectList(IEnumerable<EquipDataModel> owned, FilterFlags conditions, int limit)
    {
        IEnumerable<EquipDataModel> free = EquipListUtility.FilterSellEquips(EquipListUtility.SellSortEquip(owned), conditions);
        sellEquipList.Clear();
        sellEquipList.AddRange(free.Take(Math.Min(SellMaxCount, limit)));
    }
}
