/*
 * Ties each filter group for equipment to its heading, its choices and the test that a piece has
 * to pass. Lists serves the equipment lists and also carries the sort orders of EquipOrder.All,
 * which SortEquip uses. Sale has no sort orders, because it only picks pieces to sell. For starts
 * from the choices of Lists and takes away the groups that mean nothing for one part of the body.
 */
using static VEM.Equipment.EquipListUtility;

namespace VEM.Equipment;

/// <summary>The options for sorting and filtering equipment.</summary>
public static class EquipChoices
{
    /// <summary>
    /// Static initialisers run from top to bottom, so this list and the rarities must stay above
    /// the two tables. Sale calls Select on Parts while it is being built, which would throw if
    /// Parts were still null.
    /// </summary>
    public static IReadOnlyList<EquipPartType> Parts { get; } = [EquipPartType.Weapon, EquipPartType.Armor, EquipPartType.Ornaments];

    /// <summary>
    /// The second argument of Range is a count, but as the range starts at 1, the last flag equals
    /// the value of Star3. A flag is both the rarity that the tests compare and the number of stars
    /// in the label, so flag 2 reads "★★".
    /// </summary>
    static readonly FilterChoice[] rarities =
    [
        .. Enumerable.Range(1, (int)EquipRarity.Star3).Select(stars => new FilterChoice(stars, new('★', stars))),
    ];

    /// <summary>
    /// The number after a heading is the size of the group, counted from flag 0 even where no
    /// button offers that flag: awakening uses flags 1 to 3 and so needs 4. The two-way groups
    /// compare two booleans, so one test serves both buttons. For Unlocked (1), the right side is
    /// false, and only pieces with IsLock false pass. A piece counts as equipped when its unit has
    /// a name.
    /// </summary>
    internal static ListTable<EquipDataModel> Lists { get; } =
        new(
            EquipOrder.All,
            [
                new((int)EquipFilterType.Rarity, "レアリティ", 4, (piece, flag) => piece.EquipRarity == flag, rarities),
                new(
                    (int)EquipFilterType.EquipType,
                    "武器種",
                    4,
                    (piece, flag) => piece.EquipType == (EquipType)flag,
                    new((int)EquipType.Wand, "魔法", "Kit/EquipType1"),
                    new((int)EquipType.Sword, "斬撃", "Kit/EquipType2"),
                    new((int)EquipType.Blow, "打撃", "Kit/EquipType3")
                ),
                new(
                    (int)EquipFilterType.Lock,
                    "ロック",
                    2,
                    (piece, flag) => piece.IsLock == (flag == (int)EquipLockFilterType.Locked),
                    new((int)EquipLockFilterType.Locked, "ロック中", "Kit/Lock"),
                    new((int)EquipLockFilterType.Unlocked, "ロックなし", "Equip/LockOpen")
                ),
                new(
                    (int)EquipFilterType.Resonance,
                    "覚醒",
                    4,
                    HasReached,
                    new((int)EquipResonanceType.CanAwake, "覚醒可能"),
                    new((int)EquipResonanceType.CanResonance, "覚醒済み", "Equip/AwakeStar"),
                    new((int)EquipResonanceType.Enhanced, "覚醒強化済み", "Equip/Resonance")
                ),
                new(
                    (int)EquipFilterType.Equipped,
                    "装備状態",
                    2,
                    (piece, flag) => (piece.EquippedUnit.UnitName.Length > 0) == (flag == (int)EquippedFilterType.Equipped),
                    new((int)EquippedFilterType.UnEquipped, "未装備"),
                    new((int)EquippedFilterType.Equipped, "装備中", "Equip/Worn")
                ),
            ]
        );

    /// <summary>The conditions by which pieces are selected automatically for a sale.</summary>
    internal static ListTable<EquipDataModel> Sale { get; } =
        new(
            [],
            [
                new((int)EquipSellFilterType.Rarity, "レアリティ", 4, (piece, flag) => piece.EquipRarity == flag, rarities),
                new(
                    (int)EquipSellFilterType.Lv,
                    "レベル",
                    3,
                    (piece, flag) => flag == (int)EquipFilterLvType.ALL || piece.EquipLevel == flag,
                    new((int)EquipFilterLvType.ONE, "LV1"),
                    new((int)EquipFilterLvType.ALL, "すべて", IsExclusive: true)
                ),
                new(
                    (int)EquipSellFilterType.Plus,
                    "+値",
                    6,
                    (piece, flag) => flag == (int)EquipFilterPlusType.ALL || (piece.LimitBreakCount == flag && !piece.IsEquipAwake),
                    [
                        .. Enumerable.Range(0, (int)EquipFilterPlusType.ALL).Select(plus => new FilterChoice(plus, $"+{plus}")),
                        new((int)EquipFilterPlusType.ALL, "すべて", IsExclusive: true),
                    ]
                ),
                new(
                    (int)EquipSellFilterType.Part,
                    "部位",
                    4,
                    (piece, flag) => piece.EquipPart == (EquipPartType)flag,
                    [.. Parts.Select(part => new FilterChoice((int)part, GetEquipPartTypeText(part), $"Equip/Part{part:D}"))]
                ),
            ]
        );

    /// <summary>
    /// Returns the sort and filter options for a part of the body. Only weapons have types, and only ornaments can awaken.
    /// </summary>
    public static DisplayChoices For(EquipPartType part)
    {
        DisplayChoices all = Lists.Choices;
        // The two steps work independently: a weapon loses only the awakening group, an ornament
        // only the type group, and armor, like any other value, loses both.
        DisplayChoices kindless = part == EquipPartType.Weapon ? all : all.Without((int)EquipFilterType.EquipType);
        return part == EquipPartType.Ornaments ? kindless : kindless.Without((int)EquipFilterType.Resonance);
    }

    /// <summary>
    /// The steps overlap. An awakened piece with a ResonanceCount of 2 passes both CanResonance and
    /// Enhanced, while one with a count of 0 passes only CanResonance. None and unknown flags match
    /// nothing.
    /// </summary>
    static bool HasReached(EquipDataModel piece, int step) =>
        (EquipResonanceType)step switch
        {
            EquipResonanceType.CanAwake => !piece.IsEquipAwake && piece.NoticeCanEquipAwake,
            EquipResonanceType.CanResonance => piece.IsEquipAwake,
            EquipResonanceType.Enhanced => piece.IsEquipAwake && piece.ResonanceCount > 0,
            _ => false,
        };
}
