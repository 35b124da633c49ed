using static VEM.Rules.Battle.SisterSkillTrigger;

namespace VEM.Rules.Battle;

/// <summary>A helper without a note. Her gauge fills during the battle. When it is full, she acts on her trigger.</summary>
public sealed class ZORBattleSisterUnit
{
    readonly Fight fight;

    /// <summary>
    /// Whether the sister is acting. This prevents recursion, because her skill can fill her gauge and raise her trigger.
    /// </summary>
    bool isActing;

    internal ZORBattleSisterUnit(Fight fight, BattleStartUnitListEntity data)
    {
        this.fight = fight;
        UnitData = new ZORBattleUnit(data);
        AssistVoiceId = data.assist_voice_id;
    }

    public ZORBattleUnit UnitData { get; }
    public int AssistVoiceId { get; }

    /// <summary>The other entries only add triggers to this skill.</summary>
    public BattleStartSkillDatumEntity? ActiveSkill => UnitData.SisterActiveSkillData.FirstOrDefault();
    public int ActiveSkillGaugeMax => UnitData.SkillCost;

    /// <summary>Can be above the maximum.</summary>
    public int ActiveSkillGaugeNow { get; private set; }

    internal void CheckActiveSkillGauge(SisterGaugeUpTrigger deed)
    {
        foreach (var rule in ActiveSkill?.increase ?? [])
        {
            if (rule.condition_type != (int)deed)
                continue;
            ActiveSkillGaugeNow += fight.Random.Range(rule.value_1, rule.value_2);
            fight.Listener?.Ran(deed);
        }
    }

    internal void AddSkillGauge(int rate) => ActiveSkillGaugeNow += PerTenThousand.Truncated(rate, ActiveSkillGaugeMax);

    /// <summary>Whether she would act on this trigger now.</summary>
    /// <param name="value">The type of the effect or the rush count, for triggers that depend on it.</param>
    internal bool CheckExecute(SisterSkillTrigger raised, int value = 0)
    {
        if (isActing || ActiveSkillGaugeNow < ActiveSkillGaugeMax || Awaited(raised) is not { } trigger)
            return false;
        return raised switch
        {
            AnyEnemyDebuff => Names(trigger.value_1) || Names(trigger.value_2) || Names(trigger.value_3),
            AnyEnemyBadStatus => Names(trigger.value_1),
            AllyRushMultipleCount => IntegerMath.IsNth(value, trigger.value_1),
            AllyArriveAct or AnyAllyCharged or AnyAllyChargedAct or AnyEnemyCTUnder => CheckNotes(raised, trigger.value_1),
            _ => true,
        };

        bool Names(int type) => type == 0 || type == value;
    }

    internal void ExecuteActiveSkill(SisterSkillTrigger trigger, ZORBattleNote user, ZORBattleNote defender, int rushCount)
    {
        (ActiveSkillGaugeNow, isActing) = (0, true);
        fight.Statistics.sister_skill_count++;
        fight.Listener?.Ran(trigger);
        fight.Listener?.SisterActed(this);
        new SisterSkillRun(fight, user, defender) { RushCount = rushCount }.Run(ZORBattleSkillData.Of(ActiveSkill!));
        isActing = false;
    }

    internal IEnumerable<ZORBattleSkillData> SupportEffects(bool againstEnemies) =>
        UnitData.SisterSupportSkillData.SelectMany(ZORBattleSkillData.Of).Where(effect => effect.SkillTarget.NamesEnemy == againstEnemies);

    BattleStartTriggerEntity? Awaited(SisterSkillTrigger raised) =>
        UnitData.SisterActiveSkillData.FirstOrDefault(skill => skill.trigger.type == (int)raised)?.trigger;

    bool CheckNotes(SisterSkillTrigger raised, int cell) =>
        raised switch
        {
            AllyArriveAct => fight.Player.Units.Exists(note => note.NoteCount >= cell),
            AnyAllyCharged => fight.Player.Units.Exists(note => note.IsCharge),
            AnyAllyChargedAct => fight.Player.Units.Exists(note => note.IsCharge && note.NoteCount == 0),
            _ => fight.Enemy.Units.Exists(note => note.NoteCount <= cell),
        };
}
