namespace VEM.Items;

/// <summary>The tabs of the present box.</summary>
public enum PresentBoxListType
{
    /// <summary>Presents with an expiry date.</summary>
    Recive = 0,
    NotLimit = 1,
    History = 2,
}

/// <summary>The kinds of presents. The values are the server's <c>present_type</c>, and the flags of the filter.</summary>
public enum PresentBoxKindFilterType
{
    None = 0,
    Jewel = 1,
    Item = 2,
    Equip = 3,
    Chara = 4,
    Stamina = 5,
    Sister = 6,
    IconFrame = 7,
    MAX = 8,
}

/// <summary>The groups of the present box's filter.</summary>
public enum PresentBoxFilterType
{
    None = 0,
    Kind = 1,
}

public enum PresentBoxSortType
{
    Id = 0,

    /// <summary>Sorts by the date on which the present was sent or, in the history, received.</summary>
    Limit = 1,
}
