namespace VEM.Rules.Battle;

/// <summary>The family of a skill type.</summary>
public enum EffectType
{
    None = 0,
    Damage = 1,
    Move = 2,
    Buff = 3,
    Debuff = 4,
    BadStatus = 5,
    Recover = 6,
    Release = 7,
    Empty = 8,
    Passive = 9,
    Passive2 = 10,
    Sister = 20,
    Enchant = 30,
}
