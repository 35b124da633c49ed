namespace VEM.Rules.Battle;

// What happens to a note when it is hit. The HP belong to the team, unless every enemy has its own.
public sealed partial class ZORBattleNote
{
    public long MaxHP => UnitData.HP;
    public long CurrentHP { get; private set; }

    /// <summary>Whether its own HP are used up.</summary>
    public bool IsDead { get; private set; }

    /// <summary>Whether it was beaten in the current action.</summary>
    internal bool IsDefeat { get; private set; }

    /// <summary>Applies the damage of a normal or charged attack.</summary>
    internal void SetDamageValue(Hit hit, ZORBattleNote attacker)
    {
        int stun = RollStunPoints(attacker);
        if (hit.Damage > 0)
            CheckStun(attacker, stun);
        TriggerStunGaugeWatchers(passivesBesides: [ApplyType.EquipDamge]);
        Flinch();
        TakeDamage(hit);
        Team.SetDamage(hit, HpChange.Hit);
        fight.Listener?.CompatibilityShown(Team, hit.Compatibility);
        CheckHitDamageSkill();
    }

    /// <summary>Applies the note's part of a unison attack. The team takes the sum of all parts as one blow.</summary>
    internal void SetUnisonDamageValue(Hit hit)
    {
        Flinch();
        if (Team.HasOwnHp)
            TakeDamage(hit);
    }

    /// <summary>Applies the note's part of a lost rumble. It also ends a charge, even without damage.</summary>
    internal void SetRumbleDamageStatus(Hit hit)
    {
        Flinch(isRumble: true);
        TakeDamage(hit);
        IsCharge &= Team.IsBarrierSkill;
    }

    internal void SetSkillDamageValue(Hit hit, ZORBattleNote attacker, SkillDelivery delivery, int stun = 0)
    {
        TakeDamage(hit);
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
        Team.SetHeal(
            amount + Effects.Of(SkillType.HealSkillUp).Sum(effect => PerTenThousand.Truncated(effect.SkillValue1, amount)),
            canOverHeal
        );

    internal void Flinch(bool isRumble = false)
    {
        if (!Team.IsBarrierSkill)
            fight.Listener?.NoteFlinched(this, isRumble);
    }

    /// <summary>Runs the effects that react to a blow.</summary>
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
        if (attacker.DefenderBonuses is { } bonuses && fight.Random.Roll() < bonuses.attack_stun_gauge_decrease_rate)
            points = bonuses.attack_stun_gauge_decrease;

        // Enemy defenders also draw a number, although they have no such bonus.
        if (UnitData.IsDefender && fight.Random.Roll() < DefenderBonuses?.stun_resist_rate)
            points = 0;
        return Effects.Of(SkillType.Target).Aggregate(points, (product, mark) => product * mark.SkillValue2);
    }

    void TakeDamage(Hit hit)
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

    /// <summary>Only the strongest poison or burn does damage, at its own interval. It never reduces HP below 1.</summary>
    void TakeSlipDamage(SkillType type)
    {
        if (Effects.Strongest(type) is not { } effect || !IntegerMath.IsDue(effect.Duration, effect.SkillValue2))
            return;
        long damage = PerTenThousand.Ceiling(effect.SkillValue1, Team.HasOwnHp ? MaxHP : Team.MaxHP);
        if (Team.HasOwnHp)
        {
            CurrentHP = Math.Max(CurrentHP - damage, 1);
            fight.Listener?.OwnHpLost(this, hit: null);
        }
        else
            Team.SetSlipDamage(damage);
        Team.WeakGauge.CheckSlipDamage(type, damage);
    }

    void ResetHp()
    {
        CurrentHP = MaxHP;
        IsDead = false;
        IsDefeat = false;
    }
}
