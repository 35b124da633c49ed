namespace VEM.Rewards;

/// <summary>The kinds of things that a player receives, spends or holds. The server uses the same numbers.</summary>
public enum ItemType
{
    None = 0,
    Item = 1,
    Chara = 2,
    Equip = 3,
    Sister = 4,
}

/// <summary>The sizes of icon pictures.</summary>
public enum ItemThumbType
{
    None = 0,
    S = 1,
    L = 2,
}
