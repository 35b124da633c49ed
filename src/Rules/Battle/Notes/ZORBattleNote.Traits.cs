namespace VEM.Rules.Battle;

// The tests by attribute, race, attack type, affiliation and role. An empty lane passes none.
public sealed partial class ZORBattleNote
{
    public bool IsDeity => Effects.Has(SkillType.AddDeityAttribute);
    public ZORBattleSkillData? SubAttrbute => Effects.Last(SkillType.SubType);
    public ZORBattleSkillData? SubRace => Effects.Last(SkillType.SubRace);

    public bool CheckAttribute(int attribute) => Is(Trait.Attribute, attribute);

    public bool CheckRace(int race) => Is(Trait.Race, race);

    public bool CheckAttackType(int attackType) => Is(Trait.AttackType, attackType);

    public bool CheckAffiliation(int affiliation) => Is(Trait.Affiliation, affiliation);

    public bool Is(Trait trait, int value) =>
        HasUnit
        && trait switch
        {
            Trait.Attribute => UnitData.AttrType == value || SubAttrbute?.SkillValue1 == value || IsDeity,
            Trait.Race => UnitData.Camp == value || SubRace?.SkillValue1 == value,
            Trait.AttackType => UnitData.AttackKind == value,
            Trait.Affiliation => UnitData.Affiliation == value,
            Trait.MainAttribute => UnitData.AttrType == value,
            Trait.MainRace => UnitData.Camp == value,
            Trait.Role => UnitData.Role == value,
            _ => false,
        };

    /// <summary>Whether the unit has one of the values of a mask, whose lowest bit stands for the value 1.</summary>
    public bool IsAny(Trait trait, int mask)
    {
        for (int value = 1; value <= Mask.Width(trait); value++)
            if (Whole.HasBit(mask, value - 1) && Is(trait, value))
                return true;
        return false;
    }

    /// <summary>The test that skill data chooses by number. A number above <paramref name="last"/> chooses none, and gives null.</summary>
    internal bool? IsChosen(int trait, int value, Trait last = Trait.Affiliation) =>
        trait >= 1 && trait <= (int)last ? Is((Trait)trait, value) : null;

    /// <summary>A lent attribute never counts here, a lent race only when asked for.</summary>
    internal bool CheckRaceOrType(int raceMask, int attributeMask, bool withSubRace) =>
        IsAny(withSubRace ? Trait.Race : Trait.MainRace, raceMask) || IsAny(Trait.MainAttribute, attributeMask);

    /// <summary>Whether this unit's <see cref="SkillType.PassiveAddSkillTarget"/> lets a skill bound to an attribute reach another note.</summary>
    internal bool WidensSkillTo(ZORBattleNote note) =>
        Effects.First(SkillType.PassiveAddSkillTarget) is { } passive && (note.IsChosen(passive.SkillValue1, passive.SkillValue2) ?? true);
}
