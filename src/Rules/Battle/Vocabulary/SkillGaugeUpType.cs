namespace VEM.Rules.Battle;

/// <summary>The deeds that fill the EX gauge. A field effect names them by the bit of their number.</summary>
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
