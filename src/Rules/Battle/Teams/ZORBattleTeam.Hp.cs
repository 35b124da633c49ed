namespace VEM.Rules.Battle;

// The HP that a team shares.
public sealed partial class ZORBattleTeam
{
    /// <summary>The damage since the last action against this team ended.</summary>
    long turnDamage;

    public long HP { get; private set; }
    public long MaxHP { get; private set; }

    /// <summary>How far some heals can exceed the maximum, per 10,000 of it.</summary>
    public int OverHealRate { get; private set; }

    /// <summary>The damage since the start of the battle.</summary>
    public long TotalRecivedDamage { get; private set; }

    /// <summary>The number of units that still have to be beaten, including the reserve, if each has its own HP.</summary>
    public int DefeatCount { get; internal set; }

    /// <summary>Whether its last HP were lost by damage that an enemy has thrown back.</summary>
    public bool HasFallenByReflection { get; internal set; }
    public bool IsTeamDead => HasOwnHp ? DefeatCount < 1 : HP < 1;
    public RegeneSkillData? RegeneSkill { get; internal set; }

    internal long OverHealCap => (long)PerTenThousand.Raised(OverHealRate, MaxHP);

    /// <summary>A share of the maximum, to be compared with the HP.</summary>
    internal long HpAt(int rate) => PerTenThousand.Truncated(rate, MaxHP);

    /// <param name="isMulti">Whether its number is shown with its series, or not at all.</param>
    internal void SetDamage(Hit hit, HpChange change, bool isMulti = false)
    {
        if (WeakGauge.IsWarning)
            return;
        if (CheckBarrierSkill(hit.Damage) || hit.Damage == 0)
        {
            if (isMulti)
                return;
            UpdateCountBarrierSkill();
            ShowDamage(hit.Blocked);
            return;
        }
        long taken = SubHP(hit.Damage, change, out bool isInvalid);
        if (!isMulti)
            ShowDamage(hit with { Damage = taken }, isInvalid);
        CheckHpAbility();
    }

    /// <summary>
    /// Damage from poison, burns and the HP costs of skills. It never beats a team, and ignores a weak gauge's HP marker.
    /// </summary>
    internal void SetSlipDamage(long damage)
    {
        if (WeakGauge.IsWarning || IsDamageChallenge)
            return;
        HP = Math.Max(HP - damage, Math.Min(HP, 1));
        listener?.HpChanged(this, HpChange.Drop);
        CheckHpAbility();
    }

    /// <summary>Pays with a share of the HP above the maximum. Returns how much that was.</summary>
    internal long PayOverHeal(int rate)
    {
        if (HP <= MaxHP)
            return 0;
        long cost = PerTenThousand.Ceiling(rate, HP - MaxHP);
        SetSlipDamage(cost);
        return cost;
    }

    internal void SetHeal(long amount, bool canOverHeal)
    {
        if (IsDamageChallenge || (!canOverHeal && HP > MaxHP))
            return;
        if (HP > 0)
            HP = Math.Min(HP + amount, canOverHeal ? OverHealCap : MaxHP);
        CheckHpAbility();
        listener?.HpChanged(this, HpChange.Heal);
    }

    /// <summary>Gives back the damage that the team has drained.</summary>
    internal void HealDrained(long amount)
    {
        if (amount > 0)
            SetHeal(amount, canOverHeal: false);
    }

    /// <summary>Called after an action against this team.</summary>
    internal void SetTotalDamage()
    {
        if (!IsPlayer)
            fight.Statistics.max_turn_damage = Math.Max(fight.Statistics.max_turn_damage, turnDamage);
        turnDamage = 0;
        listener?.HpChanged(this, HpChange.Settled);
    }

    /// <summary>The final blow of a battle in which only the damage counts. It is only displayed.</summary>
    internal void SetForceDamage()
    {
        listener?.HpChanged(this, HpChange.KnockedOut);
        ShowDamage(new Hit(999_999_999, Rate: 9_999_999));
    }

    internal void SubDefeatCount() => DefeatCount--;

    /// <summary>Updates barrier and regeneration at a count tick. Regeneration heals before it counts down.</summary>
    internal void TurnUpdate()
    {
        if (BarrierSkill != null && --BarrierSkill.Time <= 0)
            RemoveBarrierSkill();
        if (RegeneSkill is not { } regeneration)
            return;
        if (IntegerMath.IsDue(regeneration.Time, regeneration.Cycle))
        {
            SetHeal(regeneration.Value, canOverHeal: true);
            regeneration.Grow();
        }
        if (--regeneration.Time <= 0 && RegeneSkill == regeneration)
            RegeneSkill = null;
    }

    long SubHP(long damage, HpChange change, out bool isInvalid)
    {
        if (HP < 1 && !IsPlayer && !HasOwnHp)
        {
            fight.Statistics.over_kill_damage += damage;
            listener?.OverKilled();
        }
        isInvalid = WeakGauge.HoldsAt(HP);
        if (WeakGauge.HpFloor > 0)
            damage = Math.Min(damage, HP - WeakGauge.HpFloor);
        damage = Math.Max(damage, 0);
        if (!IsDamageChallenge)
            HP = Math.Max(HP - damage, 0);
        TotalRecivedDamage += damage;
        turnDamage += damage;
        listener?.HpChanged(this, change);
        return damage;
    }

    void CheckHpAbility()
    {
        foreach (var note in Units)
        {
            note.TriggerAbilities([TriggerType.TeamHPUnder, TriggerType.TeamHPOver]);
            note.TriggerPassives([ApplyType.AllyHpUnder]);
        }
    }

    void ShowDamage(Hit hit, bool isInvalid = false)
    {
        if (!HasOwnHp)
            listener?.DamageShown(this, hit, isInvalid);
    }

    void ResetHp(long hp, long maxHp, int overHealRate)
    {
        (HP, MaxHP) = HasOwnHp ? (DefeatCount, DefeatCount) : (hp, maxHp);
        OverHealRate = overHealRate;
        turnDamage = 0;
        RegeneSkill = null;
        RemoveBarrierSkill();
    }
}
