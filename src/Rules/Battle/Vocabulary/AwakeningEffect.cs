namespace VEM.Rules.Battle;

/// <summary>What an awakening brings.</summary>
public enum AwakeningEffect
{
    Skill = 1,
    Transform = 2,
    SpecialEffect = 3,
    NormalAttackAdd = 4,
}
