namespace VEM.Rules.Battle;

/// <summary>How the special effect of an awakening changes from the second awakening on.</summary>
public enum TransCumulativeType
{
    None = 0,
    ChangeRate = 1,
    ChangeEffectValue = 2,
    ChangeEffectAddValue = 3,
    ChangeCtSubValue = 4,
}
