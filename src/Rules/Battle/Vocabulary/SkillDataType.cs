namespace VEM.Rules.Battle;

/// <summary>How a unit's skill is used.</summary>
public enum SkillDataType
{
    Ex = 1,
    Equip = 4,
    Enemy = 5,
    SisterSupport = 6,
    SisterActive = 7,
    SpecificEx = 8,
    WeakGauge = 9,
    WeakGaugeSp = 10,
    Enchant = 11,
}
