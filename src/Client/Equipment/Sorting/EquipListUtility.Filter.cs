/*
 * Decides which pieces pass the filters of the equipment lists and of the automatic choice for a
 * sale. FilterFlags hands each test a piece, a group number and a flag, and the switch casts the
 * number to the enum of that filter. The sizes in NoFilter and NoSellFilter follow the enum
 * values, starting with 0 for None, so a new group needs both a size at its position and a case in
 * the switch.
 */
namespace VEM.Equipment;

partial class EquipListUtility
{
    /// <summary>The groups of <see cref="EquipFilterType"/>.</summary>
    public static FilterFlags NoFilter { get; } = new(0, 4, 4, 2, 4, 2);

    /// <summary>The groups of <see cref="EquipSellFilterType"/>.</summary>
    public static FilterFlags NoSellFilter { get; } = new(0, 4, 3, 6, 4);

    /// <summary>
    /// The last arm tests whether the piece is equipped, and it also catches any group without a
    /// case of its own.
    /// </summary>
    public static IEnumerable<EquipDataModel> FilterEquips(IEnumerable<EquipDataModel> pieces, FilterFlags filter) =>
        filter.Filter(pieces, (piece, group, flag) => (EquipFilterType)group switch
            {
                EquipFilterType.Rarity => piece.EquipRarity == flag,
                EquipFilterType.EquipType => piece.EquipType == (EquipType)flag,
                EquipFilterType.Lock => piece.IsLock == (flag == (int)EquipLockFilterType.Locked),
                EquipFilterType.Resonance => HasReached(piece, (EquipResonanceType)flag),
                _ => (piece.EquippedUnit.UnitName.Length > 0) == (flag == (int)EquippedFilterType.Equipped),
            });

    /// <summary>
    /// A piece that isn't awakened can pass only CanAwake, and only while NoticeCanEquipAwake is
    /// set.
    /// </summary>
    static bool HasReached(EquipDataModel piece, EquipResonanceType step) =>
        step switch
        {
            EquipResonanceType.CanAwake => !piece.IsEquipAwake && piece.NoticeCanEquipAwake,
            EquipResonanceType.CanResonance => piece.IsEquipAwake,
            EquipResonanceType.Enhanced => piece.IsEquipAwake && piece.ResonanceCount > 0,
            _ => false,
        };

    /// <summary>What the automatic choice may sell: never a worn or a locked piece.</summary>
    public static IEnumerable<EquipDataModel> FilterSellEquips(IEnumerable<EquipDataModel> pieces, FilterFlags filter) =>
        filter.Filter(pieces.Where(piece => !piece.IsWorn && !piece.IsLock), (piece, group, flag) => (EquipSellFilterType)group switch
            {
                EquipSellFilterType.Rarity => piece.EquipRarity == flag,
                EquipSellFilterType.Lv => flag == (int)EquipFilterLvType.ALL || piece.EquipLevel == flag,
                EquipSellFilterType.Plus => flag == (int)EquipFilterPlusType.ALL || (piece.LimitBreakCount == flag && !piece.IsEquipAwake),
                _ => piece.EquipPart == (EquipPartType)flag,
            });
}
