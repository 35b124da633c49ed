namespace VEM.Server;

// The numbers of all these enums are the protocol's.

public enum CharacterAttribute
{
    None = 0,
    Fire = 1,
    Water = 2,
    Thunder = 3,
    Light = 4,
    Dark = 5,
    Neutral = 9,
}

public enum Role
{
    None = 0,
    Attacker = 1,
    Speed = 2,
    Defence = 3,
    Support = 4,
    Heal = 5,
}

/// <summary>A kind of attack, and the kind of weapon for it.</summary>
public enum AttackKind
{
    None = 0,
    Magic = 1,
    Slash = 2,
    Blow = 3,
}

public enum Camp
{
    Human = 1,
    Angel = 2,
    Demon = 3,
}

public enum Affiliation
{
    None = 0,

    /// <summary>新星学園.</summary>
    Nova = 1,

    /// <summary>流星学園.</summary>
    Meteor = 2,

    /// <summary>ネビュラ.</summary>
    Nebula = 3,
}
