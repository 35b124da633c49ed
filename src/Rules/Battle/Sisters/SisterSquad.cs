namespace VEM.Rules.Battle;

/// <summary>The player's sisters. If several are ready for a trigger, only the first acts.</summary>
public sealed class SisterSquad
{
    readonly Fight fight;
    readonly List<ZORBattleSisterUnit> sisters = [];

    internal SisterSquad(Fight fight) => this.fight = fight;

    public IReadOnlyList<ZORBattleSisterUnit> PlayerSisterUnitList => sisters;

    internal void Initialize() => sisters.AddRange(fight.SetUp.player_sister_list.Select(data => new ZORBattleSisterUnit(fight, data)));

    /// <summary>Lets a sister act from the lane of one note against that of another. The first unit replaces a missing note.</summary>
    internal void Raise(
        SisterSkillTrigger trigger,
        ZORBattleNote? player = null,
        ZORBattleNote? enemy = null,
        int value = 0,
        int rushCount = 0
    )
    {
        if (FirstReady([trigger], value) is { } ready)
            Act(ready, player, enemy, rushCount);
    }

    /// <summary>
    /// Like <see cref="Raise"/>, but during a blow, whose rush the skill continues. All triggers are checked for each sister in turn.
    /// </summary>
    internal void TriggerInRush(ReadOnlySpan<SisterSkillTrigger> triggers, ZORBattleNote? player, ZORBattleNote? enemy)
    {
        if (FirstReady(triggers, fight.Player.RushCount) is { } ready)
            Act(ready, player, enemy, fight.Player.RushCount);
    }

    internal void AnswerEnemyStun(ZORBattleNote? enemy) => TriggerInRush([SisterSkillTrigger.EnemyStun], player: null, enemy);

    /// <summary>A sister who waits for a unison doesn't act on a single arrival. She still prevents the others from acting.</summary>
    internal void AnswerArrival(List<ZORBattleNote> arrived)
    {
        var ready = FirstReady([
            SisterSkillTrigger.AllyArriveAct,
            SisterSkillTrigger.AllyUnisonArriveAct,
            SisterSkillTrigger.AnyAllyChargedAct,
        ]);
        if (ready != null && (ready.Value.Trigger != SisterSkillTrigger.AllyUnisonArriveAct || arrived.Count >= 2))
            Act(ready.Value, arrived[0], enemy: null, rushCount: 0);
    }

    internal void AnswerDamage(ZORBattleNote attacker, IReadOnlyList<ZORBattleNote> struck)
    {
        foreach (var note in struck)
            Raise(SisterSkillTrigger.AllyDamage, note, attacker);
        CheckActiveSkillGauge(SisterGaugeUpTrigger.Damage);
    }

    internal void CheckActiveSkillGauge(SisterGaugeUpTrigger deed) => sisters.ForEach(sister => sister.CheckActiveSkillGauge(deed));

    internal void AddSkillGauge(int rate) => sisters.ForEach(sister => sister.AddSkillGauge(rate));

    /// <summary>Applies the sisters' support to the player's team at the start of the battle.</summary>
    internal void ExecuteSupportSkill()
    {
        foreach (var sister in sisters)
            new SkillRun(fight, fight.Player.FirstUnit, fight.Enemy.FirstUnit).Run(sister.SupportEffects(againstEnemies: false));
    }

    /// <summary>Applies the sisters' support to an enemy that enters the battle.</summary>
    internal void ExecuteSupportSkillTargetEnemy(ZORBattleNote enemy)
    {
        foreach (var sister in sisters)
            new SkillRun(fight, fight.Nobody, enemy) { Opponents = [enemy] }.Run(sister.SupportEffects(againstEnemies: true));
    }

    /// <summary>The active skills of the first sister whose skill begins with an effect of this type.</summary>
    internal IEnumerable<BattleStartSkillDatumEntity> SkillsBeginningWith(SkillType type) =>
        sisters
            .Find(sister => sister.ActiveSkill?.skill_effect.FirstOrDefault()?.effect_type == (int)type)
            ?.UnitData.SisterActiveSkillData.Take(1)
        ?? [];

    Ready? FirstReady(ReadOnlySpan<SisterSkillTrigger> triggers, int value = 0)
    {
        foreach (var sister in sisters)
        foreach (var trigger in triggers)
            if (sister.CheckExecute(trigger, value))
                return new Ready(sister, trigger);
        return null;
    }

    void Act(Ready ready, ZORBattleNote? player, ZORBattleNote? enemy, int rushCount) =>
        ready.Sister.ExecuteActiveSkill(
            ready.Trigger,
            fight.Player.UnitOn(player?.LaneId ?? 0),
            fight.Enemy.UnitOn(enemy?.LaneId ?? 0),
            rushCount
        );

    readonly record struct Ready(ZORBattleSisterUnit Sister, SisterSkillTrigger Trigger);
}
