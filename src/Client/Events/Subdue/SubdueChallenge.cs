namespace VEM.Events;

/// <summary>A subdue event's damage challenge.</summary>
/// <param name="Lock">The condition that unlocks the damage challenge; null if it is unlocked.</param>
public sealed record SubdueChallenge(
    EventEnemyDataEntity EnemyData,
    EventDamageChallengeStageDataEntity StageData,
    EnchantRewardListItemModel Rewards,
    string? Lock
)
{
    /// <returns>Null if the server's answer doesn't contain both a stage and its rewards.</returns>
    public static SubdueChallenge? Of(SubdueEventTopEntity top) =>
        top is { damage_challenge_stage_data: [var stage, ..], damage_challenge_stage_reward_list: [var rewards, ..] }
            ? new(
                stage.enemy_data,
                stage.stage_data,
                new(rewards, stage.stage_data.highest_total_damage, ""),
                top.is_unlock_damage_challenge_stage.IsSet() ? null : top.unlock_condition_damage_challenge_stage
            )
            : null;
}
