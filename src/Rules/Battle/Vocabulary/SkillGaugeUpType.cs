namespace VEM.Rules.Battle;

/// <summary>The actions that fill the EX gauge. A field effect selects them by a bit mask of these numbers.</summary>
public enum SkillGaugeUpType
{
    NormalAttack,
    ChargeCommand,
    ChargeAttack,
    UnisonAttack,
    RumbleAttack,
    NormalDamage,
    RumbleDamage,
    UnisonDamage,
    SkillDamage,
}
