/*
 * Turns a kind of enemy and a norm into two records of the protocol: AsEntity for the preview of a
 * stage, AsFighter for the battle itself. Both take their values from Status and Strength and form
 * their skill ids from the same slots and indexes, so that preview and battle agree. Opposition
 * puts the encounter's factors into the norm beforehand, and hands AsFighter the HP of the whole
 * wave. A boss's phases feed three parts that refer to each other by id: the weak gauges, the
 * effects of a break and the special skills.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;
using VEM.Rules.Stats;

namespace VEM.Server;

/// <summary>An enemy with its values for one encounter at one level. Stages and battles use the same ones.</summary>
/// <param name="Norm">The norm of the level, including the encounter's factors.</param>
sealed record EnemyAtLevel(Enemy Kind, Norm Norm)
{
    const int WaitSpread = 2;
    const int Critical = 500;
    const int NeutralExRate = 50;
    const int BossRarity = 3;

    /// <summary>The pattern of figures with only one form and no effect layers.</summary>
    const int BodyOnly = 2;

    /// <summary>The icon of skills that cut. Their effect has claws.</summary>
    static readonly SkillIcon blade = SkillIcon.Parse("strike/sword");

    /// <summary>
    /// Kind.Hp is a percentage: 250 with a norm of 12,000 gives 30,000. The norm's HP is a long, so
    /// the product is not limited to 32 bits; the division drops any fraction.
    /// </summary>
    public long Hp => Norm.Hp * Kind.Hp / 100;

    /// <summary>
    /// Carries two attacks: the norm's, which includes the encounter's might, and the plain one of
    /// the level, looked up again. Amounts marked as blows count from the plain one, so a might of
    /// 1.5 raises what "2x" means for an enemy's own damage, but not for them.
    /// </summary>
    Strength Strength => new(1, 1, Norm.Attack, Norm.At(Norm.Level).Attack);
    Skill[] Skills => Kind.Skills ?? [];
    Ability[] Abilities => Kind.Abilities ?? [];
    WeakPhase[] Phases => Kind.Phases ?? [];
    Resistances Resistances => Kind.Resistances ?? new();

    /// <summary>
    /// Built anew at each read, so AsEntity can change its copy without touching another. A Wait of
    /// 13 gives waits from 11 to 15.
    /// </summary>
    StatusEntity Status =>
        new()
        {
            hp = Hp,
            attack = Norm.Attack * Kind.Attack / 100,
            critical = Critical,
            init_ex_gauge = BattleCommon.Values.EnemyFirstEx,
            max_ex_gauge = CharacterFigures.FullExGauge,
            ex_gauge_rate = NeutralExRate,
            min_wt = Kind.Wait - WaitSpread,
            max_wt = Kind.Wait + WaitSpread,
            weight = Kind.Weight,
        };

    public QuestStageEnemyEntity AsEntity()
    {
        // The power has 32 bits, which isn't enough for the HP of a raid boss.
        StatusEntity counted = Status;
        // Caps only the copy that the power is counted from, at 1,073,741,823. The status_data
        // below reads Status again and keeps the full HP.
        counted.hp = Math.Min(counted.hp, int.MaxValue / 2);
        return new QuestStageEnemyEntity
        {
            unit_illust_id = Kind.Id,
            attr_type = (int)Kind.Attribute,
            rarity = Kind.IsBoss ? BossRarity : 1,
            camp = (int)Kind.Camp,
            attack_type = (int)Kind.Kind,
            is_boss = Kind.IsBoss.AsFlag(),
            character_name = Kind.Name,
            unit_name = Kind.Name,
            unit_detail = Kind.Text,
            power = new CharacterStats(
                new() { base_data = counted },
                default,
                FirstSkillLevel: (Skills.Length > 0).AsFlag(),
                SecondSkillLevel: (Skills.Length > 1).AsFlag()
            ).Power(),
            status_data = { base_data = Status },
            resist_data = Resistances.AsEntity(),
            skill_data =
            [
                .. Skills.Select((skill, slot) => skill.AsEntity(SkillPlace.Ex.Of(Kind.Id, slot), SkillDataType.Ex, Strength)),
                .. Abilities.Select(Characteristic),
                .. Specials().Select(SpecialEntity),
            ],
        };
    }

    /// <param name="sideHp">The total HP of its wave without any damage.</param>
    public BattleStartUnitListEntity AsFighter(string key, long sideHp)
    {
        BattleStartUnitListEntity unit = Fighters.Of(
            key,
            Kind.Id,
            Status,
            Resistances,
            Kind.IsBoss ? BattleCommon.Values.Bosses : BattleCommon.Values.Enemies
        );
        // Replaces the id of the picture, which Fighters.Of has put here, so that 0 can stand for
        // no voice.
        unit.unit_voice_id = Kind.Voice;
        unit.character_name = Kind.Name;
        unit.unit_name = Kind.Name;
        unit.unit_type = (int)Kind.Rank;
        unit.parts_pattern_id = BodyOnly;
        unit.attr_type = (int)Kind.Attribute;
        unit.attack_type = (int)Kind.Kind;
        unit.camp = (int)Kind.Camp;
        unit.role = (int)Kind.Role;
        (unit.affiliation, unit.ai_type) = ((int)Kind.School, Tactics.Find(Kind.Tactics)!.Number);
        // Each gauge names its break effects and its special skill by id, so both ids must be
        // formed as in BreakRecord and Specials. An HP condition becomes a threshold in points of
        // the whole side, hence sideHp and not the boss's own Hp.
        unit.weak_gauge_data_list =
        [
            .. Phases.Select((phase, index) => phase.AsRecord(SkillPlace.Break.Of(Kind.Id, index), SpecialIdOf(index), Strength, sideHp)),
        ];
        unit.skill_data =
        [
            .. Skills.Select((skill, slot) => skill.AsRecord(SkillPlace.Ex.Of(Kind.Id, slot), SkillDataType.Ex, Strength, EffectOf(skill))),
            .. Abilities.Select((ability, index) => ability.AsRecord(SkillPlace.Ability.Of(Kind.Id, index), Strength)),
            .. Phases.Select(BreakRecord),
            .. Specials().Select(SpecialRecord),
        ];
        return unit;
    }

    static string EffectOf(Skill skill) => skill.Icon == blade ? "EX_slash_e" : $"EX_{skill.Icon.Kind}_e";

    SkillEntity Characteristic(Ability ability, int index) =>
        new()
        {
            skill_data_type = (int)SkillDataType.Enemy,
            skill_id = SkillPlace.Ability.Of(Kind.Id, index),
            skill_name = ability.Name,
            skill_detail = $"【{ability.Name}】{ability.Text(Strength)}",
            is_unlock = 1,
        };

    /// <summary>
    /// Searches backwards from the phase itself: with skills in phases 0 and 2 only, phases 0 to 3
    /// yield the indexes 0, 0, 2 and 2. The first phase needs a skill of its own, as the search
    /// would otherwise end at -1, with no skill to build a record from.
    /// </summary>
    int SpecialIdOf(int phase) => SkillPlace.Special.Of(Kind.Id, Array.FindLastIndex(Phases, phase, each => each.Special is not null));

    /// <summary>The phases for each special skill, by the skill's id. The first of them contains it.</summary>
    IEnumerable<IGrouping<int, WeakPhase>> Specials() => Phases.Index().GroupBy(each => SpecialIdOf(each.Index), each => each.Item);

    /// <summary>
    /// Lists a shared skill once, with a line for each phase that uses it. Grouping keeps the order
    /// of the phases, so First is the one whose Special is set.
    /// </summary>
    SkillEntity SpecialEntity(IGrouping<int, WeakPhase> phases)
    {
        SkillEntity skill = phases.First().Special!.AsEntity(phases.Key, SkillDataType.WeakGaugeSp, Strength);
        skill.enemy_special_skill_trigger_text = phases.Select(phase => phase.When).Listed(Strength);
        skill.enemy_weak_gauge_decrease_condition_text = string.Join(
            '\n',
            phases.Select(phase => $"{phase.When.Read().Text}：{phase.WearText(Strength)}")
        );
        return skill;
    }

    BattleStartSkillDatumEntity SpecialRecord(IGrouping<int, WeakPhase> phases)
    {
        BattleStartSkillDatumEntity record = phases.First().Special!.AsRecord(phases.Key, SkillDataType.WeakGaugeSp, Strength);
        record.special_skill_id = phases.Key;
        return record;
    }

    /// <summary>
    /// The index must be the phase's place in Phases, because the weak gauge refers to this record
    /// by the id made from it.
    /// </summary>
    BattleStartSkillDatumEntity BreakRecord(WeakPhase phase, int index)
    {
        BattleStartSkillDatumEntity record = phase.OnBreak.AsRecord(
            SkillPlace.Break.Of(Kind.Id, index),
            SkillDataType.WeakGauge,
            Strength,
            ReleaseKind.Ordinary
        );
        record.weak_skill_id = record.m_skill_id;
        // A barrier that went up during the warning must not prevent the stun.
        foreach (BattleStartSkillEffectEntity stun in record.skill_effect.Where(effect => effect.effect_type == (int)SkillType.ForceStun))
            stun.effect_value_3 = 1;
        return record;
    }
}
