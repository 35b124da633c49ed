namespace VEM.Equipment;

/// <summary>What the player can choose to sort and filter equipment by.</summary>
public static class EquipChoices
{
    public static IReadOnlyList<EquipPartType> Parts { get; } = [EquipPartType.Weapon, EquipPartType.Armor, EquipPartType.Ornaments];

    /// <summary>The conditions of the automatic choice for sale.</summary>
    public static IReadOnlyList<FilterGroup> ForSale =>
        [
            Rarities((int)EquipSellFilterType.Rarity),
            new(
                (int)EquipSellFilterType.Lv,
                "レベル",
                new((int)EquipFilterLvType.ONE, "LV1"),
                new((int)EquipFilterLvType.ALL, "すべて", IsExclusive: true)
            ),
            new(
                (int)EquipSellFilterType.Plus,
                "+値",
                [
                    .. Enum.GetValues<EquipFilterPlusType>()
                        .Select(plus =>
                            plus == EquipFilterPlusType.ALL
                                ? new FilterChoice((int)plus, "すべて", IsExclusive: true)
                                : new((int)plus, $"+{plus:D}")
                        ),
                ]
            ),
            new(
                (int)EquipSellFilterType.Part,
                "部位",
                [.. Parts.Select(part => new FilterChoice((int)part, EquipListUtility.GetEquipPartTypeText(part), $"Equip/Part{part:D}"))]
            ),
        ];

    static FilterGroup Kinds =>
        new(
            (int)EquipFilterType.EquipType,
            "武器種",
            new((int)EquipType.Wand, "魔法", "Kit/EquipType1"),
            new((int)EquipType.Sword, "斬撃", "Kit/EquipType2"),
            new((int)EquipType.Blow, "打撃", "Kit/EquipType3")
        );

    static FilterGroup Locks =>
        new(
            (int)EquipFilterType.Lock,
            "ロック",
            new((int)EquipLockFilterType.Locked, "ロック中", "Kit/Lock"),
            new((int)EquipLockFilterType.Unlocked, "ロックなし", "Equip/LockOpen")
        );

    static FilterGroup Resonances =>
        new(
            (int)EquipFilterType.Resonance,
            "覚醒",
            new((int)EquipResonanceType.CanAwake, "覚醒可能"),
            new((int)EquipResonanceType.CanResonance, "覚醒済み", "Equip/AwakeStar"),
            new((int)EquipResonanceType.Enhanced, "覚醒強化済み", "Equip/Resonance")
        );

    static FilterGroup Wearers =>
        new(
            (int)EquipFilterType.Equipped,
            "装備状態",
            new((int)EquippedFilterType.UnEquipped, "未装備"),
            new((int)EquippedFilterType.Equipped, "装備中", "Equip/Worn")
        );

    /// <summary>The display settings of a part: only weapons have kinds, and only ornaments awaken.</summary>
    public static DisplayChoices For(EquipPartType part)
    {
        List<FilterGroup> groups = [Rarities((int)EquipFilterType.Rarity), Locks, Wearers];
        if (part == EquipPartType.Weapon)
            groups.Insert(1, Kinds);
        if (part == EquipPartType.Ornaments)
            groups.Insert(2, Resonances);
        IEnumerable<EquipSortType> sorts = Enum.GetValues<EquipSortType>().Where(sort => sort != EquipSortType.None);
        return new([.. sorts.Select(sort => new SortChoice((int)sort, EquipListUtility.GetEquipSortTypeText(sort)))], groups);
    }

    static FilterGroup Rarities(int group) =>
        new(
            group,
            "レアリティ",
            [.. Enumerable.Range(1, (int)EquipRarity.Star3).Select(stars => new FilterChoice(stars, new('★', stars)))]
        );
}
