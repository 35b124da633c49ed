namespace VEM.Rules.Battle;

/// <summary>The kind of a sister's skill, which determines her cut-in.</summary>
public enum SisterSkillType
{
    SupportSkill = 1,
    Attack = 2,
    Speed = 3,
    Defense = 4,
    Support = 5,
    Heal = 6,
}
