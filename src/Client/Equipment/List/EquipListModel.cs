namespace VEM.Equipment;

/// <summary>What the player has ticked for sale.</summary>
public sealed class EquipListModel
{
    /// <summary>The most that the automatic choice takes, however many a sale may hold.</summary>
    const int SellMaxCount = 100;

    readonly List<EquipDataModel> sellEquipList = [];

    /// <summary>In the order chosen.</summary>
    public IReadOnlyList<EquipDataModel> SellEquipList => sellEquipList;
    public int TotalGetCurrency => sellEquipList.Sum(piece => piece.EquipSellData.GetCurrency);
    public int TotalGetCoin => sellEquipList.Sum(piece => piece.EquipSellData.GetCoin);

    public void AddEquip(EquipDataModel piece) => sellEquipList.Add(piece);

    /// <returns>Whether it was ticked.</returns>
    public bool RemoveEquip(EquipDataModel piece) => sellEquipList.Remove(piece);

    public void ResetSellList() => sellEquipList.Clear();

    /// <summary>Ticks the free pieces that meet the conditions in place of all others, the least valuable first.</summary>
    public void EquipSellAutoSelectList(IEnumerable<EquipDataModel> owned, FilterFlags conditions, int limit)
    {
        IEnumerable<EquipDataModel> free = EquipListUtility.FilterSellEquips(EquipListUtility.SellSortEquip(owned), conditions);
        sellEquipList.Clear();
        sellEquipList.AddRange(free.Take(Math.Min(SellMaxCount, limit)));
    }
}
