namespace VEM.Character;

/// <summary>
/// The tabs on the detail screen of an owned character. The corresponding sub-screens have the same order in every scene.
/// </summary>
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

/// <summary>The tabs on the preview of a character or sister: as she is when she joins, and fully grown.</summary>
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
