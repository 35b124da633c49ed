namespace VEM.Rules.Battle;

// When a unit's abilities and passives are checked.
public sealed partial class ZORBattleNote
{
    static ReadOnlySpan<ApplyType> StunGaugeConditions => [ApplyType.TargetNotDown, ApplyType.AllyStanGaugeOver];

    readonly List<ZORBattleAbility> abilities = [];
    readonly List<ZORBattleSkillPassive> passives = [];

    /// <param name="rush">The rush count, for triggers that depend on it.</param>
    /// <param name="other">The other note involved in a blow.</param>
    internal void TriggerAbilities(ReadOnlySpan<TriggerType> triggers, int rush = -1, ZORBattleNote? other = null)
    {
        foreach (var ability in abilities)
            if (triggers.Contains(ability.SkillData.Trigger))
                ability.CheckExecute(rush, other);
    }

    internal void TriggerPassives(ReadOnlySpan<ApplyType> conditions)
    {
        foreach (var passive in passives)
            if (conditions.Contains(passive.SkillData.Apply))
                passive.CheckExecute();
    }

    /// <summary>Checks everything that depends on the stun gauge, together with other triggers and conditions in the same pass.</summary>
    internal void TriggerStunGaugeWatchers(ReadOnlySpan<TriggerType> besides = default, ReadOnlySpan<ApplyType> passivesBesides = default)
    {
        if (abilities.Count > 0)
            TriggerAbilities([TriggerType.StunGaugeUnder, TriggerType.StunGaugeOver, .. besides]);
        if (passives.Count > 0)
            TriggerPassives([.. StunGaugeConditions, .. passivesBesides]);
    }

    /// <summary>Called when the team enters the battle.</summary>
    internal void CheckStartAbility()
    {
        TriggerAbilities([
            TriggerType.StartCTAfter,
            TriggerType.TeamHPOver,
            TriggerType.TeamHPUnder,
            TriggerType.StartCT,
            TriggerType.AllyNotePosition,
        ]);
        StartPassives();
    }

    internal void StartPassives()
    {
        passives.Clear();
        foreach (var effect in UnitData.EquipSkillData.SelectMany(ZORBattleSkillData.Of))
        {
            var passive = new ZORBattleSkillPassive(fight, this, effect);
            passive.BattleStart();
            passives.Add(passive);
        }
    }

    /// <summary>Counts the turn of a note that has acted.</summary>
    internal void TurnUpdateAffter()
    {
        if (!isTurnUpdate)
            return;
        isTurnUpdate = false;
        TurnCount++;
        TriggerAbilities([TriggerType.AllyTurnOver, TriggerType.AllyTurn, TriggerType.StartCTTurnEnd]);
        SpecificSkillData.CheckSubCondition(SubCondition.Turn);
    }

    /// <summary>Called before the timeline restarts.</summary>
    internal void CheckMoveStartAbility()
    {
        TriggerStunGaugeWatchers(besides: [TriggerType.AllyStun, TriggerType.AllyNotePosition, TriggerType.AllyNotStun]);
        Effects.PlaceHeldEffects();
        ArmBombBetween(NoteCount, NoteCount);
        ApplyBombSkill();
    }

    internal void CheckBreakWeakGauge()
    {
        foreach (var ability in abilities)
        {
            if (ability.SkillData.Trigger == TriggerType.ActiveWeakGauge)
                ability.CheckExecute();

            // The effects after a hit buff are its reaction to a blow, not abilities of their own.
            if (ability.SkillData.Type is SkillType.HitBuff or SkillType.HitBuffB)
                return;
        }
    }

    /// <summary>Called after a critical normal attack of this unit.</summary>
    internal void NorlamAttackPassiveSkill() => passives.ForEach(passive => passive.NormalAttackCritical());

    void ResetAbilities()
    {
        passives.Clear();
        abilities.Clear();
        abilities.AddRange(
            UnitData.EnemySkillData.SelectMany(ZORBattleSkillData.Of).Select(effect => new ZORBattleAbility(fight, this, effect))
        );
    }
}
