namespace VEM.Equipment;

partial class EquipListUtility
{
    /// <summary>Whatever the order, worn pieces lead; a character's own come before all others, and then her exclusive ones.</summary>
    /// <param name="type">An unknown one goes by the kind of the pieces.</param>
    /// <param name="charaId">Who is being equipped; below 1 for nobody.</param>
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

    /// <summary>The order of the sale: the least valuable first, behind the worn and the locked pieces of their rarity.</summary>
    public static IEnumerable<EquipDataModel> SellSortEquip(IEnumerable<EquipDataModel> pieces) =>
        pieces
            .OrderBy(piece => piece.EquipRarity)
            .ThenByDescending(piece => piece.IsWorn)
            .ThenByDescending(piece => piece.IsLock)
            .ThenBy(piece => (piece.EquipLevel, piece.Id, piece.IsEquipAwake, piece.ResonanceCount));

    /// <summary>The order of pieces as material: free ones, worn ones, then the locked ones, of which the worn lead.</summary>
    public static IEnumerable<EquipDataModel> SortBreakLimitEquip(IEnumerable<EquipDataModel> pieces) =>
        pieces.OrderBy(piece =>
            (piece.IsLock, piece.IsWorn != piece.IsLock, piece.LimitBreakCount, piece.IsEquipAwake, piece.ResonanceCount)
        );
}
