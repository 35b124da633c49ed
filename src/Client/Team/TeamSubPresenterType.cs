namespace VEM.Team;

/// <summary>
/// The sub-screens for editing teams. The values from <see cref="Detail"/> to <see cref="Love"/> are in the order of the detail page's
/// tabs.
/// </summary>
public enum TeamSubPresenterType
{
    None = -1,
    Top = 0,
    SelectChara = 1,
    SelectSister = 2,
    Detail = 3,
    StrengthenChara = 4,
    ExSkill = 5,
    LimitRelease = 6,
    LimitBreak = 7,
    Equip = 8,
    Love = 9,
    Tutorial = 10,
    SisterDetail = 11,
}
