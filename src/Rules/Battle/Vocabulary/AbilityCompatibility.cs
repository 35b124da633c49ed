namespace VEM.Rules.Battle;

/// <summary>How a target's attribute stands to its attacker's.</summary>
public enum AbilityCompatibility
{
    None,
    Week,
    Resist,
}
