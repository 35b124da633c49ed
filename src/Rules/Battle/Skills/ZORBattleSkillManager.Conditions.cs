/*
 * Decides whether an effect applies to a target. CheckSkillApply makes the chance roll and then
 * asks OfTarget, OfDefender, OfAttacker and OfAllies in turn. Each answers true or false for the
 * conditions it knows and null for the rest, so the first answer that isn't null decides, and a
 * condition that none of them knows counts as met. What the three apply values mean depends on the
 * condition.
 */
using static VEM.Rules.Battle.ApplyType;

namespace VEM.Rules.Battle;

// Checks whether an effect applies to a target: first its chance, then its condition.
sealed partial class ZORBattleSkillManager
{
    /// <summary>
    /// Returns whether an effect applies. Draws exactly one random number, or none if the effect has no condition at all. A rate of 0 still
    /// succeeds if the number is 0.
    /// </summary>
    /// <param name="defender">The main target; null for passives.</param>
    /// <param name="isSkillStun">Whether an earlier effect of the skill has stunned a note.</param>
    public bool CheckSkillApply(
        ZORBattleSkillData effect,
        ZORBattleNote attacker,
        ZORBattleNote target,
        ZORBattleNote? defender,
        bool isSkillStun = false
    )
    {
        // The roll comes before the condition, so an effect whose condition fails has still used
        // up a random number. Swapping the two would shift all later draws of the fight.
        if (effect.Apply != None)
        {
            var (a1, a2, _) = effect.ApplyValues;
            // The chance grows with each matching ally, but the attacker's bonus is added only
            // once. A rate of 1500 with 3 matching allies and a bonus of 500 gives 1500 * 3 + 500
            // = 5000. Without a matching ally only the bonus is left.
            int times =
                effect.Apply == AllyAffiliatRate ? attacker.Team.Count(note => note.CheckAffiliation(a1) || note.CheckAttribute(a2)) : 1;
            if (!RollAgainst(target, effect.Type, effect.ApplyRate * times + attacker.Effects.Sum(SkillType.BadStatusRateUp)))
                return false;
        }
        // ThisSkillStun is answered from the parameter, because the helpers don't get to know
        // about earlier effects. Keep the null results of the helpers: a false in place of a null
        // would end the chain and reject the conditions of the later groups.
        bool holds =
            effect.Apply == ThisSkillStun
                ? isSkillStun
                : OfTarget(effect, attacker, target)
                    ?? OfDefender(effect, target, defender)
                    ?? OfAttacker(effect, attacker)
                    ?? OfAllies(effect, attacker, target)
                    ?? true;
        if (holds)
            fight.Listener?.Ran(effect.Apply);
        return holds;
    }

    /// <summary>Returns whether a random number is within a chance, which the target's resistance can lower or raise.</summary>
    public bool RollAgainst(ZORBattleNote target, SkillType type, int rate) =>
        fight.Random.Roll() <= (int)(target.BadStatusResistanceRate(type) * rate);

    /// <summary>
    /// Answers conditions about the target, or null for others.
    /// </summary>
    static bool? OfTarget(ZORBattleSkillData effect, ZORBattleNote attacker, ZORBattleNote target)
    {
        var (a1, a2, _) = effect.ApplyValues;
        // Over and under both include the threshold, so a target exactly on it meets either.
        // TargetType also accepts units to which the attacker widens its skills, which
        // TargetTypeOut doesn't consider. MainTargetType takes a1 as a mask and only accepts
        // attributes 1 to 5, whereas TargetMainType compares with a single value. For
        // TargetTypeOrRaceNotSub the attribute is in a1 and the race in a2, hence the swapped
        // arguments.
        return effect.Apply switch
        {
            TargetHpOver => target.CurrentHP >= PerTenThousand.Truncated(a1, target.MaxHP),
            TargetHpUnder => target.CurrentHP <= PerTenThousand.Truncated(a1, target.MaxHP),
            TargetCtOver => target.NoteCount >= a1,
            TargetCtUnder => target.NoteCount <= a1,
            TargetNotAhead => target.TurnCount <= attacker.TurnCount,
            TargetFacingLane => Math.Abs(attacker.LaneId - target.LaneId) <= a1,
            TargetDown => target.IsStun,
            TargetNotDown => !target.IsStun,
            TargetDebuff => target.Effects.IsBadStatusSkill,
            TargetSpecifiedSkill => NamedTypes(effect).Any(target.Effects.Has),
            TargetNotSpecifiedSkill => !NamedTypes(effect).All(target.Effects.Has),

            TargetType => target.CheckAttribute(a1) || attacker.WidensSkillTo(target),
            TargetTypeOut => !target.CheckAttribute(a1),
            TargetMainType => target.Is(Trait.MainAttribute, a1),
            TargetRace => target.CheckRace(a1),
            TargetAffiliat => target.CheckAffiliation(a1),
            TargetRole => target.Is(Trait.Role, a1),
            MainTargetType => target.UnitData.AttrType is >= 1 and <= 5 && target.IsAny(Trait.MainAttribute, a1),
            TargetTypeOrRace => HasAttributeOr(Trait.Race, effect, target),
            TargetTypeOrAttackType => HasAttributeOr(Trait.AttackType, effect, target),
            TargetTypeOrAffiliat => HasAttributeOr(Trait.Affiliation, effect, target),
            TargetTypeOrRaceNotSub => target.CheckRaceOrType(a2, a1, withSubRace: false),
            _ => null,
        };
    }

