namespace VEM.Rules.Battle;

// The EX skills of a unit, their costs, and whether they are ready.
public sealed partial class ZORBattleNote
{
    /// <summary>Marks a skill that uses up the whole gauge.</summary>
    public const int WholeGaugeCost = 9999;

    // Both are indexed by skill number: first the two skills, then their awakened forms.
    readonly int[] coolTimes = new int[4];
    readonly int[] skillCount = new int[4];

    /// <summary>The slot of the EX skill that the AI has chosen for the next normal attack.</summary>
    public int? SelectSkillID { get; internal set; }

    /// <summary>How often each skill was used, by skill number.</summary>
    internal IReadOnlyList<int> SkillCount => skillCount;

    public IEnumerable<BattleStartSkillDatumEntity> GetSkill() => Enumerable.Range(0, UnitData.ExSkillData.Count).Select(GetSkill);

    public BattleStartSkillDatumEntity GetSkill(int slot) => SpecificSkillData.SkillInPlaceOf(slot) ?? UnitData.ExSkillData[slot];

    public bool IsUnlocked(int slot) => slot >= 0 && slot < UnitData.ExSkillData.Count && UnitData.ExSkillData[slot].is_unlock >= 1;

    /// <summary>Whether the gauge is high enough for the skill. Seals and cool-times are ignored.</summary>
    public bool CanSkill(int slot) =>
        !IsPanic
        && IsUnlocked(slot)
        && Team.GetNowSkillGauge() >= (GetSkill(slot).cost_ex_gauge == WholeGaugeCost ? ZORBattleTeam.SubGaugeWorth : GetSkillCost(slot));

    public bool CanAnySkill() => CanSkill(0) || CanSkill(1);

    public bool IsSkillReady(int slot) => !IsSealed && CanSkill(slot) && GetSkillCoolTime(slot) < 1;

    /// <summary>The skill is ready if this is below 1.</summary>
    public int GetSkillCoolTime(int slot) => coolTimes[SkillNumber(slot)];

    public int GetSkillCost(int slot) => GetSkillCost(GetSkill(slot));

    public int GetSkillCost(BattleStartSkillDatumEntity skill)
    {
        if (skill.cost_ex_gauge == WholeGaugeCost)
            return Team.GetNowSkillGauge();
        if (OwnCostRule(skill) is { } rule)
            return Math.Max(skill.cost_ex_gauge - rule.effect_value_1 * CostSteps(rule), rule.effect_value_2);

        int rate = fight.Field.Value1(FieldEffectType.ExRateCtUp, this) - fight.Field.Value2(FieldEffectType.NebulaRate, this);
        int cost = (int)PerTenThousand.Raised(rate, skill.cost_ex_gauge);
        int saved = CostDown() switch
        {
            null => 0,
            { Type: SkillType.ExCostDown } effect => PerTenThousand.Truncated(effect.SkillValue1, cost),
            { Type: SkillType.ExCostDownValue } effect => effect.SkillValue1,
            { Type: SkillType.ExCostDownRateType or SkillType.ExCostDownRateRace } effect => PerTenThousand.Truncated(
                effect.SkillEffectValue,
                cost
            ),
            var effect => effect.SkillEffectValue,
        };
        return Math.Max(cost - saved, 0);
    }

    /// <summary>The cost as it is shown to the player. For a skill that uses up the whole gauge, it doesn't depend on the gauge.</summary>
    public int GetShownCost(BattleStartSkillDatumEntity skill) =>
        skill.cost_ex_gauge == WholeGaugeCost ? WholeGaugeCost : GetSkillCost(skill);

    /// <summary>How often the skills in a bit mask of skill numbers were used.</summary>
    internal int SkillUses(int mask) => skillCount.Where((_, number) => IntegerMath.HasBit(mask, number)).Sum();

    /// <summary>Pays for a skill, uses up the effect that has made it cheaper, and starts its cool-time.</summary>
    internal void PayForSkill(int slot)
    {
        var skill = GetSkill(slot);
        if (OwnCostRule(skill) is { } rule)
            fight.Listener?.Ran((SkillType)rule.effect_type);
        Team.SpendSkillGauge(GetSkillCost(skill));
        if (CostDown() is { } costDown && --costDown.SkillValue2 < 1 && costDown.TimeType == SkillTimeType.CT)
            costDown.Time = 0;
        SetSkillCoolTime(SkillNumber(slot), skill.cool_time);
    }

    void SetSkillCoolTime(int number, int ticks)
    {
        coolTimes[number] = ticks;
        skillCount[number]++;
        int slot = number % 2;
        foreach (var effect in fight.Field.GetFieldEffect(FieldEffectType.ExSkillCoolTime, this))
            for (int form = slot; form < coolTimes.Length; form += 2)
                coolTimes[form] = Math.Max(coolTimes[form], 0) + (slot == 0 ? effect.effect_value_1 : effect.effect_value_2);
    }

    int SkillNumber(int slot) => SpecificSkillData.SkillInPlaceOf(slot) == null ? slot : slot + 2;

    ZORBattleSkillData? CostDown() => Effects.FirstOrDefault(effect => effect.Type.IsCostDown);

    /// <summary>A skill with its own rule for the cost ignores all other reductions.</summary>
    static BattleStartSkillEffectEntity? OwnCostRule(BattleStartSkillDatumEntity skill) =>
        Array.Find(skill.skill_effect, effect =>
            (SkillType)effect.effect_type is SkillType.ExCostDownStunValue or SkillType.UniqueExCostDown
        );

    int CostSteps(BattleStartSkillEffectEntity rule) =>
        (SkillType)rule.effect_type == SkillType.ExCostDownStunValue
            ? Team.MaxStunGauge - Team.StunGauge
            : Team.Units.Where(note => note.IsChosen(rule.effect_value_3, rule.effect_value_4) ?? true).Sum(note => note.skillCount.Sum());

    void CountCoolTimesDown()
    {
        for (int number = 0; number < coolTimes.Length; number++)
            coolTimes[number]--;
    }

    void ResetExSkills()
    {
        Array.Clear(coolTimes);
        Array.Clear(skillCount);
        SelectSkillID = null;
    }
}
