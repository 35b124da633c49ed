/*
 * Turns an effect's type, its values and the current state of the teams into one strength. Of
 * tries the groups of types in a fixed order: those that accumulate, those multiplied by a count,
 * those that follow a live figure, and last those that keep their first result. Counted and
 * Recalculated return null to pass an effect on, so a type listed in both would be settled by the
 * earlier one. CalculatedOnce can also change the teams, because some strengths are bought with
 * over-heal or EX gauge.
 */
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

/// <summary>
/// Calculates the strength of a buff or debuff when it is placed. The result stays in the executed effect. If that is executed again, some
/// types add to the result, some keep it, and the others calculate it again.
/// </summary>
static class EffectValues
{
    /// <summary>Returns the strength, or null if the effect is not placed at all.</summary>
    public static int? Of(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        // Zero doubles as "not calculated yet", so a result that came out as 0 is calculated again
        // next time.
        int kept = effect.SkillEffectValue;
        // The range follows the numeric order of the enum. A member inserted between the two ends
        // would join this group.
        if (effect.Type is >= AtkUpType and <= DamageDownType)
        {
            // Later targets of one execution share the result, but a new execution adds to it.
            // With a first value of 100 and two matching allies, the first execution gives 200 to
            // its targets and the next gives 400.
            if (cast.IsLaterTarget && kept != 0)
                return kept;
            return kept + effect.SkillValue1 * cast.Team.Count(Trait.Attribute, effect.SkillValue2);
        }
        // Must precede the calculation, so that an effect that isn't placed takes no price.
        if (!IsPlaced(effect, target, cast))
            return null;
        // A count of 0 is still an answer: it gives strength 0 and doesn't fall through to the
        // later groups.
        if (Counted(effect, target, cast) is { } count)
            return effect.SkillValue1 * count;
        if (Recalculated(effect, cast) is { } strength)
            return strength;
        // The kept strength also protects the price: once a nonzero result is stored, a repeat
        // doesn't pay again.
        return kept != 0 ? kept : CalculatedOnce(effect, cast);
    }

    /// <summary>
    /// For the types in the third case, a count of 0 prevents the placement. Other counted types
    /// are placed with strength 0. The use-count types need the number of a skill, so a cast
    /// without one doesn't place them.
    /// </summary>
    static bool IsPlaced(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast) =>
        effect.Type switch
        {
            CriticalDamageUpUnisonRate or CrtUpUnison => cast.Attacker.IsUnison,
            AtkUpUseCount or CriticalDamageUpUseCount or DmgUpUseCount => cast.SelectIndex != null,
            CriticalDamageUpEnemyStun or DmgUpEnemyStun or AtkUpRaceBit => Counted(effect, target, cast) != 0,
            _ => true,
        };

    /// <summary>Returns the count by which the first value is multiplied, for example of allies. Null for types without one.</summary>
    static int? Counted(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var (own, other, v2, v3) = (cast.Team, cast.Attacker.EnemyTeam, effect.SkillValue2, effect.SkillValue3);
        // Out-of-range selectors differ by type. Where IsChosen gives null,
        // CriticalDamageUpAllyRate counts the note and DmgUpAlly doesn't. The two RateBit types
        // count every ally if the second value is outside 1 to 4. SpdUpTypeCount counts different
        // roles, not notes: three chosen allies with two roles between them give 2.
        return effect.Type switch
        {
            (>= AtkUpTypeOut and <= DamageDownTypeOut) or DmgUpType or CriticalDamageUpAttributeOut => own.GetTeamTypeCount(),
            ExCostDownValueType or ExCostDownRateType => own.Count(Trait.Attribute, v3),
            ExCostDownValueRace or ExCostDownRateRace => own.Count(Trait.Race, v3),
            AtkUpTypeAffiliatCount or CrtUpTypeAffiliatCount or SpdUpAffiliatCount => own.Count(Trait.Affiliation, v2),
            AtkUpTypeRace or CrtUpTypeRace or AtkUpTypeRaceTransform or CrtUpTypeRaceTransform => OfAttributeOr(Trait.Race),
            CriticalDamageUpTypeRace or DmgUpTypeRace => OfAttributeOr(Trait.Race),
            AtkUpTypeAffiliat or CrtUpTypeAffiliat or DmgUpTypeAffiliat => OfAttributeOr(Trait.Affiliation),
            CrtUpTypeAttackType => OfAttributeOr(Trait.AttackType),
            AtkUpTypeCount or CrtUpTypeCount => TraitMask.Values(Trait.Race, v2).Sum(race => own.Count(Trait.Race, race)),
            AtkUpRaceBit => own.Count(note => note.IsAny(Trait.Race, v2)),

            // The second value selects the trait.
            CriticalDamageUpAllyRate => own.Count(note => note.IsChosen(v2, v3) ?? true),
            DmgUpAlly => own.Count(note => note.IsChosen(v2, v3, Trait.AttackType) ?? false),
            DmgUpAllyRateBit or CriticalDamageUpAllyRateBit => own.Count(note => v2 is < 1 or > 4 || note.IsAny((Trait)v2, v3)),
            SpdUpTypeCount => own.Units.Where(note => note.IsChosen(v2, v3) ?? true).DistinctBy(note => note.UnitData.Role).Count(),
            ExRateUpAllyCount => own.Count(
                v2 switch
                {
                    1 => Trait.MainAttribute,
                    2 => Trait.MainRace,
                    3 => Trait.AttackType,
                    4 => Trait.Role,
                    _ => 0,
                },
                v3
            ),

            CriticalDamageUpUnisonRate or DmgUpUnison => own.Count(note => note.NoteCount == 0),
            CrtUpUnison => own.Count(note => note.IsUnison),
            DmgUpCharge => own.Count(note => note.IsCharge),
            CriticalDamageUpDesignateSkill or AtkUpEffectCount => other.Count(note => note.Effects.Has((SkillType)v2)),
            AtkUpNotePosition => other.Count(note => note.NoteCount >= v2),
            CriticalDamageUpEnemyStun or DmgUpEnemyStun => target.EnemyTeam.Count(note => note.IsStun),
            CrtUpTransform or CriticalDamageUpTransform => cast.Attacker.SpecificSkillData.IsAwakening ? 1 : 0,
            _ => null,
        };

        // A note that meets both conditions counts once.
        int OfAttributeOr(Trait trait) => own.Count(note => note.CheckAttribute(v2) || note.Is(trait, v3));
    }

