/*
 * Applies the target's reflection, drain and auras to damage that has already been calculated, and
 * returns what is left for the caller to deal. The stages run in a fixed order. Reflection and
 * drain both work from the full amount, so they still answer a blow that an aura then blocks.
 * Recoil hits the attacker at once, whereas the drain is only reported, and the caller heals it
 * after the damage. Each defence that takes part is queued in fight.Defences, and the caller shows
 * the queue at the end.
 */
namespace VEM.Rules.Battle;

// Reflection, drain and auras of the target. They apply to every kind of damage.
sealed partial class ZORBattleAttack
{
    /// <summary>The second value of an aura that stays when a blow gets through it.</summary>
    const int LastingAura = 2;

    /// <summary>Returns the remaining damage. Behind a barrier, none of these defences work.</summary>
    /// <param name="drain">The HP that the target's team gets back after the blow.</param>
    public long GetSkillCorrectionDamage(long damage, ZORBattleNote attacker, ZORBattleNote target, out long drain)
    {
        drain = 0;
        if (target.Team.IsBarrierSkill)
            return damage;
        var effects = target.Effects;
        if (target.Team.HP > 0)
        {
            // Only the strongest mirror answers, and a positive SkillValue2 caps its recoil: a cap
            // of 500 turns 800 into 500. Passive reflections below all answer, without a cap.
            if (effects.Strongest(SkillType.DamageReflection) is { } mirror)
                Reflect(mirror, damage, most: mirror.SkillValue2 > 0 ? mirror.SkillValue2 : long.MaxValue, attacker, target);
            foreach (var thorns in effects.Of(SkillType.PassiveDamageReflection).ToArray())
                Reflect(thorns, damage, most: long.MaxValue, attacker, target);
        }
        if (effects.Strongest(SkillType.DamageDrain) is { } sponge)
        {
            drain = PerTenThousand.Ceiling(sponge.SkillValue1, damage);
            fight.Defences.AddEffectData(sponge.Type, target);
        }
        // Each aura tests the damage that the one before it left, so after a block the later ones
        // see 0.
        foreach (var type in (ReadOnlySpan<SkillType>)[SkillType.Aura, SkillType.AuraDamageOver, SkillType.AuraNoteUnder])
            if (effects.Strongest(type) is { } aura)
                damage = Through(aura, damage, target);
        return damage;
    }

    void Reflect(ZORBattleSkillData effect, long damage, long most, ZORBattleNote attacker, ZORBattleNote target)
    {
        // A count barrier takes the whole recoil and uses itself up by one step, so neither HP nor
        // the effect display is touched.
        if (attacker.Team.IsCountBarrierSkill)
        {
            attacker.Team.UpdateCountBarrierSkill();
            return;
        }
        ZORBattleTeam team = attacker.Team;
        long before = team.HP;
        attacker.SetSkillDamageValue(
            new Hit(Math.Min(PerTenThousand.Ceiling(effect.SkillValue1, damage), most)),
            attacker,
            SkillDelivery.Recoil
        );
        if (team.HP < before)
        {
            team.HasFallenByReflection = team.HP < 1;
            fight.Listener?.DamageReflected(team);
        }
        fight.Defences.AddEffectData(effect.Type, target);
    }

    long Through(ZORBattleSkillData aura, long damage, ZORBattleNote target)
    {
        // True blocks the blow, false lets it through, and null is an unknown mode that does
        // nothing. With a SkillValue1 of 1000, Aura stops 1000 but not 1001, while AuraDamageOver
        // stops 1000 but not 999.
        bool? holds = (aura.Type, aura.SkillValue3) switch
        {
            (SkillType.Aura, _) => damage <= aura.SkillValue1,
            (SkillType.AuraDamageOver, _) => damage >= aura.SkillValue1,
            (_, 1) => target.NoteCount >= aura.SkillValue1,
            (_, 2) => target.NoteCount <= aura.SkillValue1,
            _ => null,
        };
        if (holds == false && aura.SkillValue2 != LastingAura)
            target.Effects.Release(aura);
        // A lasting aura that is passed stays in place and shows nothing. Other auras are shown as
        // spent when they break.
        if (holds != null && (holds == true || aura.SkillValue2 != LastingAura))
            fight.Defences.AddEffectData(aura.Type, target, isSpent: holds == false);
        return holds == true ? 0 : damage;
    }
}