    /// <summary>
    /// Returns whether a condition about the defender is met, or null if the effect has another condition. Without a defender these
    /// conditions are false.
    /// </summary>
    static bool? OfDefender(ZORBattleSkillData effect, ZORBattleNote target, ZORBattleNote? defender)
    {
        // Without a defender the operands are null, and a comparison with null yields false rather
        // than null. The chain in CheckSkillApply therefore stops here with a failure instead of
        // going on to the default of true. MainTargetNearNote needs its own null check, since it
        // reads the defender's cell directly.
        var (team, a1) = (defender?.Team, effect.ApplyValues.First);
        return effect.Apply switch
        {
            EnemyHpOver => team?.HP >= team?.HpAt(a1),
            EnemyHpUnder => team?.HP <= team?.HpAt(a1),
            EnemyStanGaugeOver => team?.StunGauge >= a1,
            EnemyStanGaugeUnder => team?.StunGauge <= a1,
            NormalTargetCTOver => defender?.NoteCount >= a1,
            NormalTargetCTUnder => defender?.NoteCount <= a1,
            MainTargetNearNote => defender != null && Math.Abs(defender.NoteCount - target.NoteCount) <= a1,
            _ => null,
        };
    }

    /// <summary>
    /// Answers conditions about the attacker and its team's gauges, or null for others.
    /// </summary>
    static bool? OfAttacker(ZORBattleSkillData effect, ZORBattleNote attacker)
    {
        var (team, (a1, a2, _)) = (attacker.Team, effect.ApplyValues);
        // The Self conditions compare the unit's own HP, the Ally ones the HP of the team.
        // AllyOverHeal needs more than the maximum, so a team at exactly full HP fails, and
        // AllyFullOverHeal needs exactly the cap. For AllySkillCount a1 selects the skill and a2
        // is the least number of uses. The EX gauge conditions read BeforeSkillGage, not the
        // SkillGauge that the drains use.
        return effect.Apply switch
        {
            SelfHpOver => attacker.CurrentHP >= PerTenThousand.Truncated(a1, attacker.MaxHP),
            SelfHpUnder => attacker.CurrentHP <= PerTenThousand.Truncated(a1, attacker.MaxHP),
            SelfCharge => attacker.IsCharge,
            SelfTargetSkill => NamedTypes(effect).Any(attacker.Effects.Has),
            SelfTargetNotSkill => !NamedTypes(effect).Any(attacker.Effects.Has),
            TargetTransform => attacker.SpecificSkillData.IsAwakening,
            AllySkillCount => attacker.SkillUses(a1) >= a2,

            AllyHpOver => team.HP >= team.HpAt(a1),
            AllyHpUnder => team.HP <= team.HpAt(a1),
            AllyOverHeal => team.HP > team.MaxHP,
            AllyFullOverHeal => team.HP == team.OverHealCap,
            AllyStanGaugeOver => team.StunGauge >= a1,
            AllyStanGaugeUnder => team.StunGauge <= a1,
            AllyRushCount => team.RushCount >= a1,
            ExGaugeOver => team.BeforeSkillGage >= a1,
            ExGaugeBelow => team.BeforeSkillGage <= a1,
            _ => null,
        };
    }

