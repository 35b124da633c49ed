namespace VEM.Rules.Battle;

// What a blow does to the note that it strikes. The HP are the side's, unless every enemy has its own.
public sealed partial class ZORBattleNote
{
    public long MaxHP => UnitData.HP;
    public long CurrentHP { get; private set; }

    /// <summary>Its own HP are gone.</summary>
    public bool IsDead { get; private set; }

    /// <summary>Beaten in the action under way.</summary>
    internal bool IsDefeat { get; private set; }

    /// <summary>A normal or charged attack lands.</summary>
    internal void SetDamageValue(Hit hit, ZORBattleNote attacker)
    {
        int stun = RollStunPoints(attacker);
        if (hit.Damage > 0)
            CheckStun(attacker, stun);
        RaiseStunGaugeWatchers(passivesBesides: [ApplyType.EquipDamge]);
        Flinch();
        Suffer(hit);
        Team.SetDamage(hit, HpChange.Hit);
        fight.Listener?.CompatibilityShown(Team, hit.Compatibility);
        CheckHitDamageSkill();
    }

    /// <summary>The note's share of a unison. The side takes the sum of all shares as one blow.</summary>
    internal void SetUnisonDamageValue(Hit hit)
    {
        Flinch();
        if (Team.HasOwnHp)
            Suffer(hit);
    }

    /// <summary>The note's share of a lost rumble, which costs a charge even if it does no damage.</summary>
    internal void SetRumbleDamageStatus(Hit hit)
    {
        Flinch(isRumble: true);
        Suffer(hit);
        IsCharge &= Team.IsBarrierSkill;
    }

    internal void SetSkillDamageValue(Hit hit, ZORBattleNote attacker, SkillDelivery delivery, int stun = 0)
    {
        Suffer(hit);
        if (delivery is SkillDelivery.Series or SkillDelivery.Recoil)
            Team.SetDamage(hit, delivery == SkillDelivery.Series ? HpChange.Hit : HpChange.Drop, isMulti: true);
        else
            Team.SetSkillDamage(hit, ignoreBarrier: delivery == SkillDelivery.PastBarrier);
        fight.Listener?.CompatibilityShown(Team, hit.Compatibility);
        fight.Result.CountDamage(attacker, hit.Damage);
        if (hit.Damage > 0)
            CheckStun(attacker, stun);
    }

    internal void SetSkillDamageExGaugeUp() =>
        SendAddTeamExGauge(fight.Calculation.CaluculationSkillGauge(SkillGaugeUpType.SkillDamage, this));

    internal void SetHeal(long amount, bool canOverHeal) =>
        Team.SetHeal(amount + Effects.Of(SkillType.HealSkillUp).Sum(effect => Share.Truncated(effect.SkillValue1, amount)), canOverHeal);

    internal void Flinch(bool isRumble = false)
    {
        if (!Team.IsBarrierSkill)
            fight.Listener?.NoteFlinched(this, isRumble);
    }

    /// <summary>Sets off the effects that answer a blow.</summary>
    internal void CheckHitDamageSkill()
    {
        CheckHitDamageSkillApply(SkillType.HitBuff);
        CheckHitDamageSkillApply(SkillType.HitBuffB);
        foreach (var enchant in Effects.Of(SkillType.EnchantDamageAtkUp).ToArray())
        {
            var anger = new BattleStartSkillEffectEntity
            {
                effect_type = (int)SkillType.AtkUp,
                apply_type = (int)ApplyType.Any,
                effect_value_1 = enchant.SkillValue1,
                effect_time = enchant.SkillValue2,
                effect_value_4 = enchant.SkillValue3,
            };
            fight.Skills.Execute(new ZORBattleSkillData(anger), this, new SkillCast(this, LaneId));
        }
        CheckBreakWeakGauge();
    }

    void CheckHitDamageSkillApply(SkillType type)
    {
        if (!Effects.Has(type))
            return;
        SkillRun.FollowUp(
            fight,
            this,
            ZORBattleSkillData.After(type, GetSkill()) ?? ZORBattleSkillData.After(type, UnitData.EnemySkillData)
        );
        Effects.SpendCharge(type);
        fight.Defences.AddEffectData(type, this);
    }

    int RollStunPoints(ZORBattleNote attacker)
    {
        int points = 1;
        if (attacker.DefenderGifts is { } gifts && fight.Random.Roll() < gifts.attack_stun_gauge_decrease_rate)
            points = gifts.attack_stun_gauge_decrease;

        // An enemy defender rolls too, though it has nothing to win.
        if (UnitData.IsDefender && fight.Random.Roll() < DefenderGifts?.stun_resist_rate)
            points = 0;
        return Effects.Of(SkillType.Target).Aggregate(points, (product, mark) => product * mark.SkillValue2);
    }

    void Suffer(Hit hit)
    {
        if (hit.Damage > 0 && !Team.IsBarrierSkill)
            IsCharge = false;
        if (!Team.HasOwnHp)
            return;
        CurrentHP -= hit.Damage;
        fight.Listener?.OwnHpLost(this, hit);
        if (IsDead || CurrentHP >= 1)
            return;
        IsDead = IsDefeat = true;
        Team.SubDefeatCount();
    }

    /// <summary>Of several poisons or burns only the strongest strikes, at its own interval. It never beats anybody.</summary>
    void TakeSlipDamage(SkillType type)
    {
        if (Effects.Strongest(type) is not { } effect || !Whole.IsDue(effect.Duration, effect.SkillValue2))
            return;
        long damage = Share.Ceiling(effect.SkillValue1, Team.HasOwnHp ? MaxHP : Team.MaxHP);
        if (Team.HasOwnHp)
        {
            CurrentHP = Math.Max(CurrentHP - damage, 1);
            fight.Listener?.OwnHpLost(this, hit: null);
        }
        else
            Team.SetSlipDamage(damage);
        Team.WeakGauge.CheckSlipDamage(type, damage);
    }

    void ResetHp() => (CurrentHP, IsDead, IsDefeat) = (MaxHP, false, false);
}
