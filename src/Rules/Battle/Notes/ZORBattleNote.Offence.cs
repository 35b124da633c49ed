using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// A unit's values for its attacks. Nothing is cached, so effects count as soon as they are placed.
public sealed partial class ZORBattleNote
{
    const int ChargeRate = 15_000;
    const int LowestAttackRate = -8_000;

    public int GetBaseAttack()
    {
        int rate = fight.Field.Value1(FieldEffectType.NebulaRate, this) - fight.Field.Value1(FieldEffectType.BaseAtkDown, this);
        rate += GetModeChangeEffect().LastOrDefault()?.SkillValue1 ?? 0;
        return UnitData.Attack + PerTenThousand.Ceiling(rate, UnitData.Attack);
    }

    /// <summary>Buffs are relative to the base attack, not to the charged one.</summary>
    public int GetAttack(bool forceCharge = false)
    {
        int baseAttack = GetBaseAttack();
        int chargeRate =
            forceCharge || IsCharge
                ? ChargeRate + fight.Field.Value1(FieldEffectType.ChargeDamageUp, this)
                : CommonConstants.BattleCorrectionRateFraction;
        int buffRate = Effects.SumEffectValue(SkillFamilies.AttackUps) - Effects.SumEffectValue(AtkUpAtkRate) - Effects.Sum(AtkDown);
        int attack =
            PerTenThousand.Ceiling(chargeRate, baseAttack) + PerTenThousand.Ceiling(Math.Max(buffRate, LowestAttackRate), baseAttack);
        foreach (var effect in Effects)
            attack += effect.Type switch
            {
                AtkUpAtkRate => PerTenThousand.Truncated(effect.SkillEffectValue, effect.Note?.GetBaseAttack() ?? 0),
                PassiveHpDownAtkUp => PerTenThousand.Truncated(effect.SkillValue1 * EnemyHpLost(), baseAttack),
                _ => 0,
            };
        return attack >= 0 ? attack : 1;
    }

    /// <summary>The chance of a critical hit per 10,000.</summary>
    public int GetCritical() => UnitData.Critical + Effects.SumEffectValue(SkillFamilies.CriticalUps) - Effects.Sum(CrtDown);

    public int GetBaseExGaugeRate() =>
        UnitData.ExGaugeRate + PerTenThousand.Ceiling(GetModeChangeEffect().LastOrDefault()?.SkillValue2 ?? 0, UnitData.ExGaugeRate);

    /// <summary>How much each of its blows raises the rush.</summary>
    internal int RushStep => Effects.First(AddRush)?.SkillValue1 ?? 1;

    /// <summary>Adds to the team's EX gauge. Only the strongest atrophy reduces the gain, at most to 0.</summary>
    internal void SendAddTeamExGauge(int points) => Team.AddExGague(AfterAtrophy(points));

    int AfterAtrophy(int points) => Math.Max(points - PerTenThousand.Ceiling(Effects.Strongest(Atrophy)?.SkillValue1 ?? 0, points), 0);

    /// <summary>The enemy team's lost HP per 10,000; where each enemy has its own, the share of those beaten.</summary>
    int EnemyHpLost()
    {
        long left = EnemyTeam.HasOwnHp ? EnemyTeam.DefeatCount : EnemyTeam.HP;
        return EnemyTeam.MaxHP < 1 ? 0 : 10_000 - (int)MathF.Floor((float)left / EnemyTeam.MaxHP * 10_000f);
    }
}