    /// <summary>
    /// These read the current attack, HP, rush or skill number at each execution and ignore the
    /// kept strength. StunGaugeUp counts skills from 1, so a first value of 2 matches SelectIndex
    /// 1. Without a SelectIndex, the -1 matches a first value of 0.
    /// </summary>
    static int? Recalculated(ZORBattleSkillData effect, SkillCast cast) =>
        effect.Type switch
        {
            AtkUpStepUp or DmgUpAtkStep => Stepped(effect, cast.Attacker.GetBaseAttack()),
            AtkUpHpStepUp => Stepped(effect, cast.Attacker.MaxHP),
            DmgUpRushRate => Rising(effect, cast.Team.RushCount),
            StunGaugeUp => (cast.SelectIndex ?? -1) == effect.SkillValue1 - 1 ? effect.SkillValue2 : 0,
            _ => null,
        };

    /// <summary>Types whose strength is calculated only once. Some of them take a price here.</summary>
    static int CalculatedOnce(ZORBattleSkillData effect, SkillCast cast)
    {
        var (own, other, v1, v2) = (cast.Team, cast.Attacker.EnemyTeam, effect.SkillValue1, effect.SkillValue2);
        switch (effect.Type)
        {
            case AtkUp or CrtUp or DamageDown or AtkUpAtkRate or CriticalDamageUp or AtkUpTransform or DmgUp:
            case UnisonDamageRateUp or CriticalDamageUpSister or EnchantUnisonDamageRateUp:
                return v1;
            case AtkUpRace or CrtUpRace or DamageDownRace:
                return v1 * own.Count(Trait.Race, v2);
            case AtkUpRushRate or CrtUpRushRate or CriticalDamageUpRushRate:
                return Rising(effect, own.RushCount);
            case AtkUpUseCount or CriticalDamageUpUseCount or DmgUpUseCount when cast.SelectIndex is { } number:
                // A count of 0 or 1 gives the first value. A count of 3 adds the second value
                // twice, up to the cap.
                return Rising(effect, Math.Max(cast.Attacker.SkillCount[number] - 1, 0));
            case AtkUpHpRate when own.MaxHP > 0:
                // The factor is the lost percentage plus 1, cut to a whole number: 1 at full HP
                // and 51 at half, so a first value of 10 gives 510 there. Max keeps over-heal from
                // making it negative.
                return v1 * (int)((double)Math.Max(own.MaxHP - own.HP, 0) / own.MaxHP * 100 + 1);
            case AtkUpOverHealRate:
                // HP above the maximum adds to the first value, rounded up. At 1500 of 1000 HP,
                // with values 100 and 2, the strength is 0.5 * 2 * 100 + 100 = 200.
                return own.HP > own.MaxHP ? (int)Math.Ceiling(((double)own.HP / own.MaxHP - 1) * v2 * 100 + v1) : v1;
            case AtkUpCostOverHeal:
                own.PayOverHeal(v2);
                return v1;
            case AtkUpExDrainRate or AtkUpExDrainValueRate:
                // Takes a share of the other team's gauge or a fixed amount, which is capped at
                // what the gauge holds. With a fixed 300, a gauge of 200 and a second value of 5,
                // 200 is drained and the strength is 1000.
                int drained =
                    effect.Type == AtkUpExDrainRate ? PerTenThousand.Ceiling(v1, other.SkillGauge) : Math.Min(v1, other.SkillGauge);
                other.AddExGague(-drained);
                return v2 * drained;
            default:
                // Also reached when a guard above fails, for example AtkUpHpRate with a maximum HP
                // of 0.
                return 0;
        }
    }

    /// <summary>Starts at the first value and rises by the second with each step, up to the third.</summary>
    static int Rising(ZORBattleSkillData effect, int steps) =>
        Math.Min(effect.SkillValue1 + effect.SkillValue2 * steps, effect.SkillValue3);

    /// <summary>Starts at the fifth value and rises by the first for each multiple of the second in the figure, up to the third.</summary>
    static int Stepped(ZORBattleSkillData effect, long figure) =>
        (int)Math.Min(effect.SkillValue5 + IntegerMath.Quotient(figure, effect.SkillValue2) * effect.SkillValue1, effect.SkillValue3);
}