    /// <summary>
    /// Answers conditions about the make-up of the attacker's team and its unisons, or null for
    /// others.
    /// </summary>
    static bool? OfAllies(ZORBattleSkillData effect, ZORBattleNote attacker, ZORBattleNote target)
    {
        // The first values mostly select a trait, and the last one used is mostly the least count.
        // TargetGrantSkill differs: a2 is the count, and a3 picks the side, with 0 for the own
        // team, 1 for the enemy and any other value for both together.
        var (team, (a1, a2, a3)) = (attacker.Team, effect.ApplyValues);
        // In TeamFormationType an a3 of 0 asks nothing of the target. AllyRaceCount and
        // AllyTeamEachAttackType need a2 units for each value in the mask separately, but they
        // treat an empty mask differently: the first holds, while the second fails because
        // DefaultIfEmpty puts in a false. AllyTypeOrRaceInAttackType counts distinct roles among
        // the matching units, not the units.
        return effect.Apply switch
        {
            TeamFormationType => team.Count(Trait.Attribute, a1) >= a2 && (a3 == 0 || target.CheckAttribute(a3)),
            AllyRaceOver => team.Count(Trait.Race, a1) >= a2,
            AllyAffiliat => team.Count(Trait.Affiliation, a1) >= a2,
            AllyRaceOrTypeOver => team.Count(note => note.CheckRace(a1) || note.CheckAttribute(a2)) >= a3,
            AllyRaceAndTypeOver => team.Count(note => note.CheckRace(a1) && note.CheckAttribute(a2)) >= a3,
            AllyRaceCount => TraitMask.Values(Trait.Race, a1).All(race => team.Count(Trait.Race, race) >= a2),
            AllyTeamEachAttackType => TraitMask
                .Values(Trait.AttackType, a1)
                .Select(kind => team.Count(Trait.AttackType, kind) >= a2)
                .DefaultIfEmpty()
                .All(met => met),
            DifferentType => team.GetTeamTypeCount() >= a1,
            AllyMainAttributeCount => team.MainAttributeCount() >= a1,
            AllyTypeOrDifferentType => team.Count(Trait.Attribute, a1) >= a2 || team.GetTeamTypeCount() >= a3,
            AllyTypeOrRaceInAttackType => Pool(Trait.Race).DistinctBy(note => note.UnitData.Role).Count() >= a3,
            TargetGrantSkill => (a3 == 1 ? 0 : Bearers(team)) + (a3 == 0 ? 0 : Bearers(team.EnemyTeam)) >= a2,

            VeryBackCondition => Hindmost().Any(note => note.IsChosen(a1, a2, Trait.AttackType) ?? true),
            VeryBackConditionTypeOrRace => Hindmost().Any(note => HasAttributeOr(Trait.Race, effect, note)),

            AllyTeamUnisonCount => On(team.Units, 0).Count() >= a1,
            AllyUnisonCount => UnisonSize(attacker) >= a1,
            AllyUnisonCountOrUnisonCount => UnisonSize(attacker) is { } size && (size == a1 || size == a2),
            AllyUnisonTypeOrRace => attacker.IsUnison && On(Pool(Trait.Race), attacker.NoteCount).Count() >= a3,
            AllyUnisonTypeOrAffiliat => attacker.IsUnison && On(Pool(Trait.Affiliation), attacker.NoteCount).Count() >= a3,
            _ => null,
        };

        // These helpers use the attacker's team and the effect's own values. Pool keeps the units
        // with the attribute in a1 or the given trait in a2. Hindmost returns all units on the
        // last occupied cell, and one match among them is enough.
        IEnumerable<ZORBattleNote> Pool(Trait trait) => team.Units.Where(note => HasAttributeOr(trait, effect, note));
        IEnumerable<ZORBattleNote> Hindmost() => On(team.Units, team.Units.Cells().LastOrDefault());
        int Bearers(ZORBattleTeam side) => side.Count(note => note.Effects.Has((SkillType)a1));
    }

    /// <summary>Updates the team's marks first, because a skill may just have moved a note to the action line.</summary>
    static int? UnisonSize(ZORBattleNote attacker)
    {
        // Null differs from 0 here: a comparison with null is false, whereas a size of 0 would
        // meet a condition whose a1 is 0.
        if (!attacker.IsUnison)
            return null;
        ZORBattleUtility.CheckUnison(attacker.Team);
        return attacker.Team.Count(note => note.IsUnison && note.NoteCount == 0);
    }

    /// <summary>
    /// Returns whether a unit has one of the attributes in the first value, or one of the other trait in the second value. Both are bit
    /// masks.
    /// </summary>
    static bool HasAttributeOr(Trait trait, ZORBattleSkillData effect, ZORBattleNote note) =>
        note.IsAny(Trait.Attribute, effect.ApplyValues.First) || note.IsAny(trait, effect.ApplyValues.Second);

    /// <summary>
    /// A value of 0 marks an unused slot. If all three are 0 the list is empty, so Any gives false
    /// and All gives true in the conditions that use it.
    /// </summary>
    static IEnumerable<SkillType> NamedTypes(ZORBattleSkillData effect) =>
        new[] { effect.ApplyValues.First, effect.ApplyValues.Second, effect.ApplyValues.Third }
            .Where(type => type != 0)
            .Select(type => (SkillType)type);
}
