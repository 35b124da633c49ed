namespace VEM.Character;

public enum UnitAttribute
{
    None = 0,
    Fire = 1,
    Water = 2,
    Thunder = 3,
    Light = 4,
    Dark = 5,
    NonAttribute = 9,
}

public enum UnitRole
{
    None = 0,
    Attacke = 1,
    Speed = 2,
    Defence = 3,
    Support = 4,
    Heal = 5,
}

/// <summary>Characters and sisters, the two kinds that a player collects. The values are the ids of the roster's tabs.</summary>
public enum UnitType
{
    Chara = 0,
    Sister = 1,
}
