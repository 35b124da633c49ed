namespace VEM.Equipment;

/// <summary>The sub-screens of the equipment scene.</summary>
public enum EquipSubPresenterType
{
    EquipList = 0,
    EquipStrengthen = 1,

    /// <summary>The list from which a character is equipped.</summary>
    CharaEquip = 2,
}

public enum EquipListMode
{
    Select = 0,
    Sell = 1,
}

public enum EquipStrengthenMode
{
    Strengthen = 0,
    LimitBreak = 1,
    Awake = 2,
    Resonance = 3,
    Enchant = 4,
}
