using SortKey = System.Func<VEM.Equipment.EquipDataModel, int>;

namespace VEM.Equipment;

/// <summary>One way to sort equipment.</summary>
/// <param name="Keys">The values to sort by. The first one in which two pieces differ decides.</param>
/// <param name="Parameter">
/// The parameter by which the pieces are sorted. Icons show it instead of the level. Null if the pieces are sorted by something else.
/// </param>
sealed record EquipOrder(EquipSortType Type, string Label, SortKey[] Keys, EquipParameterType? Parameter = null)
    : ListSort<EquipDataModel>((int)Type, Label, (pieces, order) =>
        Keys.Skip(1).Aggregate(pieces.OrderBy(Keys[0], order), (sorted, key) => sorted.ThenBy(key, order))
    )
{
    static readonly SortKey level = piece => piece.EquipLevel;
    static readonly SortKey rarity = piece => piece.EquipRarity;
    static readonly SortKey kind = piece => piece.Id;
    static readonly SortKey gained = piece => piece.U_Id;
    static readonly SortKey[] plus = [piece => piece.ResonanceCount, piece => piece.IsEquipAwake ? 1 : 0, piece => piece.LimitBreakCount];

    /// <summary>All ways to sort equipment, in the order of their buttons.</summary>
    public static EquipOrder[] All { get; } =
    [
        new(EquipSortType.Level, "LV", [level, rarity, kind, .. plus, gained]),
        new(EquipSortType.Rarity, "レアリティ", [rarity, kind, level, .. plus, gained]),
        new(EquipSortType.Puls, "+値", [.. plus, rarity, kind, level, gained]),
        By(EquipParameterType.HP, EquipSortType.Hp, "HP"),
        By(EquipParameterType.ATK, EquipSortType.Atk, "ATK"),
        By(EquipParameterType.START_EX, EquipSortType.Ex, "EX"),
        By(EquipParameterType.WAIT, EquipSortType.Wait, "行動CT"),
        By(EquipParameterType.CRT, EquipSortType.Crt, "クリティカル"),
        By(EquipParameterType.EX, EquipSortType.ExGauge, "EX上昇"),
        new(EquipSortType.Get, "入手順", [gained]),
    ];

    static EquipOrder By(EquipParameterType parameter, EquipSortType type, string label) =>
        new(type, label, [piece => piece.ValueOf(parameter), rarity, kind, level, .. plus, gained], parameter);

    public static EquipOrder? Of(EquipSortType type) => Array.Find(All, order => order.Type == type);
}
