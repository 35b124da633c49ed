namespace VEM.Rules.Battle;

/// <summary>What drains the gauge of an awakened unit.</summary>
public enum SubCondition
{
    ExSkill1 = 1,
    ExSkill2 = 2,
    Turn = 3,
    Ct = 4,
}
