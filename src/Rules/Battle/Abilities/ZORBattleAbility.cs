using static VEM.Rules.Battle.TriggerType;

namespace VEM.Rules.Battle;

/// <summary>
/// One effect of an enemy's ability. With an event as its trigger, it fires each time. With a condition, it is applied once while the
/// condition holds, and removed afterwards.
/// </summary>
sealed class ZORBattleAbility(Fight fight, ZORBattleNote owner, ZORBattleSkillData effect)
{
    bool isExecute;

    /// <summary>Whether the ability is firing. This prevents recursion, because damage from an ability can raise its own trigger.</summary>
    bool isFiring;

    public ZORBattleSkillData SkillData => effect;

    bool IsEvent =>
        effect.Trigger
            is AllyTurn
                or Rush
                or AllyStunRecovery
                or NormalAttack
                or EveryCT
                or EveryEnemyRush
                or AllyNormalDamage
                or AllySkillDamage
                or EnemyWithouttDamageSkill
                or AllyStunMember
                or AllyStunLane;

    /// <summary>Whether the condition isn't checked again once it has been met.</summary>
    bool StaysTrue => effect.Trigger is StartCTAfter or AllyTurnOver or EnemyRushCount;

    /// <summary>Called when its trigger has been raised.</summary>
    public void CheckExecute(int rush = -1, ZORBattleNote? other = null)
    {
        List<ZORBattleNote> targets = effect.SkillTarget switch
        {
            Target.Self => [owner],
            Target.EnemySingle or Target.HitTarget when other is { HasUnit: true } => [other],
            Target.AbilityEnemyAll => owner.EnemyTeam.Units,
            _ => [],
        };
        if (targets.Count == 0)
            return;
        if (rush == 0 || (isExecute && !StaysTrue && !Holds(targets[0], rush)))
        {
            isExecute = false;
            targets.ForEach(target => target.Effects.ReleaseSkill(effect));
        }
        else if (!isExecute && !isFiring)
            Fire(targets.FindAll(CheckApply), rush);
    }

    /// <summary>Returns whether the effect reaches a target. The random number is drawn before the condition is checked.</summary>
    bool CheckApply(ZORBattleNote target) =>
        effect.Apply == ApplyType.None || fight.Skills.RollAgainst(target, effect.Type, effect.TriggerRate);

    void Fire(List<ZORBattleNote> targets, int rush)
    {
        if (targets.Count == 0)
            return;
        bool hasFired = false;
        isFiring = true;
        using (targets[0].Team.StartSkillDamage(owner, targets.Count))
            foreach (var target in targets)
            {
                bool holds = Holds(target, rush);
                isExecute = holds && !IsEvent;
                if (!holds)
                    continue;
                fight.Skills.Execute(
                    effect,
                    target,
                    new SkillCast(owner, target.LaneId) { IsFromAbility = true, IsLaterTarget = hasFired }
                );
                hasFired = true;
                if (IsEvent)
                    fight.Skills.CheckSkillAfterSisterSkill(effect.Type, owner, target);
            }
        isFiring = false;
        if (!hasFired)
            return;
        fight.Listener?.Ran(effect.Trigger);
        fight.Listener?.Ran(effect.SkillTarget);
        fight.Skills.CheckSkillAfterSisterSkill(effect.Type, owner, targets[0]);
    }

    /// <summary>Returns whether the condition is met. HP and stun gauge are those of the target's team.</summary>
    bool Holds(ZORBattleNote target, int rush)
    {
        var (watched, (value, second, _)) = (target.Team, effect.TriggerValues);
        return effect.Trigger switch
        {
            StartCTAfter => owner.CT >= value,
            StartCT => owner.CT < value,
            EveryCT => IntegerMath.IsNth(owner.CT, value),
            AllyTurnOver => target.TurnCount >= value,
            AllyTurn => IntegerMath.IsNth(target.TurnCount, value),
            StartCTTurnEnd => owner.TurnCount < value,
            Rush or EveryEnemyRush => IntegerMath.IsNth(rush, value),
            EnemyRushCount => rush >= value,
            TeamHPUnder => watched.HP <= watched.HpAt(value),
            TeamHPOver => watched.HP >= watched.HpAt(value),
            StunGaugeUnder => watched.StunGauge <= value,
            StunGaugeOver => watched.StunGauge >= value,
            AllyStun => owner.IsStun,
            AllyNotStun => !owner.IsStun,
            AllyStunMember => owner.Team.Count(note => note != owner && note.IsStun) >= value,
            AllyStunLane => owner.Team.Count(note => note.IsStun && IntegerMath.HasBit(value, note.LaneId)) > 0,
            AllyNotePosition => (second == 1 && owner.NoteCount >= value) || (second == 2 && owner.NoteCount <= value),
            AllyBadStatus => IsAfflicted(),
            AllyNotBadStatus => !IsAfflicted(),
            ActiveWeakGauge => owner.Team.WeakGauge.IsWarning,
            _ => IsEvent,
        };
    }

    /// <summary>Whether the owner has one of three given effects or, if fewer than three are given, any bad status.</summary>
    bool IsAfflicted() =>
        effect.TriggerValues is (not 0 and var first, not 0 and var second, not 0 and var third)
            ? owner.Effects.Has((SkillType)first) || owner.Effects.Has((SkillType)second) || owner.Effects.Has((SkillType)third)
            : owner.Effects.IsBadStatusSkill;
}
