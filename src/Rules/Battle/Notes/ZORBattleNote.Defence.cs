/*
 * Turns the effects on a defending unit into a factor for bad statuses, a changed damage and a
 * veto on rushes. The two damage methods each walk through the effects once, add up rates in
 * ten-thousandths, apply the sum and return at least 1. Both report a reduction to the fight's
 * defences. Computing the damage rate also starts cool-times on guards, so it must run once per
 * blow and not as a preview.
 */
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// How a unit's own effects change the damage and the bad statuses that it receives.
public sealed partial class ZORBattleNote
{
    /// <summary>The factors by grade: 1 is immune, 3 is normal.</summary>
    static ReadOnlySpan<float> ResistanceFactors => [0f, 0.5f, 1f, 1.5f, 2f];

    /// <summary>The factor for the chance of a bad status; 1 for all other effects.</summary>
    public float BadStatusResistanceRate(SkillType type)
    {
        var grades = UnitData.ResistData;
        // A type without a resistance keeps None, which leads to the factor 1 below; its grade of
        // 0 is then never used.
        var (grade, resistance) = type switch
        {
            Poison => (grades.poison, PoisonResistance),
            Paralysis => (grades.paralysis, ParalysisResistance),
            Panic => (grades.confusion, PanicResistance),
            Atrophy => (grades.atrophy, AtrophyResistance),
            Sealed => (grades.seal, SealedResistance),
            Burn => (grades.burn, BurnResistance),
            Frostbite => (grades.flostbite, FrostbiteResistance),
            _ => (0, None),
        };
        // Each point of resistance lowers the grade by one step. Grade 3 without resistance gives
        // index 2 and the factor 1; with one point it gives index 1 and 0.5.
        return resistance == None
            ? 1f
            : IntegerMath.Nearest(ResistanceFactors, grade - Effects.Sum(resistance) - Effects.Sum(AllResistance) - 1);
    }

    /// <summary>Applies what raises or lowers the damage: first the general rates, then the marks on top of them.</summary>
    internal long GetDamageRateValue(long damage, AttackType kind, bool isCharged, ZORBattleNote? attacker)
    {
        // Negative rates lower the damage and positive ones raise it, as a broken guard does.
        int passiveRate = 0;
        foreach (var effect in Effects)
            passiveRate += PassiveDamageRate(effect, kind, isCharged, attacker);
        // Only the net passive rate counts here, so a passive reduction that is outweighed by a
        // broken guard is not reported by itself.
        if (passiveRate < 0 || Effects.Has(SkillFamilies.DamageDowns))
            fight.Defences.AddEffectData(DamageDown, this);

        int rate = Effects.SumEffectValue(SkillFamilies.DamageUps) - Effects.SumEffectValue(SkillFamilies.DamageDowns) + passiveRate;
        damage += PerTenThousand.Ceiling(rate, damage);
        // The marks work on the damage already changed above, so the order matters: 1000 with a
        // rate of -2000 becomes 800, and a mark of 5000 then makes it 1200, not 1300.
        damage += PerTenThousand.Ceiling(Effects.Sum(SkillType.Target) + MarkAgainst(attacker), damage);
        return Math.Max(damage, 1);
    }

    internal long GetDamageCutValue(long damage, ZORBattleNote attacker, int targetCount, bool isCritical, int multipleCount)
    {
        if (!attacker.HasUnit)
            return Math.Max(damage, 1);
        // The field's cut holds only while this unit is not stunned; the cuts from its own effects
        // hold either way.
        int cut = IsStun ? 0 : fight.Field.Value1(FieldEffectType.NotStunDamageCutKBDown, this);
        // The cuts add up before they are applied, so 1000 and 2000 take 30% off together. A blow
        // on a single target counts as zero steps and gets the full cut.
        foreach (var effect in Effects)
            cut += effect.Type switch
            {
                PassiveDamageCutMultipleAttack => Decreasing(effect, targetCount - 1),
                PassiveDamageCutRushCount => Decreasing(effect, EnemyTeam.RushCount),
                PassiveDamageCutMultiple => Decreasing(effect, multipleCount),
                _ => Cuts(effect, attacker, isCritical) ? effect.SkillValue1 : 0,
            };
        // Whichever effects made up the cut, it is reported under this one type.
        if (cut > 0)
            fight.Defences.AddEffectData(PassiveDamageCutRace, this);
        return Math.Max(damage + PerTenThousand.Ceiling(-cut, damage), 1);
    }

    /// <summary>Whether a passive prevents this attacker's blows from counting towards a rush.</summary>
    internal bool DeniesRushTo(ZORBattleNote attacker) =>
        Effects.Any(effect =>
            effect.Type switch
            {
                PassiveInvalidRushRaceOrType => !attacker.CheckRaceOrType(effect.SkillValue1, effect.SkillValue2, effect.SkillValue5 != 0),
                PassiveInvalidRushAttackType => !attacker.IsAny(Trait.AttackType, effect.SkillValue1),
                _ => false,
            }
        );

