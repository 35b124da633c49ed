namespace VEM.Rules.Battle;

/// <summary>Which units a field effect applies to. The condition value is a bit mask. <see cref="Type"/> is the role.</summary>
public enum FieldConditionType
{
    None = 0,
    Attribute = 1,
    Race = 2,
    Type = 3,
    Affiliation = 4,
    AttackType = 5,
    UnisonAttribute = 6,
    UnisonRace = 7,
    UnisonAffiliation = 8,
    UnisonAttackType = 9,
}
