namespace VEM.Equipment;

/// <summary>How equipment can be sorted. The values are saved on players' computers, so they must not change.</summary>
public enum EquipSortType
{
    None = 0,
    Level = 1,
    Rarity = 2,

    /// <summary>Sorts by resonances, awakening and limit breaks.</summary>
    Puls = 3,
    Hp = 4,
    Atk = 5,

    /// <summary>Sorts by the EX gauge at the start of a battle.</summary>
    Ex = 6,
    Wait = 7,
    Crt = 8,

    /// <summary>Sorts by how fast the EX gauge fills.</summary>
    ExGauge = 9,
    Get = 10,
}

/// <summary>The groups of the filter for equipment, in the order in which they are saved.</summary>
public enum EquipFilterType
{
    None = 0,
    Rarity = 1,
    EquipType = 2,
    Lock = 3,
    Resonance = 4,
    Equipped = 5,
}

public enum EquipLockFilterType
{
    Locked = 0,
    Unlocked = 1,
}

public enum EquipResonanceType
{
    None = 0,
    CanAwake = 1,
    CanResonance = 2,
    Enhanced = 3,
}

public enum EquippedFilterType
{
    UnEquipped = 0,
    Equipped = 1,
}

/// <summary>The groups of conditions by which pieces are selected automatically for a sale.</summary>
public enum EquipSellFilterType
{
    None = 0,
    Rarity = 1,
    Lv = 2,
    Plus = 3,
    Part = 4,
}

public enum EquipFilterLvType
{
    NONE = 0,
    ONE = 1,
    ALL = 2,
}

public enum EquipFilterPlusType
{
    plus0 = 0,
    plus1 = 1,
    plus2 = 2,
    plus3 = 3,
    plus4 = 4,
    ALL = 5,
}
