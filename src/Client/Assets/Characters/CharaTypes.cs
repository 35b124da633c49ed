namespace VEM.Assets;

/// <summary>The kinds of small pictures of a character.</summary>
public enum CharaThumbType
{
    TALL_A = 0,
    TALL_B = 1,
    ICON_L = 2,
    ICON_S = 3,
    SD_ICON = 4,
}

/// <summary>Which of a character's small pictures to use, if there are two of the same kind.</summary>
public enum CharaThumbPattern
{
    Default = 1,
    Type_1 = 2,
}

public enum CharaViewType
{
    None = 0,
    Unitform = 1,
    Battle = 2,
}
