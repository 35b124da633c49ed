namespace VEM.Rules.Battle;

/// <summary>How effective an attacker's attribute is against its target's.</summary>
public enum AbilityCompatibility
{
    None,
    Week,
    Resist,
}
