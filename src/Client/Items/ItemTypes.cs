namespace VEM.Items;

/// <summary>The kinds of things a player can receive, spend or hold. The server uses the same numbers.</summary>
public enum ItemType
{
    None = 0,
    Item = 1,
    Chara = 2,
    Equip = 3,
    Sister = 4,
}

/// <summary>The size of an icon's picture.</summary>
public enum ItemThumbType
{
    None = 0,
    S = 1,
    L = 2,
}

/// <summary>Which of a character's thumbnails is shown.</summary>
public enum CharaThumbPattern
{
    Default = 1,
    Type_1 = 2,
}
