namespace VEM.Rules.Battle;

// Checks for attribute, race, attack type, affiliation and role. For an empty lane all are false.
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

    /// <summary>Whether the unit has one of the values in a bit mask, whose lowest bit stands for the value 1.</summary>
    public bool IsAny(Trait trait, int mask)
    {
        for (int value = 1; value <= TraitMask.Width(trait); value++)
            if (IntegerMath.HasBit(mask, value - 1) && Is(trait, value))
                return true;
        return false;
    }

    /// <summary>
    /// Checks the trait that skill data selects by its number. Null if the number is above <paramref name="last"/> or below 1.
    /// </summary>
    internal bool? IsChosen(int trait, int value, Trait last = Trait.Affiliation) =>
        trait >= 1 && trait <= (int)last ? Is((Trait)trait, value) : null;

    /// <summary>
    /// Returns whether the unit has one of these races or attributes. Attributes from effects never count here, and races from effects only
    /// on request.
    /// </summary>
    internal bool CheckRaceOrType(int raceMask, int attributeMask, bool withSubRace) =>
        IsAny(withSubRace ? Trait.Race : Trait.MainRace, raceMask) || IsAny(Trait.MainAttribute, attributeMask);

    /// <summary>
    /// Whether this unit's <see cref="SkillType.PassiveAddSkillTarget"/> lets a skill for one attribute also reach another note.
    /// </summary>
    internal bool WidensSkillTo(ZORBattleNote note) =>
        Effects.First(SkillType.PassiveAddSkillTarget) is { } passive && (note.IsChosen(passive.SkillValue1, passive.SkillValue2) ?? true);
}
