/*
 * Wraps the entity of one unit for the battle rules. Plain values are read from the entity on each
 * access, while the skill lists, the AI patterns and the specific gauge are worked out once,
 * during construction, so later changes to the entity's arrays would not reach them. A lane holds
 * one instance at a time and compares it by reference with the shared empty unit to tell whether
 * it is occupied.
 */
using Skill = VEM.Network.Domain.BattleStartSkillDatumEntity;

namespace VEM.Rules.Battle;

/// <summary>The constant data of a fighter or a sister, with the skills sorted by their use.</summary>
public sealed class ZORBattleUnit(BattleStartUnitListEntity data, IEnumerable<BattleStartAiEntity>? aiList = null)
{
    const int DefenderRole = 3;
    const int HealerRole = 5;

    /// <summary>The unit of an empty lane, without skills and with all values 0.</summary>
    public static readonly ZORBattleUnit None = new(new BattleStartUnitListEntity());

    public int Id => data.unit_id;
    public int IllustId => data.unit_illust_id;
    public int ViewType => data.unit_view_type;
    public int VoiceId => data.unit_voice_id;
    public int PartsPattern => data.parts_pattern_id;
    public int Size => data.size;
    public string CharacterName => data.character_name;
    public string UnitName => data.unit_name;

    public NoteUnitType UnitType => (NoteUnitType)data.unit_type;
    public int AttrType => data.attr_type;
    public int AttackKind => data.attack_type;
    public int Camp => data.camp;
    public int Affiliation => data.affiliation;
    public int Role => data.role;
    /// <summary>
    /// Decides whether a player's note gets the defender bonuses of the battle's setup.
    /// </summary>
    public bool IsDefender => Role == DefenderRole;
    public bool IsHealer => Role == HealerRole;

    public int HP => data.hp;
    public int Attack => data.attack;
    public int Critical => data.critical;
    public int Weight => data.weight;
    public int InitExGauge => data.init_ex_gauge;
    public int ExGaugeRate => data.ex_gauge_rate;
    public int ChargeExRate => data.charge_ex_gauge_rate;
    public int ChargeAttackExRate => data.charge_attack_ex_gauge_rate;
    public int SkillCost => data.skill_cost;
    public UnitResistData ResistData => data.resist_data;

    /// <summary>The cell on which the unit starts in a tutorial battle.</summary>
    internal int? FixedStart { get; init; }
    /// <summary>
    /// A fixed start replaces both limits, so the draw has only one cell to choose from. The note
    /// still subtracts its speed effects and keeps at least 5: a fixed start of 8 with a lead of 2
    /// gives 6, one of 3 gives 5.
    /// </summary>
    public int InitMinWt => FixedStart ?? data.init_position_min;
    public int InitMaxWt => FixedStart ?? data.init_position_max;
    public int MinWt => data.min_wt;
    public int MaxWt => data.max_wt;
    public int ChargeWt => data.charge_wt;
    public int RumbleWinWt => data.rumble_win_wt;
    public int RumbleLoseWt => data.rumble_lose_wt;
    public int DownRecoveryTime => data.down_recovery_turn;
    public int DownRecoveryType => data.down_recovery_type;

    /// <summary>
    /// Takes the first entry with the unit's AI type. Without a list, a match or patterns it is
    /// empty, never null.
    /// </summary>
    public IReadOnlyList<BattleStartAiPatternEntity> AI { get; } =
        aiList?.FirstOrDefault(ai => ai.ai_type == data.ai_type)?.action_pattern_list ?? [];
    public BattleStartSpecificGaugeData SpecificGaugeData { get; } = data.specific_gauge_data ?? new();
    public IReadOnlyList<BattleStartWeakGaugeData> WeakGaugeDataList => data.weak_gauge_data_list;

    public IReadOnlyList<Skill> ExSkillData { get; } = Skills(data, SkillDataType.Ex);
    /// <summary>
    /// Both types share one list in the order of the data, so enchant skills can come before
    /// equipped ones.
    /// </summary>
    public IReadOnlyList<Skill> EquipSkillData { get; } = Skills(data, SkillDataType.Equip, SkillDataType.Enchant);
    public IReadOnlyList<Skill> EnemySkillData { get; } = Skills(data, SkillDataType.Enemy);
    public IReadOnlyList<Skill> SpecificExSkillData { get; } = Skills(data, SkillDataType.SpecificEx);
    public IReadOnlyList<Skill> SisterSupportSkillData { get; } = Skills(data, SkillDataType.SisterSupport);
    public IReadOnlyList<Skill> SisterActiveSkillData { get; } = Skills(data, SkillDataType.SisterActive);
    public IReadOnlyList<Skill> WeakGaugeSkillData { get; } = Skills(data, SkillDataType.WeakGauge);
    public IReadOnlyList<Skill> WeakGaugeSpSkillData { get; } = Skills(data, SkillDataType.WeakGaugeSp);

    /// <summary>
    /// Searches only the specific EX skills; an id from another list gives null.
    /// </summary>
    public Skill? SpecificSkill(int skillId) => SpecificExSkillData.FirstOrDefault(skill => skill.skill_id == skillId);

    /// <summary>
    /// Static, because the property initializers above can't call instance methods. Keeps the order
    /// of the data and gives an empty array if nothing matches.
    /// </summary>
    static Skill[] Skills(BattleStartUnitListEntity data, params SkillDataType[] types) =>
        Array.FindAll(data.skill_data, skill => types.Contains((SkillDataType)skill.skill_data_type));
}
