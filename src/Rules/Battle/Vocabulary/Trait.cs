namespace VEM.Rules.Battle;

/// <summary>The traits that rules can check. The first four have the numbers by which skill data selects them.</summary>
public enum Trait
{
    /// <summary>Its own attribute, or one that an effect has added. A deity has all of them.</summary>
    Attribute = 1,

    /// <summary>Its own race, or one that an effect has added.</summary>
    Race,
    AttackType,
    Affiliation,
    MainAttribute,
    MainRace,
    Role,
}
