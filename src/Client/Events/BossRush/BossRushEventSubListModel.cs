/*
 * Wraps the stages of one tab and builds its rows and rewards from them. IsChallenge decides the
 * kind of row for the whole tab, so a list never mixes the two kinds. The position of a row is its
 * index in Stages, which the presenter uses to find the stage that was clicked, so both must keep
 * the same order.
 */
namespace VEM.Events;

/// <summary>The stages of one tab. If the tab has rewards, its stages are damage challenges.</summary>
public sealed class BossRushEventSubListModel(BossRushStageDataEntity tab, BossRushEventTopEntity top)
{
    public BossRushStageListEntity[] Stages => tab.stage_list;
    public bool IsChallenge => tab.reward_list is { Length: > 0 };
    public int[] OpenStageIds => [.. Stages.Where(stage => stage.is_unlock.IsSet()).Select(stage => stage.stage_id)];

    /// <summary>The position of the highest unlocked stage; 0 if all are locked.</summary>
    public int FirstOpen => Math.Max(0, Array.FindIndex(Stages, stage => stage.is_unlock.IsSet()));

    public ListModel Rows() => ListModel.OfClickable(Stages.Select((_, position) => RowAt(position)));

    /// <summary>
    /// A tab without a reward list passes an empty one. Each stage contributes its highest total
    /// damage and its name.
    /// </summary>
    public EnchantRewardListItemModel[] Rewards() =>
        EnchantRewardListItemModel.Of(tab.reward_list ?? [], Stages.Select(stage => (stage.highest_total_damage, stage.stage_name)));

    PlainListItemModel RowAt(int position) =>
        IsChallenge ? ChallengeRow(position, Stages[position]) : new BossRushEventSubListItemModel(position, Stages, top);

    /// <summary>
    /// Class counts up from the lowest stage, starting at 0: of five stages, position 0 gets 4 and
    /// position 4 gets 0.
    /// </summary>
    ChallengeListItemModel ChallengeRow(int position, BossRushStageListEntity stage) =>
        new(position, top.event_id, stage.hp_step_data)
        {
            Class = Stages.Length - 1 - position,
            StageId = stage.stage_id,
            StageName = stage.stage_name,
            LimitCt = stage.battle_ct,
            TotalDamage = stage.highest_total_damage,
            IsUnLock = stage.is_unlock.IsSet(),
            UnlockCondition = stage.unlock_condition,
            CostStamina = stage.cost_stamina,
        };
}
