/*
 * Turns recovery effects into heals, regeneration, stun relief and stun gauge for the target's
 * team. Execute calls Recover for the recovery family, and Grant passes TeamHpRecoverySister on to
 * it. Recover sizes direct heals with HealAmount and leaves the exchange of HP for EX to Barter.
 * CountsForRecovery decides which allies raise a heal or a regeneration.
 */
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// Recovery effects, 600 to 612, and the heals of sisters.
sealed partial class ZORBattleSkillManager
{
    static void Recover(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var team = target.Team;
        switch (effect.Type)
        {
            case TeamHpRecovery or TeamHpRecoveryRace or TeamHpRecoveryAffiliat or TeamHpRecoveryTypeOrRace or TeamHpRecoveryMultiType:
                target.SetHeal(HealAmount(effect, cast), canOverHeal: cast.Attacker.UnitData.IsHealer);
                break;
            case TeamHpRecoverySister:
                target.SetHeal(HealAmount(effect, cast), canOverHeal: effect.SkillValue2 == 1);
                break;
            case HpContinuationRecovery or HpContinuationRecoveryTypeRace or HpContinuationRecoveryTypeType:
                // Unlike HealAmount, this multiplies the rate by the allies first and rounds once:
                // a rate of 150 with 3 allies passes 450. With no matching ally the team still
                // gets a new RegeneSkill, with a rate of 0, in place of the old one.
                int allies = team.Count(note => CountsForRecovery(effect, note, cast.Attacker));
                team.RegeneSkill = new RegeneSkillData(effect, PerTenThousand.Ceiling(effect.SkillValue3 * allies, team.MaxHP));
                break;
            case HpContinuationRecoveryRise:
                team.RegeneSkill = new RegeneSkillData(effect, PerTenThousand.Ceiling(effect.SkillValue1, team.MaxHP))
                {
                    Rise = PerTenThousand.Ceiling(effect.SkillValue2, team.MaxHP),
                };
                break;
        }
        if (effect.Type == TeamHpBarter)
            Barter(effect, target, cast);
        if (effect.Type is StunRecovery or StunRecoveryStunGaugeRecovery)
            target.RecovertStun();
        // StunRecoveryStunGaugeRecovery passes this test and the one before, so the stun ends
        // first and the gauge is filled afterwards.
        if (effect.Type is StunGaugeRecovery or StunRecoveryStunGaugeRecovery)
            team.AddStunGauge(effect.SkillValue1);
    }

    /// <summary>Exchanges HP for EX if the team has enough of them. Otherwise it heals the team.</summary>
    static void Barter(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var team = target.Team;
        // HP exactly at the threshold is enough for the exchange.
        if (team.HP >= team.HpAt(effect.SkillValue1))
        {
            team.SetSlipDamage(PerTenThousand.Ceiling(effect.SkillValue2, team.MaxHP));
            target.SendAddTeamExGauge(effect.SkillValue3);
        }
        else
            target.SetHeal(PerTenThousand.Ceiling(effect.SkillValue4, team.MaxHP), canOverHeal: cast.Attacker.UnitData.IsHealer);
    }

    /// <summary>A share of the team's HP plus one for each ally that counts. Both are rounded up separately.</summary>
    static long HealAmount(ZORBattleSkillData effect, SkillCast cast)
    {
        // An ability gets only the basic share, whoever is in the team.
        int allies = cast.IsFromAbility ? 0 : cast.Team.Count(note => CountsForRecovery(effect, note, cast.Attacker));
        // Shares of 10.2 and 5.3 give 11 + 6 = 17, while rounding their sum would give 16. The
        // cast to long keeps the product of rate and allies from overflowing an int.
        return OfMaxHp(effect.SkillValue1) + OfMaxHp((long)effect.SkillValue3 * allies);

        long OfMaxHp(long rate) => (long)MathF.Ceiling(CommonConstants.BattleRate(cast.Team.MaxHP * rate));
    }

    /// <summary>
    /// An ally that meets both halves of an "or" still counts once. The last arm serves
    /// TeamHpRecovery and TeamHpRecoverySister, where the healer can widen the circle beyond the
    /// attribute. If IsChosen returns null, the ally counts.
    /// </summary>
    static bool CountsForRecovery(ZORBattleSkillData effect, ZORBattleNote note, ZORBattleNote healer)
    {
        var (v1, v2, v4) = (effect.SkillValue1, effect.SkillValue2, effect.SkillValue4);
        return effect.Type switch
        {
            TeamHpRecoveryRace => note.CheckRace(v2),
            TeamHpRecoveryAffiliat => note.CheckAffiliation(v2),
            TeamHpRecoveryTypeOrRace => note.CheckAttribute(v2) || note.CheckRace(v4),
            TeamHpRecoveryMultiType => note.CheckAttribute(v2) || note.CheckAttribute(v4),
            HpContinuationRecovery => note.IsChosen(v1, v2) ?? true,
            HpContinuationRecoveryTypeRace => note.CheckAttribute(v1) || note.CheckRace(v2),
            HpContinuationRecoveryTypeType => note.CheckAttribute(v1) || note.CheckAttribute(v2),
            _ => note.CheckAttribute(v2) || healer.WidensSkillTo(note),
        };
    }
}
