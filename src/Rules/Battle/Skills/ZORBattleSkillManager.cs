/*
 * Carries out a single effect by sending it to the method for its family. Execute tells the
 * listener first and then chooses; only damage returns a figure. Grant takes the families without
 * a method of their own: a few types act directly on a team or the fight, and the rest are placed
 * on the target as a copy signed with the attacker. CheckSkillAfterSisterSkill is a separate entry
 * that turns a skill type and the two sides into a trigger for sisters.
 */
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

/// <summary>Executes one effect on one target. The target has already been chosen, and the effect's condition checked.</summary>
sealed partial class ZORBattleSkillManager(Fight fight)
{
    /// <summary>The EX points that were earned by removing debuffs during the current effect.</summary>
    public int DebuffReleaseExGaugeUpValue { get; set; }

    /// <summary>Returns the damage that the target has drained.</summary>
    public long Execute(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        // The listener hears of the type before anything happens, so it is also told of effects
        // that turn out to do nothing.
        fight.Listener?.Ran(effect.Type);
        switch (effect.Type.Family)
        {
            case EffectType.Damage:
                return Strike(effect, target, cast);
            case EffectType.Move:
                Move(effect, target, cast);
                break;
            case EffectType.Recover:
                Recover(effect, target, cast);
                break;
            case EffectType.Release:
                Operate(effect, target, cast);
                break;
            default:
                Grant(effect, target, cast);
                break;
        }
        return 0;
    }

    /// <summary>Lets sisters react to a buff, a debuff or a heal.</summary>
    public void CheckSkillAfterSisterSkill(SkillType type, ZORBattleNote attacker, ZORBattleNote target, bool isExSkill = false)
    {
        var sisters = fight.Sisters;
        // At most one trigger is raised, by the first case that fits. The first note passed on is
        // one of the player's in every case, which is why attacker and target change places. An
        // enemy acting on its own side raises nothing.
        switch (attacker.IsPlayer, target.IsPlayer)
        {
            case (true, true) when type.Family == EffectType.Buff && SkillFamilies.AboutAttack.Contains(type):
                sisters.Raise(SisterSkillTrigger.AnyAllyAtkBuff, target, attacker);
                break;
            case (true, true) when type == Charge:
                sisters.Raise(SisterSkillTrigger.AnyAllyCharged, target, attacker);
                break;
            case (true, true) when isExSkill && type.Family == EffectType.Recover && SkillFamilies.AboutHp.Contains(type):
                sisters.Raise(SisterSkillTrigger.AllyUseRecoveryEx, target, attacker);
                break;
            case (true, false) when type.IsAffliction:
                // An affliction outside the debuff family counts as a bad status.
                var trigger = type.Family == EffectType.Debuff ? SisterSkillTrigger.AnyEnemyDebuff : SisterSkillTrigger.AnyEnemyBadStatus;
                sisters.Raise(trigger, attacker, target, value: (int)type);
                break;
            case (false, true) when type.IsAffliction:
                sisters.Raise(SisterSkillTrigger.AllyDamageBad, target, attacker);
                break;
        }
    }

    /// <summary>Buffs, debuffs, bad statuses, passives and similar effects. Nearly all of them are placed on the target and last.</summary>
    void Grant(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        switch (effect.Type)
        {
            case ForceStun:
                target.SetForceStun(effect.SkillValue2, ignoreBarrier: effect.SkillValue3 == 1);
                break;
            // The copy has to be placed before the team is checked, or the check would miss the
            // new charm.
            case Charm:
                AddCopy(effect, target, cast);
                target.Team.CheckCharm();
                break;
            // Hands over the effect object itself, not a copy, so it is signed here by hand.
            case AddDeityAttribute:
                effect.Note = cast.Attacker;
                target.Effects.SetSkillEffect(effect);
                break;
            case PassiveTransform:
                fight.Listener?.LookChanged(target, isTransformed: true);
                break;
            // The points go to the caster's team, whoever the target is.
            case ExUp:
                cast.Team.AddExGague(effect.SkillValue1);
                break;
            // Execute calls Recover only for the recovery family, so this heal is passed on from
            // here.
            case TeamHpRecoverySister:
                Recover(effect, target, cast);
                break;
            // A new handicap replaces the old one and isn't added to it.
            case SisterStunGaugeDown:
                target.Team.StunGaugeHandicap = effect.SkillValue1;
                break;
            case EnchantFirstRushCountUp:
                fight.Player.RushCount += effect.SkillValue1;
                break;

            // The timing tap reads this one from the equipment.
            case None
            or EnchantFirstOverHeal:
                break;
            // An undefined type number, or a null value from EffectValues, places nothing.
            case var type when Enum.IsDefined(type) && EffectValues.Of(effect, target, cast) is { } value:
                // The value must be stored before the copy is made, so that the placed effect
                // carries it.
                effect.SkillEffectValue = value;
                AddCopy(effect, target, cast);
                break;
        }
    }

    static void AddCopy(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast) =>
        target.Effects.SetSkillEffect(Signed(effect, cast));

    /// <summary>
    /// The attacker is written into the effect that was passed in, and only then is it copied. The
    /// caller's object therefore keeps the attacker too, until the next cast overwrites it.
    /// </summary>
    static ZORBattleSkillData Signed(ZORBattleSkillData effect, SkillCast cast)
    {
        effect.Note = cast.Attacker;
        return effect.Copy();
    }
}
