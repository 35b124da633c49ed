namespace VEM.Rules.Battle;

/// <summary>The effects of an awakening.</summary>
public enum AwakeningEffect
{
    Skill = 1,
    Transform = 2,
    SpecialEffect = 3,
    NormalAttackAdd = 4,
}
