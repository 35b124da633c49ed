namespace VEM.Rewards;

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
