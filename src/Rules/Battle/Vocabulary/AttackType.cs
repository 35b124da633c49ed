namespace VEM.Rules.Battle;

/// <summary>The kind of attack that a defender's guards see. A charged attack counts as a normal one.</summary>
public enum AttackType
{
    Normal = 1,
    Charge,
    UnisonRumble,
    Ex,
}
