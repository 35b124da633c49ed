using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

public sealed class VocabularyTests
{
    [Fact]
    public void Every_live_word_belongs_to_somebody_and_no_inert_one_does()
    {
        HashSet<Enum> used =
        [
            .. BattleWorld.Skills.SelectMany(WordsOf),
            .. BattleWorld.Units.SelectMany(WordsOf),
            .. BattleWorld.Setups.SelectMany(WordsOf),
        ];

        BattleWorld.AssertNone("Nobody has", BattleWorld.LiveWords.Except(used));
        BattleWorld.AssertNone("The rules do nothing with", used.Except(BattleWorld.LiveWords));
    }

    [Fact]
    public void Every_live_word_comes_into_play_on_auto()
    {
        const int mostBattles = 3000;
        var log = new VocabularyLog();
        Enum[] words = [.. BattleWorld.LiveWords];

        for (int number = 0; number < mostBattles && !words.All(log.Saw); number++)
            InstantBattle.Play(BattleWorld.Drawn(number), log);

        BattleWorld.AssertNone("Never in play", words.Where(word => !log.Saw(word)));
    }

    [Fact]
    public void Every_enemy_is_met_somewhere() =>
        Assert.Empty(EnemyTable.All.Select(enemy => enemy.Id).Except(BattleWorld.Units.Select(unit => unit.unit_id)));

    static IEnumerable<Enum> WordsOf(BattleStartSkillDatumEntity skill) =>
        [
            .. skill.skill_effect.SelectMany(effect =>
                new Enum[]
                {
                    (SkillType)effect.effect_type,
                    (Target)effect.effect_target_type,
                    (ApplyType)effect.apply_type,
                    (SkillTimeType)effect.effect_time_type,
                }
            ),
            .. skill.increase.Select(rule => (SisterGaugeUpTrigger)rule.condition_type),
            .. (SkillDataType)skill.skill_data_type switch
            {
                SkillDataType.Enemy => [(TriggerType)skill.trigger.type],
                SkillDataType.SisterActive => [(SisterSkillTrigger)skill.trigger.type],
                _ => Array.Empty<Enum>(),
            },
        ];

    static IEnumerable<Enum> WordsOf(BattleStartUnitListEntity unit)
    {
        BattleStartSpecificGaugeData gauge = unit.specific_gauge_data!;
        return
        [
            .. unit.weak_gauge_data_list.Select(phase => (PreTrigger)phase.trigger[0].warning_trigger_type),
            .. unit.weak_gauge_data_list.SelectMany(phase => phase.decrease).Select(rule => (WeakGaugeDecrease)rule.decrease_type),
            .. gauge.increase.Select(rule => (AddCondition)rule.condition_type),
            .. gauge.decrease.Select(rule => (SubCondition)rule.condition_type),
            .. gauge.effect_list.Select(effect => (AwakeningEffect)effect.effect_type),
            .. new Enum[] { (ResumeType)gauge.resume_type, (TransCumulativeType)gauge.trans_cumulative_effect_type }.Where(IsWord),
        ];
    }

    static IEnumerable<Enum> WordsOf(BattleStartResultEntity setup) =>
        setup
            .ai_list.SelectMany(ai => ai.action_pattern_list)
            .SelectMany(pattern => pattern.action_list)
            .SelectMany(action =>
                new Enum[]
                {
                    (AISwitchType)action.priority_switch_type,
                    (AISwitchType)action.pattern_switch_type,
                    (AITargetType)action.target_type_1,
                    (AITargetType)action.target_type_2,
                    (AITargetType)action.target_type_3,
                }
            )
            .Concat(
                setup
                    .stage_field_effect_list.SelectMany(wave => wave.field_effect_list)
                    .SelectMany(field => new Enum[] { (FieldEffectType)field.effect_type, (FieldConditionType)field.condition_type })
            )
            .Where(IsWord);

    /// <summary>In these two enums, 0 is only a placeholder.</summary>
    static bool IsWord(Enum value) => value is not (AISwitchType.None or TransCumulativeType.None);
}
