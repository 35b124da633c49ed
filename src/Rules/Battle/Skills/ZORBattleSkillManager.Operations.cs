/*
 * Carries out effects that change other effects, gauges or a note's place. Operate sends each
 * effect through three switches in a row, for effects, gauges and notes. No type is listed in more
 * than one of them, and a switch ignores the types it doesn't know, so at most one acts. Drained
 * works out both sides of an EX gauge drain for OperateOnGauges.
 */
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// Effects from 700 on, which change other effects, gauges or notes. Overwrites and cost rules are handled elsewhere.
sealed partial class ZORBattleSkillManager
{
    void Operate(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        OperateOnEffects(effect, target, cast);
        OperateOnGauges(effect, target, cast);
        OperateOnNote(effect, target, cast);
    }

    void OperateOnEffects(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var effects = target.Effects;
        var (v1, v2) = (effect.SkillValue1, effect.SkillValue2);
        // Only the two releases by type read all four values as effect types. Zeros are passed on
        // too.
        int[] named = [v1, v2, effect.SkillValue3, effect.SkillValue4];
        switch (effect.Type)
        {
            case DebuffRelease:
                effects.ReleaseDebuffSkill(count: v1, enemyOnly: v2 == 1);
                break;
            case DebuffReleaseExGaugeUp:
                // Adds up over successive targets, with v2 as the cap on the total. With v1 = 50,
                // v2 = 200 and 100 so far, releasing 3 debuffs gives 100 + 150, cut to 200.
                DebuffReleaseExGaugeUpValue = Math.Min(DebuffReleaseExGaugeUpValue + v1 * effects.ReleaseDebuffSkill(), v2);
                break;
            case BuffRelease:
                effects.ReleaseBuffSkill(ReleaseKind.Ordinary);
                break;
            case SpecifyBuffRelease:
                Array.ForEach(named, effects.ReleaseSpecifyBuff);
                break;
            case TargetExSkkillRelease:
                Array.ForEach(named, type => effects.ForceReleaseSkill((SkillType)type));
                break;
            case BarrierBrake:
                target.Team.ReleaseBarrier();
                break;
            case BuffSteal:
                effects.MoveBuffsTo(count: v1, cast.Attacker);
                break;
            // Makes ModeChange a toggle: a second use removes it. This guarded case must stay
            // before the next one, which would otherwise add another copy. ModeChangeB has no such
            // toggle.
            case ModeChange when effects.Has(ModeChange):
                effects.ForceReleaseSkill(ModeChange);
                break;
            case ModeChange or ModeChangeB:
                AddCopy(effect, target, cast);
                break;
            case AttackBuffEffectTimeUp or AttackBuffEffectTimeUp2:
                effects.AttackBuffEffectUp(effect);
                break;
            case DebuffTimeUp:
                effects.DebuffEffectTimeUp(rate: v1);
                break;
        }
    }

    void OperateOnGauges(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var (team, v1) = (target.Team, effect.SkillValue1);
        switch (effect.Type)
        {
            case ExGaugeDrain or ExGaugeDrainType or ExGaugeDrainAtk or ExGaugeDrainAffiliatCount:
                // Both amounts are worked out before the gauge is lowered, because the gain can
                // depend on what the victim still holds.
                var (lost, gained) = Drained(effect, team, cast);
                team.AddExGague(-lost);
                cast.Attacker.SendAddTeamExGauge(gained);
                break;
            case ExGaugeUp:
                target.SendAddTeamExGauge(v1);
                break;
            case AddSubExGauge:
                team.SetSubSkillGauge(v1);
                break;
            case ExGaugeDrainStunGauge or StunGaugeDown:
                // No more points are taken than the gauge holds. With a gauge of 30 and v1 = 50,
                // 30 points go, and SkillValue2 = 50 then gives the caster's team 15 EX gauge.
                // That payment doesn't depend on whether the target gets stunned.
                int points = Math.Min(team.StunGauge, v1);
                if (team.SubStunGauge(points, ignoreBarrier: effect.Type == StunGaugeDown))
                    target.SetStun();
                if (effect.Type == ExGaugeDrainStunGauge)
                    cast.Team.AddExGague((int)MathF.Ceiling(effect.SkillValue2 * 0.01f * Math.Max(points, 0)));
                break;
            case WeakGaugeDown:
                team.WeakGauge.WearShare(v1);
                break;
            case AddSpecificGauge:
                target.SpecificSkillData.AddGauge(v1);
                break;
            case AddSisterGauge:
                fight.Sisters.AddSkillGauge(rate: v1);
                break;
        }
    }

    void OperateOnNote(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        switch (effect.Type)
        {
            // A note already on cell 0 stays there, and no random number is drawn for it.
            case NoteOperateMove when target.NoteCount != 0:
                target.MoveFrontNote(fight.Field.GetNoteMoveCount(target, fight.Random.Range(effect.SkillValue1, effect.SkillValue2 + 1)));
                break;
            // If there is no such cell, the note stays where it is.
            case NoteOperateCharaCount when cast.Team.Units.NthCell(effect.SkillValue1) is { } cell:
                target.SetNoteCount(cell);
                break;
            case NoteForceMove0:
                target.NoteForceAction();
                break;
            case StunTimeUp:
                target.StunTimeUp(effect.SkillValue1);
                break;
            case SetBombNote:
                target.Bomb = Signed(effect, cast);
                break;
        }
    }

    static (int Lost, int Gained) Drained(ZORBattleSkillData effect, ZORBattleTeam victim, SkillCast cast)
    {
        var (v1, v2, v3) = (effect.SkillValue1, effect.SkillValue2, effect.SkillValue3);
        // ExGaugeDrainAtk grows with the attack and is kept between 0 and SkillValue5. With v1 =
        // 100, an attack of 5000, v2 = 1000 and v3 = 20 it is 100 + 5 * 20 = 200, or 150 if
        // SkillValue5 is 150.
        int lost = effect.Type switch
        {
            ExGaugeDrainType => v1 * cast.Team.Count(Trait.Attribute, v3),
            ExGaugeDrainAffiliatCount => v1 * cast.Team.Count(Trait.Affiliation, v3),
            ExGaugeDrainAtk => Math.Min(Math.Max(v1 + IntegerMath.Quotient(cast.Attacker.GetBaseAttack(), v2) * v3, 0), effect.SkillValue5),
            _ => v1,
        };
        // The loss is returned without regard to the victim's gauge, but in the default case the
        // gain counts only what the victim has. A loss of 300 from a gauge of 200 with v2 = 5000
        // gains 100, not 150. The two types named here take their share of the full loss.
        int gained = effect.Type switch
        {
            ExGaugeDrainAffiliatCount => PerTenThousand.Truncated(v2, lost),
            ExGaugeDrainAtk => Math.Clamp(PerTenThousand.Truncated(effect.SkillValue4, lost), 0, ZORBattleTeam.MaxSkillGauge),
            _ => PerTenThousand.Truncated(v2, Math.Min(lost, victim.SkillGauge)),
        };
        return (lost, gained);
    }
}
