namespace VEM.Character;

/// <summary>The sub-screens of the character scene: the roster, the seven pages of a character, and a sister's page.</summary>
public enum CharaSubPresenterType
{
    List = 0,
    Detail = 1,
    StrengthenChara = 2,
    ExSkill = 3,
    LimitRelease = 4,
    LimitBreak = 5,
    Equip = 6,
    Love = 7,
    SisterDetail = 8,
}
