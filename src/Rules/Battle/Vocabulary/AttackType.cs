namespace VEM.Rules.Battle;

/// <summary>The kinds of attacks that guards distinguish. A charged attack counts as a normal one.</summary>
public enum AttackType
{
    Normal = 1,
    Charge,
    UnisonRumble,
    Ex,
}
