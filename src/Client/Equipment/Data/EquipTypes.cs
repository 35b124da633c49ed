namespace VEM.Equipment;

/// <summary>The part of the body on which a piece of equipment is worn.</summary>
public enum EquipPartType
{
    None = 0,
    Weapon = 1,
    Armor = 2,
    Ornaments = 3,
}

/// <summary>The kind of a weapon.</summary>
public enum EquipType
{
    None = 0,
    Wand = 1,
    Sword = 2,
    Blow = 3,
}

public enum EquipParameterType
{
    HP = 0,
    ATK = 1,

    /// <summary>How fast the EX gauge fills.</summary>
    EX = 2,

    /// <summary>The critical rate, in hundredths of a percent.</summary>
    CRT = 3,
    START_EX = 4,
    WAIT = 5,
    WEIGHT = 6,
    MAX = 7,
}

public enum EquipRarity
{
    None = 0,
    Star1 = 1,
    Star2 = 2,
    Star3 = 3,
}

public enum EquipEnchantEffectType
{
    None = 0,
    Attack = 4000,
    HP = 4001,
    InitEX = 4002,
    Crt = 4004,
}
