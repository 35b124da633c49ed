using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>The battle data, as the client receives them.</summary>
static class BattleWorld
{
    const int Drawings = 400;
    const int Level = 90;

    /// <summary>The enum values that the rules ignore. No battle data may use them.</summary>
    static readonly Enum[] inert =
    [
        SkillType.None,
        SkillType.AddTargetDebuff,
        SkillType.UnitHpRecovery,
        Target.None,
        AISwitchType.None,
        TransCumulativeType.None,
        ApplyType.EquipUnisonAttack,
        SisterSkillTrigger.AllyStun,
        SisterSkillTrigger.AllyDamageHpRate,
        SisterSkillTrigger.AllyDamageStun,
        AITargetType.Blank,
        AITargetType.SkillGauge,
        WeakGaugeDecrease.AttackCount,
        WeakGaugeDecrease.KnockBack,
        WeakGaugeDecrease.TargetBadStatusTime,
        AwakeningEffect.NormalAttackAdd,
    ];

    static readonly Type[] vocabularies =
    [
        typeof(SkillType),
        typeof(Target),
        typeof(ApplyType),
        typeof(SkillTimeType),
        typeof(TriggerType),
        typeof(SisterSkillTrigger),
        typeof(SisterGaugeUpTrigger),
        typeof(AISwitchType),
        typeof(AITargetType),
        typeof(PreTrigger),
        typeof(WeakGaugeDecrease),
        typeof(AddCondition),
        typeof(SubCondition),
        typeof(ResumeType),
        typeof(TransCumulativeType),
        typeof(AwakeningEffect),
        typeof(FieldEffectType),
        typeof(FieldConditionType),
    ];

    public static Encounter[] Encounters { get; } = [.. EncounterTable.All];

    /// <summary>Battles that together contain every encounter, and everything that a player can own.</summary>
    public static BattleStartResultEntity[] Setups { get; } = [.. Enumerable.Range(0, Drawings).Select(number => Drawn(number))];

    public static IEnumerable<BattleStartUnitListEntity> Units =>
        Setups.SelectMany(setup => setup.player_unit_list.Concat(setup.player_sister_list).Concat(setup.enemy_unit_list));

    public static IEnumerable<BattleStartSkillDatumEntity> Skills =>
        Units.SelectMany(unit => unit.skill_data).DistinctBy(skill => (skill.m_skill_id, skill.trigger.type));

    public static IEnumerable<Enum> LiveWords => vocabularies.SelectMany(type => Enum.GetValues(type).Cast<Enum>()).Except(inert);

    /// <summary>
    /// Returns a battle that is long enough for both sides to show all of their skills. In every second battle of an encounter, the team is
    /// too small to hold off the enemies.
    /// </summary>
    public static BattleStartResultEntity Drawn(int number)
    {
        (int round, int index) = int.DivRem(number, Encounters.Length);
        Encounter encounter = Encounters[index];
        bool isOutnumbered = round % 2 == 1;
        Encounter drawnOut = encounter with
        {
            Toughness = encounter.Toughness * (isOutnumbered ? 1.5 : 5),
            Might = isOutnumbered ? 0.3 : 1,
        };
        // Made from its name, so that another encounter doesn't change the battles of this one.
        int luck = encounter.Key.Aggregate(round, (sum, letter) => unchecked(31 * sum + letter));
        return BattleSetup.Of(Teams.Drawn(luck, size: isOutnumbered ? 2 : 5), drawnOut.At(Level), seed: luck);
    }

    /// <summary>Fails with a list of these enum values, if there are any.</summary>
    public static void AssertNone(string complaint, IEnumerable<Enum> words)
    {
        string[] names = [.. words.Select(word => $"{word.GetType().Name}.{word}")];
        Assert.True(names.Length == 0, $"{complaint}: {string.Join(", ", names)}");
    }
}
