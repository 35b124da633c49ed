namespace VEM.Character;

/// <summary>The tabs of an owned character's detail. Every host's sub-screens follow this order.</summary>
public enum CharaDetailTabType
{
    Detail = 0,
    StrengthenChara = 1,
    ExSkill = 2,
    LimitRelease = 3,
    LimitBreak = 4,
    Equip = 5,
    Love = 6,
}

/// <summary>The tabs of somebody whom the player may not own.</summary>
public enum SimpleCharaDetailTabType
{
    LV1 = 0,
    LVMAX = 1,
}

public enum CharaDetailWindowSize
{
    /// <summary>It ends above the footer.</summary>
    M = 0,

    /// <summary>It has room for a note below its page.</summary>
    L = 1,
}

/// <summary>The buttons beside a character's portrait, apart from the one that shows her large.</summary>
public enum CharaDetailButtonType
{
    Change,
    Gallery,
    Specific,
    UnitCard,
}
