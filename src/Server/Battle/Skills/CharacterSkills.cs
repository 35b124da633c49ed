/*
 * Loads one row of skills, abilities and optional awakening per character, and turns it into
 * records for the screens and for battle. Describe fills a unit's record from the levels its owner
 * has reached, while Records builds the list that goes into battle. Both turn a level into a
 * Strength, which fixes the numbers and the texts, and both take ids from SkillPlace by character
 * and slot. OwnedCharacter.HasSecondSkill opens the second EX skill and the second ability
 * together.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>What a character can do: <c>content/World/Battle/Characters</c>.</summary>
/// <param name="Skills">Her two EX skills.</param>
/// <param name="Abilities">Two: the first is always the same, the second grows with her core level.</param>
public sealed record CharacterSkills(
    [KeyOf(typeof(CharacterTable))] int Id,
    Skill[] Skills,
    Ability[] Abilities,
    Awakening? Awakening = null
) : ICheckedRow
{
    const int Slots = 2;

    static readonly IReadOnlyDictionary<int, CharacterSkills> all = Tables.ReadRows("World/Battle/Characters", (CharacterSkills row) =>
        row.Id
    );

    static CharacterGrowth Growth => CharacterGrowth.Values;
    static string Lock => $"★{Growth.MaxStars}に限界突破すると解放";

    /// <summary>
    /// An unknown id throws KeyNotFoundException here; Find returns null instead.
    /// </summary>
    public static CharacterSkills Of(int character) => all[character];

    public static CharacterSkills? Find(int character) => all.GetValueOrDefault(character);

    string ICheckedRow.Label => $"{Id} {Persona.Find(Id)?.Name}";

    /// <summary>
    /// Other methods index slots 0 and 1 without checking, so they depend on both arrays having
    /// exactly this length.
    /// </summary>
    IEnumerable<string> ICheckedRow.Faults()
    {
        if (Skills.Length != Slots)
            yield return $"She needs two EX skills in \"skills\", not {Skills.Length}.";
        if (Abilities.Length != Slots)
            yield return $"She needs two \"abilities\", not {Abilities.Length}.";
    }

    /// <summary>An EX skill at any level, with its awakened form.</summary>
    /// <param name="slot">0 or 1.</param>
    public SkillEntity ExSkill(int slot, int level, bool isOpen = true)
    {
        var strength = new Strength(level, Growth.MaxSkillLevel);
        SkillEntity skill = Skills[slot].AsEntity(SkillPlace.Ex.Of(Id, slot), SkillDataType.Ex, strength);
        (skill.is_unlock, skill.unlock_condition) = (isOpen.AsFlag(), isOpen ? "" : Lock);
        // The awakened form is described at the strength of the skill it replaces. Without one,
        // the specific_ fields keep their defaults.
        if (AwakenedForm(slot) is { } form)
        {
            skill.specific_skill_name = form.Name;
            skill.specific_skill_detail = form.Text(strength);
            skill.specific_skill_cost_ex_gauge = (int)form.Cost;
        }
        return skill;
    }

    /// <summary>An ability at any core level.</summary>
    /// <param name="slot">0 or 1.</param>
    public UnitUniqueSkillData UniqueSkill(int slot, int coreLevel, bool isOpen = true) =>
        new()
        {
            skill_id = SkillPlace.Ability.Of(Id, slot),
            skill_name = Abilities[slot].Name,
            detail = Abilities[slot].Text(AtCore(coreLevel)),
            is_unlock = isOpen.AsFlag(),
            unlock_condition = isOpen ? "" : Lock,
        };

    /// <summary>Writes her skills, abilities and awakening into her record for the screens.</summary>
    public void Describe(UnitEntity unit, OwnedCharacter owned)
    {
        unit.skill_data = [ExSkill(0, owned.FirstSkillLevel), ExSkill(1, owned.SecondSkillLevel, isOpen: owned.HasSecondSkill)];
        unit.unique_skill_data = [UniqueSkill(0, owned.CoreLevel), UniqueSkill(1, owned.CoreLevel, isOpen: owned.HasSecondSkill)];
        // A character without an awakening gets an empty gauge entity, not null.
        unit.specific_gauge_data = Awakening?.AsEntity() ?? new();
    }

    /// <summary>All that she takes into battle. A locked EX skill goes along, for the picker shows it; a locked ability does not.</summary>
    internal IEnumerable<BattleStartSkillDatumEntity> Records(OwnedCharacter owned)
    {
        Strength[] strengths = [new(owned.FirstSkillLevel, Growth.MaxSkillLevel), new(owned.SecondSkillLevel, Growth.MaxSkillLevel)];
        string show = $"EX_{Id}";
        BattleStartSkillDatumEntity[] ex =
        [
            .. Skills.Select(
                (skill, slot) =>
                    skill.AsRecord(
                        SkillPlace.Ex.Of(Id, slot),
                        SkillDataType.Ex,
                        strengths[slot],
                        skill.HasShowForTeam ? $"{show}_team" : show
                    )
            ),
        ];
        // This changes the record in place, which works because ex is an array; a lazy query would
        // build new records on the next enumeration and lose the lock.
        if (!owned.HasSecondSkill)
            (ex[1].is_unlock, ex[1].unlock_condition) = (0, Lock);
        // Slots without an awakened form yield null, which OfType drops. The second form is
        // included even while the second EX skill is locked. Burst and farewell skills follow, and
        // they don't depend on any level.
        BattleStartSkillDatumEntity[] awakened =
        [
            .. strengths
                .Select(
                    (strength, slot) =>
                        AwakenedForm(slot)?.AsRecord(SkillPlace.FirstAwakened.Of(Id, slot), SkillDataType.SpecificEx, strength, show)
                )
                .OfType<BattleStartSkillDatumEntity>(),
            .. Awakening?.HiddenSkills(Id) ?? [],
        ];
        foreach (BattleStartSkillDatumEntity skill in awakened)
            skill.skill_id = skill.m_skill_id;
        // Taking from the front keeps each ability's index equal to its slot, from which its id is
        // made.
        IEnumerable<Ability> open = Abilities.Take(owned.HasSecondSkill ? Abilities.Length : 1);
        return
        [
            .. ex,
            .. awakened,
            .. open.Select((ability, slot) => ability.AsRecord(SkillPlace.Ability.Of(Id, slot), AtCore(owned.CoreLevel))),
        ];
    }

    Skill? AwakenedForm(int slot) => slot == 0 ? Awakening?.First : Awakening?.Second;

    /// <summary>
    /// Core levels count from 0 but Strength counts from 1, so both numbers move up by one. With a
    /// maximum of 4, core level 0 becomes 1 of 5 with progress 0, level 2 becomes 3 of 5 with
    /// progress 0.5, and level 4 reaches 1.
    /// </summary>
    static Strength AtCore(int coreLevel) => new(coreLevel + 1, Growth.MaxCoreLevel + 1);
}
