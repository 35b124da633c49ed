namespace VEM.Rules.Battle;

/// <summary>What fills a sister's gauge.</summary>
public enum SisterGaugeUpTrigger
{
    NormalAttack = 1,
    ExSkill = 2,
    UnisonAttack = 3,
    RumbleWin = 4,
    Damage = 5,
}
