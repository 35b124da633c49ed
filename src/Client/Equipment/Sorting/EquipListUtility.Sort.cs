using SortKey = System.Func<VEM.Equipment.EquipDataModel, int>;

namespace VEM.Equipment;

partial class EquipListUtility
{
    /// <summary>The parameter by which a sort type orders; null for the others.</summary>
    public static EquipParameterType? GetSortParameter(EquipSortType type) =>
        type switch
        {
            EquipSortType.Hp => EquipParameterType.HP,
            EquipSortType.Atk => EquipParameterType.ATK,
            EquipSortType.Ex => EquipParameterType.START_EX,
            EquipSortType.Wait => EquipParameterType.WAIT,
            EquipSortType.Crt => EquipParameterType.CRT,
            EquipSortType.ExGauge => EquipParameterType.EX,
            _ => null,
        };

    /// <summary>Whatever the order, worn pieces lead; a character's own come before all others, and then her exclusive ones.</summary>
    /// <param name="charaId">Who is being equipped; below 1 for nobody.</param>
    public static IEnumerable<EquipDataModel> SortEquip(
        IEnumerable<EquipDataModel> pieces,
        EquipSortType type,
        OrderType order,
        int charaId
    )
    {
        IOrderedEnumerable<EquipDataModel> leading = pieces
            .OrderByDescending(piece => charaId > 0 && piece.EquippedUnit.UnitId == charaId)
            .ThenByDescending(piece => piece.IsWorn)
            .ThenByDescending(piece => charaId > 0 && piece.ExclusiveUnitId == charaId);
        return KeysOf(type).Aggregate(leading, (sorted, key) => sorted.ThenBy(key, order));
    }

    /// <summary>The first key that tells two pieces apart decides.</summary>
    static SortKey[] KeysOf(EquipSortType type)
    {
        SortKey level = piece => piece.EquipLevel;
        SortKey rarity = piece => piece.EquipRarity;
        SortKey kind = piece => piece.Id;
        SortKey gained = piece => piece.U_Id;
        SortKey[] plus = [piece => piece.ResonanceCount, piece => piece.IsEquipAwake ? 1 : 0, piece => piece.LimitBreakCount];
        if (GetSortParameter(type) is { } parameter)
            return [piece => piece.ValueOf(parameter), rarity, kind, level, .. plus, gained];
        return type switch
        {
            EquipSortType.Level => [level, rarity, kind, .. plus, gained],
            EquipSortType.Rarity => [rarity, kind, level, .. plus, gained],
            EquipSortType.Puls => [.. plus, rarity, kind, level, gained],
            EquipSortType.Get => [gained],
            _ => [kind],
        };
    }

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