    /// <summary>
    /// A case whose condition fails falls through to 0. The counts are taken from the enemy team as
    /// it is now, so the same effect can give another rate at the next blow.
    /// </summary>
    int PassiveDamageRate(ZORBattleSkillData effect, AttackType kind, bool isCharged, ZORBattleNote? attacker) =>
        effect.Type switch
        {
            PassiveDamageDownStunUnit when HasUnitOnAnyOf(effect.SkillValue2) => -effect.SkillValue1,
            PassiveDamageDownNormalAttack => BreakableGuard(effect, isBrokenByThis: kind == AttackType.Normal),
            PassiveDamageDownChargeAttack => BreakableGuard(effect, isBrokenByThis: isCharged),
            PassiveDamageDownUnisonRumbleAttack => BreakableGuard(effect, isBrokenByThis: kind == AttackType.UnisonRumble),
            PassiveDamageDownExAttack => BreakableGuard(effect, isBrokenByThis: kind == AttackType.Ex),
            PassiveDamageDownRaceOut when attacker != null && attacker.UnitData.Camp != effect.SkillValue2 => -effect.SkillValue1,
            PassiveDamageDownTypeOutCount => -effect.SkillValue1 * EnemyTeam.MainAttributeCount(),
            PassiveDamageDownTypeOutCount2 => -effect.SkillValue1 * (ZORBattleTeam.MostAttributes - EnemyTeam.MainAttributeCount()),
            PassiveDamageDownRaceCount => -effect.SkillValue1 * EnemyTeam.Count(Trait.MainRace, effect.SkillValue2),
            PassiveDamageDownRush => -Decreasing(effect, EnemyTeam.RushCount),
            _ => 0,
        };

    /// <summary>
    /// The mask's lowest bit is lane 0 if lanes are counted from 0. One unit that is not stunned on
    /// a listed lane is enough, and it may be this note itself.
    /// </summary>
    bool HasUnitOnAnyOf(int lanes) => Team.Count(note => IntegerMath.HasBit(lanes, note.LaneId) && !note.IsStun) > 0;

    /// <summary>Protects against all attacks except one kind, which does more damage and disables the guard for a while.</summary>
    static int BreakableGuard(ZORBattleSkillData guard, bool isBrokenByThis)
    {
        // Read before the cool-time is set below. Further breaking blows while the guard is down
        // still get the extra damage, but don't restart its cool-time.
        bool isUp = guard.PassiveCoolTime < 1;
        if (!isBrokenByThis)
            return isUp ? -guard.SkillValue1 : 0;
        // Stored on the effect itself, so the guard stays down for later blows of other kinds,
        // which then get a rate of 0.
        if (isUp)
            guard.PassiveCoolTime = guard.SkillValue3;
        return guard.SkillValue2;
    }

    /// <summary>
    /// With values 3000 and 1000, no steps give 3000, two give 1000 and four give 0. The lower
    /// limit keeps a long rush from turning the reduction into extra damage.
    /// </summary>
    static int Decreasing(ZORBattleSkillData effect, int steps) => Math.Max(effect.SkillValue1 - steps * effect.SkillValue2, 0);

    /// <summary>Each of these marks raises the damage from one attribute.</summary>
    int MarkAgainst(ZORBattleNote? attacker) =>
        attacker?.UnitData.AttrType switch
        {
            1 => Effects.Sum(Purgatory),
            2 => Effects.Sum(ExtremelyCold),
            4 => Effects.Sum(Stigmata),
            5 when Effects.First(Collapse) is { } collapse => collapse.SkillValue1 + collapse.SkillValue3 * (Effects.CollapseLevel - 1),
            _ => 0,
        };

    /// <summary>
    /// Decides only whether a cut applies; the caller takes its size from the first value.
    /// </summary>
    bool Cuts(ZORBattleSkillData effect, ZORBattleNote attacker, bool isCritical)
    {
        int value = effect.SkillValue2;
        bool withSubRace = effect.SkillValue5 != 0;
        // For a race, a third value of 1 means attackers of that race and any other value means
        // all the rest. For a type or attack type, 1 means a match and 2 a mismatch, and other
        // values never cut.
        return effect.Type switch
        {
            PassiveDamageCutRace => value == 0
                || attacker.Is(withSubRace ? Trait.Race : Trait.MainRace, value) == (effect.SkillValue3 == 1),
            PassiveDamageCutRaceOrType => !attacker.CheckRaceOrType(value, effect.SkillValue3, withSubRace),
            PassiveDamageCutType => effect.SkillValue3 == (attacker.Is(Trait.MainAttribute, value) ? 1 : 2),
            PassiveDamageCutAttackType => effect.SkillValue3 == (attacker.CheckAttackType(value) ? 1 : 2),
            PassiveDamageCutUnison => !attacker.IsUnison,
            PassiveDamageCutNoCritical => !isCritical,
            PassiveDamageCutUnderRush => EnemyTeam.RushCount <= value,
            _ => false,
        };
    }
}
