namespace VEM.Rules.Battle;

/// <summary>The kind of blow that finished a battle.</summary>
public enum DamageAttackType
{
    Normal,
    Skill1,
    Skill2,
    UnisonRumble,
    FullUnison,
}
