namespace VEM.Character;

/// <summary>The tabs in the detail of an owned character. The sub-screens of all scenes with this detail have the same order.</summary>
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

/// <summary>The tabs in the detail of a character or sister that the player may not own: as she joins, and fully grown.</summary>
public enum SimpleCharaDetailTabType
{
    LV1 = 0,
    LVMAX = 1,
}

public enum CharaDetailWindowSize
{
    /// <summary>The window ends above the footer.</summary>
    M = 0,

    /// <summary>The window has room for a note below its page.</summary>
    L = 1,
}

/// <summary>The buttons beside a character's portrait, except the one that enlarges it.</summary>
public enum CharaDetailButtonType
{
    Change,
    Gallery,
    Specific,
    UnitCard,
}
