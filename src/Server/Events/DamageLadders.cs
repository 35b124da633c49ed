using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The reward steps of damage challenges. Only the best battle counts, so each step is paid once.</summary>
public static class DamageLadders
{
    public static long BestDamage(this EventVisit visit, EventStage stage) => visit.Progress.BestDamage.GetValueOrDefault(stage.Id);

    /// <summary>In ascending order; empty if the stage isn't a damage challenge.</summary>
    public static EnchantQuestHpStepData[] HpSteps(this EventVisit visit, EventStage stage) =>
        StepsAt<EnchantQuestHpStepData>(stage, visit.BestDamage(stage));

    /// <summary>
    /// One list for each damage challenge among the stages, in the same order. In each list the highest step comes first.
    /// </summary>
    public static EnchantRewardListEntity[] StepRewards(this EventVisit visit, params IEnumerable<EventStage> stages) =>
        [
            .. stages
                .Where(stage => stage.IsDamageChallenge)
                .Select(stage => new EnchantRewardListEntity
                {
                    class_type = stage.Event.Stages.Count(each => each.IsDamageChallenge && each.No <= stage.No),
                    reward_list_by_need_total_damage =
                    [
                        .. visit.HpSteps(stage).Zip(stage.Steps, (at, step) => Row(visit, at, step)).Reverse(),
                    ],
                }),
        ];

    /// <summary>
    /// Saves a battle's damage if it is a new record, pays the steps that were reached for the first time, and adds them to the result.
    /// </summary>
    public static void RecordDamage(this EventVisit visit, EventStage stage, long damage, BattleEndBattleResultDataEntity result)
    {
        long best = visit.BestDamage(stage);
        DamageStep[] reached = [.. stage.Steps.Where(step => step.Need > best && step.Need <= damage)];
        Reward[] rewards = Reward.Sum(reached.SelectMany(step => step.Rewards));
        visit.Progress.BestDamage[stage.Id] = Math.Max(best, damage);
        visit.Call.Grant(rewards);
        (result.total_damage, result.hp_step_data) = (damage, StepsAt<BattleEndHpStepData>(stage, damage));
        (result.is_highest_total_damage, result.is_highest_hp_step) = ((damage > best).AsFlag(), (reached.Length > 0).AsFlag());
        result.get_reward_list.drop = [.. result.get_reward_list.drop, .. rewards.Select(reward => visit.Call.AsDrop(reward))];
    }

    static T[] StepsAt<T>(EventStage stage, long damage)
        where T : EnchantQuestHpStepData, new() =>
        [
            .. stage.Steps.Select(
                (step, index) =>
                    new T
                    {
                        step = index + 1,
                        need_total_damage = step.Need,
                        is_reach = (damage >= step.Need).AsFlag(),
                    }
            ),
        ];

    static EnchantQuestDamageRewardList Row(EventVisit visit, EnchantQuestHpStepData at, DamageStep step) =>
        new()
        {
            step = at.step,
            need_total_damage = at.need_total_damage,
            is_reach = at.is_reach,
            reward_data = [.. step.Rewards.Select(reward => visit.Call.Describe(reward).AsRewardItem<EnchantRewardData>())],
        };
}
