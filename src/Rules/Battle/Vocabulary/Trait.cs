namespace VEM.Rules.Battle;

/// <summary>What a rule can ask of a unit. The first four bear the numbers by which skill data chooses among them.</summary>
public enum Trait
{
    /// <summary>Its own attribute, one that an effect lent it, or any at all for a deity.</summary>
    Attribute = 1,

    /// <summary>Its own race, or one that an effect lent it.</summary>
    Race,
    AttackType,
    Affiliation,
    MainAttribute,
    MainRace,
    Role,
}
