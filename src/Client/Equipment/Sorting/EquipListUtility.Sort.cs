namespace VEM.Equipment;

partial class EquipListUtility
{
    /// <summary>
    /// Sorts equipment. Whatever the order, the pieces that the character wears come first, and then those that others wear. In each of
    /// these groups, pieces that only she can wear come first.
    /// </summary>
    /// <param name="type">The sort type. If it is unknown, the pieces are sorted by their kind.</param>
    /// <param name="charaId">The character who is being equipped; below 1 for none.</param>
    public static IEnumerable<EquipDataModel> SortEquip(
        IEnumerable<EquipDataModel> pieces,
        EquipSortType type,
        OrderType order,
        int charaId
    ) =>
        EquipChoices
            .Lists.Sort(pieces.OrderBy(piece => piece.Id, order), (int)type, order)
            .OrderByDescending(piece => charaId > 0 && piece.EquippedUnit.UnitId == charaId)
            .ThenByDescending(piece => piece.IsWorn)
            .ThenByDescending(piece => charaId > 0 && piece.ExclusiveUnitId == charaId);

    /// <summary>
    /// Sorts pieces for a sale, the least valuable first. Within a rarity, worn and locked pieces come before the others.
    /// </summary>
    public static IEnumerable<EquipDataModel> SellSortEquip(IEnumerable<EquipDataModel> pieces) =>
        pieces
            .OrderBy(piece => piece.EquipRarity)
            .ThenByDescending(piece => piece.IsWorn)
            .ThenByDescending(piece => piece.IsLock)
            .ThenBy(piece => (piece.EquipLevel, piece.Id, piece.IsEquipAwake, piece.ResonanceCount));

    /// <summary>
    /// Sorts pieces that can be used as material: first free ones, then worn ones, and last locked ones, of which the worn come first.
    /// </summary>
    public static IEnumerable<EquipDataModel> SortBreakLimitEquip(IEnumerable<EquipDataModel> pieces) =>
        pieces.OrderBy(piece =>
            (piece.IsLock, piece.IsWorn != piece.IsLock, piece.LimitBreakCount, piece.IsEquipAwake, piece.ResonanceCount)
        );
}
